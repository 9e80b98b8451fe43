import { askServer } from './askServer';
import type { Message, NetReply, Result, RouteName } from './protocol';

/** Asks for something to show. No mask covers the screen meanwhile; `done` doesn't run after a refusal. */
export function lookUp<R extends RouteName>(
  route: R,
  message: Message<R>,
  done: (result: Result<R>, reply: Required<NetReply<Result<R>>>) => void,
): void {
  const isQuiet = true;
  askServer(route, message, (reply) => done(reply.result, reply), undefined, isQuiet);
}
