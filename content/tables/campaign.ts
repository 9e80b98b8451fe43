import { storyGroup } from '../enemies';
import * as id from '../itemIds';
import { type ItemEntry, items, range, settings, tidy } from '../rows';
import { afterTalkId, chapters, events, type NumberedEvent, surpriseId, TIME_HOLE, talks, threads } from '../story';
import { type Condition, Kind } from '../story/Chapter';
import { type GameColumns, gameOf } from '../story/games';
import { captainLevel, isLate, payLevel } from '../story/levels';
import { talkRows } from '../story/talkRows';
import { jump, unlock } from './jumps';

/** The story itself, its people and what they say stand in content/story/; here it becomes tables. */

export interface CampaignEventRow extends GameColumns {
  event_id: number;
  /** `Kind` of content/story/Chapter.ts. */
  event_type: number;
  event_name: string;
  event_desc: string;
  event_tips_desc: string;
  event_pic: string;
  /** Enemy groups, all to be beaten. A mirror has none: there the player meets the own lineup. */
  unit_id: number[];
  event_cost: ItemEntry[];
  /** Given the first time that the slot is won, in the story and its replays together. */
  first_reward: ItemEntry[];
  win_reward: ItemEntry[];
  after_talk_id: number;
  /**
   * The slot offers its event only when both conditions hold, and the server refuses it otherwise. 0 always holds, 1 [camp,
   * least renown], 2 [chapter, lev, slot] that slot was won, 3 [chapter, lev, slot] it was played, won or lost. Outcomes of
   * replays count, too.
   */
  join_condition1: number;
  join_value1: number[];
  join_condition2: number;
  join_value2: number[];
  /**
   * Conditions as above. An event with a trigger is there only while it holds; the map then hides the thread's events without
   * one.
   */
  trigger_condition: number;
  trigger_value: number[];
  /** One of these takes the event's place as the player arrives, each as likely. */
  random_events: number[];
  /** Camp, change, camp, change. */
  renown_win_change: number[];
  renown_fail_change: number[];
  /** Of the space-time gauge, when the event is won. */
  wave_change: number;
}

const enemiesOf = ({ id: eventId, boss, enemies }: NumberedEvent) => (boss || enemies ? [storyGroup(eventId)] : []);

/** Who meets the player there. The deck chief comes along everywhere, so others go first: at a gate at least its guard. */
function partnerIn({ kind, boss, talk, after }: NumberedEvent): string | undefined {
  if (!meetings.includes(kind)) return undefined;
  const faces = [talk, after].flatMap((said) => said?.lines.map(({ face }) => face) ?? []);
  const others = faces.filter((face) => face !== 'player' && face !== String(boss));
  return others.find((face) => face !== 'chief') ?? (kind === Kind.interrogation ? 'guard' : others[0]);
}
const meetings: number[] = [Kind.talk, Kind.camp, Kind.interrogation];

/**
 * Whoever leads the enemy, or is met there: of a questioning it isn't the guards, and of a talk that ends in a fight whoever
 * has led there, for the enemy is in the picture of the chapter's other endings.
 */
function pictureOf(event: NumberedEvent): string {
  const { kind, boss, enemies } = event;
  const foe = kind === Kind.interrogation ? undefined : (boss ?? enemies?.[0]);
  const face = kind === Kind.talk ? (partnerIn(event) ?? foe) : (foe ?? partnerIn(event));
  return face ? `plot${kind}_${face}` : `plot${kind}`;
}

const condition = ([kind = 0, ...value]: Condition | [] = []) => ({ kind, value });

/** Danger pays: so much more gold and data comes from a fight, and alloy as soon as units need much of it. */
const FIGHT_SHARE = 1.5;
const BOSS_SHARE = 3;
const ALLOY_FROM = 2;

/**
 * Who only walks on gets nothing but the thread's own reward. What takes the place of other events is paid as they are, and
 * has its gift on top.
 */
function rewardsOf(event: NumberedEvent, isFight: boolean): Pick<CampaignEventRow, 'first_reward' | 'win_reward'> {
  const { kind, boss, thread, gift = [] } = event;
  if (!thread || kind === Kind.moveOn) return { first_reward: gift, win_reward: [] };
  const { chapter } = thread;
  const level = payLevel(event, thread);
  const share = boss ? BOSS_SHARE : isFight ? FIGHT_SHARE : 1;
  const data = isLate(thread) ? tidy(90 * level ** 1.6) : 700 + level * 150;
  const first = boss ? items([id.DIAMOND, 200], [id.CAMPAIGN_RIBBON, 20]) : items([id.DIAMOND, 20 + chapter * 10]);
  return {
    first_reward: [...first, ...gift],
    win_reward: items(
      [id.GOLD, Math.round(share * (1500 + level * 500))],
      [id.COMBAT_DATA, Math.round(share * data)],
      [id.PLAYER_EXP, (boss ? BOSS_SHARE : 1) * (300 + level * 170)],
      [id.CHRONO_COIN, 10],
      ...(isFight && chapter >= ALLOY_FROM ? [[id.ALLOY, 5 * chapter] as [number, number]] : []),
    ),
  };
}

