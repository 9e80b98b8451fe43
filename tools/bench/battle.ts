import { sampleBattle } from '../../server/battle/sampleBattle';
import { atMost, type Figure } from './figures';
import { createRole } from './leaks';
import type { Workbench } from './Workbench';

const uid = 'battles';
const times = 10;

/** A battle on the stage: what it costs while it plays, and what it leaves behind. */
export async function* battle(bench: Workbench): AsyncGenerator<Figure> {
  await createRole(bench.server.port, uid);
  const { page, module } = await bench.load('battle');
  await module.evaluate((stage, uid) => stage.enter(uid, { width: 320, height: 180 }), uid);
  const count = async () => {
    for (let i = 0; i < 3; i++) await page.requestGC();
    return module.evaluate((stage) => stage.count());
  };
  const open = () => module.evaluate((stage, battle) => stage.openBattle(battle), sampleBattle(1, { level: 60 }));
  const playThrough = () => module.evaluate((stage) => stage.playThrough());

  await open();
  await module.evaluate((stage) => stage.pass(2));
  const draws = await module.evaluate((stage) => stage.mostDraws(15));
  yield atMost(70, '', 'a battle: draws a frame at most', draws);
  await playThrough();

  const before = await count();
  for (let i = 0; i < times; i++) {
    await open();
    await playThrough();
  }
  const after = await count();
  // A leak comes back with each battle; what is less is the home screen's own life beneath.
  const left = Object.keys(after).filter((kind) => after[kind] - before[kind] >= times);
  yield {
    name: `what ${times} battles one after another leave`,
    measured: left.map((kind) => `${after[kind] - before[kind]} ${kind}`).join(', ') || 'nothing',
    limit: 'nothing',
    ok: left.length === 0,
  };
  await page.close();
}
