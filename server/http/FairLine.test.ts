/*
 * Runs small asynchronous jobs through a line to check its order and its limit; each test asks for
 * its jobs in one synchronous run, so only the first has begun when the last one joins.
 */
import { expect, test } from 'vitest';
import { FairLine } from './FairLine';

test('visitors take turns, one piece of work at a time, whatever fails', async () => {
  const line = new FairLine();
  const done: string[] = [];
  let running = 0;
  const ask = (visitor: string, count: number) =>
    Array.from({ length: count }, (_, i) =>
      line.do(visitor, async () => {
        if (++running > 1) done.push('two at once');
        // Leaves the turn open for a moment, so a second job started too early would be seen.
        await new Promise((resolve) => setTimeout(resolve));
        running--;
        done.push(`${visitor}${i}`);
        if (i === 1) throw new Error('broken');
      }),
    );
  await Promise.allSettled([...ask('a', 4), ...ask('b', 2), ...ask('c', 1)]);
  // a0 starts at once, before b and c have asked. Then the visitors go round: a1, b0, c0, a2, b1,
  // a3; a1 and b1 fail without stopping the rest.
  expect(done).toEqual(['a0', 'a1', 'b0', 'c0', 'a2', 'b1', 'a3']);
});

test('who has too much waiting is refused, and others are not', async () => {
  const line = new FairLine();
  // The first is taken out of the line at once, 5000 wait, and number 5002 finds the line full.
  const asked = Array.from({ length: 5002 }, () => line.do('a', async () => 1));
  const other = line.do('b', async () => 2);
  const answers = await Promise.allSettled(asked);
  expect(answers.filter(({ status }) => status === 'rejected')).toHaveLength(1);
  expect(await other).toBe(2);
});
