import { DAILY_BATTLES, DRILL_BATTLES } from '../../content/taskTypes';
import { BATTLE_SCENE } from '../../src/battle/BattleGNS';
import { BattleSceneMapIdMgr } from '../../src/battle/BattleSceneMapIdMgr';
import { modeRules } from '../../src/battle/modeRules';
import { lateAnswers } from '../activity/ActivityKind';
import { activitiesAt } from '../activity/schedule';
import { did } from '../activity/taskProgress';
import { Code, feature, refuse } from '../feature';
import type { Player } from '../players/Player';
import { forgetBattle, giveUp, resendBattle, runningRecord } from '../rules/battles';

/** What tasks count of a battle that is given up: it is a lost one. */
const deedOf: Record<number, number | undefined> = {
  [BATTLE_SCENE.PVE_VIR]: DRILL_BATTLES,
  [BATTLE_SCENE.PVE_BATTLE]: DAILY_BATTLES,
};

/** The battles that aren't settled yet, whatever mode they belong to. */
export const runningBattles = feature({
  'game.currencyHandler.getOnBattle': async (player, { scene }) => {
    if (!(await resendBattle(player, scene))) throw refuse(Code.notActive);
    return {};
  },

  'game.currencyHandler.getBattlingDataList': (player) => {
    forgetStranded(player);
    return { list: Object.values(player.own.battles.running) };
  },

  'game.currencyHandler.getBattlingDetailed': async (player, { scene }) => {
    const battle = await runningRecord(player, scene);
    if (!battle) throw refuse(Code.notActive);
    return battle;
  },

  /** The waves of a fortress end together, by a request of their own. */
  'game.currencyHandler.giveUpBattle': async (player, { scene }) => {
    const { running } = player.own.battles;
    const isLoose = modeRules[scene as BATTLE_SCENE]?.canGiveUp && scene !== BATTLE_SCENE.PVE_FORT;
    if (running[scene] && !isLoose) throw refuse(Code.notUsable);
    if (running[scene] && deedOf[scene]) did(player, deedOf[scene]);
    await giveUp(player, scene);
    return {};
  },
});

/** Some fights nobody can bring to their end: those of an event that takes no late answers any more, or against who is gone. */
function forgetStranded(player: Player): void {
  const { own, game, now } = player;
  const rivals: Record<string, number | undefined> = {
    [BATTLE_SCENE.PVP_ING]: own.race?.against,
    [BATTLE_SCENE.PVP_QUALIFYING]: own.climber?.against,
  };
  const isHeard = (id: number) =>
    [now, now - lateAnswers].some((time) => activitiesAt(player, time).some(({ info }) => info.activityId === id));
  for (const [scene, { mapId }] of Object.entries(own.battles.running)) {
    const event = BattleSceneMapIdMgr.parseMapId(mapId).activityStory;
    const isAlone = rivals[scene] !== undefined && !game.briefs.has(rivals[scene]);
    if (isAlone || (event && !isHeard(event.activityId))) forgetBattle(player, Number(scene));
  }
}
