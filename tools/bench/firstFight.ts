import { atMost, type Figure, median } from './figures';
import { paceOf } from './pace';
import type { Stage } from './page/firstFight';
import type { Workbench } from './Workbench';

const rounds = 3;
const frameSeconds = 1 / 60;

/** What the browser notes of a task; times in microseconds. */
interface TraceEvent {
  name: string;
  pid: number;
  tid: number;
  ts: number;
  /** Of the processor. */
  tdur?: number;
}

/** How long a new player waits for the first blow, however fast he is, and what holds the picture up before a battle. */
export async function* firstFight(bench: Workbench): AsyncGenerator<Figure> {
  const waits: number[] = [];
  const longest: number[] = [];
  for (let round = 0; round < rounds; round++) {
    const { page, module } = await bench.load('firstFight');
    await module.evaluate((game, uid) => game.enter(uid), `first${round}`);
    const browser = page.context().browser()!;
    await browser.startTracing(page, { categories: ['toplevel', 'blink.user_timing'] });
    let frames = 0;
    for (let stage: Stage = 'naming'; stage !== 'struck'; frames++) {
      stage = await module.evaluate((game) => game.pass());
      await module.evaluate((game) => game.settle());
    }
    waits.push(frames * frameSeconds);
    const task = longestTask(await browser.stopTracing(), 'loading', 'fight');
    longest.push(task * (await paceOf(page)));
    await page.close();
  }
  yield atMost(5.3, ' s', "from a new player's name to the first blow, as the game counts it", median(waits));
  yield atMost(50, ' ms', 'processor time of the longest task while a battle loads', Math.min(...longest));
}

/** Between two marks that the page has set, on its thread. */
function longestTask(trace: Buffer, from: Stage, to: Stage): number {
  const { traceEvents } = JSON.parse(trace.toString()) as { traceEvents: TraceEvent[] };
  const [begin, end] = [from, to].map((mark) => traceEvents.find(({ name }) => name === mark)!);
  const tasks = traceEvents.filter(
    ({ name, pid, tid, ts }) =>
      name.endsWith('RunTask') && pid === begin.pid && tid === begin.tid && ts > begin.ts && ts < end.ts,
  );
  return Math.max(...tasks.map(({ tdur = 0 }) => tdur)) / 1000;
}
