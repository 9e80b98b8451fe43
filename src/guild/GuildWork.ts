/** What is counted by the day. */
export type DailyDeed =
  'donations' | 'bossFights' | 'supports' | 'giftParts' | 'luckyGifts' | 'raids' | 'sorties' | 'clears';

/** An errand of the interior: on offer, under way, or done and not yet paid. */
export interface Errand {
  /** Tells it from others of the same kind. */
  key: number;
  /** A row of the table "guildInteriorTask". */
  id: number;
  /** When the units are back; 0 until they go. */
  endTime: number;
  heroIds: string[];
}

/** What the player has done with and for the guild: "guildWork" of the player record. */
export interface GuildWork {
  today?: Partial<Record<DailyDeed, number>>;
  /** How far the guild's tasks are, by their id. */
  taskMap?: Record<string, number>;
  /** Boxes of the day's activity that were opened. */
  boxes?: number[];
  interior?: { level: number; errands: Errand[] };
  /** Gifts that were bought and wait to be handed out: rows of the table "guildGift". */
  packs?: number[];
  /** This week's damage to the guild's bosses, the best fight, the marks that were paid, and the `fight` that measures them. */
  boss?: { damage: number; best: number; marks: number[]; fight?: number };
}

export const doneToday = ({ today = {} }: GuildWork, deed: DailyDeed): number => today[deed] ?? 0;

/** Parts of gifts that a member may take on one day. */
export const partsADay = 5;
