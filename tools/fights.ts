/*
 * Runs five sections one after another, each of which draws teams, lets `fight` play them and
 * prints shares of wins as a table. All of them draw from one shared random generator, so what a
 * section gets depends on how much was drawn before it. Most sections scale their number of fights
 * from `count`, so that one argument trades time for precision.
 */
import { meanBy } from 'es-toolkit';
import { baseStarOf, campOf, cast, type Unit } from '../content/cast';
import { BOSSES, bossGroup, enemyGroup, recommendedPower } from '../content/enemies';
import { texts } from '../content/languages';
import { range } from '../content/rows';
import { unitAt } from '../server/battle/combatants';
import type { Team } from '../server/battle/Lineup';
import { levelFor } from '../server/battle/matched';
import { Random } from '../server/battle/Random';
import { simulate } from '../server/battle/simulate';
import { npcLineup } from '../server/battle/teams';

/*
 * Plays thousands of fights between computer teams and prints who wins how often:
 *   npm run fights [-- <fights>]
 * Tune content/cast.ts and content/tables/monsters.ts by it.
 */

const count = Number(process.argv[2]) || 4000;
/**
 * The fixed seed makes the draws repeat from run to run with the same `count`. One more draw
 * anywhere shifts all later ones, so small differences after such a change may be mere chance.
 */
const random = new Random(1);
const someone = { userId: 1, nickname: '', flag: '1', gender: '1', headFrame: 1 };

/**
 * The outcome as the first team of `fight` sees it.
 */
interface Fight {
  won: boolean;
  rounds: number;
}

function fight(own: Team, enemy: Team): Fight {
  const seed = Math.floor(random.next() * 2 ** 31);
  const lineups = [own, enemy].map((team) => ({ player: someone, teams: [team] }));
  const options = { seed, name: '', mapId: '', beginTimestamp: 0 };
  const { winTeamId, result } = simulate(lineups[0], lineups[1], options);
  // The first lineup is team 1, and anything but its win counts as not won. Each side brings a
  // single team, so the first result is the one to read.
  return { won: winTeamId === 1, rounds: result[0].round };
}

const pick = <T>(list: readonly T[]): T => list[Math.floor(random.next() * list.length)];
/**
 * Five wins of eight are 62.5, printed as 63% and padded to five characters so that columns line
 * up. The list must not be empty, for its mean would be NaN.
 */
const inPercent = (fights: Fight[]) => `${Math.round(100 * meanBy(fights, ({ won }) => Number(won)))}%`.padStart(5);
const rounds = (fights: Fight[]) =>
  meanBy(fights, (one) => one.rounds)
    .toFixed(1)
    .padStart(5);
const nameOf = (key: string) => texts[key][1];

/** Defenders stand in front, as a player would place them. */
function teamOf(units: Unit[], level: number, formationId = 1): Team {
  // The sort works on a copy, as the caller still needs its list. It is stable, so jobs 1, 4, 2, 4
  // become 4, 4, 1, 2.
  const inOrder = [...units].sort((a, b) => Number(b.job === 4) - Number(a.job === 4));
  return { formationId, units: inOrder.map(({ id }) => unitAt(id, level)) };
}

function heading(text: string): void {
  console.log(`\n${text}`);
}

/** Teams of one rarity, so that a unit is measured by its equals. */
function unitsByWins(): void {
  heading('Units in mixed teams of their own rarity (wins, of all fights with them)');
  const fightsOf = new Map<Unit, Fight[]>(cast.map((unit) => [unit, []]));
  for (let done = 0; done < count; done++) {
    const level = pick([10, 30, 50, 70, 90]);
    const isRare = pick([true, false]);
    // The comparison with 4 comes first and its result is matched with `isRare`, so `false`
    // selects the units below four stars.
    const pool = cast.filter(({ id }) => baseStarOf(id) >= 4 === isRare);
    const [own, enemy] = [random.some(pool, 6), random.some(pool, 6)];
    const outcome = fight(teamOf(own, level), teamOf(enemy, level));
    for (const unit of own) fightsOf.get(unit)!.push(outcome);
    // The other side gets the reverse. A unit drawn into both teams thus gets one win and one loss
    // from the same fight.
    for (const unit of enemy) fightsOf.get(unit)!.push({ ...outcome, won: !outcome.won });
  }
  const sorted = [...fightsOf].sort(
    ([, a], [, b]) => meanBy(b, (f) => Number(f.won)) - meanBy(a, (f) => Number(f.won)),
  );
  for (const [{ id, job }, fights] of sorted) {
    console.log(`${inPercent(fights)}  ${baseStarOf(id)}*  ${nameOf(`role_${job}`).padEnd(9)} ${nameOf(`unit_${id}`)}`);
  }
}

