import { BATTLE_SCENE } from '../../src/battle/BattleGNS';
import { modeRules } from '../../src/battle/modeRules';
import { Code, feature, refuse } from '../feature';
import { resendBattle, runningRecord } from '../rules/battles';

/** The battles that aren't settled yet, whatever mode they belong to. */
export const runningBattles = feature({
  'game.currencyHandler.getOnBattle': async (player, { scene }) => {
    if (!(await resendBattle(player, scene))) throw refuse(Code.notActive);
    return {};
  },

  'game.currencyHandler.getBattlingDataList': (player) => ({ list: Object.values(player.own.battles.running) }),

  'game.currencyHandler.getBattlingDetailed': async (player, { scene }) => {
    const battle = await runningRecord(player, scene);
    if (!battle) throw refuse(Code.notActive);
    return battle;
  },

  /** The waves of a fortress end together, by a request of their own. */
  'game.currencyHandler.giveUpBattle': (player, { scene }) => {
    const { running } = player.own.battles;
    const isLoose = modeRules[scene as BATTLE_SCENE]?.canGiveUp && scene !== BATTLE_SCENE.PVE_FORT;
    if (running[scene] && !isLoose) throw refuse(Code.notUsable);
    delete running[scene];
    return {};
  },
});
