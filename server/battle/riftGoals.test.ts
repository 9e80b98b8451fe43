/*
 * Plays the rifts as a player who doesn't pay would: for each row, five random hangars are
 * quick-filled into a team, which fights the row's enemies three times. The test lists the goals
 * that fewer than three of the five met. One seeded generator runs through all rows and players,
 * so an extra draw anywhere changes the hangars after it.
 */
import { countBy, sumBy } from 'es-toolkit';
import { expect, test } from 'vitest';
import { baseStarOf, campOf, cast } from '../../content/cast';
import { recommendedPower } from '../../content/enemies';
import { range } from '../../content/rows';
import { fb_cracks_lev, type RiftRow } from '../../content/tables/rifts';
import type { EmbattleHeroInfo } from '../../src/formation/EmbattleParam';
import { quickFill } from '../../src/formation/quickFill';
import { isGoalMet, unitsFor } from '../../src/pve/rifts/riftRules';
import { configTables } from '../rules/tables';
import { powerAt, unitAt } from './combatants';
import { levelFor } from './matched';
import { Random } from './Random';
import { simulate } from './simulate';
import { npcLineup } from './teams';

const player = { userId: 1, nickname: '', flag: '1', gender: '1', headFrame: 1 };
const tries = 3;
/** Stars are for those who have grown a little further than a victory asks for. */
const ahead = 1.4;

/** What so many builds bring somebody who pays nothing. */
function hangar(draws: number, level: number, random: Random): EmbattleHeroInfo[] {
  const drawn = range(1, draws).map(() => {
    const luck = random.next();
    // Five stars come in 5% of draws, four in 47% and three in 48%: a luck of 0.3 gives 4, while
    // exactly 0.52 gives 3.
    const star = luck < 0.05 ? 5 : luck < 0.52 ? 4 : 3;
    return random.some(
      cast.filter(({ id }) => baseStarOf(id) === star),
      1,
    )[0];
  });
  // The set merges repeated draws of the same cast entry, so a hangar can hold fewer units than
  // draws.
  return [...new Set(drawn)].map(({ id, job }) => {
    const looks = { head: '', spine: '', model_scale: 1, star: 0, syncLevel: 0, hpRate: 1 };
    return { ...looks, id, idAlias: `${id}`, level, job, race: campOf(id), combat: powerAt(id, level) };
  });
}

/** The goals that a player's best team for a level meets, in one of a few tries. */
function goalsMet({ chapter_id, cond_info, unit_id }: RiftRow, random: Random): number[] {
  // A `unit_id` of 1025 would give 25, which sets the hangar's level and the power to aim at; the
  // fight takes the full id.
  const enemies = unit_id - 1000;
  const wishes = cond_info.map((goal) => unitsFor(configTables, goal));
  const team = quickFill(
    hangar(30 + 60 * chapter_id, enemies, random),
    { race_priority: wishes.flatMap(({ camps }) => camps), job_priority: wishes.flatMap(({ roles }) => roles) },
    () => false,
  );
  const ids = team.map(({ id }) => id);
  // The hangar's level serves only the choice of the team. The units that fight are built anew at
  // this one.
  const level = levelFor(ids, recommendedPower(enemies) * ahead);
  const lineup = { player, teams: [{ formationId: 1, units: team.map(({ id }) => unitAt(id, level)) }] };
  return range(1, tries).flatMap((seed) => {
    const battle = simulate(lineup, npcLineup(unit_id), { seed, name: '', mapId: '', beginTimestamp: 0 });
    const own = battle.result[0].heroDataArr1.flatMap((unit) => unit ?? []);
    // Rounds, HP and losses come from the fight; camps and jobs are counted in the team as it set
    // out, fallen units included.
    const progress = {
      2: battle.result[0].round,
      3: sumBy(own, ({ hpLeft = 0 }) => hpLeft) / sumBy(own, ({ hpMax }) => hpMax),
      4: own.filter(({ hpLeft }) => !hpLeft).length,
      5: countBy(team, ({ race }) => race),
      6: countBy(team, ({ job }) => job),
    };
    // A lost battle meets no goal. A goal met in several tries is listed several times, which does
    // no harm to the `includes` in the test.
    return battle.winTeamId === 1 ? cond_info.filter((goal) => isGoalMet(configTables, goal, progress)) : [];
  });
}

test('of five free players at least three meet each goal of the rifts by quick fill and a few tries', () => {
  const random = new Random(7);
  const tooHard = fb_cracks_lev.flatMap((level) => {
    const met = range(1, 5).map(() => goalsMet(level, random));
    return level.cond_info
      .filter((goal) => met.filter((goals) => goals.includes(goal)).length < 3)
      .map((goal) => `${level.dun_id}: ${goal}`);
  });
  expect(tooHard).toEqual([]);
});
