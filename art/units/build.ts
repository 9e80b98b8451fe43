import { DEFENCE, KINETIC, MOBILITY, robots, SUPPORT } from '../../content/cast';
import { type Family, familyOf } from '../../content/enemies';
import { monster } from '../../content/tables/monsters';
import { hero } from '../../content/tables/units';
import { randomRow } from '../draw/random';
import { enemies } from '../enemies';
import type { Enemy } from '../enemies/Enemy';
import { designs } from './designs';
import type { Design } from './designs/Design';
import { type Paints, paintsOf } from './paints';

/** What a unit is, as the tables have it. Its looks follow from this and its number: they are the same in every picture. */
export interface UnitBuild {
  camp: number;
  role: number;
  /** Kind of its damage. */
  harm: number;
  /** The base star, 2 to 5. */
  rarity: number;
  kind: 'unit' | 'robot';
  /** Width of the arms and length of the legs, about 1. */
  bulk: number;
  stature: number;
  paints: Paints;
  design?: Design;
  /** Enemies are no machines of a camp: they have a build of their own. */
  enemy?: Enemy;
  family?: Family;
}

const heroes = new Map(hero.map((row) => [String(row.id), row]));
const monsters = new Map(monster.map((row) => [String(row.bid), row]));

const digitsOf = (unit: string) => unit.replace(/\D/g, '');

/** What no table knows is told by its number: the second digit is the camp, of a robot's four the last; 0 counts as 6. */
export function campOf(unit: string): number {
  const digits = digitsOf(unit);
  const { race } = heroes.get(digits) ?? monsters.get(digits) ?? {};
  return (((race || Number(digits.length === 4 ? digits[3] : (digits[1] ?? 1))) + 5) % 6) + 1;
}

const bulks: Record<number, number> = { [DEFENCE]: 1.12, [MOBILITY]: 0.94 };
const statures: Record<number, number> = { [DEFENCE]: 0.93, [MOBILITY]: 1.03 };

/** Support robots have the gear for what they do. */
const robotRoles = new Map(robots.map(({ id, role }) => [String(id), role]));

const builds = new Map<string, UnitBuild>();

export function unitBuild(unit: string): UnitBuild {
  const known = builds.get(unit);
  if (known) return known;
  const digits = digitsOf(unit);
  const random = randomRow(Number(digits) || 0);
  const row = heroes.get(digits) ?? monsters.get(digits);
  const kind = digits.length === 4 ? 'robot' : 'unit';
  const role =
    kind === 'robot' ? (robotRoles.get(digits) ?? SUPPORT) : (row?.job ?? 1 + Math.floor(random() * SUPPORT));
  const star = row?.star ?? (Number(digits[2]) || 3);
  const looks = { camp: campOf(unit), rarity: Math.min(5, Math.max(2, star)) };
  const enemy = enemies[Number(digits)];
  const design = designs[digits];
  const build: UnitBuild = {
    ...looks,
    kind,
    enemy,
    family: enemy && familyOf(Number(digits)),
    design,
    role,
    harm: heroes.get(digits)?.harm_type ?? KINETIC,
    bulk: (bulks[role] ?? 1) + random() * 0.06,
    stature: (statures[role] ?? 0.98) + random() * 0.04,
    paints: enemy?.paints ?? { ...paintsOf(looks, random), ...design?.paints },
  };
  builds.set(unit, build);
  return build;
}

/** Units with blades or a ram have to stand before their target; the others shoot. */
export const fightsClose = (unit: string) => [MOBILITY, DEFENCE].includes(unitBuild(unit).role);
