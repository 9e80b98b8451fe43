import { sumBy } from 'es-toolkit';
import type { Tables } from '../../foundation/config/Tables';

const best = 5;

/** How many units that begin with five stars a player has ever had. */
export const recruitsIn = (heroCountMap: Record<string, number>, tables: Tables): number =>
  sumBy(Object.entries(heroCountMap), ([id, count]) =>
    (tables.get('hero')?.getRowFromColName('id', id)?.star ?? 0) >= best ? count : 0,
  );
