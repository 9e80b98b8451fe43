import { mkdtemp, rm } from 'node:fs/promises';
import { join } from 'node:path';
import { sumBy, uniq } from 'es-toolkit';
import { tables } from '../../content/index';
import { COMBAT_DATA } from '../../content/itemIds';
import { texts } from '../../content/languages';
import { Random } from '../../server/battle/Random';
import { currentThread } from '../../server/campaign/progress';
import { finishedChapter } from '../../server/campaign/replay';
import { features } from '../../server/features';
import { Game } from '../../server/Game';
import { growthRulesFor } from '../../server/units/ownedUnits';
import { World } from '../../server/World';
import { BATTLE_SCENE } from '../../src/battle/BattleGNS';
import { Calendar, day, hour } from '../../src/foundation/tools/Calendar';
import { floorReached, openToAll } from '../../src/pve/drill/drills';
import { quickFolder } from '../testRun';
import { visit } from './habits';
import { Regular } from './Regular';

/*
 * Two players live through the first weeks of a server, and a row a week tells how it went:
 *   npm run weeks [-- <days> <minutes a day> <seed>]
 * Both pay nothing. The good one wastes nothing: every day it looks after all that makes a team stronger, and what was spent
 * on others comes back. The ordinary one cares for levels, stars and equipment, for the rest at the weekend, and raises two
 * more units that it likes, and recasts nothing. Look here whenever a price, a reward or an enemy has changed.
 */

const [days = 42, minutes = 30, seed = 1] = process.argv.slice(2).map(Number);
/** In the morning and in the evening, as hours after eight. */
const visits = [0, 12];
/** With less growth than this a day counts as still. */
const felt = 1.005;

const folder = await mkdtemp(join(quickFolder(), 'weeks-'));
const opening = Date.parse('2027-01-04T08:00:00Z');
let now = opening;
const game = new Game(await World.open(folder), features(true), new Calendar(0, 5), () => now, new Random(seed));
await game.wake();
const players = [new Regular(game, 'ordinary', false), new Regular(game, 'good', true)];

/** Above whom the player stands, of 300 captains and the player. */
function placeOf({ record: { user } }: Regular): number {
  const powers = game.captains.crewOf(user.gameId).map(({ userId }) => game.briefs.get(userId)!.combat);
  return 1 + powers.filter((power) => power > user.combat!).length;
}

function stopOf({ record }: Regular): string {
  const { chapter, lev } = tables.principal_chapter.find(({ id }) => id === currentThread(record))!;
  return `${chapter}-${lev}`;
}

const fightsIn = ({ fights }: Regular, scene: number) => (fights[scene] ?? [0, 0]).join('-');
const inThousands = (num = 0) => `${Math.round(num / 1000)}k`;
const sum = (counts: object = {}) => sumBy(Object.values(counts), Number);

/** The columns: where the player stands in the evening; what came in and which fights were won and lost since the last row. */
const columns: Record<string, (one: Regular) => string | number> = {
  level: ({ record }) => record.user.level!,
  power: ({ record }) => inThousands(record.user.combat),
  place: placeOf,
  still: ({ powers }) => powers.slice(-8).filter((power, at, all) => power < all[at - 1] * felt).length,
  data: ({ earned }) => inThousands(earned[COMBAT_DATA]),
  story: stopOf,
  arena: (one) => fightsIn(one, BATTLE_SCENE.PVP_ING),
  drill: ({ record }) => floorReached(record.user.virtualDrillData?.battleData ?? {}, openToAll) - 1,
  corridors: ({ record }) =>
    sumBy(Object.values(record.user.pveFortData?.progressMap ?? {}), (way) => (way.lastFinishFbId ?? 0) % 1000),
  rifts: ({ record }) => sum(record.user.pveRiftData?.dunStarMap),
  hunts: ({ record }) => sum(record.user.annihilationData?.floorMap),
  everyday: ({ record }) => record.own.everydayBattle.cleared,
  dimension: (one) => fightsIn(one, BATTLE_SCENE.PVE_RIFT),
};

const itemName = (id: number) => texts[tables.item.find((item) => item.id === id)!.name]?.[1];

/** What the next levels of the team lack, and what lies there for more than two weeks of its income. */
function materials(one: Regular): string {
  const rules = growthRulesFor(one.player);
  const team = one.team.map((alias) => one.record.bag.heroMap[alias]);
  const needs = team.flatMap((unit) => [
    ...(tables.syncUpgrade.find(({ id }) => id === unit.syncLevel)?.cost_item ?? rules.levelCost(unit.level)),
    ...(rules.mayStepUp(unit) ? rules.stepCost(unit.steps) : []),
  ]);
  const short = uniq(needs.filter(({ id, num }) => one.has(id) < num).map(({ id }) => itemName(id)));
  const piles = tables.item.filter(({ id }) => one.has(id) > 50 && one.has(id) > 2 * (one.earned[id] ?? 0));
  return `short of ${short.join(', ')}; idle: ${piles.map(({ id }) => `${one.has(id)} ${itemName(id)}`).join(', ')}`;
}

const row = (name: string, cells: (string | number)[]) =>
  name.padEnd(14) + cells.map((cell) => String(cell).padStart(10)).join('');

console.log(row('', Object.keys(columns)));
for (let passed = 1; passed <= days; passed++) {
  for (const at of visits) {
    now = opening + (passed - 1) * day + at * hour;
    await game.wake();
    for (const one of players) await visit(one, (minutes * 60) / visits.length, at === visits.at(-1));
  }
  for (const one of players) {
    one.powers.push(one.record.user.combat!);
    one.ends[finishedChapter(one.player)] ??= passed;
    if (passed % 7) continue;
    const cells = Object.values(columns).map((cell) => cell(one));
    console.log(`${row(`${one.name} ${passed}`, cells)}   ${materials(one)}`);
    Object.assign(one, { fights: {}, earned: {} });
  }
}
for (const { name, ends } of players) {
  console.log(`${name} ended ${ends.flatMap((end, chapter) => `chapter ${chapter} on day ${end}`).join(', ')}`);
}
await rm(folder, { recursive: true });
process.exit(0);
