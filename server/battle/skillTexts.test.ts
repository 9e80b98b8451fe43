/*
 * Measures what skills, talents, buffs and halos do in battle and compares it with the numbers and
 * words in their texts. Single skills run through `use`, on a prepared field with a fixed draw;
 * talents and lasting effects run through `duel`, a real seeded fight; halos need `simulate`,
 * which adds them to the teams. The units have round attributes, so a measured share can be read
 * straight off the record.
 */
import { meanBy } from 'es-toolkit';
import { describe, expect, test } from 'vitest';
import { buffId, buffs } from '../../content/buffs';
import type { Buff } from '../../content/effects';
import { halos } from '../../content/halos';
import { texts } from '../../content/languages';
import { range } from '../../content/rows';
import { levelsOf, type SkillGroup, skillGroups, skillId } from '../../content/skillIds';
import { type Talent, talents } from '../../content/talents';
import { toCamelCase } from '../../src/data/attributes/attrKeys';
import type { BattleSkill, BattleStepRecord, BattleSteps } from '../../src/net/protocol/battleRecord';
import { Act } from './Act';
import { blow } from './blow';
import { unitAt } from './combatants';
import { Field } from './Field';
import { Fight, type FightRecord } from './Fight';
import { Fighter } from './Fighter';
import type { Combatant } from './Lineup';
import { Random } from './Random';
import { simulate } from './simulate';
import { buffKind, skillOf } from './skillBook';

/** Every chance above this number happens, every hit is as strong as its figure. */
class Fixed extends Random {
  /**
   * The base class wants a seed, but `next` never uses it.
   */
  constructor(private readonly value: number) {
    super(0);
  }
  override next() {
    return this.value;
  }
}
const EVEN = 0.5;

/**
 * With an attack of 1000 and no defence, a loss of 1200 HP reads as 120%. The large `hpMax` keeps
 * ordinary hits from bringing a unit down.
 */
const plain = { hpMax: 1_000_000, atk: 1000, def: 0, speed: 100, hitRate: 1, critRatio: 1.5 };
/**
 * `attr` comes last and is merged over `plain`; spreading `more` alone would let a partial `attr`
 * wipe out the other attributes.
 */
const unit = (more: Partial<Combatant> = {}): Combatant => ({
  type: 0,
  heroId: 23401,
  level: 1,
  syncLevel: 0,
  star: 4,
  steps: 0,
  pilotId: 0,
  race: 1,
  job: 3,
  harm: 1,
  skills: [2340111],
  talent: {},
  ...more,
  attr: { ...plain, ...more.attr },
});

/**
 * Ascending order matters: fighters are created in it, and the lists in `reach` are compared in
 * it.
 */
const places = [1, 3, 4, 6, 8, 10];
/** Who is the weakest and the strongest shows that a skill looks for them. */
const enemyAt: Record<number, Partial<Combatant>> = {
  6: { hpRate: 0.5 },
  10: { attr: { ...plain, atk: 2000 } },
};

/** One use of a skill on a field where six stand against six, all of the own side damaged and one fallen. */
function use(skill: number, chance = EVEN) {
  const field = new Field();
  for (const side of [1, 2] as const) {
    for (const place of places) {
      // On the own side place 4 has the least HP, which makes it the one answer to "the most
      // damaged ally".
      const own = side === 1 ? { hpRate: place === 4 ? 0.3 : 0.4 } : enemyAt[place];
      field.fighters.push(new Fighter(field.newId(), side, place, unit(own)));
    }
  }
  // Side 1 was pushed first, so index 0 is its unit at place 1 and index 5 its unit at place 10.
  const [actor] = field.fighters;
  const fallen = field.fighters[5];
  // Set by hand after creation, so that a revival has somebody to bring back. This is why "the
  // whole team" in `reach` lacks place 10.
  fallen.hp = 0;
  const summons: number[] = [];
  const surroundings = {
    field,
    random: new Fixed(chance),
    isPvp: false,
    layouts: { 1: 1, 2: 1 },
    // Only notes the share that was asked for; no new fighter joins the field.
    summon: (_: Fighter, _bid: number, share: number) => void summons.push(share),
  };
  new Act(surroundings, actor, skillOf(skill)).perform('skill');
  // Collects the contents of all steps of one kind, in the order of the record; other steps yield
  // an empty array and vanish.
  const of = <Kind extends keyof BattleSteps>(kind: Kind) =>
    field.steps.flatMap((step) => (kind in step ? [(step as Pick<BattleSteps, Kind>)[kind]] : []));
  return { field, fallen, summons, of, skill: of('skill')[0] };
}

