import type { RouteName } from '../../src/net/protocol';

/** Routes that no feature answers yet. One leaves the list when it is answered; nothing joins it. */
export const routesToCome: RouteName[] = [
  'game.attrHandler.getCombat',
  'game.attrHandler.getCombatOther',
  'game.currencyHandler.getBattleData',
  'game.currencyHandler.getBattleRecord',
  'game.planeHandler.getList',
  'game.planeHandler.selectDifficulty',
  'game.planeHandler.battle',
  'game.planeHandler.finish',
  'game.planeHandler.getBattleGeneral',
  'game.planeHandler.getSupportList',
  'game.planeHandler.selectSupport',
  'game.planeHandler.getShopList',
  'game.planeHandler.buy',
  'game.planeHandler.passShop',
  'game.planeHandler.selectSupply',
  'game.planeHandler.powerUp',
  'game.planeHandler.receiveStarReward',
  'game.planeHandler.receiveBigReward',
  'game.heroHandler.setUpStarHero',
  'game.threadHandler.matching',
  'game.threadHandler.getRandomEvent',
  'game.threadHandler.give',
  'game.activityHandler.receiveDrawReward',
];
