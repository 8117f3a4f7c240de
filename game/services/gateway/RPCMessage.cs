using System.Text.Json.Nodes;

namespace Vostle;

/// <summary>What a remote call sends and receives. The names of the fields are the keys.</summary>
public static class RPCMessage
{
    public sealed class Request
    {
        public string method = "";
        public JsonObject @params = [];
        public string id = "";
    }

    public abstract class Response
    {
        public string id = "";
    }

    public sealed class SuccessResponse : Response
    {
        public JsonObject result = [];
    }

    public sealed class FailureResponse : Response
    {
        public Error error = new();
    }

    public sealed class Error
    {
        public int code;
        public string message = "";

        /// <summary>The server may put something here, a whole save for instance.</summary>
        public string data = "";
    }

    public enum ErrorCode { UNKNOWN = 0 }
}

/// <summary>For callers that would rather catch a refusal than look at the answer.</summary>
public sealed class JSONRPCException(RPCMessage.FailureResponse response, Exception? inner = null) : Exception("json rpc exception", inner)
{
    public readonly RPCMessage.FailureResponse response = response;
}