/**
 * Rounding removes floating-point remainders, so that shares can be compared exactly with whole
 * figures in a text.
 */
const percent = (share: number) => Math.round(share * 100);
/**
 * Signs and percent marks are dropped: "+12.5% for 2 rounds" gives 12.5 and 2. A text without
 * digits gives an empty list.
 */
const numbersIn = (text: string) => (text.match(/\d+(\.\d+)?/g) ?? []).map(Number);

/** What the text must say in figures, measured. */
function figures(id: number): number[] {
  const { field, fallen, summons, of, skill } = use(id);
  // Figures come out in the order of the skill's effects, so the text has to name them in that
  // order, too.
  return skillOf(id).effects.flatMap(({ does, times, chance, buff }) => {
    const [first] = skill.defHeroInfoArr;
    switch (does) {
      case 'damage':
        // Damage is recorded as negative HP, hence the minus. The number of hits is expected in
        // the text only if there is more than one.
        return [...(times > 1 ? [skill.hitNum] : []), percent(-first.hp / plain.atk)];
      case 'repair':
        // Searches for a gain instead of taking the first target, since the same record can also
        // hold units that lost HP.
        return percent(skill.defHeroInfoArr.find(({ hp }) => hp > 0)!.hp / plain.atk);
      case 'shield':
        return percent(of('addShield')[0].surplusHpShield / plain.atk);
      case 'plating':
        return percent(of('addArmor')[0].surplusHpArmor / plain.atk);
      case 'revive':
        return percent(fallen.hp / fallen.hpMax);
      case 'summon':
        return percent(summons[0]);
      case 'buff': {
        // A buff that is certain has no chance to state, so it adds no figure.
        if (chance === 1) return [];
        const comes = (luck: number) =>
          use(id, luck)
            .of('buffAdd')
            .some(({ buffId }) => buffId === buff!.id);
        // Uses the skill twice more, just on either side of the chance: at 0.3, a draw of 0.299
        // must bring the buff and 0.301 must not. This proves the figure in play before it is
        // returned.
        expect([comes(chance - 0.001), comes(chance + 0.001)]).toEqual([true, false]);
        return percent(chance);
      }
      default:
        // Other effects have no figure to compare; the use must only have left steps on the field.
        expect(field.steps.length).toBeGreaterThan(0);
        return [];
    }
  });
}

/** The energy that a ship's skill takes, and the rounds until the next time with plenty of it. */
function priceOf({ id, owner }: SkillGroup): number[] {
  // An attack of 1 hardly hurts anybody, so both teams last until the ship's skill comes a second
  // time.
  const team = { formationId: 1, units: places.map(() => unit({ hpRate: 0.4, attr: { ...plain, atk: 1 } })) };
  const ship = { techId: owner, level: 1, skills: [id], energy: 100 };
  const plan = { teams: { 1: { ...team, ship }, 2: team }, seed: 1, maxRound: 5, isPvp: false };
  const { recordArr } = new Fight(plan).run();
  // The first two energy records are taken as before and after the first use: 100 followed by 60
  // would be a price of 40.
  const [full, left] = recordArr.flatMap((step) => ('changeEnergy' in step ? [step.changeEnergy.energy] : []));
  // Positions in the record, not skills. The `round` steps between the two uses are the waiting
  // time; without a second use within the five rounds, `slice` would count to the end of the
  // record.
  const [first, second] = recordArr.flatMap((step, at) => ('shipSkill' in step ? [at] : []));
  return [full - left, recordArr.slice(first, second).filter((step) => 'round' in step).length];
}

/** Whom the words name, on that field. */
const reach: Record<string, number[] | number> = {
  'the enemy in front': [1],
  'an enemy in the back': [8],
  'the enemy with the least HP': [6],
  'the enemy with the highest attack': [10],
  'three random enemies': 3,
  'a row of enemies': [1, 3],
  'a column of enemies': [1, 4, 8],
  'all enemies': places,
  itself: [1],
  'the most damaged ally': [4],
  'the whole team': [1, 3, 4, 6, 8],
};

const active = skillGroups.filter(({ strike, kind }) => strike && kind !== 'chase');
/** Names that can be tapped bear marks. */
const plainText = (text: string) => text.replace(/<[^>]*>/g, '');
/**
 * Ship skills have one key for all levels. Other skills have a plain key at level 1 and a shorter
 * text of their own from then on, such as `skill_7_lev2` for group 7.
 */
const textKey = ({ id, kind }: SkillGroup, lev: number) =>
  kind === 'ship' ? `ship_skill_${id}_text` : lev === 1 ? `skill_${id}_text` : `skill_${id}_lev${lev}`;

