import { sumBy } from 'es-toolkit';
import { powerAt } from './combatants';

/** Above what anybody reaches: so strong can a computer team be made. */
const mostLevel = 400;

export const powerOf = (units: readonly number[], level: number): number => sumBy(units, (id) => powerAt(id, level));

/** At which these units are worth that much together. */
export function levelFor(units: readonly number[], power: number): number {
  let [low, high] = [1, mostLevel];
  while (low < high) {
    const middle = Math.floor((low + high) / 2);
    if (powerOf(units, middle) < power) low = middle + 1;
    else high = middle;
  }
  return low;
}
