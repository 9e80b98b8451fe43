import { EventKeyEnum } from '../foundation/EventKeyEnum';
import { Event } from '../foundation/EventManager';
import type { Message, Result, RouteName } from '../net/protocol';
import { requestOnce } from '../net/requestOnce';

/**
 * Sends a request; `done` runs when it was granted. After a refusal the open unit page draws anew what the store holds,
 * whatever it had shown in advance.
 */
export function askForUnit<R extends RouteName>(
  route: R,
  message: Message<R>,
  done: (result: Result<R>) => void,
  isEachSent = false,
): void {
  const drawAnew = () => Event.emit(EventKeyEnum.TORVIKUPDATE, 'updateHeroData');
  requestOnce(route, message, done, drawAnew, { isEachSent });
}
