import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { sampleBattle } from '../../../server/battle/sampleBattle';
import { startTestClient } from '../../app/startTestClient';
import { game } from '../../engine/Game';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import type { BattleInfo } from '../../net/protocol';
import { HP_CHANGE_TYPE } from '../BattleGNS';
import { BattleInfoMgr } from '../BattleInfoMgr';
import type { HpChange } from './numbers/battleNumbers';
import type { battle3dPlay } from './play/battle3dPlay';
import { openTestStage } from './testStage';

let client: Awaited<ReturnType<typeof startTestClient>>;
const errors = vi.spyOn(console, 'error').mockImplementation(() => {});
const ended = vi.fn();
/** What the numbers over each unit add up to, those of shields and armour apart. */
const shown = new Map<number, number>();

beforeAll(async () => {
  client = await startTestClient();
  Event.on(EventKeyEnum.battle3d_playStartSpine, ({ cb }: { cb: () => void }) => cb());
  Event.on(EventKeyEnum.battle_end, ended);
  Event.on(EventKeyEnum.battle3dAddHpChange, ({ id, showAdd, hpChangeType }: HpChange) => {
    if (hpChangeType !== HP_CHANGE_TYPE.shield) shown.set(id, (shown.get(id) ?? 0) + Number(showAdd));
  });
});
afterAll(() => client.stop());

/** Plays a battle until the stage says that it is over. */
async function play(battle: BattleInfo): Promise<battle3dPlay> {
  errors.mockClear();
  ended.mockClear();
  shown.clear();
  const stage = await openTestStage(battle);
  Event.emit(EventKeyEnum.battle3dStart);
  for (let seconds = 0; !ended.mock.calls.length; seconds++) {
    if (seconds > 900)
      throw new Error(`stands still at step ${BattleInfoMgr.getCurPlayBattleData()?.getCurSkillStep()}`);
    game.run(1);
    await new Promise((resolve) => setTimeout(resolve));
  }
  return stage;
}

const close = () => Event.emit(EventKeyEnum.battleMain_destroy);

test.each([1, 2, 3, 4, 5])(
  'battle %i plays to its end, and every number that it showed was right',
  async (seed) => {
    const stage = await play(sampleBattle(seed, { level: 60 }));
    const reader = BattleInfoMgr.getCurPlayBattleData()!;
    for (const unit of stage.cast.units()) {
      const { id, hp, pos } = unit.heroData!;
      const { health } = unit;
      expect([id, hp + (shown.get(id) ?? 0), health.surplusHpShield, unit.isDie(), pos]).toEqual([
        id,
        reader.getHeroSurplusHp(id),
        reader.getHeroSurplusHpShield(id),
        reader.isDieMecha(id),
        reader.getHeroPosById(id),
      ]);
    }
    expect(errors.mock.calls).toEqual([]);
    close();
  },
  60_000,
);
