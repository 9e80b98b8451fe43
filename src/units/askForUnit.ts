import { EventKeyEnum } from '../foundation/EventKeyEnum';
import { Event } from '../foundation/EventManager';
import type { Message, Result, RouteName } from '../net/protocol';
import { requestEach } from '../net/requestEach';
import { requestOnce } from '../net/requestOnce';

/**
 * Sends a request; `done` runs when it was granted. After a refusal the open unit page draws anew what the store holds,
 * whatever it had shown in advance. With `isEachSent` quick taps count each.
 */
export function askForUnit<R extends RouteName>(
  route: R,
  message: Message<R>,
  done: (result: Result<R>) => void,
  isEachSent = false,
): void {
  const drawAnew = () => Event.emit(EventKeyEnum.TORVIKUPDATE, 'updateHeroData');
  const send = isEachSent ? requestEach : requestOnce;
  send(route, message, done, drawAnew);
}
