import * as v from 'valibot';
import type { LevelFund } from '../../src/activity/levelFund/fundTracks';
import type { Industry } from '../../src/equipment/robots/RobotRules';
import type {
  BuildData,
  ChipData,
  EquipData,
  HeroData,
  ItemEntry,
  MailRecord,
  PilotData,
  PropData,
  PushBody,
  RobotData,
  UserInfo,
  WishingInfo,
} from '../../src/net/protocol';
import type { TradeData } from '../../src/port/trade/TradeRules';
import type { EventDraws } from '../activity/kinds/builds';
import type { SignCard } from '../activity/signIn';
import type { TaskStarts } from '../activity/taskProgress';
import type { CampaignRecord } from '../campaign/progress';
import type { Assault } from '../pve/fortressAssault';
import type { HuntCards } from '../pve/huntCards';
import type { StopOffers } from '../pve/stopOffers';
import type { ClimberRecord } from '../pvp/climber';
import type { RaceRecord } from '../pvp/raceRecord';
import type { Scores } from '../rank/Board';
import type { PlayerBattles } from '../rules/battles';
import type { Paid } from '../rules/onceEach';
import type { Tally } from '../rules/tallies';
import type { ShopRecords, ShopShelf } from '../shop/shops';
import type { Friendships } from '../social/friendships';
import type { BestPower } from '../units/power';
import type { LastAnswer } from './lastAnswers';

/** Everything that the server keeps of one player: one file. */
export interface PlayerRecord {
  user: UserInfo & { userId: number; uid: string; gameId: number };
  bag: BagRecord;
  /** What the client asked to keep, by its own names. */
  notes: Record<string, unknown>;
  own: OwnRecord;
}

/**
 * What only the server needs to know, as a new player has it. What is declared alone is something that a player doesn't have
 * at all times.
 */
export class OwnRecord {
  /** Start of the last game day on which the player logged in. */
  lastDay = 0;
  lastLogin = 0;
  /** When the player last went; 0 while nobody knows. */
  lastSeen = 0;
  giftCodes: string[] = [];
  /** Unit types whose handbook reward was claimed. */
  handbookRewards: number[] = [];
  /** Orders so far: their numbers and the keys of owned things count on from here. */
  orders = 0;
  things = 0;
  /** Purchases that the client hasn't heard of yet. */
  recharges: PushBody<'on_recharge'>[] = [];
  lastAnswers: LastAnswer[] = [];
  /** The units tell what was paid for them: in the files of older servers they didn't. */
  knowsPrices = true;
  /** Whatever older servers had forgotten to give has come. */
  hasOwed = false;
  /** The newest first; `letters` counts all that ever came. */
  mails: MailRecord[] = [];
  letters = 0;
  /** How far the player is in each draw pool; `hitDay` is the game day of the last draw. */
  draws: Record<number, BuildData & { hitDay: number }> = {};
  /** What was counted in builds that come and go with an event, by its type. */
  eventDraws: EventDraws = {};
  /** The two pools of the survey, by their number. */
  wishes: Record<number, WishingInfo> = {};
  /** What is counted by the day, the week or the month, by its name. */
  tallies: Record<string, Tally> = {};
  /** What each prize of guilds has brought in the last week that has paid any, by its name. */
  guildPrizes: { week: number; paid: Record<string, ItemEntry[]> } = { week: 0, paid: {} };
  /** The same as older servers kept it: only which bosses have paid. */
  declare paidBosses?: Paid;
  /** Whose teams in the guild war have paid today. */
  paidTeams: Paid = { since: 0, ids: [] };
  battles: PlayerBattles = { running: {}, settled: {} };
  bestPower: BestPower = { season: 0, power: 0, before: 0 };
  hunt: HuntCards = { cards: [], turned: [], flips: 0, weekday: 0, at: 0 };
  declare race?: RaceRecord;
  /** Of the qualifying. */
  declare climber?: ClimberRecord;
  /** When the player has last shouted in the stands of the tournament. */
  shoutedAt = 0;
  declare assault?: Assault;
  /** What the stops of the dimension war's run have offered, by their names. */
  declare planeOffers?: { season: number; stops: Record<string, StopOffers> };
  /** The highest floor cleared, and when the last fight was counted. */
  everydayBattle = { cleared: 0, foughtAt: 0 };
  campaign: CampaignRecord = {
    recodeMap: {},
    campMap: {},
    waveValue: 0,
    randomEvent: {},
    randomEventExt: {},
    backCount: 0,
    torture: {},
  };
  /** How often the reward of a task was claimed, by its id. */
  taskClaims: Record<string, number> = {};
  /** How often the player has done what tasks count, and how often that was when the day and the week began. */
  done: Record<number, number> = {};
  taskStarts: TaskStarts = {};
  shops: ShopRecords = {};
  /** Of the shops whose goods change, by their number. */
  shelves: Record<string, ShopShelf> = {};
  /** By month. */
  signCards: Record<string, SignCard> = {};
  levelFund: LevelFund = { payTypeList: [], exchangeArr: [], exchangeArr2: [] };
  /** What the player has on the leaderboards. */
  scores: Scores = {};
  /** Likes received, by board. */
  likes: Record<number, number> = {};
  /** Whose cards the player has liked on the game day that began then. */
  likedCards: Paid = { since: 0, ids: [] };
  friendships: Friendships = {
    friends: [],
    requests: [],
    blocked: [],
    gifts: [],
    sent: { since: 0, userIds: [] },
    askedUntil: 0,
  };
  /** Of the player's guild, which strengthens all units; and when the player has last left one. */
  guildLevel = 0;
  guildLeftAt = 0;
  /** Whom the player talks to in private, by their id: the last line that came from them, 0 for none. */
  chats: Record<string, number> = {};
  /** Trade scores of past seasons: who claims late is still ranked among those of that season. */
  fortunes: Record<number, number> = {};
  /** The season of trade before this one, as it was left, and the last one that has paid. */
  declare otherTrade?: TradeData;
  paidTrade = 0;
  /** The factory of the support robots; without it nothing was built yet. */
  industry: Industry = { industryLevel: 1, industryExp: 0 };
}

/** Everything owned, each kind in a map; props by item id, the others by `idAlias`. */
export interface BagRecord {
  heroMap: Record<string, HeroData>;
  equipMap: Record<string, EquipData>;
  chipMap: Record<string, ChipData>;
  pilotMap: Record<string, PilotData>;
  reinforceMap: Record<string, RobotData>;
  propMap: Record<string, PropData>;
  heroCountMap: Record<string, number>;
  heroBagNum: number;
}

const map = v.record(v.string(), v.unknown());

/** Enough to tell a player's file from a damaged one. */
export const playerRecord = v.looseObject({
  user: v.looseObject({ userId: v.number(), uid: v.string(), gameId: v.number() }),
  bag: v.looseObject({
    heroMap: map,
    equipMap: map,
    chipMap: map,
    pilotMap: map,
    reinforceMap: map,
    propMap: map,
    heroCountMap: map,
    heroBagNum: v.number(),
  }),
  notes: map,
  own: v.looseObject({ giftCodes: v.array(v.string()), orders: v.number(), things: v.number() }),
});
