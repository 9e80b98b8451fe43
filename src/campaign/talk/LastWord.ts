import { AppMain } from '../../foundation/AppMain';
import { openPopup } from '../../foundation/loader/openPopup';
import { StorageEx } from '../../foundation/tools/StorageEx';

/** What is said when an event was won. The device remembers it until it was heard, for the page may be closed before. */
export class LastWord {
  /** The views of this page play it by themselves. */
  private static isComing = false;

  static expect(event: number): void {
    if (!talkAfter(event)) return;
    LastWord.isComing = true;
    StorageEx.set(key(), event);
  }

  static heard(): void {
    StorageEx.remove(key());
  }

  /** After a login: plays what the player has missed. */
  static search(): void {
    const event_id = StorageEx.getFloat(key()) ?? 0;
    const after_talk_id = talkAfter(event_id);
    if (after_talk_id && !LastWord.isComing) openPopup('public/prefabs/plotTipsPrefab', { event_id, after_talk_id });
  }
}

const key = () => `${AppMain.Invoke.userData.getUserInfo().userId}_lastWord`;

const talkAfter = (event: number) =>
  AppMain.Invoke.Config.getRowAttr('prcipal_event', 'event_id', event, 'after_talk_id', true) || 0;