describe('every skill does what its text says', () => {
  test('in the same figures in each language', () => {
    for (const group of active) {
      for (const { lev } of levelsOf(group)) {
        // For ships the price and the waiting time follow the effects, so they must be the last
        // two figures of the text.
        const measured = [...figures(skillId(group.id, lev)), ...(group.kind === 'ship' ? priceOf(group) : [])];
        const key = textKey(group, lev);
        expect(
          texts[key].map((text) => numbersIn(plainText(text))),
          key,
        ).toEqual([measured, measured, measured]);
      }
    }
  });

  test('to those whom it names, with the effects that it names', () => {
    for (const group of active) {
      // A draw of 0 lies below every positive chance, so buffs that come only sometimes are sure
      // to appear.
      const { field, skill, of } = use(skillId(group.id, 1), 0);
      const english = plainText(texts[textKey(group, 1)][1]);
      // Only the words before the first full stop or semicolon count, and the first phrase in the
      // order of `reach` wins.
      const [words] = Object.keys(reach).filter((phrase) => english.split(/[.;]/)[0].includes(phrase));
      // Targets can stand in either list of the record, so both are joined; the set keeps a unit
      // found in both from counting twice.
      const ids = new Set([...skill.defHeroInfoArr.map(({ id }) => id), ...(skill.defIdArr ?? [])]);
      const found = field.fighters.filter(({ id }) => ids.has(id)).map(({ unit: one, place }) => [one, place] as const);
      const expected = reach[words];
      // Random targets can be checked only by their number. Exact places are compared just for
      // skills with a single effect, because several effects may have different targets that are
      // mixed in `ids`.
      if (typeof expected === 'number') expect(found, english).toHaveLength(expected);
      else if (skillOf(skillId(group.id, 1)).effects.length === 1)
        expect(
          found.map(([, place]) => place),
          english,
        ).toEqual(expected);
      const given = new Set(of('buffAdd').map(({ buffId }) => buffs.find(({ id }) => id === buffId)!.name));
      for (const { name } of buffs) {
        if (name === 'shield') continue;
        // The word boundary keeps a name from matching the beginning of a longer word. The check
        // works both ways: a buff that is given but not named fails, and so does one named but not
        // given.
        const isNamed = new RegExp(`(applies|chance of) ${texts[`buff_${name}`][1]}\\b`, 'i').test(english);
        expect(given.has(name), `${english} ${name}`).toBe(isNamed);
      }
    }
  });
});

/** Two small teams in a real fight. */
const duel = (own: Partial<Combatant>[], enemies: Partial<Combatant>[], seed = 1) =>
  new Fight({
    teams: { 1: { formationId: 1, units: own.map(unit) }, 2: { formationId: 1, units: enemies.map(unit) } },
    seed,
    maxRound: 15,
    isPvp: false,
  }).run();
const skillsIn = ({ recordArr }: FightRecord) => recordArr.flatMap((step) => ('skill' in step ? [step.skill] : []));
/**
 * The measurements below count on side 1 striking first when speeds are equal, so this is its blow
 * against side 2.
 */
const firstHit = (record: FightRecord) => skillsIn(record)[0].defHeroInfoArr[0];
/** How often the first attack of a fight has this follow-up. */
const shareOf = (isFollowUp: (skill: BattleSkill) => boolean | undefined, makeFight: (seed: number) => FightRecord) =>
  meanBy(range(1, 400), (seed) => Number(isFollowUp(skillsIn(makeFight(seed * 7919))[1]) ?? false));

const SHARE = 0.25;
/**
 * Leaves room for repairs, which would have nothing to restore at full HP.
 */
const wounded = { hpRate: 0.5 };
const talented = (talent: Talent): Partial<Combatant> => ({ talent: { [toCamelCase(talent)]: SHARE } });

/**
 * The mapped type demands a measurement for every `Talent`; a new one doesn't compile until it is
 * added here.
 */
