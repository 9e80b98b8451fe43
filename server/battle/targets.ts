/*
 * Resolves the kind of target an effect names into the fighters it touches, seen from the acting
 * side. Group kinds come straight from the living of one side, while the kinds that pick one
 * fighter go through a scoring function and keep the lowest score. Rows and columns first choose a
 * front enemy and then spread from its place.
 */
import type { Target } from '../../content/effects';
import type { Field } from './Field';
import { otherSide } from './Field';
import { type Actor, Fighter } from './Fighter';
import { depthOf, inColumn, MIDDLE, rankOf } from './places';
import type { Random } from './Random';

const RANDOM_TARGETS = 3;

/**
 * Ties keep the earlier fighter, since only a strictly lower value replaces the best. Callers
 * negate the value to get the highest instead.
 */
const least = (fighters: Fighter[], value: (one: Fighter) => number): Fighter[] => {
  let best: Fighter | undefined;
  for (const one of fighters) if (!best || value(one) < value(best)) best = one;
  return best ? [best] : [];
};

/** Whom an effect reaches; nobody when there is nobody of that kind. */
export function reached(field: Field, random: Random, actor: Actor, to: Target): Fighter[] {
  const enemies = field.alive(otherSide(actor.side));
  switch (to) {
    case 'self':
      return actor instanceof Fighter && actor.isAlive ? [actor] : [];
    case 'team':
      return field.alive(actor.side);
    case 'weakestAlly':
      return least(field.alive(actor.side), ({ hp, hpMax }) => hp / hpMax);
    case 'fallen':
      return least(fallen(field, actor), ({ unit }) => -unit.attr.atk);
    case 'enemies':
      return enemies;
    case 'random':
      return random.some(enemies, RANDOM_TARGETS);
    case 'row':
    case 'column': {
      const [first] = single(enemies, actor, 'front');
      // Reads `first`, which is undefined without enemies, so it may only run after the check
      // below.
      const isHit = (place: number) =>
        to === 'row' ? rankOf(place) === rankOf(first.place) : inColumn(place, first.place);
      return first ? enemies.filter(({ place }) => isHit(place)) : [];
    }
    case 'same':
      return [];
    default:
      return single(enemies, actor, to);
  }
}

/** One enemy: who taunts comes first, who is cloaked is seen only when nobody else is left. */
function single(enemies: Fighter[], actor: Actor, to: 'front' | 'back' | 'weakest' | 'strongest'): Fighter[] {
  const taunting = enemies.filter((one) => one.change('taunt') > 0);
  const visible = enemies.filter((one) => one.change('cloak') <= 0);
  // Taunting is looked for among all enemies, so a cloaked fighter who taunts is still chosen.
  const choice = taunting.length ? taunting : visible.length ? visible : enemies;
  if (to === 'weakest') return least(choice, ({ hp }) => hp);
  if (to === 'strongest') return least(choice, ({ atk }) => -atk);
  const aim = actor instanceof Fighter ? depthOf(actor.place) : MIDDLE;
  const direction = to === 'front' ? 1 : -1;
  // Rank weighs most, then distance in depth, and the place only breaks ties: within one rank, a
  // fighter one depth off scores 10 more than one straight ahead. `direction` flips rank alone, so
  // aiming at the back still prefers the nearest depth.
  return least(
    choice,
    ({ place }) => direction * rankOf(place) * 100 + Math.abs(depthOf(place) - aim) * 10 + place / 1000,
  );
}

const fallen = (field: Field, { side }: Actor) =>
  field.fighters.filter((one) => one.side === side && !one.isAlive && !one.summoner);
