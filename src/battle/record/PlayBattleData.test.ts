/*
 * Feeds small hand-made fights to `PlayBattleData` and checks the state of the units after each
 * step read. The helpers build single steps, and `readAll` drains a reader to its end. Since
 * reading a step applies it, the number and order of `getNextStepRecord` calls between the checks
 * matter. The last test goes through `PlayBattleInfo` instead, to resume a battle of two fights.
 */
import { expect, test, vi } from 'vitest';
import { useStores } from '../../data/testStores';
import type { BattleSkill, BattleStepRecord } from '../../net/protocol';
import { checkPush } from '../../net/protocol';
import { PlayBattleData } from './PlayBattleData';
import { PlayBattleInfo } from './PlayBattleInfo';
import { testBattle, testFight, testTarget, testUnit } from './testFight';

// 501 and 502 share `fold` 7, so one stacks on the other. 601 leads through its type 9 to a row of
// type 5, which makes it an area buff.
useStores({
  skillBuff: [
    { id: 501, type: 1, fold: 7 },
    { id: 502, type: 1, fold: 7 },
    { id: 601, type: 9, fold: 8 },
  ],
  skillBuffType: [
    { id: 1, type: 1 },
    { id: 9, type: 5 },
  ],
  skillActive: [{ id: 3001, cd: 2 }],
});

/**
 * A skill step also sets the values of the unit that uses it. Without these fields they would fall
 * back to 0 and the attacker would die of its own skill.
 */
const alive = { surplusHp: 1000, surplusHpShield: 0, surplusHpArmor: 0 };
const skill = (more: Partial<BattleSkill> = {}) => ({
  skill: { id: 1, teamId: 1, skillId: 1001, hitNum: 1, defHeroInfoArr: [], ...alive, ...more } as BattleSkill &
    typeof alive,
});
const buff = (id: number, uniqueId: number, buffId = 501) => ({ id, teamId: 1 as const, buffId, uniqueId });

/**
 * Collects the first key of each step. It stops at the null that the reader returns at the end, so
 * afterwards `isEnd()` is true.
 */
function readAll(reader: PlayBattleData): (string | undefined)[] {
  const kinds: (string | undefined)[] = [];
  for (let step = reader.getNextStepRecord(); step; step = reader.getNextStepRecord()) kinds.push(Object.keys(step)[0]);
  return kinds;
}

test('empty places and lost units stay away, and the record itself is left as it came', () => {
  const lost = testUnit(3, { hp: 0 });
  const fight = testFight([{ round: 1 }, skill({ defHeroInfoArr: [testTarget(2, 600)] })], {
    heroDataArr1: [null, {} as never, lost, testUnit(1)],
    reinforceDataArr1: [null],
  });
  // Makes sure that the protocol check accepts a record with such gaps.
  expect(checkPush('on_battle', testBattle(fight))).toBeUndefined();
  // Copied before the reader exists, since both building it and reading from it could alter the
  // record.
  const asItCame = structuredClone(fight);
  const reader = new PlayBattleData(fight);
  expect(reader.getHeroDataArrByTeamId(1).map(({ id }) => id)).toEqual([1]);
  expect(readAll(reader)).toEqual(['round', 'skill']);
  expect(reader.getHeroSurplusHp(2)).toBe(600);
  expect(fight).toEqual(asItCame);
});