function eventRow(event: NumberedEvent): CampaignEventRow {
  const { kind, thread, needs = [], renown = [], renownIfLost = [] } = event;
  const enemies = enemiesOf(event);
  const isFight = kind === Kind.mirror || (enemies.length > 0 && kind !== Kind.interrogation);
  const [first, second, trigger] = [...[0, 1].map((index) => needs[index]), event.trigger].map((each) =>
    condition(each),
  );
  return {
    event_id: event.id,
    event_type: kind,
    event_name: `event_kind_${kind}`,
    event_desc: `event_${event.id}`,
    event_tips_desc: `event_${event.id}_text`,
    event_pic: pictureOf(event),
    unit_id: enemies,
    event_cost: event.cost ?? [],
    ...rewardsOf(event, isFight),
    after_talk_id: afterTalkId(event),
    ...gameOf(kind, thread?.chapter),
    join_condition1: first.kind,
    join_value1: first.value,
    join_condition2: second.kind,
    join_value2: second.value,
    trigger_condition: trigger.kind,
    trigger_value: trigger.value,
    random_events: (event.draws ?? []).map(surpriseId),
    renown_win_change: fourOf(renown),
    renown_fail_change: fourOf(renownIfLost),
    wave_change: event.wave ?? 0,
    ...event.game,
  };
}

const fourOf = (changes: number[]) => [0, 1, 2, 3].map((index) => changes[index] ?? 0);

/** Offered where a thread has nothing else. */
const placeholder: CampaignEventRow = {
  ...eventRow({ id: 1_100_024, slot: 1, kind: Kind.moveOn, name: ['', '', ''], text: ['', '', ''] }),
  event_name: 'event_kind_13',
  event_desc: 'event_kind_13',
  event_tips_desc: 'event_kind_13_text',
};

export const prcipal_event: CampaignEventRow[] = [...events.map(eventRow), placeholder];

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
  /** For whoever gets past the thread, whatever event it was by. */
  reward: ItemEntry[];
}

export const principal_chapter: CampaignThreadRow[] = threads.map((thread) => {
  const { id: threadId, chapter, lev } = thread;
  const here = events.filter((event) => event.thread === thread);
  const slot = (number: number) => here.filter((event) => event.slot === number).map((event) => event.id);
  const because = (number: number) => (thread.events[number - 1]?.because ? `thread_${threadId}_text_${number}` : '');
  return {
    id: threadId,
    chapter,
    lev,
    lev_show: lev,
    pos: thread.at,
    event1: slot(1),
    event2: slot(2),
    event3: slot(3),
    lev_limit: captainLevel(thread),
    is_show_camp: Number(chapter > 0),
    mapid: 'battle3dMap_007',
    lev_name_default: `thread_${threadId}`,
    text_default: `thread_${threadId}_text`,
    text_1: because(1),
    text_2: because(2),
    text_3: because(3),
    lev_pic: `story_${chapter}`,
    sign: Number(lev === 1),
    reward: [
      ...(thread.joins ? items([thread.joins, 1]) : []),
      ...(here.some(({ boss }) => boss)
        ? items([id.BUILD_TICKET, 5], [id.FRAGMENT_CHOOSER, 10])
        : items([id.GOLD, 5000], [id.EQUIP_CRATE, 1])),
    ],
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

export const principal_renown_chapter: CampaignChapterRow[] = chapters.map(({ act, camps, strips = 1 }, chapter) => ({
  chapter,
  big_chapter: act,
  big_chapter_name: `stage_${act}`,
  chapter_name: `chapter_${chapter}`,
  camp_id: camps,
  scenepic_num: strips,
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
  // Enough to see every ending of every chapter.
  repeat_num: [12],
  principal_open_chapter: [10_006],
  open_wave_chapter: [2],
  wave_max: [100],
  wave_alert: [80],
  wave_repair: [-20],
  wave_repair_cost: items([id.CHRONO_PATCH, 1]),
  /** Kinds of events that give way to others, to `wave_replace_target` the likelier the higher the gauge stands. */
  wave_replace_event: [Kind.battle, Kind.hub, Kind.mirror],
  wave_replace_target: [TIME_HOLE],
  camp_donate_cost: items([id.REQUISITION, 10]),
  camp_donate_renown: [5],
  camp_renown_max: [150],
  /** From this renown on a camp thinks better of the player. */
  camp_renown_tiers: [0, 20, 60, 110],
  jump_inquiry_cost: items([id.REQUISITION, 10]),
  choose_chapter_id: [10_010],
});

/** The kinds that the help explains. */
export const principal_event_desc: { name: string; desc: string; icon: string }[] = Object.values(Kind).map((kind) => ({
  name: `event_kind_${kind}`,
  desc: `event_kind_${kind}_text`,
  icon: `icon${kind}`,
}));

/** Features that open with a thread: the map names them under its dot. */
export const system_open_prin_show: { condition: string; sys_name: string }[] = unlock
  .filter(({ chapter }) => chapter.length)
  .flatMap(({ id: unlockId, chapter: [chapter, lev] }) =>
    jump
      .filter((row) => row.unlock_id === unlockId)
      .slice(0, 1)
      .map(({ name }) => ({ condition: `chapters=${chapter}|${lev}`, sys_name: name })),
  );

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

export const principal_talk: CampaignTalkRow[] = talks.flatMap(({ id, talk }) => talkRows(id, talk));
