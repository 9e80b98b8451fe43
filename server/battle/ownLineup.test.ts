/*
 * Builds small player records around one `owner`, passes them through `ownLineup`, and reads
 * either the lineup itself or the record that `simulate` makes of it. Each test spreads the shared
 * `owner` and replaces just the part that it is about, so the fixture stays the same for the next
 * one. Several tests build the same lineup twice with one input changed and compare the two, which
 * keeps the base values of the content tables out of the expectation.
 */
import { expect, test } from 'vitest';
import { texts } from '../../content/languages';
import { skillGroup, skillId } from '../../content/skillIds';
import { reform } from '../../content/tables/reform';
import { emptyBag } from '../../src/data/bag/emptyBag';
import type { ShipData } from '../../src/fleet/carrier/FleetRules';
import type { HeroData } from '../../src/net/protocol';
import { withUnits } from './Lineup';
import { ownLineup } from './ownLineup';
import { recordFaults } from './recordFaults';
import { simulate } from './simulate';
import { npcLineup } from './teams';

/**
 * All units made here share id, level and star, so two of them differ only by their alias and by
 * what `more` overrides.
 */
const unit = (idAlias: string, more: Partial<HeroData> = {}): HeroData => ({
  id: 23401,
  idAlias,
  level: 30,
  steps: 1,
  star: 5,
  lock: 0,
  syncLevel: 0,
  syncHeroSteps: 0,
  pilotIdAlias: '',
  wearEquipMap: {},
  wearChipMap: {},
  reformMap: {},
  ...more,
});

/**
 * The skill at position 2 stands first in `skillSort`, so the ship is expected to fly with 11
 * before 12, against the order of the map.
 */
const shipData: ShipData = {
  level: 3,
  techMap: { 1: { useSkillMap: { a: { id: 12, pos: 1 }, b: { id: 11, pos: 2 } } } },
  tacticsList: [{ id: 1, level: 5 }],
  battleLineup: { skillSort: [2, 1] },
};

/**
 * `flown` and its pilot name each other by alias, and the single robot is filed under its alias,
 * not under the id that a queue uses.
 */
const owner = {
  user: { userId: 5, uid: 'me', gameId: 1, nickname: 'Me', shipData },
  bag: {
    ...emptyBag(10),
    heroMap: { alone: unit('alone'), flown: unit('flown', { pilotIdAlias: 'js_7002' }) },
    pilotMap: { js_7002: { id: 7002, idAlias: 'js_7002', star: 1, level: 1, heroIdAlias: 'flown' } },
    reinforceMap: { helper: { idAlias: 'helper', id: 6001, star: 2, level: 10 } },
  },
  now: 0,
};

test('a saved team brings its pilot, ship, tactic and robots, and leaves out what the player hasn’t got', () => {
  const queue = { heroIdAliasList: ['alone', 'gone', null, 'flown'], formationId: 3, techId: 1, tacticsType: 1 };
  // The player has no robot 6002 and no unit `gone`; both have to come out as null at their own
  // index instead of moving the next one up.
  const lineup = ownLineup(owner, [{ ...queue, reinforceIdList: [6001, 6002] }]);
  const [{ units, ship, robots, tactics }] = lineup.teams;
  const [alone, gone, , flown] = units;
  expect([gone, robots?.[1]]).toEqual([null, null]);
  // "One Last Tour": 5% more HP for the unit that he boards
  expect(flown!.attr.hpMax / alone!.attr.hpMax).toBeCloseTo(1.05);
  expect([ship?.skills, tactics, robots?.[0]?.heroId]).toEqual([[11, 12], { type: 1, level: 5 }, 6001]);

  const battle = simulate(lineup, npcLineup(1010), { seed: 1, name: 'own', mapId: '1', beginTimestamp: 0 });
  expect(recordFaults(battle)).toEqual([]);
  // The two empty places have no entry here: `toMatchObject` wants arrays of equal length, so
  // exactly these two units may appear.
  expect(battle.result[0]).toMatchObject({
    heroDataArr1: [
      { pos: 2, pilotId: 0 },
      { pos: 8, pilotId: 7002 },
    ],
    shipData1: { techId: 1, level: 3 },
    tacticsMap1: { tacticsType: 1, tacticsLevel: 5 },
    reinforceDataArr1: [{ heroId: 6001 }],
  });
});

test('pieces whose skill only acts in battle act there', () => {
  // The cast lets one incomplete piece stand in the equipment map as well as in the chip map.
  const piece = (skill: number) => ({ id: 0, idAlias: 'piece', skill: [skill], toHeroIdAlias: 'alone' }) as never;
  const worn = { piece: { id: 0, idAlias: 'piece', pos: 1 } };
  const heroMap = { alone: unit('alone', { wearEquipMap: worn, wearChipMap: worn }) };
  // "Barbed Shell" and "Black Box Reboot"
  const bag = { ...owner.bag, heroMap, equipMap: { piece: piece(8012) }, chipMap: { piece: piece(8117) } };
  const [wearer] = ownLineup({ ...owner, bag }, [{ heroIdAliasList: ['alone'] }]).teams[0].units;
  expect(wearer!.talent).toMatchObject({ thorns: 0.1, rebirth: 0.25 });
});

