import { mkdtemp, rm } from 'node:fs/promises';
import { join } from 'node:path';
import { orderBy, sumBy } from 'es-toolkit';
import { tables } from '../../content/index';
import { texts } from '../../content/languages';
import { Random } from '../../server/battle/Random';
import { Replays } from '../../server/battle/Replays';
import { currentThread } from '../../server/campaign/progress';
import { finishedChapter } from '../../server/campaign/replay';
import { features } from '../../server/features/index';
import { Game } from '../../server/Game';
import { type Change, Vault } from '../../server/store/Vault';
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
 * more units that it likes. Neither recasts anything. Look here whenever a price, a reward or an enemy has changed.
 */

const [days = 42, minutes = 30, seed = 1] = process.argv.slice(2).map(Number);
/** In the morning and in the evening, as hours after eight. */
const visits = [0, 12];
/** Less than this share of power more isn't felt as growth. */
const felt = 0.005;

// Nobody comes back after a crash, and waiting for a disk would take most of the time.
const files = new Map<string, Change['content']>();
Vault.prototype.save = async (changes) => {
  for (const { file, content, saved } of changes) {
    if (content) files.set(file, content);
    else files.delete(file);
    saved?.();
  }
};
Vault.prototype.read = <T>(file: string) => {
  const content = files.get(file);
  return content instanceof Uint8Array ? JSON.parse(Buffer.from(content).toString()) : (content as T);
};
Replays.prototype.save = Replays.prototype.keep = async () => {};

const folder = await mkdtemp(join(quickFolder(), 'weeks-'));
const opening = Date.parse('2027-01-04T08:00:00Z');
let now = opening;
const game = new Game(await World.open(folder), features(true), new Calendar(0, 5), () => now, new Random(seed));
await game.wake();
const players = [new Regular(game, 'ordinary', false), new Regular(game, 'good', true)];

/** Above whom the player stands, of 300 captains and the player. */
function placeOf({ record: { user } }: Regular): number {
  const powers = game.captains.crewOf(user.gameId).map(({ userId }) => game.briefs.get(userId)!.combat);
  return 1 + powers.filter((power) => power > (user.combat ?? 0)).length;
}

const stopOf = (one: Regular) => tables.principal_chapter.find(({ id }) => id === currentThread(one.record))!;

/** The columns: where the player stands in the evening, and of fights how many were won since the last row. */
const columns: Record<string, (one: Regular) => string | number> = {
  level: ({ record }) => record.user.level ?? 1,
  power: ({ record }) => `${Math.round((record.user.combat ?? 0) / 1000)}k`,
  place: placeOf,
  still: daysStill,
  story: (one) => `${stopOf(one).chapter}-${stopOf(one).lev}`,
  arena: (one) => inPercent(one, BATTLE_SCENE.PVP_ING),
  drill: ({ record }) => floorReached(record.user.virtualDrillData?.battleData ?? {}, openToAll) - 1,
  corridors: ({ record }) =>
    sumBy(Object.values(record.user.pveFortData?.progressMap ?? {}), (way) => (way.lastFinishFbId ?? 0) % 1000),
  rifts: ({ record }) => sumBy(Object.values(record.user.pveRiftData?.dunStarMap ?? {}), Number),
  hunts: ({ record }) => sumBy(Object.values(record.user.annihilationData?.floorMap ?? {}), Number),
  everyday: ({ record }) => record.own.everydayBattle?.cleared ?? 0,
  dimension: (one) => (one.fights[BATTLE_SCENE.PVE_RIFT] ?? [0, 0]).join('-'),
};

/** The longest row of days without growth that reached into this week. */
function daysStill({ powers }: Regular): number {
  let row = 0;
  const rows = powers.map((power, at) => (row = power < (powers[at - 1] ?? 0) * (1 + felt) ? row + 1 : 0));
  return Math.max(...rows.slice(-7));
}

function inPercent({ fights }: Regular, scene: number): string {
  const [won, lost] = fights[scene] ?? [0, 0];
  return `${Math.round((100 * won) / (won + lost || 1))}%`;
}

const itemName = (id: number | string) => texts[tables.item.find((item) => item.id === Number(id))!.name]?.[1];

/** What was short most often, and what lies there for more than two weeks of its income. */
function materials(one: Regular): string {
  const short = orderBy(Object.entries(one.missed), [([, times]) => times], ['desc']).slice(0, 3);
  const piles = tables.item.filter(({ id }) => one.has(id) > 50 && one.has(id) > 2 * (one.earned[id] ?? 0));
  const names = piles.map(({ id }) => `${one.has(id)} ${itemName(id)}`);
  return `short of ${short.map(([id, times]) => `${itemName(id)} ${times}`).join(', ')}; idle: ${names.join(', ')}`;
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
    one.powers.push(one.record.user.combat ?? 0);
    one.ends[finishedChapter(one.player)] ??= passed;
    if (passed % 7) continue;
    const cells = Object.values(columns).map((cell) => cell(one));
    console.log(`${row(`${one.name} ${passed}`, cells)}   ${materials(one)}`);
    Object.assign(one, { fights: {}, earned: {}, missed: {} });
  }
}
for (const { name, ends } of players) {
  console.log(`${name} ended ${ends.flatMap((end, chapter) => `chapter ${chapter} on day ${end}`).join(', ')}`);
}
await rm(folder, { recursive: true });
process.exit(0);