const talentsMeasured: { [Name in Talent]: (own: Partial<Combatant>) => number } = {
  cover: (own) => {
    // The talent belongs to the second enemy, which takes over part of the blow at the first. With
    // 250 of 1000 HP lost by the helper, the share is 0.25.
    const { hp, shareDefHeroInfoArr: [share] = [] } = firstHit(duel([{}], [{}, own]));
    return share.hp / (share.hp + hp);
  },
  thorns: (own) => {
    const { hp, atkSubHpArr = [] } = firstHit(duel([{}], [own]));
    // Both numbers are losses, so their signs cancel out.
    return atkSubHpArr[0] / hp;
  },
  leech: (own) => {
    const { hp, atkAddHpArr = [] } = firstHit(duel([{ ...own, ...wounded }], [{}]));
    // The gain is positive and the loss negative, hence the minus.
    return atkAddHpArr[0] / -hp;
  },
  // Measured against the unit's full HP, not against the blow that it took.
  mend: (own) => firstHit(duel([{}], [{ ...own, ...wounded }])).defAddHpArr![0] / plain.hpMax,
  plating: (own) => {
    // The plating must be the second step of the record; anything else there counts as 0.
    const [, step] = duel([own], [{}]).recordArr;
    return 'addArmor' in step ? step.addArmor.surplusHpArmor / plain.hpMax : 0;
  },
  rebirth: (own) => {
    // The unit starts with 100 of 1,000,000 HP, so the first blow fells it and the first
    // `modifyHp` shows its return.
    const { recordArr } = duel([{}], [{ ...own, hpRate: 0.0001 }]);
    const back = recordArr.find((step) => 'modifyHp' in step);
    return back && 'modifyHp' in back ? back.modifyHp.surplusHp / plain.hpMax : 0;
  },
  double_hit: (own) =>
    shareOf(
      ({ doubleHit }) => doubleHit,
      (seed) => duel([own], [{}], seed),
    ),
  chase: (own) => {
    // The first enemy falls at once with its single HP, which gives an occasion to chase, and the
    // second remains as a target.
    const prey = [{ attr: { ...plain, hpMax: 1 } }, {}];
    const hunter = { ...own, chaseSkill: 2140191 };
    return shareOf(
      ({ chaseHit }) => chaseHit,
      (seed) => duel([hunter], prey, seed),
    );
  },
};

describe('passive skills and buffs', () => {
  test.each(talents)('"%s" works with the share that it names', (talent) => {
    // One decimal digit allows a deviation of just under 0.05. Shares counted over 400 fights
    // scatter by about 0.02, so they fit.
    expect(talentsMeasured[talent](talented(talent))).toBeCloseTo(SHARE, 1);
    const group = skillGroups.find(({ value }) => value && talent in value)!;
    const [, english] = texts[`skill_${group.id}_text`];
    const owner = unitAt(group.owner, 100);
    expect(Object.keys(owner.talent)).toContain(toCamelCase(talent));
    // The table counts in ten-thousandths, the text in percent: 2500 is written as 25.
    expect(numbersIn(english)).toContain(group.value![talent] / 100);
  });

  test('whoever strikes twice still chases after what the first strike brought down', () => {
    // Both talents at 1 are certain, so a single fight with the default seed is enough.
    const hunter = { talent: { doubleHit: 1, chase: 1 }, chaseSkill: 2140191 };
    const [, second, third] = skillsIn(duel([hunter], [{ attr: { ...plain, hpMax: 1 } }, {}]));
    expect([second.doubleHit, third.chaseHit]).toEqual([true, true]);
  });

  test('who receives more repairs does so at once and over time', () => {
    const repaired = (beCure: number) => {
      // At a tenth of its HP the mender has room for every repair, so the cap doesn't distort the
      // ratio. The total covers direct and lasting repairs together, and both must grow by half.
      const mender = { skills: [2340111, 2450221], hpRate: 0.1, attr: { ...plain, beCure } };
      return duel([mender], [{ attr: { ...plain, atk: 1 } }]).heroDataArr1[0]!.atkAddHp;
    };
    expect(repaired(0.5) / repaired(0)).toBeCloseTo(1.5);
  });

  test('the list of attributes tells what luck and speed do beside them', () => {
    const [actor, target] = [{}, { speed: 1000 }].map(
      (attr, index) => new Fighter(index, 1, 1, unit({ attr: { ...plain, ...attr } })),
    );
    const attack = { power: 1, isSkill: false, isPvp: false };
    // The actor is its own target here, which keeps a difference in speed out of the result.
    const isCrit = (luck: number) => blow(new Fixed(luck), actor, actor, attack).isCrit;
    const isMissed = (luck: number) => blow(new Fixed(luck), actor, target, attack).missed;
    for (const text of texts.ui_attributesNote) {
      const [lucky, dodged] = numbersIn(text).map((figure) => figure / 100);
      expect([isCrit(lucky - 0.001), isCrit(lucky + 0.001)]).toEqual([true, false]);
      // A miss comes from high draws, unlike a critical hit: with a figure of 30%, 0.699 still
      // hits and 0.701 misses.
      expect([isMissed(0.999 - dodged), isMissed(1.001 - dodged)]).toEqual([false, true]);
    }
  });

  test('a buff changes what it names by the figure that it names', () => {
    // Defence is 100 here because the 0 of `plain` would make the defence ratios a division by
    // zero. This fighter never gets a buff and stays the measure for all the others.
    const base = new Fighter(1, 1, 1, unit({ attr: { ...plain, def: 100 } }));
    const measured: [name: Buff, value: (one: Fighter) => number][] = [
      ['atkUp', ({ atk }) => atk / base.atk - 1],
      ['atkDown', ({ atk }) => 1 - atk / base.atk],
      ['defUp', ({ def }) => def / base.def - 1],
      ['defDown', ({ def }) => 1 - def / base.def],
      ['speedUp', ({ speed }) => speed / base.speed - 1],
      ['speedDown', ({ speed }) => 1 - speed / base.speed],
      ['charge', ({ atk }) => atk / base.atk - 1],
      ['screen', (one) => one.rate('blockPer')],
      ['taunt', (one) => one.rate('res')],
    ];
    for (const [name, value] of measured) {
      // A fresh field and fighter for every buff, so that no effect adds to an earlier one.
      const field = new Field();
      const fighter = new Fighter(1, 1, 1, base.unit);
      field.fighters.push(fighter);
      field.addBuff(buffKind(buffId(name)), fighter, fighter);
      for (const text of texts[`buff_${name}_text`]) expect(numbersIn(text)[0], text).toBe(percent(value(fighter)));
    }
  });

  test('fire and repairs take and give what they say, for as long as they say', () => {
    // The slow, weak enemy acts after the burning blow and does almost nothing to the attacker.
    const burning = duel([{ skills: [2340111, 2220121] }], [{ attr: { ...plain, speed: 1, atk: 1 } }]);
    const after = burning.recordArr.findIndex((step) => 'buffAdd' in step);
    const [share, rounds] = numbersIn(texts.buff_burn_text[1]);
    // Relies on neighbouring steps: the blow directly before the buff, the fire's first damage
    // directly after it. The difference between the HP left in both is what the fire alone took.
    const skill = burning.recordArr[after - 1] as Pick<BattleSteps, 'skill'>;
    const burnt = burning.recordArr[after + 1] as Pick<BattleSteps, 'modifyHp'>;
    const loss = skill.skill.defHeroInfoArr[0].surplusHp - burnt.modifyHp.surplusHp;
    expect(loss / plain.atk).toBe(share / 100);
    const roundsIn = (steps: BattleStepRecord[]) => steps.filter((step) => 'round' in step).length;
    const end = burning.recordArr.findIndex((step) => 'buffRemove' in step);
    // Counts the starts of rounds between the buff's arrival and the first removal, which must
    // equal the stated duration.
    expect(roundsIn(burning.recordArr.slice(after, end))).toBe(rounds);
  });
});

