/*
 * Plays whole battles on the real stage inside a test client and compares what the stage shows
 * with what the fight's record says. Listeners set up before the first test gather the evidence:
 * hit point changes add up in `shown`, while `begin` and `end` take a snapshot as a battle starts
 * and ends. A test brings up a battle with `open`, which waits for `begin`, and in many cases lets
 * `playToEnd` run the clock until `end` is filled. All this state is shared, so the tests have to
 * run one after another.
 */
import { afterAll, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { foe } from '../../../content/enemies';
import { sampleBattle } from '../../../server/battle/sampleBattle';
import { startTestClient } from '../../app/startTestClient';
import { Sprite } from '../../engine/draw/Sprite';
import { game } from '../../engine/Game';
import type { Node } from '../../engine/node/Node';
import { tweens } from '../../engine/time/Tween';
import { timers } from '../../engine/time/timers';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import type { BattleInfo } from '../../net/protocol';
import { BattleData } from '../BattleData';
import { BATTLE_PROCESS, HP_CHANGE_TYPE } from '../BattleGNS';
import { BattleInfoMgr } from '../BattleInfoMgr';
import { BattleSceneEndMgr } from '../BattleSceneEndMgr';
import { BattleSceneStartMgr } from '../BattleSceneStartMgr';
import { FortressWaves } from '../modes/FortressWaves';
import { playOnNewStage } from '../playOnNewStage';
import type { PlayProgress } from '../record/PlayBattleInfo';
import { testBattle, testFight, testTarget, testUnit } from '../record/testFight';
import type { HpChange } from './numbers/battleNumbers';
import type { battle3dPlay } from './play/battle3dPlay';
import { hero3dPfb } from './unit/hero3dPfb';

let client: Awaited<ReturnType<typeof startTestClient>>;
/** What the numbers over each unit add up to, those of shields and armour apart. */
const shown = new Map<number, number>();
/** How everybody stood at both ends of the battle: on the stage, by the numbers that rose, and in the fight itself. */
let [begin, end]: (ReturnType<typeof outcome> | null)[] = [];

beforeAll(async () => {
  client = await startTestClient();
  Event.on(EventKeyEnum.battle3dStart, () => {
    begin = outcome();
  });
  // Answers the wish for 'load_battle3d' by opening the loading screen, without waiting for it;
  // other targets are passed over.
  Event.on(EventKeyEnum.switch_main, (to: string) => {
    if (to === 'load_battle3d') void client.open('battle3dScene/prefabs/battle3dUI/battle3dLoad');
  });
  // The sums start anew at each switch, because `outcome` adds them to the `hp` of the units then
  // on the stage; changes from before would be counted in wrongly.
  Event.on(EventKeyEnum.battleSwitch, () => shown.clear());
  Event.on(EventKeyEnum.battle_end, () => {
    end = outcome();
  });
  Event.on(EventKeyEnum.battle3dAddHpChange, ({ id, showAdd, hpChangeType }: HpChange) => {
    // `Number` also reads signed text: '-120' and then '+50' leave -70 for that unit. Shield
    // changes stay out because the sum is compared with hit points alone.
    if (hpChangeType !== HP_CHANGE_TYPE.shield) shown.set(id, (shown.get(id) ?? 0) + Number(showAdd));
  });
});
// Without clearing `end`, `playToEnd` would return at once on the snapshot of the test before.
// `begin` is cleared in `open` instead.
beforeEach(() => {
  shown.clear();
  end = null;
});
afterAll(() => client.stop());

function stage(): battle3dPlay {
  return game.root.find('battle3dPlay')!.$battle3dPlay;
}

/**
 * Rows of `stage` and `fight` have the same order, id, hit points, shield, dead, position, and go
 * through the same units, so the two can be compared as a whole. `numbers` is what a unit began
 * with plus its shown changes: 1000 with -300 and +50 gives 750. `ghosts` counts the dead whose
 * node is still active.
 */
function outcome() {
  const reader = BattleInfoMgr.getCurPlayBattleData()!;
  const units = stage().cast.units();
  return {
    stage: units.map((unit) => [
      unit.heroData.id,
      unit.health.hp,
      unit.health.surplusHpShield,
      unit.isDie(),
      unit.heroData.pos,
    ]),
    numbers: units.map(({ heroData }) => heroData.hp + (shown.get(heroData.id) ?? 0)),
    ghosts: units.filter((unit) => unit.isDie() && unit.node.active).length,
    fight: units
      .map((unit) => unit.heroData.id)
      .map((id) => [
        id,
        reader.getHeroSurplusHp(id),
        reader.getHeroSurplusHpShield(id),
        reader.isDieMecha(id),
        reader.getHeroPosById(id),
      ]),
  };
}

/**
 * `begin` has to be cleared before the stage is made; otherwise the wait would end on an older
 * battle's snapshot. The new one comes from the `battle3dStart` listener.
 */
async function open(battle: BattleInfo, process: BATTLE_PROCESS = BATTLE_PROCESS.battleVideo, progress?: PlayProgress) {
  begin = null;
  playOnNewStage(battle, process, progress);
  await client.pass(() => begin);
}

/** Second after second until the stage says that the battle is over. */
async function playToEnd(meanwhile?: (second: number) => void): Promise<void> {
  for (let second = 0; !end; second++) {
    // Bounds the loop when a battle never ends, and names the step of the record at which it got
    // stuck.
    if (second > 900)
      throw new Error(`stands still at step ${BattleInfoMgr.getCurPlayBattleData()?.getCurSkillStep()}`);
    // Called before the second is played, so for second 0 the loop has not yet moved the game on.
    meanwhile?.(second);
    game.run(1);
    // `game.run` works synchronously; giving way to the event loop here lets promises and loads
    // get on between two seconds.
    await new Promise((resolve) => setTimeout(resolve));
  }
}

/**
 * Picks the hit points, the second entry of a row from `outcome`.
 */
const hpOf = (rows: unknown[]) => (rows as number[][]).map((row) => row[1]);

// Each row is a seed and a number of fights. With two fights the sums are cleared in between, so
// the final comparison is about the last fight.
test.each([
  [1, 1],
  [2, 1],
  [3, 2],
])(
  'battle %i, of %i fights, ends as its record says, and every number that it showed was right',
  async (seed, teams) => {
    await open(sampleBattle(seed, { level: 60, teams }));
    await playToEnd();
    expect(end!.stage).toEqual(end!.fight);
    expect(end!.numbers).toEqual(hpOf(end!.fight));
    expect(end!.ghosts).toBe(0);
  },
  60_000,
);

test('a buff that comes while another screen lies over the battle shows when that has gone', async () => {
  await open(sampleBattle(1, { level: 60 }));
  const over = await client.open('mainScene/prefabs/bagPrefab/bagPrefab');
  const [unit] = stage().cast.units();
  // Given while the bag screen still lies over the battle; the signs are looked at only after that
  // screen is destroyed.
  unit.health.showBuffs([{ buffId: 1, buffNum: 1 }]);
  over.destroy();
  const signs = game.root.getComponentsInChildren(Sprite).filter(({ node }) => node.name === '_imgBuff');
  // Comparing the whole list checks two things at once: that there are four signs and that each is
  // enabled.
  expect(signs.map(({ enabled }) => enabled)).toEqual([true, true, true, true]);
  await playToEnd();
});

test('whoever dodges shows it at every hit, also a boss that has no bar', async () => {
  const whole = { surplusHp: 1000, surplusHpShield: 0, surplusHpArmor: 0 };
  const dodge = testTarget(2, 1000, { hp: 0, bMiss: true });
  // One skill with a single target, which loses nothing and has `bMiss` set; `whole` fills in the
  // caster's own remaining values.
  const salvo = { id: 1, teamId: 1 as const, skillId: 2650223, hitNum: 1, defHeroInfoArr: [dodge], ...whole };
  const fight = testFight([{ round: 1 }, { skill: salvo }], {
    heroDataArr1: [testUnit(1, { heroId: 26502 })],
    heroDataArr2: [testUnit(2, { teamId: 2, type: 3, heroId: foe.auditor })],
  });
  // A set, because the same mark is met again in several steps and must count once.
  const marks = new Set<Node>();
  await open(testBattle(fight));
  await client.pass(() => {
    // Steps of a tenth of a second, since a mark that came and went between two looks would not be
    // counted.
    game.run(0.1);
    for (const node of game.root.walk()) if (node.name === 'pfbStatus' && node.activeInHierarchy) marks.add(node);
    return end;
  });
  expect(marks.size).toBe(4);
});

test('pauses and changes of speed at any moment change nothing', async () => {
  await open(sampleBattle(4, { level: 60 }));
  await playToEnd((second) => {
    // Pauses before seconds 1, 4, 7 and so on and resumes one second later, so every third second
    // passes while paused.
    if (second % 3 === 1) BattleData.pause();
    else if (BattleData.bPause) BattleData.resume();
    // The index runs 0, 1, 2, 0, 1, 2, 0 and then starts over after seven seconds. As pauses come
    // every three, they meet different speeds: `timeScale3` at second 4, `timeScale1` at 7,
    // `timeScale2` at 16.
    BattleData.setTimeScale([BattleData.timeScale1, BattleData.timeScale3, BattleData.timeScale2][(second % 7) % 3]);
  });
  expect(end!.stage).toEqual(end!.fight);
  expect(end!.numbers).toEqual(hpOf(end!.fight));
}, 60_000);

test('whoever skips sees everybody as the battle ends', async () => {
  await open(sampleBattle(1, { level: 60 }));
  await playToEnd((second) => {
    // Skips once, after nine seconds have been played, so that the stage has to catch up from the
    // middle of the fight.
    if (second !== 9) return;
    const battle = BattleInfoMgr.getCurPlayBattleInfo()!;
    Event.emit(EventKeyEnum.battle_skip);
    battle.toEnd();
  });
  expect(end!.stage).toEqual(end!.fight);
});

test('whoever skips between two fights ends the battle once, however late the answer comes', async () => {
  // Replaced by an empty function, so calls are counted without the real ending taking place.
  const settle = vi.spyOn(BattleSceneEndMgr, 'endBattle').mockImplementation(() => {});
  const isBetween = vi.fn();
  Event.on(EventKeyEnum.battleSwitch, isBetween);
  await open(sampleBattle(3, { level: 60, teams: 2 }), BATTLE_PROCESS.embattle_battle);
  const battle = BattleInfoMgr.getCurPlayBattleInfo()!;
  await playToEnd(() => {
    // Waits for the first switch between the fights, then skips; `isEnd` keeps later rounds of the
    // loop from skipping again.
    if (!isBetween.mock.calls.length || battle.isEnd()) return;
    Event.emit(EventKeyEnum.battle_skip);
    battle.toEnd();
  });
  // Another 4 seconds of game time and at least 400 ms of real time, in which a late answer could
  // still cause a second call.
  for (let i = 0; i < 40; i++) {
    game.run(0.1);
    await new Promise((resolve) => setTimeout(resolve, 10));
  }
  expect(settle).toHaveBeenCalledTimes(1);
  Event.emit(EventKeyEnum.battleMain_destroy);
  settle.mockRestore();
});

test('a battle that went on alone is taken up where it stands', async () => {
  const battle = sampleBattle(2, { level: 60 });
  // Enters with 20 skills of the first fight already behind it.
  await open(battle, BATTLE_PROCESS.backBattleing, { battleDataIndex: 0, battleSkillCount: 20, bEnd: false });
  // The snapshot in `begin` is already taken, so the stage can go before the comparison.
  Event.emit(EventKeyEnum.battleMain_destroy);
  expect(begin!.stage).toEqual(begin!.fight);
  expect(BattleInfoMgr.getCurPlayBattleData()!.getPlaySkillCount()).toBeGreaterThanOrEqual(20);
});

test('a fortress’s first wave takes the place of its preview, and each of its units drops in once', async () => {
  const wave = { ...sampleBattle(1, { level: 60 }), mapId: '10_1_1001' };
  // Answers the challenge at once with the wave, in place of a request.
  const send = vi
    .spyOn(FortressWaves, 'fortChallenge')
    .mockImplementation(() => BattleSceneStartMgr.notifyBattle(wave));
  // Spied on at the prototype, so calls on every unit count, while the real method still runs.
  const drop = vi.spyOn(hero3dPfb.prototype, 'playStart');
  // The preview's record holds a round but no skill, so the skill count awaited below can only
  // rise once the wave itself is playing.
  const preview = { ...wave, result: [testFight([{ round: 1 }])], c_fortBeforeBattle: true };
  await open(preview, BATTLE_PROCESS.embattle_battle);
  await client.pass(() => BattleInfoMgr.getCurPlayBattleData()!.getPlaySkillCount());
  // Three more seconds, so that a unit dropping in a second time would be counted too.
  game.run(3);
  expect(drop).toHaveBeenCalledTimes(stage().cast.units().length);
  Event.emit(EventKeyEnum.battleMain_destroy);
  for (const spy of [send, drop]) spy.mockRestore();
});

test('a stage leaves nothing behind', async () => {
  // The brackets reach the private `byKey`, whose lists are added up over all event keys.
  const count = () => ({
    nodes: [...game.root.walk()].length,
    listeners: [...Event['byKey'].values()].reduce((sum, list) => sum + list.size, 0),
    timers: timers.count,
    tweens: tweens.count,
  });
  const playOnce = async () => {
    await open(sampleBattle(1, { level: 60 }));
    for (let i = 0; i < 5; i++) game.run(1);
    Event.emit(EventKeyEnum.battleMain_destroy);
    await client.pass(() => true);
    // Time for timers and tweens that are still running out after the stage has gone.
    game.run(3);
  };
  // The first round is not measured: whatever is made once and then kept would otherwise look like
  // something left behind.
  await playOnce();
  const before = count();
  await playOnce();
  expect(count()).toEqual(before);
});

test('what the client does not know is left out and told once, and the battle goes on', async () => {
  const errors = vi.spyOn(console, 'error').mockImplementation(() => {});
  const battle = sampleBattle(1, { level: 60 });
  const [fight] = battle.result;
  // Cloned, so that changing the skill's id leaves the genuine step in the record as it was.
  const unknown = structuredClone(fight.recordArr.find((step) => 'skill' in step)!);
  if ('skill' in unknown) Object.assign(unknown.skill, { skillId: 999, defHeroInfoArr: [] });
  // The same unknown step goes in twice, which is what puts "told once" to the test.
  fight.recordArr.splice(1, 0, unknown, unknown);
  fight.heroDataArr1[1]!.heroId = 999;
  await open(battle);
  await playToEnd();
  const told = errors.mock.calls.map((call) => call.map(String).join(' '));
  // Holds only if every different message names 999 and none of them repeats: two messages told
  // once give 2 and 2, but one of them told twice gives 3 against 2.
  expect(told.filter((line) => line.includes('999'))).toHaveLength(new Set(told).size);
}, 60_000);
