import type { ItemEntry } from '../../net/protocol';
import type { Ladder, PassLevel, PassRecord, Track } from './ladder';

/** A pass as its screens show it, and all that can be done in it. */
export interface Pass {
  id: string;
  record: PassRecord;
  levels: PassLevel[];
  ladder: Ladder;
  /** Told by what its levels ask for, not by their number. */
  byExp?: boolean;
  /** Two lines on how it works. */
  tips: readonly [string, string];
  /** What the free rewards cost, while they are shut. */
  cost?: ItemEntry;
  /** The purchase that opens the paid ones, and the levels that come with them. */
  payId: number;
  unlockLevels: number;
  /** What the player reads before paying; without it the payment begins at once. */
  offer?: string;
  tasks: number[];
  levelPrice?: ItemEntry;
  /** Experience that is handed out now and then to who has paid. */
  expPack?: { title: string; isTaken: boolean; take(): void };
  /** 0: it stays. */
  endTime: number;
  claim(track: Track, level: number): void;
  openFree?(): void;
  buyLevels(num: number, done: () => void): void;
}
