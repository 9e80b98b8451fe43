/*
 * Holds the table of VIP rights, `VipRight` and the code together: the same ids in the same order,
 * and each name used somewhere under `src` or `server`.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import { vipRight } from '../../content/tables/recharge';
import { VipRight } from './vipRight';

test('each VIP right that is promised is honoured somewhere', () => {
  expect(vipRight.map(({ id }) => id)).toEqual(Object.values(VipRight));
  const root = `${import.meta.dirname}/../..`;
  // Test files don't count: naming a right there honours nothing.
  const code = ['src', 'server'].flatMap((folder) =>
    readdirSync(`${root}/${folder}`, { recursive: true, encoding: 'utf8' })
      .filter((file) => /(?<!\.test)\.ts$/.test(file))
      .map((file) => readFileSync(`${root}/${folder}/${file}`, 'utf8')),
  );
  const forgotten = Object.keys(VipRight).filter((name) => !code.some((text) => text.includes(`VipRight.${name}`)));
  expect(forgotten).toEqual([]);
});
