import type { RouteName } from '../src/net/protocol';

/** Clients may know these routes; no screen asks them, and nothing answers. */
export const unansweredRoutes: RouteName[] = [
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