function campsByWins(): void {
  heading('Six of one camp (any rarity) against mixed teams, and each camp against each');
  const teams = range(1, 6).map((camp) => cast.filter(({ id }) => campOf(id) === camp));
  // A camp of five is filled up by fielding one of its units twice; of a larger camp the first six
  // in the order of `cast` play.
  const sixOf = (team: Unit[]) => [...team, pick(team)].slice(0, 6);
  // The teams come as functions, so that each fight draws its own instead of repeating one
  // pairing.
  const play = (own: () => Unit[], enemy: () => Unit[], times: number) =>
    range(1, times).map(() => fight(teamOf(own(), 50), teamOf(enemy(), 50)));
  for (const [index, team] of teams.entries()) {
    const mixed = play(
      () => sixOf(team),
      () => random.some(cast, 6),
      count / 40,
    );
    // One column for each camp in the order of the rows, its own included. With 4000 fights, each
    // cell rests on 50 and the mixed column on 100.
    const others = teams.map((other) =>
      inPercent(
        play(
          () => sixOf(team),
          () => sixOf(other),
          count / 80,
        ),
      ),
    );
    console.log(`${inPercent(mixed)}   ${others.join(' ')}  ${nameOf(`camp_${index + 1}`)}`);
  }
}

function layoutsByWins(): void {
  heading('Layouts: row against column');
  for (const own of range(1, 6)) {
    // One list for each enemy layout, while the row's own layout stays fixed; flattened, they give
    // the row's overall share.
    const fights = range(1, 6).map((enemy) =>
      range(1, count / 40).map(() =>
        fight(teamOf(random.some(cast, 6), 50, own), teamOf(random.some(cast, 6), 50, enemy)),
      ),
    );
    console.log(`${own}: ${inPercent(fights.flat())}   ${fights.map(inPercent).join(' ')}`);
  }
}

function rolesByWins(): void {
  heading('Teams of four and five stars with none, one and two of a role, against mixed ones');
  for (const job of range(1, 5)) {
    const of = cast.filter((unit) => unit.job === job && baseStarOf(unit.id) >= 4);
    const rest = cast.filter((unit) => unit.job !== job && baseStarOf(unit.id) >= 4);
    const good = cast.filter(({ id }) => baseStarOf(id) >= 4);
    // The rest fills the team up to six: with two of the role, four others join them.
    const results = range(0, 2).map((size) =>
      range(1, count / 40).map(() =>
        fight(teamOf([...random.some(of, size), ...random.some(rest, 6 - size)], 50), teamOf(random.some(good, 6), 50)),
      ),
    );
    console.log(`${results.map(inPercent).join(' ')}  ${nameOf(`role_${job}`)}`);
  }
}

/** What `recommendedPower` promises: two of three fights won. */
function enemiesByWins(): void {
  heading('Teams of the recommended power against the enemy group of that level, and against each boss: wins, rounds');
  for (const level of [5, 10, 15, 20, 30, 40, 50, 60, 70, 80, 90, 100]) {
    const power = recommendedPower(level);
    const against = (group: number, times: number) =>
      range(1, times).map(() => {
        const units = random.some(cast, 6);
        const ids = units.map(({ id }) => id);
        // The level is worked out for each drawn team, as it depends on the units as well as on
        // the power.
        return fight(teamOf(units, levelFor(ids, power)), npcLineup(group).teams[0]);
      });
    const fights = against(enemyGroup(level), count / 40);
    const bosses = BOSSES.map((boss) => against(bossGroup(boss, level), count / 80));
    const ofBosses = bosses.map((all) => `${inPercent(all)} ${rounds(all)}`).join(' |');
    const head = `level ${String(level).padStart(3)}, power ${String(power).padStart(6)}`;
    console.log(`${head}: ${inPercent(fights)} ${rounds(fights)} ||${ofBosses}`);
  }
}

unitsByWins();
campsByWins();
layoutsByWins();
rolesByWins();
enemiesByWins();
