/** What the columns of the table "item" mean, for the client and for the server. */

export const BagType = { equipment: 1, props: 2, fragments: 3, accessories: 4, chips: 7 } as const;
export type BagType = (typeof BagType)[keyof typeof BagType];

export const ItemType = { equipment: 2, unit: 3, chip: 4, unitOfStar: 6, pilot: 7 } as const;

export const UseType = { box: 1, chooser: 2, unitFragment: 4, sealedFrame: 6, fragmentChooser: 14 } as const;

/** The server opens each crate by itself. */
export const mostUsesAtOnce = 10_000;

/** What is counted at the top of screens and not kept in the bag, by its number in the table. */
export const Currency = {
  playerExp: 1,
  gold: 2,
  diamond: 3,
  combatData: 4,
  intel: 5,
  guildMerit: 6,
  arenaMedal: 7,
  friendToken: 8,
  scrap: 9,
  tradeNote: 10,
  dailyPoint: 11,
  weeklyPoint: 12,
  /** Camps of the campaign are won with it. */
  requisition: 13,
  vipExp: 14,
  passExp: 15,
  riftShard: 16,
  clue: 17,
  eventToken: 18,
  warBadge: 19,
  huntMark: 20,
  phaseCrystal: 25,
  /** What the sync centre's links grow with, and what opens its slots. */
  linkCrystal: 38,
  /** What the campaign's goods are paid with. */
  chronoCoin: 67,
};

/** A unit of a fixed star: five digits of unit type, then the star count. */
export function unitOfItem(itemId: number): { heroId: number; star: number } {
  const digits = String(itemId);
  return { heroId: Number(digits.slice(0, 5)), star: Number(digits.slice(5)) };
}
