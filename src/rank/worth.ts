/*
 * Turns an entry into the words, icon and number that a row shows for it. worthOf() picks a
 * function by the kind of list, and kinds missing from the table are worded as floors. The result
 * also says whether the list has likes, which decides if rows show the like button.
 */
import type { Line } from '../home/items/rewards/claimRow';
import { RankListType } from './RankListType';
import type { RankEntry } from './records';

/** What a row tells of: a leaderboard, or a list that an event or a guild shows in the same rows. */
export type RankKind = RankListType | 700 | 701 | 'guild' | 'guild1' | 'guildWar' | 'guildWar1';

/** How a row words what somebody has reached. */
export interface Worth {
  caption?: string;
  icon?: string;
  /** A text of the tables, or a bare number. */
  value: Line | number;
  /**
   * Left out means no likes; the like button is then hidden.
   */
  hasLikes?: boolean;
}

/**
 * Cuts towards zero and turns a missing value into 0: 12.9 gives 12.
 */
const whole = (value = 0) => Math.trunc(value);

const points = ({ integral = 0 }: RankEntry): Worth => ({ value: ['7_activity52', [integral]], hasLikes: true });
const growth = ({ integral = 0 }: RankEntry): Worth => ({ value: Math.floor(integral), hasLikes: true });
const damage = ({ integral }: RankEntry): Worth => ({ value: ['4_FORTRESS16', [whole(integral)]] });
const power = ({ integral2 }: RankEntry): Worth => ({ value: ['7_adventure7', [whole(integral2)]] });
/**
 * Makes a worth function for a text key, for lists that differ only in their wording and have no
 * likes.
 */
const told =
  (key: string) =>
  ({ integral }: RankEntry): Worth => ({ value: [key, [whole(integral)]] });
const warPoints = told('7_guild172');

/**
 * Partial, as not every kind is listed; a new kind without a line here gets floors, likes
 * included.
 */
const worths: Partial<Record<RankKind, (entry: RankEntry) => Worth>> = {
  [RankListType.pointsRace]: points,
  [RankListType.pointsRaceAll]: points,
  // Ranks by the second value, so integral is not shown here.
  [RankListType.elite]: ({ integral2 = 0 }) => ({ value: ['7_activity52', [integral2]], hasLikes: true }),
  [RankListType.riftStars]: ({ integral = 0 }) => ({
    icon: '$bundleRes/public/preload/star/star_xiao',
    value: integral,
    hasLikes: true,
  }),
  [RankListType.drill]: ({ integral = 0 }) => ({ value: ['5_rankVirValue', [integral]], hasLikes: true }),
  [RankListType.growth1]: growth,
  [RankListType.growth2]: growth,
  [RankListType.growth3]: growth,
  [RankListType.growth6]: growth,
  [RankListType.mobileFortress]: damage,
  guild: damage,
  guild1: damage,
  [RankListType.trade]: ({ integral = 0 }) => ({
    caption: '7_trade34',
    icon: '$bundleRes/public/itemIconMin/coin_5',
    value: integral,
  }),
  [RankListType.qualifying1]: power,
  [RankListType.qualifying2]: power,
  [RankListType.qualifying3]: power,
  guildWar: warPoints,
  guildWar1: warPoints,
  700: told('7_adventure13'),
  701: told('7_adventure14'),
  [RankListType.supplies]: told('7_activity52'),
};

/**
 * Puts both values into one text: integral 3 and integral2 7 are passed as [3, 7], in that order.
 */
const floors = ({ integral = 0, integral2 = 0 }: RankEntry): Worth => ({
  value: ['4_wish111', [integral, integral2]],
  hasLikes: true,
});

export const worthOf = (kind: RankKind, entry: RankEntry): Worth => (worths[kind] ?? floors)(entry);

/** Rows of these kinds are guilds. */
export const isOfGuilds = (kind: RankKind) => kind === 'guild1' || kind === 'guildWar1' || kind === 701;
