import {
  amount,
  any,
  flag,
  id,
  int,
  items,
  list,
  map,
  mapOf,
  maybe,
  noFields,
  num,
  rewards,
  route,
  shape,
  span,
  text,
  upTo,
} from './shapes';

/** Session, player record, bag, purchases and what every feature shares. */
export const playerRoutes = {
  'connector.entryHandler.login': route(
    { uid: text, gameId: id, channelArgs: maybe(shape({ name: text, args: maybe(any) })) },
    noFields,
  ),
  'game.currencyHandler.heartbeat': route(noFields, noFields),

  /** What a request has brought whose answer was lost; nothing when it wasn't granted, or never came. */
  'game.userHandler.findAnswer': route({ key: text }, { answer: maybe(any) }),

  /** Small notes that the client keeps with the player, such as the guide's progress under "guide". */
  'game.userHandler.getClientData': route({ key: list(text) }, { data: map }),
  'game.userHandler.setClientData': route({ data: map }, noFields),
  'game.userHandler.modifyUserData': route(
    {
      nickname: maybe(text),
      gender: maybe(text),
      flag: maybe(text),
      bust: maybe(text),
      headFrame: maybe(int),
      title: maybe(int),
    },
    noFields,
  ),
  'game.userHandler.useGiftCode': route({ code: text }, rewards),
  'game.userHandler.buyVipPack': route({ id: int }, rewards),

  /** `choice` is the item that the player takes out of a chooser. */
  'game.bagHandler.use': route(
    { useList: list(shape({ id: id, num: amount, choice: maybe(int) })) },
    { rewards: items, levelUpRewards: maybe(items) },
  ),
  /** Sells. Equipment and chips are named by `idAlias`; without one, spare copies go first. */
  'game.bagHandler.ceil': route({ ceilList: list(shape({ id: id, num: amount, idAlias: maybe(text) })) }, rewards),
  'game.bagHandler.addHeroBag': route(noFields, { heroBagNum: maybe(int) }),
  'game.bagHandler.itemCompose': route({ id: int, num: amount }, rewards),

  'game.attrHandler.getAttr': route({ ids: upTo(20, id) }, { attrList: list(shape({ attr: mapOf(num) })) }),
  'game.attrHandler.getCombat': route(noFields, noFields),
  'game.attrHandler.getCombatOther': route(noFields, { combat: maybe(num) }),
  'game.attrHandler.updateUserCombat': route({ heroAliasArr: list(text), combat: num }, noFields),

  'game.payHandler.pay': route({ payId: int, ext: maybe(map) }, { payId: int, order: text, amount: num, free: flag }),
  'game.currencyHandler.receiveCardReward': route({ cardId: int }, { rewards: maybe(items) }),
  'game.activityHandler.receiveCreateRoleGift': route({ id: int }, rewards),

  'game.currencyHandler.sysShopBuy': route({ id: int, count: amount }, rewards),

  /** Commands of the developer panel; only test servers know them. */
  'game.testHandler.giveItems': route({ items: list(shape({ id: int, num: amount })) }, rewards),
  'game.testHandler.setPlayer': route({ level: maybe(int), vip: maybe(int), threadId: maybe(int) }, noFields),
  'game.testHandler.passTime': route({ hours: span }, noFields),
  'game.testHandler.fight': route({ seed: int, teams: maybe(int), level: maybe(int), enemy: maybe(int) }, noFields),
  'game.testHandler.announce': route({ trigger: int, items: maybe(items) }, noFields),
};
