import { bossGroup, enemyGroup } from '../enemies';
import * as id from '../itemIds';
import { type ItemEntry, items, range, settings } from '../rows';
import { npc } from './monsters';

/** Kinds of events on the way: what a slot of a thread asks of the player. */
const TALK = 1;
/** A talk that leads to a fight. */
const STANDOFF = 2;
const BATTLE = 3;
const INSTANT = 4;
const INTERROGATION = 8;
const DECIPHER = 10;
const PAID = 12;
const FINISH = 13;

export interface CampaignEventRow {
  event_id: number;
  event_type: number;
  event_name: string;
  event_desc: string;
  event_tips_desc: string;
  event_pic: string;
  unit_id: number[];
  event_cost: ItemEntry[];
  first_reward: ItemEntry[];
  win_reward: ItemEntry[];
  after_talk_id: number;
  game2_lattice: number[];
  join_condition1: number;
  join_value1: number[];
  join_condition2: number;
  join_value2: number[];
  /** An event with a trigger is there only while that holds, and then hides the others. */
  trigger_condition: number;
  trigger_value: number[];
  /** Camp, change, camp, change. */
  renown_win_change: number[];
  renown_fail_change: number[];
  wave_change: number;
}

interface Stop {
  /** Event of each slot: its kind, or nothing. */
  slots: number[];
  boss?: number;
}

const stop = (...slots: number[]): Stop => ({ slots });
const bossStop = (boss: number): Stop => ({ slots: [STANDOFF], boss });

/** The way through the story, chapter by chapter; chapter 0 is the prologue. */
const chapters: Stop[][] = [
  [stop(TALK, BATTLE), stop(STANDOFF), stop(BATTLE, INSTANT)],
  [
    stop(TALK, BATTLE),
    stop(BATTLE, DECIPHER),
    stop(BATTLE),
    stop(INTERROGATION, PAID),
    stop(BATTLE, BATTLE),
    bossStop(20508),
  ],
  [
    stop(TALK, BATTLE),
    stop(BATTLE),
    stop(BATTLE, DECIPHER, PAID),
    stop(BATTLE),
    stop(BATTLE, INTERROGATION),
    bossStop(20510),
  ],
];

/** Where the stops stand on the maps of the chapters, from the lower left corner. */
const ways: [x: number, y: number][][] = [
  [
    [190, 450],
    [430, 300],
    [690, 430],
  ],
  [
    [150, 330],
    [310, 490],
    [480, 320],
    [670, 470],
    [820, 290],
    [1000, 430],
  ],
  [
    [140, 490],
    [342, 290],
    [506, 440],
    [690, 290],
    [800, 490],
    [1000, 340],
  ],
];

interface Thread extends Stop {
  id: number;
  chapter: number;
  lev: number;
}

const threads: Thread[] = chapters
  .flatMap((stops, chapter) => stops.map((each, index) => ({ ...each, chapter, lev: index + 1 })))
  .map((thread, index) => ({ ...thread, id: 10_001 + index }));

const eventId = (thread: Thread, slot: number) => 1_000_000 + (thread.id - 10_000) * 10 + slot;
/** Enemies rise a little slower than a team that gets what the story gives. */
const strength = (thread: Thread) => 1 + (thread.id - 10_001);

/** Events after which somebody has the last word. */
const afterTalks = [1_000_021, 1_000_031];

const eventRow = (event_id: number, event_type: number, more: Partial<CampaignEventRow> = {}): CampaignEventRow => ({
  event_id,
  event_type,
  event_name: `event_kind_${event_type}`,
  event_desc: `event_kind_${event_type}`,
  event_tips_desc: `event_kind_${event_type}_text`,
  event_pic: `plot${event_type}`,
  unit_id: [],
  event_cost: [],
  first_reward: [],
  win_reward: [],
  after_talk_id: afterTalks.includes(event_id) ? event_id + 1_000_000 : 0,
  game2_lattice: event_type === DECIPHER ? [4, 5, 60] : [],
  join_condition1: 0,
  join_value1: [],
  join_condition2: 0,
  join_value2: [],
  trigger_condition: 0,
  trigger_value: [],
  renown_win_change: [0, 0, 0, 0],
  renown_fail_change: [0, 0, 0, 0],
  wave_change: 0,
  ...more,
});

const PLACEHOLDER = 1_100_024;
const WAY_ON = 1_100_034;

