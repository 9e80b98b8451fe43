import type { Message, Result, RouteName } from '../src/net/protocol';
import type { Player } from './players/Player';

export { Code, refuse } from './codes';
export { deed } from './players/deeds';
export { sharedKind } from './store/SharedRecords';

/** Changes the player's working copy and gives the reply's `result`. A thrown refusal or error undoes every change. */
export type Handler<R extends RouteName> = (player: Player, message: Message<R>) => Result<R> | Promise<Result<R>>;

export type Feature = { [R in RouteName]?: Handler<R> };

/** The routes that one feature answers. */
export const feature = (handlers: Feature): Feature => handlers;
