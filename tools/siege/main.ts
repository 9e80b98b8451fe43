import { mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { isEqual, orderBy } from 'es-toolkit';
import { tables } from '../../content/index';
import { GOLD } from '../../content/itemIds';
import { principal_chapter } from '../../content/tables/campaign';
import { Random } from '../../server/battle/Random';
import { features } from '../../server/features';
import { Game } from '../../server/Game';
import { World } from '../../server/World';
import { BATTLE_MODE, BATTLE_SCENE } from '../../src/battle/BattleGNS';
import { Calendar, hour } from '../../src/foundation/tools/Calendar';
import { type RouteName, routes } from '../../src/net/protocol';
import { Besieger } from './Besieger';
import { type Flood, requests as flooding, type Question, strangers, waitBeside } from './flood';
import { gather, hoard, visits } from './hoarders';
import { holdings, unsoundNumbers } from './holdings';
import { pictureLists, waitForPictures } from './pictures';
import { Requests } from './Requests';

/*
 * Four players send the local server thousands of requests of the right form, many with wrong values, at changing times.
 * Prints what it doesn't bear:
 *   npm run siege [-- <requests> <seed>]
 * In the last third the clock stands still: whatever goes on giving without taking gives without a reason. In the end one
 * client floods the server with the dearest requests, strangers with GETs, new accounts and lists of pictures, and the members
 * of a guild hoard whatever can be hoarded: others must not notice.
 */

const count = Number(process.argv[2]) || 20_000;
const seed = Number(process.argv[3]) || 1;
const random = new Random(seed);
const folder = await mkdtemp(join(tmpdir(), 'siege-'));
/** Of the two servers the one that has just opened. */
const newServer = 101;
/** As often eight members give something to their guild, and one of them orders. */
const rounds = 300;
/** In ms of one core, for one request. */
const slow = 50;
const steps = [hour, 5 * hour, 20 * hour, 24 * hour, 72 * hour, -2 * hour];
const [untilLook, untilStep, untilRestart] = [50, 200, 5000];

let now = Date.parse('2026-03-02T12:00:00Z') + Math.floor(random.next() * 60) * 24 * hour;
let doing = 'the start';

interface Notes {
  accepted: number;
  slow: number;
  /** Of the last one. */
  message: object;
  /** Of the last third: what came without anything being taken. */
  gifts: number;
  last: string;
}
const notes = new Map<string, Notes>();
const faults = new Map<string, number>();

function fault(what: string): void {
  const kind = what.split('\n')[0].replace(/\d+/g, '#');
  faults.set(kind, (faults.get(kind) ?? 0) + 1);
  if (faults.get(kind) === 1) console.log(`${what}\n    at ${doing}`);
}
console.error = (...parts) => fault(parts.map((part) => (part instanceof Error ? part.stack : part)).join(' '));

// ---- the server and who is there

let game: Game;
let players: Besieger[] = [];

/** Also after its end: everybody comes back. */
async function start(): Promise<void> {
  game = new Game(await World.open(folder), features(true), new Calendar(0, 5), () => now, new Random(seed));
  await game.wake();
  players = ['newcomer', 'rich', 'rival'].map((name) => new Besieger(game, name));
  players.push(new Besieger(game, 'neighbour', newServer));
  for (const one of players) await one.login();
}

async function enrich(one: Besieger): Promise<void> {
  const supplies = (id: number) => (id === GOLD ? 1e9 : id < 3000 ? 1e5 : 2);
  for (const { id } of tables.item as { id: number }[]) {
    if (id > 1) await one.ask('game.testHandler.giveItems', { items: [{ id, num: supplies(id) }] });
  }
  const { id: threadId } = principal_chapter[Math.floor(principal_chapter.length / 2)];
  await one.ask('game.testHandler.setPlayer', { level: 60, vip: 10, threadId });
}

async function settleIn(): Promise<void> {
  for (const one of players) {
    await one.ask('game.userHandler.modifyUserData', { nickname: one.uid });
    const heroIdAliasList = Object.keys((await one.record()).bag.heroMap).slice(0, 6);
    const list = [{ heroIdAliasList, formationId: 1 }];
    for (const scene of Object.values(BATTLE_SCENE)) {
      for (const mode of Object.values(BATTLE_MODE)) {
        await one.ask('game.currencyHandler.setBattleData', { scene, mode, list });
      }
    }
  }
}

// ---- the siege

const barred = ['game.testHandler', 'connector.'];
const open = (Object.keys(routes) as RouteName[]).filter((route) => !barred.some((part) => route.startsWith(part)));

/** In ms of one core. */
function timeSince(begin: NodeJS.CpuUsage): number {
  const { user, system } = process.cpuUsage(begin);
  return (user + system) / 1000;
}

async function request(requests: Requests, isStill: boolean): Promise<void> {
  const one = requests.pick(players);
  const route = requests.pick(open.filter((name) => game.knows(name)));
  const before = await one.record();
  const message = requests.message(route, before, game);
  doing = `${one.uid} ${route} ${JSON.stringify(message).slice(0, 300)}`;
  const begin = process.cpuUsage();
  const { code } = await one.ask(route, message);
  const time = timeSince(begin);
  const known = notes.get(route) ?? { accepted: 0, slow: 0, message, gifts: 0, last: '' };
  notes.set(route, known);
  if (time > slow) known.slow++;
  if (code !== 200) return;
  known.accepted++;
  known.message = message;
  requests.accept(route, message);
  const changes = isStill ? holdings(await one.record(), before) : [];
  if (!changes.length || changes.some(([, num]) => num < 0)) return;
  known.gifts++;
  known.last = changes.map(([what, num]) => `${num} of ${what}`).join(', ');
}

async function look(): Promise<void> {
  await game.settled();
  for (const one of players) {
    for (const what of [...unsoundNumbers(await one.record()), ...one.faults.splice(0)]) fault(what);
    const strays = await one.strayParts();
    if (!strays.length) continue;
    fault(`the client has other data than the server: ${strays}`);
    await one.login();
  }
}

async function restart(): Promise<void> {
  await game.settled();
  const kept = await Promise.all(players.map((one) => one.record()));
  doing = 'a restart';
  await start();
  for (const [index, one] of players.entries()) {
    const { bag } = await one.record();
    if (!isEqual(JSON.parse(JSON.stringify(kept[index].bag)), bag)) fault(`a restart changes the bag of ${one.uid}`);
  }
}

/** Often to the moment at which a day ends, or to the last one before. */
async function step(requests: Requests): Promise<void> {
  now = requests.chance(0.4) ? game.calendar.endOf('day', now) - requests.below(2) : now + requests.pick(steps);
  doing = 'the clock';
  await game.wake();
}

await start();
for (const one of players.slice(1, 3)) await enrich(one);
await settleIn();
const founding = { name: 'TeaBreak', flag: '1-1', guildNotice: '', automaticJoin: 1, limitLevel: 1 };
await players[1].ask('game.guildHandler.create', founding);
const requests = new Requests(random, () => players.map(({ userId }) => userId!));
for (let sent = 1; sent <= count; sent++) {
  const isStill = sent > (count * 2) / 3;
  await request(requests, isStill);
  if (sent % untilLook === 0) await look();
  if (sent % untilStep === 0 && !isStill) await step(requests);
  if (sent % untilRestart === 0) await restart();
}

/** A tenth of a second more is nothing that a player notices. */
const noticed = 100;

/** Those that cost most when they are asked again and again. */
async function dearest(one: Besieger): Promise<Question[]> {
  const costs: { question: Question; time: number }[] = [];
  for (const [route, { message }] of notes) {
    const question: Question = [route as RouteName, message];
    const times: number[] = [];
    for (let asked = 0; asked < 4; asked++) {
      const begin = process.cpuUsage();
      await one.ask(...question);
      times.push(timeSince(begin));
    }
    costs.push({ question, time: Math.min(...times) });
  }
  return orderBy(costs, ['time'], ['desc'])
    .slice(0, 3)
    .map(({ question }) => question);
}

async function flood(): Promise<void> {
  doing = 'a flood';
  const questions = await dearest(players[1]);
  await game.settled();
  const begin = Date.now();
  const clock = () => now + Date.now() - begin;
  const options = { dataFolder: folder, pageFolder: join(folder, 'page'), utcOffset: 0, clock };
  const waits = await waitBeside(options, [flooding('rich', questions), strangers, pictureLists]);
  const [alone, besideOne, besideStrangers, besidePictures] = waits.map(Math.round);
  const names = questions.map(([route]) => route).join(', ');
  console.log(
    `Others wait ${alone} ms, ${besideOne} beside a flood of ${names}, ${besideStrangers} beside one of strangers, ${besidePictures} beside lists of pictures.`,
  );
  if (Math.max(...waits) > alone + noticed) fault('others notice a flood');
  const [picture, another] = (await waitForPictures(options)).map(Math.round);
  console.log(
    `A new picture with new letters takes ${picture} ms, ${another} beside somebody else's lists of pictures.`,
  );
  if (another > picture + noticed) fault('lists of pictures keep others waiting');
}
await flood();

/** Whatever one player adds to ends before others wait for it. */
async function fillUp(): Promise<void> {
  doing = 'hoarding';
  const options = { dataFolder: folder, pageFolder: join(folder, 'page'), utcOffset: 0, clock: () => now };
  const after = async (work: Promise<void>, floods: Flood[]) => {
    await work;
    await game.settled();
    return waitBeside(options, floods);
  };
  await start();
  const [alone] = await after(gather(game), []);
  await start();
  const waits = await after(hoard(game, rounds), [visits]);
  console.log(`Others wait ${Math.round(alone)} ms, ${Math.round(Math.max(...waits))} beside members who hoard.`);
  if (Math.max(...waits) > alone + noticed) fault('others notice what one player has hoarded');
}
await fillUp();

// ---- what came of it

const list = (title: string, lines: string[]) =>
  console.log(`\n${title}\n${lines.map((line) => `  ${line}\n`).join('')}`);
const all = [...notes];
list(
  'Gave something and took nothing, while the clock stood still',
  all.flatMap(([route, { gifts, last }]) => (gifts ? `${route}: ${gifts} times, at last ${last}` : [])),
);
list(
  `Took more than ${slow} ms more than once in twenty times`,
  all.flatMap(([route, one]) => (one.slow * 20 > one.accepted && one.slow > 1 ? `${route}: ${one.slow} times` : [])),
);
list(
  'Never accepted',
  all.flatMap(([route, { accepted }]) => (accepted ? [] : route)),
);
list(
  `${count} requests with the seed ${seed}, ${faults.size} kinds of faults`,
  [...faults].map(([what, num]) => `${num} times: ${what}`),
);
await rm(folder, { recursive: true });
process.exit(faults.size ? 1 : 0);
