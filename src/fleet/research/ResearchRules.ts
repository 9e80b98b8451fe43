import { numberIn, rowsOf, settingsOf, type TableRow, type Tables } from '../../foundation/config/Tables';
import { minute } from '../../foundation/tools/Calendar';
import type { ItemEntry } from '../../net/protocol';

/** A workstation; grade 0 is idle. */
export interface Work {
  grade: number;
  /** Server time in ms. */
  endTime: number;
}

/** The lab's part of the player record. */
export interface ResearchData {
  /** The open workstations. */
  works?: Work[];
  /** Finished researches by grade: some pilots are impressed by them. */
  typeCountMap?: Record<string, number>;
}

/** What opens workstations. */
interface Lab {
  level: number;
  /** Claimed experiments. */
  experiments: number;
}

export interface Condition {
  kind: keyof Lab;
  needed: number;
  isMet: boolean;
}

export const idleWork = (): Work => ({ grade: 0, endTime: 0 });

/** How the lab works, for the client and the server alike. */
export class ResearchRules {
  constructor(private readonly tables: Tables) {}

  get grades(): TableRow<'research_grade'>[] {
    return [1, 2, 3].flatMap((grade) => this.grade(grade) ?? []);
  }

  grade(grade: number): TableRow<'research_grade'> | null {
    return this.tables.get('research_grade')?.getRowFromColName('grade', grade) ?? null;
  }

  get mostWorks(): number {
    return this.tables.get('research_slot')?.size() ?? 0;
  }

  /** Those that need nothing are open from the start. */
  worksOf({ works }: ResearchData): Work[] {
    return works ?? this.rowsOpenFromStart().map(idleWork);
  }

  private rowsOpenFromStart() {
    return rowsOf(this.tables, 'research_slot', 'experiments', 0);
  }

  /** What the workstation with that number asks for; the numbers begin at 1. */
  conditions(slot: number, lab: Lab): Condition[] {
    const row = this.tables.get('research_slot')?.getRowFromColName('slot', slot);
    return (['level', 'experiments'] as const).map((kind) => {
      const needed = numberIn(row, kind);
      return { kind, needed, isMet: row != null && lab[kind] >= needed };
    });
  }

  /** In ms; a better station works faster. */
  duration(grade: number, stationLevel = 1): number {
    const [percent, most] = this.settings.station_speed;
    const saved = Math.min(most, percent * (stationLevel - 1));
    return Math.round(numberIn(this.grade(grade), 'time') * 10 * (100 - saved));
  }

  /** The price of finishing at once; nothing when the time is up. */
  finishPrice({ endTime }: Work, now: number): ItemEntry[] {
    const {
      finish_price: [price],
      finish_minutes: [minutes],
    } = this.settings;
    const num = Math.ceil((endTime - now) / minute / minutes);
    return num > 0 ? [{ id: price.id, num: num * price.num }] : [];
  }

  private get settings() {
    return settingsOf(this.tables, 'research_config');
  }
}
