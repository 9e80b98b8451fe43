/*
 * Holds static rows for the home screen and what surrounds it: halves of commander names, the
 * price of a rename, banners, announcements, loading tips and the texts of refusals. Each table is
 * built once as the module loads, and none reads another's rows. The table of refusals follows the
 * server's `Code`: every value there gets a row here, with `code_<value>` as its text unless
 * `saidElsewhere` names another.
 */
import { Code } from '../../server/codes';
import type { ActivityType } from '../../src/activity/activities';
import * as to from '../../src/data/jumps/jumpIds';
import { RENAME_CARD } from '../itemIds';
import { items, settings } from '../rows';

// names that a new commander is offered

const firstNames: [cn: string, en: string][] = [
  ['铁', 'Iron'],
  ['星', 'Star'],
  ['夜', 'Night'],
  ['霜', 'Frost'],
  ['雷', 'Thunder'],
  ['云', 'Cloud'],
  ['孤', 'Lone'],
  ['银', 'Silver'],
  ['赤', 'Crimson'],
  ['远', 'Far'],
  ['沉默的', 'Silent'],
  ['迟到的', 'Late'],
  ['勇敢的', 'Brave'],
  ['失眠的', 'Sleepless'],
  ['幸运', 'Lucky'],
  ['灰', 'Grey'],
  ['北', 'North'],
  ['破晓', 'Dawn'],
  ['老', 'Old'],
  ['无名', 'Nameless'],
  ['琥珀', 'Amber'],
  ['深空', 'Deep'],
  ['倔强的', 'Stubborn'],
  ['闪光', 'Bright'],
];
/**
 * The 24 entries here and the 24 first halves make 24 × 24 = 576 names. One more entry here adds
 * 24 names in each language, so the count stated below has to change with it.
 */
const lastNames: [cn: string, en: string][] = [
  ['隼', 'Falcon'],
  ['狐', 'Fox'],
  ['舵手', 'Pilot'],
  ['锤', 'Hammer'],
  ['灯塔', 'Beacon'],
  ['渡鸦', 'Raven'],
  ['扳手', 'Wrench'],
  ['旅人', 'Rover'],
  ['猎犬', 'Hound'],
  ['罗盘', 'Compass'],
  ['水手', 'Sailor'],
  ['刺猬', 'Hedgehog'],
  ['船长', 'Skipper'],
  ['信号', 'Signal'],
  ['齿轮', 'Gear'],
  ['骑士', 'Knight'],
  ['鲸', 'Whale'],
  ['火花', 'Spark'],
  ['影子', 'Shadow'],
  ['技师', 'Mechanic'],
  ['彗星', 'Comet'],
  ['锚', 'Anchor'],
  ['守夜人', 'Watcher'],
  ['茶壶', 'Teapot'],
];

/** First and second halves: 576 names in each language. */
export const name1: { CN: string; EN: string }[] = firstNames.map(([CN, EN]) => ({ CN, EN }));
/**
 * The halves combine freely, so a row here doesn't belong to the row of `name1` at the same index.
 */
export const name2: { CN: string; EN: string }[] = lastNames.map(([CN, EN]) => ({ CN, EN }));

/**
 * The price is one rename card, not an amount of diamonds.
 */
export const setupConfig = settings('id', 'resource_name', { rename_cost: items([RENAME_CARD, 1]) });

// the banner of the home screen

export interface MainShowRow {
  pic: string;
  desc: string;
  jump_id: number;
  /**
   * 0 where the banner names no such condition.
   */
  system_open_id: number;
  /**
   * 0 for a banner tied to no activity; any other number must be a member of `ActivityType`, or
   * the row doesn't compile.
   */
  event_type: ActivityType | 0;
  /**
   * Goes with `event_type`, and stays 0 where that is 0.
   */
  event_param: number;
}

/**
 * Two banners jump to the same place, so `jump_id` doesn't identify a row; the limited one differs
 * by its activity, 507 with parameter 7.
 */
export const activity_main_show: MainShowRow[] = [
  { pic: 'banner_build', desc: 'banner_build', jump_id: to.BUILD, system_open_id: 0, event_type: 0, event_param: 0 },
  { pic: 'banner_guild', desc: 'banner_guild', jump_id: to.GUILD, system_open_id: 118, event_type: 0, event_param: 0 },
  {
    pic: 'banner_limited',
    desc: 'banner_limited',
    jump_id: to.BUILD,
    system_open_id: 0,
    event_type: 507,
    event_param: 7,
  },
];

/** Announcements that run across the home screen. */
export interface WanderingTextRow {
  /**
   * Different in each row, 1 to 5.
   */
  trigger: number;
  position: number;
  move: number;
  /**
   * Set only in the row whose `move` is 0; the moving ones leave it at 0.
   */
  lastTime: number;
  speed: number;
  text: string;
  superlinktext: string;
  /**
   * A jump id; 0 goes with an empty `superlinktext`.
   */
  superlink: number;
  sendToChannel: number[];
}

/**
 * Rows 1 and 4 share a link text but lead to different places, so the target can't be told from
 * the text.
 */
export const wanderingText: WanderingTextRow[] = [
  {
    trigger: 1,
    position: 1,
    move: 1,
    lastTime: 0,
    speed: 120,
    text: 'wanderingText_1',
    superlinktext: '7_notice2',
    superlink: to.BUILD,
    sendToChannel: [2],
  },
  {
    trigger: 2,
    position: 1,
    move: 1,
    lastTime: 0,
    speed: 120,
    text: 'wandering_star',
    superlinktext: '',
    superlink: 0,
    sendToChannel: [2],
  },
  {
    trigger: 3,
    position: 1,
    move: 1,
    lastTime: 0,
    speed: 120,
    text: 'wandering_item',
    superlinktext: '',
    superlink: 0,
    sendToChannel: [2],
  },
  {
    trigger: 4,
    position: 1,
    move: 1,
    lastTime: 0,
    speed: 120,
    text: 'wandering_wish',
    superlinktext: '7_notice2',
    superlink: to.SURVEY,
    sendToChannel: [2],
  },
  {
    trigger: 5,
    position: 0,
    move: 0,
    lastTime: 5,
    speed: 100,
    text: 'wandering_maintenance',
    superlinktext: '',
    superlink: 0,
    sendToChannel: [2],
  },
];

/** Tips of the battle's loading screen, from the player level at which they are of use. */
export const loadingtips: { lev: number; pic: string; tips_desc: string }[] = [
  1, 1, 1, 1, 3, 5, 8, 10, 15, 20, 25, 30, 40, 50, 5,
].map((lev, index) => ({ lev, pic: '', tips_desc: `tip_${index + 1}` }));

/** What the connection itself refuses with. */
const frameCodes = [400, 401, 404, 408, 500];
/** These say what the client says there, too. */
const saidElsewhere: Record<number, string> = {
  [Code.eventOver]: '7_activity57',
  [Code.betsClosed]: '5_pvpElite760',
  [Code.unitsChanged]: '4_wish114',
  [Code.teamIsOut]: '4_guild127',
};

/** Why the server refused, as the player reads it. */
export const code: { value: number; lanid: string }[] = [...frameCodes, ...Object.values(Code)].map((value) => ({
  value,
  lanid: saidElsewhere[value] ?? `code_${value}`,
}));
