import { AppMain } from '../../foundation/AppMain';
import { StorageEx } from '../../foundation/tools/StorageEx';

const note = () => `lastWord${AppMain.Invoke.userData.getUserInfo().userId}`;
const stop = () => `${AppMain.Invoke.userData.getUserInfo().threadData?.threadId}`;

/** What is said after an event that went well. The device remembers it until it was heard, for a page that starts anew. */
export const lastWord = {
  /** The conversation of an event; nothing when it has none. */
  of: (event: number) =>
    AppMain.Invoke.Config.getRowAttr('prcipal_event', 'event_id', event, 'after_talk_id', true) || undefined,

  /** The event whose last word the player hasn't heard to its end, 0 for none, or when the story went on elsewhere. */
  owed(): number {
    const [event, place] = StorageEx.getString(note()).split(' ');
    return place === stop() ? Number(event) : 0;
  },

  owe(event: number): void {
    if (lastWord.of(event)) StorageEx.set(note(), `${event} ${stop()}`);
  },

  forget(): void {
    StorageEx.remove(note());
  },
};
