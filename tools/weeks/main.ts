import { mkdtemp, rm } from 'node:fs/promises';
import { join } from 'node:path';
import { tables } from '../../content/index';
import { texts } from '../../content/languages';
import { Random } from '../../server/battle/Random';
import { features } from '../../server/features/index';
import { Game } from '../../server/Game';
import { World } from '../../server/World';
import { BATTLE_SCENE } from '../../src/battle/BattleGNS';
import { Calendar, day, hour } from '../../src/foundation/tools/Calendar';
import { quickFolder } from '../testRun';
import { visit } from './habits';
import { Regular } from './Regular';

/*
 * Two players live through the first weeks of a server, and a row a week tells how it went:
 *   npm run weeks [-- <days> <minutes a day>]
 * Both pay nothing. The ordinary one cares for the levels, stars and equipment of a team, the good one for everything.
 * Look here whenever a price, a reward or an enemy has changed.
 */

const days = Number(process.argv[2]) || 42;
const minutes = Number(process.argv[3]) || 30;
/** Three times a day, from eight in the morning on. */
const visits = [0, 6, 12];

const modes: Record<string, number> = {
  story: BATTLE_SCENE.MAIN,
  arena: BATTLE_SCENE.PVP_ING,
  drill: BATTLE_SCENE.PVE_VIR,
  corridors: BATTLE_SCENE.PVE_FORT,
  rifts: BATTLE_SCENE.PVE_PLANE,
  hunts: BATTLE_SCENE.PVE_ANNI,
  everyday: BATTLE_SCENE.PVE_BATTLE,
  dimension: BATTLE_SCENE.PVE_RIFT,
};

const folder = await mkdtemp(join(quickFolder(), 'weeks-'));
const opening = Date.parse('2027-01-04T08:00:00Z');
let now = opening;
const game = new Game(await World.open(folder), features(true), new Calendar(0, 5), () => now, new Random(1));
await game.wake();
const players = [new Regular(game, 'ordinary', false), new Regular(game, 'good', true)];

/** Above whom the player stands, of 300 captains and the player. */
function placeOf({ record: { user } }: Regular): number {
  const powers = game.captains.crewOf(user.gameId).map(({ userId }) => game.briefs.get(userId)!.combat);
  return 1 + powers.filter((power) => power > (user.combat ?? 0)).length;
}

/** What lies there for more than two weeks of its income. */
function pilesOf(one: Regular): string {
  const weeksOf = (id: number) => one.has(id) / (one.earned[id] || 1);
  const piles = tables.item.filter(({ id }) => one.has(id) > 50 && weeksOf(id) > 2);
  return piles.map(({ id, name }) => `${one.has(id)} ${texts[name]?.[1]}`).join(', ');
}

const row = (name: string, ...cells: (string | number)[]) =>
  name.padEnd(8) + cells.map((cell) => String(cell).padStart(10)).join('');

function tell(one: Regular, week: number): void {
  const { level = 1, combat = 0 } = one.record.user;
  const fights = Object.values(modes).map((scene) => (one.fights[scene] ?? [0, 0]).join('-'));
  const cells = [week, level, `${Math.round(combat / 1000)}k`, placeOf(one), ...fights];
  console.log(`${row(one.name, ...cells)}   ${pilesOf(one)}`);
  one.fights = {};
  one.earned = {};
}

console.log(`${row('', 'week', 'level', 'power', 'place', ...Object.keys(modes))}   piles up`);
for (let passed = 0; passed < days; passed++) {
  for (const at of visits) {
    now = opening + passed * day + at * hour;
    await game.wake();
    for (const one of players) await visit(one, (minutes * 60) / visits.length);
  }
  if ((passed + 1) % 7 === 0) for (const one of players) tell(one, (passed + 1) / 7);
}
await rm(folder, { recursive: true });
process.exit(0);
