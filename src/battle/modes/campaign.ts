/*
 * Runs the battles of the campaign. Joining picks one of two requests by the kind of event, and
 * settling reads thread, event and direction back from the map id. Finishing goes through the
 * campaign's own helper, whose callbacks are wrapped in a promise, so that callers see the same
 * code and result as in other modes.
 */
import type { MainEventResult } from '../../campaign/state/eventOutcome';
import { mainLineHelper } from '../../campaign/state/mainLineHelper';
import { EventKind } from '../../campaign/tables/storyEvents';
import { netBattleHelper } from '../../formation/netBattleHelper';
import { AppMain } from '../../foundation/AppMain';
import { AppConst } from '../../foundation/settings/AppConst';
import { answerOf } from '../../net/askServer';
import type { BattleInfo } from '../../net/protocol';
import { ZELASDKHelper } from '../../sdk/ZELASDKHelper';
import { BattleSceneMapIdMgr } from '../BattleSceneMapIdMgr';
import { reportBattleEnd, reportBattleStart } from '../battleReports';
import { type BattleMode, joinBy, type Settled } from './BattleMode';

const firstThread = 10001;

const threadRow = (threadId = 0) => AppMain.Invoke.Config.get('principal_chapter')?.getRowFromColName('id', threadId);

const eventOf = (threadId: number, slot: number) => AppMain.Invoke.MainLineManager.GetEvent(threadId, slot);

const isMirror = (event: number) =>
  AppMain.Invoke.Config.getRowAttr('prcipal_event', 'event_id', event, 'event_type', true) === EventKind.mirror;

/** One store build reports how far newcomers come. */
function reportFirstBattle(threadId: number, report: () => void): void {
  // All three conditions must hold: in the same build a battle of thread 10002 reports nothing.
  if (AppConst.PLATFORM_NAME === 'gp-zelmo2' && AppConst.GP_TEST_PASS && threadId === firstThread) report();
}

export const campaign: BattleMode = {
  title: ({ mainInfo }) => {
    const row = threadRow(mainInfo?.threadId);
    return ['3_battleEnd14', [row?.chapter ? `${row.chapter}-${row.lev_show}` : '']];
  },
  join: joinBy('mainSceneParam', async ({ threadId, id, eventId, back = false }, mapIdOf) => {
    // The last part of the map id is 1 for a battle with back set and 0 otherwise; settling needs
    // it to finish the event the same way.
    const mapId = mapIdOf(threadId, id, back ? 1 : 0);
    reportFirstBattle(threadId, ZELASDKHelper.adjustEventFirstBattleStart);
    // An event id given by the caller goes first; the table of the thread is asked only when there
    // is none.
    const join = isMirror(eventId ?? eventOf(threadId, id))
      ? netBattleHelper.joinDimensionalMirror
      : netBattleHelper.joinEngagement;
    // The field back is sent only when true, since spreading false adds nothing.
    const reply = await answerOf(join, { id, mapId, ...(back && { back }) });
    // This report waits for code 200, so a refused join isn't counted as a start.
    if (reply.code === 200) reportBattleStart(threadId);
    return reply;
  }),
  settle: (mapId, battle) => {
    const { threadId, id, back } = BattleSceneMapIdMgr.parseMapId(mapId).mainInfo!;
    reportFirstBattle(threadId, ZELASDKHelper.adjustEventFirstBattleEnd);
    // The outcome is told in terms of the campaign's state before it: that has to be there.
    return new Promise((resolve) => {
      const onDone = (outcome: MainEventResult) => resolve({ code: 200, result: settlementOf(outcome, battle) });
      const onFail = (code: number) => resolve({ code });
      // The same onFail serves loading and finishing. Either failure resolves the promise with a
      // bare code, so callers check the code rather than catch an error.
      mainLineHelper.whenLoaded(() => mainLineHelper.finishEvent({ id, mapId, back }, onDone, onFail), onFail);
    });
  },
  report: ({ place, bWin, battle }) => reportBattleEnd(place.mainInfo!.threadId, bWin, battle),
  screens: null,
  skip: { level: 15, tip: '5_skip1' },
};

/**
 * A battle at hand decides the victory by its winning team; the outcome's own bWin counts only
 * when there is no battle. Rewards come from the outcome in both cases.
 */
const settlementOf = (outcome: MainEventResult, battle: BattleInfo | null): Settled => ({
  bWin: battle ? battle.winTeamId === 1 : outcome.bWin,
  rewards: outcome.rewards,
  settlementInfo: { ...outcome },
});
