import { sumBy } from 'es-toolkit';
import { boardLetter } from '../content/boardLetters';
import { DIAMOND } from '../content/itemIds';
import { letterOf } from '../content/letters';
import { rechargeShop } from '../content/tables/recharge';
import { RankListType } from '../src/rank/RankListType';
import { mailPastRewards } from './activity/kinds/builds';
import { warAward } from './guild/war/warSeason';
import type { Player } from './players/Player';
import type { Board } from './rank/Board';
import { bossChallenge, eventAward, infiniteChallenge } from './rank/leaderboards';
import { mailsOf, receiveLetter } from './social/letters';
import { type Award, giveAward } from './social/titles';

/** What a place in a letter brings besides its goods. */
const honours: [format: number, awardOf: (place: number) => Award | undefined][] = [
  [letterOf('guild_war'), warAward],
  [boardLetter(RankListType.supplies, 'season').format, eventAward],
];

/**
 * What players had earned on older servers, which forgot to give it. It comes once, at the first login since, as far as their
 * record still tells of it.
 */
export function bringOwed(player: Player): void {
  player.own.hasOwed = true;
  for (const [format, awardOf] of honours) {
    for (const { params } of mailsOf(player).filter((mail) => mail.format === format)) {
      giveAward(player, awardOf(Number(params?.[0])) ?? {});
    }
  }
  for (const board of [bossChallenge, infiniteChallenge]) {
    for (const place of pastPlaces(player, board)) giveAward(player, eventAward(place) ?? {});
  }
  mailPastRewards(player);
  const bought = rechargeShop.filter(({ pay }) => player.user.payData?.['101-0']?.[pay]);
  const num = sumBy(bought, ({ extra }) => extra);
  if (num) receiveLetter(player, { format: letterOf('compensation'), reward: [{ id: DIAMOND, num }] });
}

/** Of the seasons that are over, as they ended: captains have gone on since. */
function pastPlaces(player: Player, board: Board): number[] {
  const seasons = Object.keys(player.own.scores[board.type] ?? {}).map(Number);
  const past = seasons.filter((season) => board.endOf(season, player.calendar) <= player.now);
  const last = (season: number) => board.endOf(season, player.calendar) - 1;
  return past.map((season) => board.placeOf(player, season, last(season))).filter((place) => place > 0);
}
