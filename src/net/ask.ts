import { AppMain } from '../foundation/AppMain';
import type { Message, NetReply, Result, RouteName } from './protocol';

/** `askServer` as a promise of whatever the server says; of code 0 when the session ends first. */
export function ask<R extends RouteName>(route: R, message: Message<R>, isQuiet = false): Promise<NetReply<Result<R>>> {
  return new Promise((resolve) => AppMain.Invoke.Net.request(route, message, resolve, isQuiet));
}
