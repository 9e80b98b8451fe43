/** What the columns of the table "item" mean, for the client and for the server. */

export const BagType = { equipment: 1, props: 2, fragments: 3, accessories: 4, chips: 7 } as const;
export type BagType = (typeof BagType)[keyof typeof BagType];

export const ItemType = { equipment: 2, unit: 3, chip: 4, unitOfStar: 6, pilot: 7 } as const;

export const UseType = { box: 1, chooser: 2, unitFragment: 4, sealedFrame: 6, fragmentChooser: 14 } as const;

/** The items that nearly every screen counts. */
export const Currency = { gold: 2, diamond: 3, combatData: 4 } as const;

/** A unit of a fixed star: five digits of unit type, then the star count. */
export function unitOfItem(itemId: number): { heroId: number; star: number } {
  const digits = String(itemId);
  return { heroId: Number(digits.slice(0, 5)), star: Number(digits.slice(5)) };
}
