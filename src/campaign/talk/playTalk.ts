import { AppMain } from '../../foundation/AppMain';
import { plotTipsPrefab, plotTipsType, type TalkRequest } from './plotTipsPrefab';

export const talkScreen = 'public/prefabs/plotTipsPrefab';

/** Plays a conversation; one that can't be had is over at once. */
export function playTalk(talk: Omit<TalkRequest, 'plotType'>): void {
  AppMain.Invoke.Loader.loadPrefab(
    talkScreen,
    'Canvas',
    (node) => node.getComponent(plotTipsPrefab)!.setData({ ...talk, plotType: plotTipsType.MAIN }),
    talk.endEvent,
  );
}

/** Whether an event begins with a conversation. */
export const hasOpeningTalk = (event: number) =>
  Boolean(AppMain.Invoke.Config.getRowAttr('principal_talk', 'id', event, 'talk_pic', true));
