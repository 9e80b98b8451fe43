import type {
  AnimationData,
  BoneData,
  NumberKey,
  SkeletonData,
  SlotData,
} from '../../src/engine/skeleton/SkeletonData';
import type { Vec3 } from '../../src/engine/space/ModelData';
import { packAtlas, type Sprite } from '../draw/atlas';
import { group } from '../draw/svg';
import { drawSolids, halosOf, hangarLight } from '../solids/render';
import { turn, turning } from '../solids/solid';
import { type BodyPart, type PartName, posedParts, unitBody } from './body';
import { showPose, showView } from './showPoses';

const scale = 0.46;
/** It is shown larger than battle units are, and screens may be fine ones. */
const density = 2;
const breath = 2.6;

/** Back to front; the parts of an arm follow by how near they are. */
const trunk: PartName[] = ['back', 'footL', 'thighL', 'shinL', 'footR', 'thighR', 'shinR', 'hips', 'chest', 'head'];
const arms: PartName[][] = [
  ['armL', 'padL', 'foreArmL', 'weaponL'],
  ['armR', 'padR', 'foreArmR', 'weapon'],
];

/**
 * A unit to be looked at: it faces the viewer and breathes. Each part is drawn as it is posed, so that the bones have
 * little to do. Battles show the same unit from its side.
 */
export function showSkeleton(unit: string): { data: SkeletonData; picture: string } {
  const view = showView(unit);
  const parts = posedParts(unitBody(unit), showPose(unit));
  const seen = turning(view);
  const joints = new Map(parts.map(({ name, joint }) => [name, seen(joint).map((value) => value * scale)]));
  const bones: BoneData[] = [{ name: 'root' }];
  for (const { name, parent } of parts) {
    const [x, y] = joints.get(name)!;
    const [px, py] = parent ? joints.get(parent)! : [0, 0];
    bones.push({ name, parent: parent ?? 'root', x: x - px, y: y - py });
  }
  const nearness = ({ solids }: BodyPart) => {
    const corners = solids.flatMap((solid) => solid.corners);
    return corners.reduce((sum, corner) => sum + seen(corner)[2], 0) / corners.length;
  };
  const some = (names: PartName[]) => names.flatMap((name) => parts.filter((part) => part.name === name));
  const shown = [...some(trunk), ...arms.flatMap((names) => some(names).sort((a, b) => nearness(a) - nearness(b)))];
  const { picture, regions } = packAtlas(
    shown.map((part) => sprite(part, joints.get(part.name)!, view)),
    density,
    halosOf(parts.flatMap(({ solids }) => solids)),
  );
  return {
    data: {
      bones,
      slots: shown.flatMap(({ name }): SlotData[] => [
        { name, bone: name, attachment: name },
        { name: shineOf(name), bone: name, attachment: name, blend: 'add', alpha: 0 },
      ]),
      attachments: Object.fromEntries(
        shown.flatMap(({ name }) => [name, shineOf(name)].map((slot) => [slot, { [name]: regions[name] }])),
      ),
      animations: {
        idle: breathing,
        aim: breathing,
        /** To lie over another one: all of the armour flares up. */
        shine: {
          duration: 0.35,
          slots: Object.fromEntries(shown.map(({ name }) => [shineOf(name), { alpha: flare }])),
        },
      },
    },
    picture,
  };
}

const shineOf = (part: PartName) => `${part}Shine`;
const flare: NumberKey[] = [
  [0, 0],
  [0.05, 1],
  [0.15, 1],
  [0.35, 0],
];

/** Lit where it stands, for the light depends on the height; then brought to its joint. */
function sprite({ name, solids }: BodyPart, [jx, jy]: number[], view: Vec3): Sprite {
  const placed = turn(solids, view);
  const corners = placed.flatMap((solid) => solid.corners);
  const [xs, ys] = [corners.map(([x]) => x * scale - jx), corners.map(([, y]) => jy - y * scale)];
  return {
    name,
    box: [Math.min(...xs) - 4, Math.min(...ys) - 4, Math.max(...xs) + 4, Math.max(...ys) + 4],
    shapes: group(`translate(${-jx} ${jy}) scale(${scale})`, drawSolids(placed, { edge: 0.8, place: hangarLight })),
  };
}

/** There and back within a breath; what is `late` begins and ends a little out of step. */
const sway = (by: number, late = 0): NumberKey[] => [
  [0, by * late, 'smooth'],
  [breath * (0.5 + late * 0.2), by, 'smooth'],
  [breath, by * late, 'smooth'],
];

/** Chest and head rise, the arms follow a little later. */
const breathing: AnimationData = {
  duration: breath,
  bones: {
    chest: {
      rotate: sway(0.8),
      move: [
        [0, 0, 0, 'smooth'],
        [breath / 2, 0, 2.4, 'smooth'],
        [breath, 0, 0, 'smooth'],
      ],
    },
    head: { rotate: sway(-1.4) },
    armR: { rotate: sway(-2, 0.3) },
    foreArmR: { rotate: sway(-2.4, 0.4) },
    armL: { rotate: sway(1.8, 0.3) },
    foreArmL: { rotate: sway(2.2, 0.4) },
  },
};
