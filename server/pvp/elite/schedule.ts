import { range } from '../../../content/rows';
import { settingsOf } from '../../../src/foundation/config/Tables';
import type { Calendar } from '../../../src/foundation/tools/Calendar';
import { RoundPhase } from '../../../src/pvp/elite/RoundPhase';
import { configTables } from '../../rules/tables';

export const settings = settingsOf(configTables, 'pveEliteConfig');

/** How long each phase of a round lasts. */
const phaseTimes = (
  ['pveElite_adjustTime', 'pveElite_readyTime', 'pveElite_battleTime', 'pveElite_accountsTime'] as const
).map((id) => settings[id][0] * 1000);
const phaseStarts = phaseTimes.map((_, phase) => phaseTimes.slice(0, phase).reduce((sum, time) => sum + time, 0));
const roundTime = phaseTimes.reduce((sum, time) => sum + time, 0);

/** Every round by its part (1 selection, 2 the top 64, 3 the finals) and its number in that part. */
export const rounds = (['pveElite_data1_2', 'pveElite_data2_2', 'pveElite_data3_2'] as const).flatMap((id, part) =>
  range(1, settings[id][0]).map((wave) => ({ round: part + 1, wave })),
);
/** Before this round everybody plays, from it on who loses is out. */
export const [firstKnockout] = settings.pveElite_data1_2;

/** The field is fixed so long before the first round; prizes come as long after the last one. */
const lead = 5 * 60_000;
const rest = 3000;
const length = rounds.length * roundTime;

const days = settings.pveElite_dayTime;
const [[, hour, minute]] = days;
const weekdays = days.map(([weekday]) => weekday);

/** A thing that the server does for the tournament, by itself. */
export type Step =
  | { does: 'field' | 'end' | 'pay'; at: number }
  | { does: 'phase'; at: number; index: number; phase: (typeof RoundPhase)[keyof typeof RoundPhase] };

export const endOf = (start: number) => start + length;

function stepsOf(start: number): Step[] {
  const phases = rounds.flatMap((_, index) =>
    Object.values(RoundPhase).map((phase, number): Step => {
      return { does: 'phase', at: start + index * roundTime + phaseStarts[number], index, phase };
    }),
  );
  const end = endOf(start);
  return [{ does: 'field', at: start - lead }, ...phases, { does: 'end', at: end }, { does: 'pay', at: end + rest }];
}

/** The start of the tournament that isn't over yet at that time, or of the next one. */
export const startAround = (time: number, calendar: Calendar): number =>
  calendar.next(time - length - rest - 1, [hour, minute], weekdays);

export function stepAt(time: number, calendar: Calendar): Step | undefined {
  return stepsOf(startAround(time, calendar)).find(({ at }) => at === time);
}

export function nextStep(after: number, calendar: Calendar): number {
  const start = startAround(after + 1, calendar);
  return stepsOf(start).find(({ at }) => at > after)!.at;
}

export interface Stage {
  /** A phase, or -1 between tournaments. */
  status: number;
  round: number;
  wave: number;
  endTime: number;
  /** Which of all rounds it is. */
  index: number;
}

/** Where a tournament that began then stands. */
export function stageOf(start: number, now: number): Stage {
  const index = Math.floor((now - start) / roundTime);
  if (now < start || index >= rounds.length) return { status: -1, round: 0, wave: 0, endTime: 0, index: -1 };
  const passed = (now - start) % roundTime;
  const phase = phaseStarts.findLastIndex((begin) => begin <= passed);
  const endTime = start + index * roundTime + phaseStarts[phase] + phaseTimes[phase];
  return { status: phase + 1, ...rounds[index], endTime, index };
}
