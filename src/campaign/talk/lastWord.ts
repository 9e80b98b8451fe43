import { AppMain } from '../../foundation/AppMain';
import { StorageEx } from '../../foundation/tools/StorageEx';

const note = () => `lastWord${AppMain.Invoke.userData.getUserInfo().userId}`;

/** What is said after an event that went well. The device remembers it until it was heard, for a page that starts anew. */
export const lastWord = {
  /** The conversation of an event; nothing when it has none. */
  of: (event: number) =>
    AppMain.Invoke.Config.getRowAttr('prcipal_event', 'event_id', event, 'after_talk_id', true) || undefined,

  /** The event whose last word the player hasn't heard to its end, 0 for none. */
  owed: () => Number(StorageEx.getString(note())) || 0,

  owe(event: number): void {
    if (lastWord.of(event)) StorageEx.set(note(), event);
  },

  wasHeard(): void {
    StorageEx.remove(note());
  },
};
