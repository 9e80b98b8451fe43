import { numberOf, type TableRow, type Tables } from '../../foundation/config/Tables';

/** A unit as missions look at it. */
export interface CrewUnit {
  idAlias: string;
  star: number;
  /** Camp 1 to 6. */
  race: number;
}

type Wanted = Pick<TableRow<'dispatch_event'>, 'heroes' | 'star' | 'races'>;

export const crewUnit = (tables: Tables, { idAlias, id, star }: { idAlias: string; id: number; star: number }) => ({
  idAlias,
  star,
  race: numberOf(tables, 'hero', 'id', id, 'race'),
});

export const hasStar = (mission: Wanted, crew: CrewUnit[]) => crew.some(({ star }) => star >= mission.star);

export const hasCamp = (camp: number, crew: CrewUnit[]) => crew.some(({ race }) => race === camp);

/** Whether a crew is complete and has everybody that the mission asks for. */
export const fits = (mission: Wanted, crew: CrewUnit[]) =>
  crew.length === mission.heroes && hasStar(mission, crew) && mission.races.every((camp) => hasCamp(camp, crew));

/**
 * Those who were chosen, and beside them the lowest stars that do, so that the better ones stay free for harder missions;
 * nothing when nobody does.
 */
export function pickCrew(mission: Wanted, units: CrewUnit[], chosen: CrewUnit[] = []): CrewUnit[] {
  const lowestFirst = [...units].sort((a, b) => a.star - b.star);
  const races = mission.races;
  const crew = [...chosen];
  if (!hasStar(mission, crew)) {
    const leads = lowestFirst.filter(({ star }) => star >= mission.star);
    // A lead of a wanted camp takes no place from the others.
    const lead = leads.find(({ race }) => races.includes(race) && !hasCamp(race, crew)) ?? leads[0];
    if (!lead) return [];
    crew.push(lead);
  }
  const next = (isWanted: (unit: CrewUnit) => boolean) => {
    const unit = lowestFirst.find((one) => !crew.includes(one) && isWanted(one));
    if (unit) crew.push(unit);
  };
  for (const camp of races) if (!hasCamp(camp, crew)) next(({ race }) => race === camp);
  while (crew.length < mission.heroes) {
    const before = crew.length;
    next(() => true);
    if (crew.length === before) return [];
  }
  return fits(mission, crew) ? crew : [];
}