test('each level of a reform does what it says, also beside a chip that does the same', () => {
  const chip = { id: 5013, idAlias: 'chip', attr: [], skill: [8104], toHeroIdAlias: 'alone' } as never;
  // The chip is worn at every level, level 0 included, so its own share drops out when two results
  // are subtracted.
  const kineticAt = (level: number) => {
    const wearChipMap = { chip: { id: 5013, idAlias: 'chip', pos: 1 } };
    const heroMap = { alone: unit('alone', { wearChipMap, reformMap: { 1: { reformType: 1, groupId: 101 } } }) };
    const user = { ...owner.user, reformData: { 101: { groupId: 101, level } } };
    const bag = { ...owner.bag, heroMap, chipMap: { chip } };
    return ownLineup({ ...owner, user, bag }, [{ heroIdAliasList: ['alone'] }]).teams[0].units[0]!.attr.damP;
  };
  for (const level of [1, 5, 10]) {
    const { desc } = reform.find(({ group, lev }) => group === 101 && lev === level)!;
    // Rounding to a tenth of a percent removes floating-point noise: a difference of 0.025 becomes
    // 25, then 2.5.
    expect(texts[desc][1]).toBe(`Kinetic damage +${Math.round((kineticAt(level) - kineticAt(0)) * 1000) / 10}%`);
  }
});

test('a robot strikes with the skill of its star, harder with more industry behind it', () => {
  const robotWith = (industryLevel?: number) => {
    // Without a level `own` stays empty, and `ownLineup` then reckons with industry level 1; that
    // is why the first two robots below must be equal.
    const own = industryLevel ? { industry: { industryLevel, industryExp: 0 } } : {};
    return ownLineup({ ...owner, own }, [{ reinforceIdList: [6001] }]).teams[0].robots![0]!;
  };
  expect(robotWith().skill).toBe(skillId(skillGroup(6001, 1), 2));
  expect(robotWith(1)).toEqual(robotWith());
  expect(robotWith(5).atk).toBeGreaterThan(robotWith(1).atk);
});

test('a ship that keeps its order uses its skills by turns, and waits with the cheaper one for the dearer', () => {
  // With a million HP and an attack of 1 the enemy neither falls nor wins early, which leaves the
  // ship time for two skills.
  const patient = withUnits(npcLineup(1010), (unit) => ({ ...unit, attr: { ...unit.attr, hpMax: 1e6, atk: 1 } }));
  const firstSkills = (keepsOrder: boolean) => {
    // Just position 2 is sorted here; position 1 is not in the list and therefore ranks behind it,
    // which makes the order 11, 12.
    const strict = {
      ...owner,
      user: { ...owner.user, shipData: { ...shipData, battleLineup: { skillSort: [2], keepsOrder } } },
    };
    const lineup = ownLineup(strict, [{ heroIdAliasList: ['alone'], techId: 1 }]);
    const { result } = simulate(lineup, patient, { seed: 1, name: 'own', mapId: '1', beginTimestamp: 0 });
    return result[0].recordArr.flatMap((step) => ('shipSkill' in step ? step.shipSkill.skillId : [])).slice(0, 2);
  };
  expect([firstSkills(true), firstSkills(false)]).toEqual([
    [11, 12],
    [12, 11],
  ]);
});

test('the fleet behind a team strengthens its units, each by a sixth of what the captain sees', () => {
  // The HP is read from the fight and not from the lineup, because the fleet's share travels in
  // the team's `gifts` and not in the unit's own attributes. Ten levels at 240 are 2400, and a
  // sixth of that is 400.
  const hpAt = (level: number) => {
    const trained = { ...owner, user: { ...owner.user, shipData: { ...shipData, level } } };
    const lineup = ownLineup(trained, [{ heroIdAliasList: ['alone'] }]);
    const { result } = simulate(lineup, npcLineup(1010), { seed: 1, name: 'own', mapId: '1', beginTimestamp: 0 });
    return result[0].heroDataArr1[0]!.hpMax;
  };
  // 240 HP for each level of the carrier
  expect(hpAt(11) - hpAt(1)).toBe(400);
});

test('a unit in a sync slot fights with the level that it has there, and every unit with what the link gives', () => {
  const fighter = (idAlias: string, linkLevel = 0) => {
    // The unit's own level is 1, so it can equal `alone` at level 30 only if the level of the slot
    // is used.
    const heroMap = { ...owner.bag.heroMap, synced: unit('synced', { level: 1, syncLevel: 30, syncHeroSteps: 1 }) };
    const user = { ...owner.user, heroSyncData: { syncLevel: 30, linkLevel } };
    return ownLineup({ ...owner, user, bag: { ...owner.bag, heroMap } }, [{ heroIdAliasList: [idAlias] }]).teams[0]
      .units[0]!;
  };
  expect(fighter('synced').attr).toEqual(fighter('alone').attr);
  expect(fighter('synced').skills).toEqual(fighter('alone').skills);
  expect(fighter('alone', 4).attr.hpMax - fighter('alone').attr.hpMax).toBeCloseTo(4 * 45);
});
