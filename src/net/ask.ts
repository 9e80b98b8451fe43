import { AppMain } from '../foundation/AppMain';
import type { Message, NetReply, Result, RouteName } from './protocol';

/** Answers with whatever the server says, or with code 0 when the connection ends first. */
export function ask<R extends RouteName>(route: R, message: Message<R>, isQuiet = false): Promise<NetReply<Result<R>>> {
  return new Promise((resolve) => AppMain.Invoke.Net.request(route, message, resolve, isQuiet));
}
