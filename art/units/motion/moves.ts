/*
 * Puts together all animations of a unit from its build. The role picks a resting pose and a set
 * of skills, and an actor joins that pose with a solver and a temper. The shared animations and
 * the role's skills are then played by this one actor, so they start from the same stance.
 */
import { mapValues } from 'es-toolkit';
import { ASSAULT, CONTROL, DEFENCE, ENERGY, MOBILITY, SUPPORT } from '../../../content/cast';
import type { AnimationData } from '../../../src/engine/skeleton/SkeletonData';
import { enemySolver, restless } from '../../enemies/moves';
import type { UnitBuild } from '../build';
import { Actor } from './Actor';
import { arcGun, arcRest } from './arcGun';
import { blades, bladesRest } from './blades';
import { common } from './common';
import { type Joints, solve, type UnitPose } from './poses';
import { ram, ramRest } from './ram';
import { rifle, rifleRest } from './rifle';
import { staff, staffRest } from './staff';
import { temperOf } from './temper';
import { visit } from './visit';

/** How a role stands with its weapon, and its four skills. */
const arts: Record<number, { rest: UnitPose; skills: (actor: Actor, harm: number) => Record<string, AnimationData> }> =
  {
    [ASSAULT]: { rest: rifleRest, skills: (actor, harm) => rifle(actor, harm === ENERGY ? 1 : 3) },
    [CONTROL]: { rest: arcRest, skills: arcGun },
    [MOBILITY]: { rest: bladesRest, skills: blades },
    [DEFENCE]: { rest: ramRest, skills: ram },
    [SUPPORT]: { rest: staffRest, skills: staff },
  };

/** A unit with its weapon in hand, standing as its camp does. */
export function actorOf(joints: Joints, { role, camp, enemy, family }: UnitBuild): Actor {
  // A role without an entry in `arts` throws here.
  const { rest } = arts[role];
  // An enemy brings its own solver and temper but keeps the role's resting pose; its family, if it
  // has one, takes the place of the camp.
  if (enemy) return new Actor(enemySolver(joints, rest, enemy), rest, enemy.temper, family ?? camp);
  return new Actor((pose) => solve(joints, pose), rest, temperOf(camp), camp);
}

/** All animations of a unit, and who plays them. */
export function unitMoves(joints: Joints, build: UnitBuild) {
  const { role, camp, harm, kind, enemy } = build;
  const actor = actorOf(joints, build);
  const own = arts[role].skills(actor, harm);
  const animations: Record<string, AnimationData> = { ...common(actor), ...own, attack: own['skill0'] };
  // This comes after `attack` was set, so a robot still attacks with its weapon's first skill
  // while its `skill0` is made from `skill1`.
  if (kind === 'robot') animations['skill0'] = visit(own['skill1'], camp);
  return { actor, animations: enemy ? mapValues(animations, (one) => restless(one, enemy)) : animations };
}