export const prcipal_event: CampaignEventRow[] = [
  ...threads.flatMap((thread) =>
    thread.slots.map((kind, index) => {
      const level = strength(thread);
      const enemy = thread.boss ? bossGroup(thread.boss, level) : enemyGroup(level + index);
      const [campA, campB] = campsOf(thread.chapter);
      const isFight = kind === BATTLE || kind === STANDOFF;
      return eventRow(eventId(thread, index + 1), kind, {
        event_pic: isFight ? `plot${kind}_${thread.boss ?? faceOf(enemy)}` : `plot${kind}`,
        unit_id: isFight ? [enemy] : [],
        event_cost: kind === PAID ? items([id.GOLD, 1000 * level]) : [],
        first_reward: thread.boss
          ? items([id.DIAMOND, 200], [id.CAMPAIGN_RIBBON, 20])
          : items([id.DIAMOND, 20 + thread.chapter * 10]),
        win_reward: items(
          [id.GOLD, 1500 + level * 500],
          [id.COMBAT_DATA, 700 + level * 150],
          [id.PLAYER_EXP, 300 + level * 170],
          [id.CHRONO_COIN, 10],
        ),
        renown_win_change: [campA, 10, campB ?? 0, campB ? -5 : 0],
        wave_change: isFight && thread.chapter > 1 ? 5 : 0,
      });
    }),
  ),
  eventRow(PLACEHOLDER, FINISH),
  eventRow(WAY_ON, FINISH),
];

/** One of a group of enemies, so that neighbours on the way look different. */
function faceOf(group: number): number {
  const { monster1, monster2, monster3, monster4 } = npc.find((each) => each.group === group)!;
  const faces = [monster1, monster2, monster3, monster4].flatMap(([monster]) => monster ?? []);
  return faces[group % faces.length];
}

/** The two camps that a chapter is about. */
function campsOf(chapter: number): number[] {
  return [[3], [3, 1], [2, 5]][chapter];
}

export interface CampaignThreadRow {
  id: number;
  chapter: number;
  lev: number;
  lev_show: number;
  pos: [number, number];
  event1: number[];
  event2: number[];
  event3: number[];
  lev_limit: number;
  is_show_camp: number;
  mapid: string;
  lev_name_default: string;
  text_default: string;
  text_1: string;
  text_2: string;
  text_3: string;
  lev_pic: string;
  sign: number;
  /** Shown as the thread's reward. */
  reward: ItemEntry[];
}

export const principal_chapter: CampaignThreadRow[] = threads.map((thread) => {
  const slot = (number: number) => (thread.slots[number - 1] ? [eventId(thread, number)] : []);
  return {
    id: thread.id,
    chapter: thread.chapter,
    lev: thread.lev,
    lev_show: thread.lev,
    pos: ways[thread.chapter][thread.lev - 1],
    event1: slot(1),
    event2: slot(2),
    event3: slot(3),
    lev_limit: thread.chapter === 0 ? 1 : Math.ceil((thread.id - 10_002) * 0.8),
    is_show_camp: Number(thread.chapter > 0),
    mapid: 'battle3dMap_007',
    lev_name_default: `thread_${thread.id}`,
    text_default: `thread_${thread.id}_text`,
    text_1: '',
    text_2: '',
    text_3: '',
    lev_pic: `story_${thread.chapter}`,
    sign: Number(thread.lev === 1),
    reward: thread.boss
      ? items([id.BUILD_TICKET, 5], [id.FRAGMENT_CHOOSER, 10])
      : items([id.GOLD, 5000], [id.EQUIP_CRATE, 1]),
  };
});

export interface CampaignChapterRow {
  chapter: number;
  big_chapter: number;
  big_chapter_name: string;
  chapter_name: string;
  camp_id: number[];
  scenepic_num: number;
  sceneid: string;
  chapter_pic: string;
  is_show: number;
  need_chapter: number;
  need_chapter_desc: string;
  cost: ItemEntry[];
  repeat_challenge_reward: ItemEntry[];
}

export const principal_renown_chapter: CampaignChapterRow[] = chapters.map((_, chapter) => ({
  chapter,
  big_chapter: 1,
  big_chapter_name: 'stage_1',
  chapter_name: `chapter_${chapter}`,
  camp_id: campsOf(chapter),
  scenepic_num: 1,
  sceneid: `story_${chapter}`,
  chapter_pic: `story_${chapter}`,
  is_show: Number(chapter > 0),
  need_chapter: chapter,
  need_chapter_desc: 'chapter_replay_locked',
  cost: items([id.CAMPAIGN_RIBBON, 20]),
  repeat_challenge_reward: items([id.CHRONO_COIN, 40], [id.GOLD, 20_000], [id.FRAGMENT_CRATE, 2]),
}));

export const principal_renown: { camp_id: number; camp_name: string }[] = range(1, 6).map((camp_id) => ({
  camp_id,
  camp_name: `camp_${camp_id}`,
}));

export const principal_config = settings('name', 'value', {
  repeat_open: [10_010],
  repeat_num: [3],
  principal_open_chapter: [10_006],
  open_wave_chapter: [2],
  wave_max: [100],
  wave_alert: [60],
  wave_repair: [-20],
  wave_repair_cost: items([id.CHRONO_PATCH, 1]),
  wave_replace_event: [INSTANT],
  wave_replace_target: [PLACEHOLDER],
  camp_donate_cost: items([id.REQUISITION, 10]),
  camp_donate_renown: [5],
  camp_renown_max: [150],
  /** From this renown on a camp thinks better of the player. */
  camp_renown_tiers: [0, 20, 60, 110],
  jump_inquiry_cost: items([id.REQUISITION, 10]),
  choose_chapter_id: [10_010],
});