test('values stay within their bounds; who comes back from death begins anew', () => {
  const reader = new PlayBattleData(
    testFight([
      { modifyHp: { id: 2, surplusHp: 5000, surplusHpShield: -3, surplusHpArmor: 50 } },
      { buffAdd: buff(2, 1) },
      skill({ defHeroInfoArr: [testTarget(2, -10)] }),
      skill({ defHeroInfoArr: [testTarget(2, 300, { surplusHpShield: 80 })] }),
    ]),
  );
  reader.getNextStepRecord();
  // 5000 is cut to the maximum of 1000, and a shield of -3 is raised to 0.
  expect([2].map((id) => [reader.getHeroSurplusHp(id), reader.getHeroSurplusHpShield(id)])).toEqual([[1000, 0]]);
  reader.getNextStepRecord();
  reader.getNextStepRecord();
  expect(reader.isDieMecha(2)).toBe(true);
  const back = reader.getNextStepRecord();
  expect(back).toMatchObject({ skill: { defHeroInfoArr: [{ c_revive: true }] } });
  // The shield of 80 that came with the reviving hit is dropped, and so is the buff held before
  // death.
  expect([reader.getHeroSurplusHp(2), reader.getHeroSurplusHpShield(2), reader.getBuffIdListById(2)]).toEqual([
    300,
    0,
    [],
  ]);
});

test('broken steps and steps of unknown units are passed over, and the fight reaches its end', () => {
  const log = vi.spyOn(console, 'error').mockImplementation(() => {});
  // No step, an unknown kind, missing fields, a wrong type, and two kinds in one step. The list is
  // played twice below to show that repeated faults are logged once.
  const broken = [
    null,
    { dance: 1 },
    { skill: { id: 1 } },
    { skill: { ...skill().skill, defHeroInfoArr: [{ id: 2, hp: 'much' }] } },
    { round: 2, end: 1 },
  ] as unknown as BattleStepRecord[];
  const reader = new PlayBattleData(
    testFight([
      { round: 1 },
      ...broken,
      ...broken,
      { buffAdd: buff(77, 1) },
      { modifyPos: { id: 77, pos: 3 } },
      { addShield: { id: 1, surplusHpShield: 40 } },
      skill({ defHeroInfoArr: [testTarget(77, 0), testTarget(2, 10)] }),
    ]),
  );
  expect(reader.getNextStepRecord()).toEqual({ round: 1 });
  // The peek runs first, and the plain read must then return the same step. That step is
  // `addShield`: the broken ones were sorted out, and the two for unit 77 are passed over because
  // nobody has that id.
  expect(reader.getNextStepRecord(true)).toEqual(reader.getNextStepRecord());
  expect(reader.getHeroSurplusHpShield(1)).toBe(40);
  expect(readAll(reader)).toEqual(['skill']);
  // The unknown target 77 does not spoil the skill: the hit on unit 2 still counts.
  expect([reader.isEnd(), reader.getHeroSurplusHp(2)]).toEqual([true, 10]);
  // Each fault once, however often it comes.
  expect(log.mock.calls.length).toBe(new Set(log.mock.calls.flat()).size);
  log.mockRestore();
});

test('a peek shows the next step without letting it happen twice', () => {
  const reader = new PlayBattleData(testFight([{ buffAdd: buff(1, 1) }, { buffAdd: buff(1, 2, 502) }]));
  reader.getNextStepRecord(true);
  reader.getNextStepRecord(true);
  // Peeking applies the step but leaves the reading position where it was.
  expect(reader.getCurSkillStep()).toBe(0);
  reader.getNextStepRecord();
  // One entry after two peeks and one read: the buff was added a single time.
  expect(reader.getBuffIdListById(1)).toEqual([{ buffId: 501, uniqueId: 1 }]);
  expect(reader.getNextStepRecord()).toMatchObject({ buffAdd: { c_isSuperposeBuff: true } });
});

test('a skill with several hits is split into them, targets by rising id', () => {
  // The hits carry 900 down to 896, in the order 12, 12, 7, 7, 12. Unit 7 thus has two hits and
  // unit 12 has three, so the third segment holds 12 alone.
  const hits = [12, 12, 7, 7, 12].map((id, index) => testTarget(id, 900 - index));
  const units = [7, 12].map((id) => testUnit(id, { teamId: 2 }));
  const reader = new PlayBattleData(
    testFight([skill({ hitNum: 3, defHeroInfoArr: hits }), skill({ doubleHit: true })], { heroDataArr2: units }),
  );
  const step = reader.getNextStepRecord();
  const ids = step && 'skill' in step && step.skill.c_defSegmentArr?.map((hit) => hit.map(({ id }) => id));
  expect(ids).toEqual([[7, 12], [7, 12], [12]]);
  // `defHeroInfoArr` shrinks to the first hit on each target: `hits[2]` for 7 and `hits[0]` for
  // 12. The double-hit flag comes from the skill that follows directly.
  expect(step).toMatchObject({
    skill: { defHeroInfoArr: [hits[2], hits[0]], bDoubleHitNextSkill: true, bChaseHitNextSkill: false },
  });
});

