import type { Page } from 'playwright-core';

/** What `yardstick` takes on the machine for which the limits were set. */
const usualPace = 115;

/** Always the same work: it tells how fast this machine is, at this moment. */
function yardstick(): void {
  for (let round = 0; round < 6; round++) {
    const words = Array.from({ length: 20_000 }, (_, i) => ({ id: i, name: `${(i * 7919) % 20_011}` }));
    words.sort((a, b) => (a.name < b.name ? -1 : 1));
    JSON.parse(JSON.stringify(words));
  }
}

/** Tells how many ms of a processor the page's thread has had. */
async function taken(page: Page): Promise<() => Promise<number>> {
  const session = await page.context().newCDPSession(page);
  await session.send('Performance.enable', { timeDomain: 'threadTicks' });
  return async () => {
    const { metrics } = await session.send('Performance.getMetrics');
    return 1000 * metrics.find(({ name }) => name === 'TaskDuration')!.value;
  };
}

/** By this a time of the page's thread is brought to the usual pace. */
export async function paceOf(page: Page): Promise<number> {
  const time = await taken(page);
  const before = await time();
  await page.evaluate(yardstick);
  return usualPace / ((await time()) - before);
}

/** Tells how many ms of a processor the page's thread has had, at the usual pace. */
export async function processorTime(page: Page): Promise<() => Promise<number>> {
  const [pace, time] = [await paceOf(page), await taken(page)];
  return async () => pace * (await time());
}
