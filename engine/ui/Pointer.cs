/*
 * Declares no members, so implementing it only marks a type.
 */
namespace Engine;
public interface IPointerHandler;
