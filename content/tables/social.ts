import * as to from '../../src/data/jumps/jumpIds';
import { boardLetters } from '../boardLetters';
import { cast } from '../cast';
import { letters } from '../letters';
import { range, settings } from '../rows';

export const chatConfig = settings('id', 'value', {
  all_server_chat_unlock_lv: [5],
  cross_server_chat_unlock_lv: [20],
  max_show_num: [50],
  message_speed_all: [10],
  message_speed_cross: [30],
  message_speed_guild: [3],
  message_speed_private: [0],
  text_length: [80],
});

export const friendConfig = settings('id', 'value', { blacklist_limit: [50], friend_limit: [50], give_limit: [30] });

export interface PortraitRow {
  id: number;
  /** Picture; a number names a unit, whose portrait opens with its first copy. */
  name: string;
  default: number;
  desc: string;
  time_limit: number;
  /** Unit that must be in the handbook, 0 for none. */
  unlockid: number;
  jump_id: number;
}

const portrait = (id: number, name: string, more: Partial<PortraitRow> = {}): PortraitRow => ({
  id,
  name,
  default: 1,
  desc: 'portrait_unit',
  time_limit: 0,
  unlockid: 0,
  jump_id: 0,
  ...more,
});

const portraits: PortraitRow[] = [
  ...range(1, 6).map((id) => portrait(id, `head${id}`)),
  ...cast.map(({ id }) => portrait(id, `${id}`, { default: 0, unlockid: id, jump_id: to.BUILD })),
];

/** Heads of the players: six people, and a portrait of every unit they have owned. */
export const avatarConfig: PortraitRow[] = portraits;
export const headiconConfig: PortraitRow[] = portraits;

export const headframeConfig: PortraitRow[] = [
  portrait(1, 'kuang1'),
  portrait(2, 'kuang2', { default: 0, desc: 'frame_arena', jump_id: to.ARENA }),
  portrait(3, 'kuang3', { default: 0, desc: 'frame_guild', jump_id: to.GUILD }),
  portrait(4, 'kuang4', { default: 0, desc: 'frame_event', jump_id: to.EVENTS }),
];

export interface HonorRow {
  id: number;
  name: string;
  desc: string;
  /** Only the best valid title of a group counts. */
  group: number;
  /** 0 = for good. */
  time: number;
  is_show: number;
  is_add_leader_attr: number;
  jump_id: number;
  hp_max: number;
  hp_max_per: number;
  atk: number;
  atk_per: number;
  speed: number;
}

const honor = (id: number, group: number, jump_id: number, size: number, time = 0): HonorRow => ({
  id,
  name: `honor_${id}`,
  desc: `honor_${id}_text`,
  group,
  time,
  is_show: 1,
  is_add_leader_attr: 1,
  jump_id,
  hp_max: size * 200,
  hp_max_per: 0,
  atk: size * 25,
  atk_per: size > 3 ? 100 : 0,
  speed: 0,
});

export const honorConfig: HonorRow[] = [
  honor(1, 1, to.CAMPAIGN, 1),
  honor(2, 1, to.CAMPAIGN, 2),
  honor(3, 1, to.CAMPAIGN, 3),
  honor(11, 2, to.ARENA, 2, 7),
  honor(12, 2, to.ARENA, 4, 7),
  honor(21, 3, to.CODEX, 2),
  honor(31, 4, to.GUILD, 2),
];

/** Formats of the mails that the server writes. */
export const mail: { id: number; from: string; title: string; text: string; lasts: number }[] = [
  ...letters,
  ...boardLetters,
].map((row, index) => ({ ...row, from: 'mail_from_fleet', lasts: index === 0 ? 365 : 30 }));
