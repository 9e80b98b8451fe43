import { sumBy } from 'es-toolkit';
import { sampleBattle } from '../../server/battle/sampleBattle';
import { atMost, type Figure, timeEach } from './figures';

/** In the background a battle plays one skill in that time; on the stage it takes longer. */
const secondsOfSkill = 0.5;
const battles = 50;

/** How long the server needs for a battle that players watch for minutes. */
export function simulation(): Figure[] {
  const seconds = Array.from({ length: battles }, (_, seed) =>
    sumBy(sampleBattle(seed).result, ({ skillCount }) => skillCount * secondsOfSkill),
  );
  const [milliseconds] = timeEach(11, battles, (seed) => sampleBattle(seed));
  return [
    atMost(1, ' ms', 'computing one second of a battle', milliseconds / (sumBy(seconds, (one) => one) / battles)),
  ];
}
