import { AppMain } from '../../foundation/AppMain';
import { openPopupOr } from '../../foundation/loader/openPopup';
import { lastWord } from './lastWord';
import { plotTipsType, type TalkRequest } from './plotTipsPrefab';

const talkScreen = 'public/prefabs/plotTipsPrefab';

/** Plays a conversation; one that can't be had is over at once. */
export function playTalk(talk: Omit<TalkRequest, 'plotType'> & { endEvent: () => void }): void {
  openPopupOr(talk.endEvent, talkScreen, { ...talk, plotType: plotTipsType.MAIN });
}

/** Whether an event begins with a conversation. */
export const hasOpeningTalk = (event: number) =>
  Boolean(AppMain.Invoke.Config.getRowAttr('principal_talk', 'id', event, 'talk_pic', true));

/** After an event that went well its people have the last word. False when they have none. */
export function playLastWord(event_id: number, endEvent: () => void): boolean {
  const after_talk_id = lastWord.of(event_id);
  if (after_talk_id) playTalk({ event_id, after_talk_id, endEvent });
  return Boolean(after_talk_id);
}
