import { AppMain } from '../foundation/AppMain';
import { EventKeyEnum } from '../foundation/EventKeyEnum';
import { Event } from '../foundation/EventManager';
import type { Message, Result, RouteName } from '../net/protocol';

/**
 * Sends a request; `done` runs when it was granted. After a refusal the open unit page draws anew what the store holds,
 * whatever it had shown in advance.
 */
export function askForUnit<R extends RouteName>(
  route: R,
  message: Message<R>,
  done: (result: Result<R>) => void,
): void {
  AppMain.Invoke.Net.request(route, message, ({ code, result }) => {
    if (code === 200) done(result);
    else Event.emit(EventKeyEnum.TORVIKUPDATE, 'updateHeroData');
  });
}
