import { AppMain } from '../foundation/AppMain';
import type { Message, NetReply, Result, RouteName } from './protocol';

/** Hears that a request was granted. */
export type Heard<R extends RouteName = RouteName> = (reply: Required<NetReply<Result<R>>>) => void;
/** Hears that it was refused, or that the session has ended for good (code 0). */
export type Refused<R extends RouteName = RouteName> = (reply: NetReply<Result<R>>) => void;

/** A helper's request as a promise of whatever the server says. */
export function answerOf<M, T>(
  send: (message: M, ok: (reply: Required<NetReply<T>>) => void, fail: (reply: NetReply<T>) => void) => void,
  message: M,
): Promise<NetReply<T>> {
  return new Promise((answer) => send(message, answer, answer));
}

/**
 * A request with an ear for each outcome, which the server answers alike when it comes again: that happens by itself when an
 * answer is lost with the line. The player has been told of a refusal when `fail` hears of it.
 */
export function askServer<R extends RouteName>(
  route: R,
  message: Message<R>,
  ok?: Heard<R>,
  fail?: Refused<R>,
  isQuiet = false,
): void {
  AppMain.Invoke.Net.request(route, message, (reply) => (reply.code === 200 ? ok : fail)?.(reply), isQuiet);
}
