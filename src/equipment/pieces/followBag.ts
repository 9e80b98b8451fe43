import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';

/** Runs `update` whenever what is owned may have changed: by a push, or by the login after a lost connection. */
export function followBag(update: () => void, owner: object): void {
  Event.on(EventKeyEnum.change_bag, update, owner);
  Event.on(EventKeyEnum.login_succ, update, owner);
}
