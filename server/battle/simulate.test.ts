/*
 * Runs whole battles through `simulate` and inspects the records that come out. Random battles and
 * the teams of the tables go through `recordFaults`, which must find nothing; the other tests read
 * single facts from a record, such as levels shown, ship skills used and equality under the same
 * seed.
 */
import { uniq } from 'es-toolkit';
import { describe, expect, test } from 'vitest';
import { range } from '../../content/rows';
import { npc } from '../../content/tables/enemyGroups';
import { mothership_tech } from '../../content/tables/fleet';
import { robot_lev } from '../../content/tables/monsters';
import type { BattleInfo, BattleStepKind } from '../../src/net/protocol/battleRecord';
import { withUnits } from './Lineup';
import { recordFaults } from './recordFaults';
import { sampleBattle } from './sampleBattle';
import { simulate } from './simulate';
import { npcLineup, npcTeam, robotTeam } from './teams';

const kindsIn = ({ result }: BattleInfo) => result.flatMap(({ recordArr }) => recordArr.flatMap(Object.keys));

describe('battles', () => {
  test('of all kinds keep every rule of records, and all kinds of steps come up', () => {
    const kinds = new Set<string>();
    for (const seed of range(1, 1000)) {
      // Seed 1 brings two teams a side, seed 2 three and seed 3 one. A battle may still have fewer
      // fights, as it ends when the attacker loses one.
      const battle = sampleBattle(seed, { teams: (seed % 3) + 1 });
      expect(recordFaults(battle), `seed ${seed}`).toEqual([]);
      for (const kind of kindsIn(battle)) kinds.add(kind);
    }
    // Alphabetical, to match the sorted set. A kind that never came up fails the test just as an
    // unlisted one does.
    const expected: BattleStepKind[] = [
      'addArmor',
      'addShield',
      'begin',
      'buffAdd',
      'buffRemove',
      'changeEnergy',
      'end',
      'modifyHp',
      'modifyPos',
      'reinforceSkill',
      'round',
      'shipSkill',
      'skill',
      'summonRemove',
      'summonSkill',
    ];
    expect([...kinds].sort()).toEqual(expected);
  });

  test('against every enemy group and every opponent of the arena keep the rules, too', () => {
    const { player } = npcLineup(npc[0].group);
    const teams = [...npc.map(({ group }) => npcTeam(group)), ...robot_lev.map(({ id }) => robotTeam(id))];
    for (const [seed, team] of teams.entries()) {
      // The attacker is found by stepping through the list in sevens and wrapping round its end;
      // at index 0 the team meets itself.
      const [attacker, defender] = [teams[(seed * 7) % teams.length], team].map((one) => ({ player, teams: [one] }));
      const battle = simulate(attacker, defender, {
        seed,
        name: 'any',
        mapId: '10000',
        beginTimestamp: 0,
        isPvp: true,
      });
      expect(recordFaults(battle), `team ${seed}`).toEqual([]);
    }
  });

  test('show enemies at the level that the formation has shown, however strong they are', () => {
    // Needs a row whose first monster has a level of its own below `grown`; without such a row the
    // next line throws.
    const row = npc.find(({ grown, monster1 }) => monster1[1] && monster1[1] < grown)!;
    const enemy = npcLineup(row.group);
    const { result } = simulate(enemy, enemy, { seed: 1, name: '', mapId: '', beginTimestamp: 0 });
    expect(uniq(result[0].heroDataArr2.map((unit) => unit?.level))).toEqual([row.monster1[1]]);
  });

  test.each(mothership_tech)('see each skill of ship $type again and again', ({ type: techId, skills }) => {
    // Plenty of HP keeps the fight going long enough for repeated use, and starting at half leaves
    // room for repairs.
    const enemy = withUnits(npcLineup(npc[0].group), (unit) => ({
      ...unit,
      hpRate: 0.5,
      attr: { ...unit.attr, hpMax: 1e6 },
    }));
    const own = { ...enemy, teams: enemy.teams.map((team) => ({ ...team, ship: { techId, level: 1, skills } })) };
    const { result } = simulate(own, enemy, { seed: 1, name: '', mapId: '', beginTimestamp: 0 });
    const used = result[0].recordArr.flatMap((step) => ('shipSkill' in step ? step.shipSkill.skillId : []));
    // More than two means that at least three uses of each skill must be on record.
    for (const skill of skills) expect(used.filter((one) => one === skill).length, `${skill}`).toBeGreaterThan(2);
  });

  test('are the same again with the same seed, and others with another', () => {
    expect(sampleBattle(7)).toEqual(sampleBattle(7));
    // Only the steps are compared, because the seed is part of the battle's name and would make
    // the whole records differ anyway.
    expect(sampleBattle(8).result[0].recordArr).not.toEqual(sampleBattle(7).result[0].recordArr);
  });
});