test('summons follow their summoner, area buffs belong to a side, skills of ships and robots rest for some rounds', () => {
  // `pos` 0 makes the summon follow unit 1 instead of taking its own place.
  const summon = { id: 9, heroId: 9001, teamId: 1 as const, pos: 0, hp: 50, hpMax: 80 };
  const reader = new PlayBattleData(
    testFight(
      [
        { summonSkill: { id: 1, heroInfoArr: [summon] } },
        { modifyPos: { id: 1, pos: 6 } },
        { buffAdd: buff(1, 3, 601) },
        { shipSkill: { id: 4, teamId: 1, skillId: 3001, hitNum: 1, defHeroInfoArr: [] } },
        { round: 2 },
        { buffRemove: buff(1, 3, 601) },
      ],
      { heroDataArr1: [testUnit(1, { pos: 4, level: 33 })] },
    ),
  );
  reader.getNextStepRecord();
  // 104 is the summoner's place 4 plus 100. The level 33 is inherited, while the hit points are
  // the summon's own.
  expect(reader.getHeroData(9)).toMatchObject({ pos: 104, level: 33, hp: 50, type: 3 });
  reader.getNextStepRecord();
  expect(reader.getHeroPosById(9)).toBe(106);
  reader.getNextStepRecord();
  // The step names unit 1, yet the buff lands on side 1 and the unit's own list stays empty.
  expect([reader.getAreaBuffIdListByTeamId(1).length, reader.getBuffIdListById(1)]).toEqual([1, []]);
  reader.getNextStepRecord();
  expect(reader.getShipSkillCDById('4_3001')).toBe(2);
  readAll(reader);
  // The start of round 2 takes one round off the cool-down of 2.
  expect([reader.getShipSkillCDById('4_3001'), reader.getAreaBuffIdListByTeamId(1)]).toEqual([1, []]);
});

test('a resumed battle stands as if it had been played, the buffs of combos included', () => {
  // `begin` looks ahead to `end` and hands the buff of hit 2 to the skill, so the separate
  // `buffAdd` step is later passed over.
  const combo: BattleStepRecord[] = [
    { begin: 1 },
    skill({ hitNum: 2, defHeroInfoArr: [testTarget(2, 800), testTarget(2, 700)] }),
    { buffAdd: { ...buff(2, 5), hitNum: 2, hitCount: 2 } },
    { end: 1 },
  ];
  const battle = new PlayBattleInfo(testBattle(testFight([skill()]), testFight([...combo, skill()], { uuid: 'last' })));
  // Resumes in the second fight, after one played skill.
  battle.setPlayProgress({ battleDataIndex: 1, battleSkillCount: 1, bEnd: false });
  const reader = battle.getCurPlayBattleData()!;
  // 700 is the value after the second hit. The buff is there already because skipping ahead adds
  // the combo's buffs itself.
  expect([reader.getHeroSurplusHp(2), reader.getBuffIdListById(2).length]).toEqual([700, 1]);
  expect(readAll(reader)).toEqual(['end', 'skill']);
  // Reading on past the combo's own buff step must not add it a second time.
  expect(reader.getBuffIdListById(2)).toHaveLength(1);

  battle.toEnd();
  expect([battle.toNextBattle(), battle.isEnd(), battle.getLastUuid(), battle.getWinUserId()]).toEqual([
    false,
    true,
    'last',
    5,
  ]);
});
