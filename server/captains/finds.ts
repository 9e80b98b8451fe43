import { range } from '../../content/rows';
import { Random } from '../battle/Random';
import type { Captain } from './Captain';
import { someoneOnline } from './talk';

/** One of the captains finds something worth telling in each of these spans, if anybody is there. */
const span = 25 * 60_000;

/** What captains have found in the survey, the newest last; `ids` are the rows that they may find. */
export function surveyFinds(crew: readonly Captain[], ids: readonly number[], now: number, most: number) {
  const { gameId, opening } = crew[0].home;
  const latest = Math.floor(now / span);
  return range(latest - most, latest).flatMap((index) => {
    const chance = Random.of('survey', gameId, index);
    const at = index * span + Math.floor(chance.next() * span);
    const [rewardId] = chance.some(ids, 1);
    const captain = at >= opening && at <= now && someoneOnline(crew, at, chance);
    return captain ? { nickname: captain.nickname, rewardId, at } : [];
  });
}
