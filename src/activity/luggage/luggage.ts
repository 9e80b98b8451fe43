import type { ActivityData } from '../../net/protocol';

/** Lockers of one level: in one of them lies the grand prize. */
export const lockers = 12;
/** What stands for the grand prize where others are told by their place in the list of finds. */
export const grandPrize = -1;

/** What the server keeps of a player in the lost luggage. */
export interface LuggageState {
  /** From 1 on; missing before the first key. */
  level?: number;
  /** The prize that lies in one of the lockers, as the player has chosen. */
  bigId?: number;
  /** What was found in the lockers of this level. */
  grid?: Record<string, number>;
  /** How often each prize was won. */
  won?: Record<string, number>;
  /** Keys that were paid with diamonds since the beginning of that day. */
  diamonds?: { num: number; since: number };
}

export type Prize = NonNullable<ActivityData['prizes']>[number];

/** How many of a prize are left. */
export const stockLeft = ({ id, stock }: Prize, { won = {} }: LuggageState): number => stock - (won[id] ?? 0);

/** Whether the grand prize of this level was found. */
export const isFound = ({ grid = {} }: LuggageState): boolean => Object.values(grid).includes(grandPrize);

/** What still lies behind the doors of this level, the grand prize included. */
export const stillInside = ({ finds = [] }: ActivityData, { grid = {} }: LuggageState): number[] => {
  const taken = Object.values(grid);
  return [grandPrize, ...finds.keys()].filter((find) => !taken.includes(find));
};