export const principal_event_desc: { name: string; desc: string; icon: string }[] = [
  TALK,
  STANDOFF,
  BATTLE,
  INSTANT,
  INTERROGATION,
  DECIPHER,
  PAID,
].map((kind) => ({ name: `event_kind_${kind}`, desc: `event_kind_${kind}_text`, icon: `icon${kind}` }));

/** Features that open with a thread: the map names them under its dot. */
export const system_open_prin_show: { condition: string; sys_name: string }[] = [
  { condition: 'chapters=0|3', sys_name: `jump_60` },
  { condition: 'chapters=1|3', sys_name: `jump_52` },
  { condition: 'chapters=1|6', sys_name: `jump_25` },
];

export interface CampaignTalkRow {
  id: number;
  order_id: number;
  desc: string;
  /** 0 the left one speaks, 1 the right one. */
  pos: number;
  talk_pic: string;
  plot_pic: string;
  npc_name_left: string;
  npc_name_right: string;
  npc_spine_left: string;
  npc_spine_right: string;
  npc_feel_left: string;
  npc_feel_right: string;
  npc_feel_offset_left: [number, number];
  npc_feel_offset_right: [number, number];
  offset_left: [number, number];
  offset_right: [number, number];
  npc_insert: number;
  npc_shack: number;
  shack: number;
}

type Speaker = 'player' | 'chief';
type Mood = 'calm' | 'fierce' | 'glad' | 'shaken';
/** A sign above the head: "!", "?", drops of sweat, anger, gloom. */
type Feeling = 'gantanhao' | 'wenhao' | 'liuhan' | 'shengqi' | 'heixian';
type Line = [speaker: Speaker, mood: Mood, feeling?: Feeling | null, more?: Partial<CampaignTalkRow>];

/** The player stands left, the deck chief right; who is silent keeps the face that the last line gave them. */
function conversation(id: number, talk_pic: string, lines: Line[]): CampaignTalkRow[] {
  const moods: Record<Speaker, Mood> = { player: 'calm', chief: 'calm' };
  return lines.map(([speaker, mood, feeling, more], index) => {
    moods[speaker] = mood;
    const isPlayer = speaker === 'player';
    return {
      id,
      order_id: index + 1,
      desc: `talk_${id}_${index + 1}`,
      pos: Number(!isPlayer),
      talk_pic,
      plot_pic: '',
      npc_name_left: 'talk_player',
      npc_name_right: 'talk_chief',
      npc_spine_left: `halfPic_10001_${moods.player}`,
      npc_spine_right: `halfPic_chief_${moods.chief}`,
      npc_feel_left: (isPlayer && feeling) || '0',
      npc_feel_right: (!isPlayer && feeling) || '0',
      npc_feel_offset_left: [0, 0],
      npc_feel_offset_right: [0, 0],
      offset_left: [110, 0],
      offset_right: [0, 0],
      npc_insert: Number(index === 0),
      npc_shack: 0,
      shack: 0,
      ...more,
    };
  });
}

const eventAt = (threadId: number, slot = 1) => 1_000_000 + (threadId - 10_000) * 10 + slot;
/** What is said when an event is over has the event's number with a 2 in front. */
const after = (event: number) => event + 1_000_000;
const alarm = { shack: 1 };

export const principal_talk: CampaignTalkRow[] = [
  conversation(eventAt(10_001), 'hangar', [
    ['chief', 'glad', 'gantanhao', alarm],
    ['player', 'calm', 'liuhan'],
    ['chief', 'calm'],
  ]),
  conversation(eventAt(10_002), 'ring', [
    ['chief', 'shaken', 'liuhan', alarm],
    ['player', 'calm', 'wenhao'],
    ['chief', 'calm', 'heixian'],
    ['player', 'fierce'],
  ]),
  conversation(after(eventAt(10_002)), 'ring', [
    ['chief', 'glad'],
    ['player', 'glad'],
    ['chief', 'calm', 'heixian'],
  ]),
  conversation(after(eventAt(10_003)), 'debris', [
    ['player', 'calm', 'wenhao'],
    ['chief', 'shaken', 'liuhan'],
    ['player', 'shaken', 'gantanhao'],
    ['chief', 'calm'],
  ]),
  conversation(eventAt(10_004), 'hangar', [
    ['chief', 'shaken', 'gantanhao'],
    ['player', 'calm', 'wenhao'],
    ['chief', 'calm', 'heixian'],
  ]),
  conversation(eventAt(10_009), 'hangar', [
    ['chief', 'shaken', 'liuhan'],
    ['player', 'calm', 'wenhao'],
    ['chief', 'calm'],
  ]),
  conversation(eventAt(10_010), 'hangar', [
    ['chief', 'calm'],
    ['player', 'calm', 'wenhao'],
    ['chief', 'calm', 'heixian'],
  ]),
  conversation(eventAt(10_015), 'furnace', [
    ['chief', 'shaken', 'gantanhao', alarm],
    ['player', 'fierce'],
    ['chief', 'glad'],
  ]),
].flat();
