import type { RouteName } from '../../src/net/protocol';

/** Routes that no feature answers yet. One leaves the list when it is answered; nothing joins it. */
export const routesToCome: RouteName[] = [
  'game.attrHandler.getCombat',
  'game.attrHandler.getCombatOther',
  'game.currencyHandler.getBattleData',
  'game.currencyHandler.getBattleRecord',
  'game.heroHandler.setUpStarHero',
  'game.threadHandler.matching',
  'game.threadHandler.getRandomEvent',
  'game.threadHandler.give',
  'game.activityHandler.receiveDrawReward',
];
