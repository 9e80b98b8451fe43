import { askServer } from './askServer';
import type { Message, NetReply, Result, RouteName } from './protocol';

/**
 * Asks for something to show; `done` doesn't run after a refusal. No mask covers the screen meanwhile, unless it takes the place
 * of what the player could tap there: `isQuiet` is false then.
 */
export function lookUp<R extends RouteName>(
  route: R,
  message: Message<R>,
  done: (result: Result<R>, reply: Required<NetReply<Result<R>>>) => void,
  isQuiet = true,
): void {
  askServer(route, message, (reply) => done(reply.result, reply), undefined, isQuiet);
}