describe('halos', () => {
  const player = { userId: 1, nickname: '', flag: '1', gender: '1', headFrame: 1 };
  const gainOf = (units: Partial<Combatant>[]) => {
    const lineup = { player, teams: [{ formationId: 1, units: units.map(unit) }] };
    // The lineup fights itself, and the first unit's recorded `hpMax` shows the gain: 1,100,000
    // against the plain 1,000,000 gives 10.
    const { result } = simulate(lineup, lineup, { seed: 1, name: 'halo', mapId: '1', beginTimestamp: 0 });
    return percent(result[0].heroDataArr1[0]!.hpMax / plain.hpMax - 1);
  };

  test.each(halos)('$id comes with its lineup and gives what it says', ({ id, ways }) => {
    // Only the first way to get the halo is tried. A camp of 0 is filled with camp 1.
    const camps = ways[0].flatMap(([camp, count]) => range(1, count).map(() => camp || 1));
    // Three more camps fill the team up to six: three units of camp 1 become 1, 1, 1, 2, 3, 6.
    // Fillers beyond the sixth place are cut off.
    const gained = gainOf([...camps, 2, 3, 6].slice(0, 6).map((race) => ({ race })));
    for (const text of texts[`halo_${id}`]) {
      // A halo can raise several attributes, so only the part between commas that speaks of HP is
      // read, in whichever of the three languages it is.
      expect(numbersIn(text.split(/[,，]/).find((part) => /耐久|HP|Độ bền/.test(part))!), text).toEqual([gained]);
    }
  });

  test('units that fell in an earlier fight don’t count', () => {
    // Five standing units and one with no HP must gain as much as five alone. The fallen one is
    // last, since `gainOf` reads the first.
    expect(gainOf(places.map((_, index) => ({ hpRate: index < 5 ? 1 : 0 })))).toBe(gainOf(range(1, 5).map(() => ({}))));
  });
});
