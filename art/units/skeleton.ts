import type { BoneData, SkeletonData, SlotData } from '../../src/engine/skeleton/SkeletonData';
import type { Vec3 } from '../../src/engine/space/ModelData';
import { packAtlas, type Sprite } from '../draw/atlas';
import { drawSolids } from '../solids/render';
import { turn, turning } from '../solids/solid';
import { type BodyPart, type PartName, unitBody } from './body';
import { fightsClose, unitBuild } from './build';
import { unitMoves } from './moves';
import { type Joints, solve } from './poses';
import { flashes } from './sparks';
import { restOf } from './stances';

/** Battle units look to the right, a little towards the viewer, and are about 300 units high. */
const view: Vec3 = [5, 50, 0];
const battleScale = 0.46;
const density = 1.5;

/** Back to front. */
const drawOrder: readonly PartName[] = [
  'weaponL',
  'foreArmL',
  'armL',
  'padL',
  'back',
  'footL',
  'shinL',
  'thighL',
  'thighR',
  'footR',
  'shinR',
  'chest',
  'hips',
  'head',
  'weapon',
  'foreArmR',
  'armR',
  'padR',
];

function sprite(part: BodyPart): Sprite {
  const solids = turn(part.solids, view, part.joint);
  const box: [number, number, number, number] = [Infinity, Infinity, -Infinity, -Infinity];
  const [jx, jy] = part.joint;
  const placed = solids.map((solid) => ({
    ...solid,
    corners: solid.corners.map(([x, y, z]): Vec3 => [(x - jx) * battleScale, (y - jy) * battleScale, z * battleScale]),
  }));
  for (const { corners } of placed) {
    for (const [x, y] of corners) {
      box[0] = Math.min(box[0], x - 2);
      box[1] = Math.min(box[1], -y - 2);
      box[2] = Math.max(box[2], x + 2);
      box[3] = Math.max(box[3], -y + 2);
    }
  }
  return { name: part.name, box, shapes: drawSolids(placed, { edge: 0.35 }) };
}

const shadow: Sprite = {
  name: 'touying',
  box: [-92, -16, 92, 16],
  shapes:
    '<ellipse rx="90" ry="14" fill="#04080d" opacity=".28"/><ellipse rx="66" ry="9" fill="#04080d" opacity=".3"/>',
};

/** A unit's skeleton: the parts of its portrait on bones, with sparks for what its weapon does. */
export function unitSkeleton(unit: string): { data: SkeletonData; picture: string } {
  const parts = unitBody(unit);
  const build = unitBuild(unit);
  const seen = turning(view);
  const place = (point: Vec3) => {
    const [x, y] = seen(point);
    return [x * battleScale, y * battleScale] as const;
  };
  const joints = Object.fromEntries(parts.map(({ name, joint }) => [name, place(joint)])) as Joints;
  const rest = restOf(build.role);
  const setup = solve(joints, rest);

  const bones: BoneData[] = [{ name: 'root' }, { name: 'body', parent: 'root' }];
  for (const { name, parent } of parts) {
    const [x, y] = joints[name];
    const [px, py] = parent ? joints[parent] : [-setup.hips[0], -setup.hips[1]];
    bones.push({ name, parent: parent ?? 'body', x: x - px, y: y - py, rotation: setup.bones[name] ?? 0 });
  }
  const weapon = parts.find(({ name }) => name === 'weapon')!.solids.flatMap(({ corners }) => corners);
  const tip = place(weapon.reduce((lowest, corner) => (corner[1] < lowest[1] ? corner : lowest)));
  const grip = joints.weapon;
  bones.push(
    { name: 'muzzle', parent: 'weapon', x: tip[0] - grip[0], y: tip[1] - grip[1], rotation: -90 },
    { name: 'aim', parent: 'body', x: 60, y: 170 },
    { name: 'core', parent: 'chest', x: 24, y: 52 },
    { name: 'front', parent: 'body', x: 122, y: 150 },
    { name: 'jet', parent: 'chest', x: -46, y: 30, rotation: -100 },
  );

  const sparks = flashes(build.paints.glow.mid, build.paints.glow.light);
  const shown = drawOrder.flatMap((name) => parts.filter((part) => part.name === name));
  const slots: SlotData[] = [
    { name: 'touying', bone: 'root', attachment: 'touying' },
    { name: 'jet', bone: 'jet', attachment: 'jet', blend: 'add', alpha: 0 },
    ...shown.map(({ name }): SlotData => ({ name, bone: name, attachment: name })),
    { name: 'charge', bone: 'core', attachment: 'charge', blend: 'add', alpha: 0 },
    { name: 'flash', bone: 'muzzle', attachment: 'flash', blend: 'add', alpha: 0 },
    { name: 'slash', bone: 'front', attachment: 'slash', blend: 'add', alpha: 0 },
    { name: 'guard', bone: 'front', attachment: 'guard', alpha: 0 },
  ];
  const { picture, regions } = packAtlas([shadow, ...shown.map(sprite), ...sparks], density);
  const attachments = Object.fromEntries(slots.map(({ name }) => [name, { [name]: regions[name] }]));
  return { data: { bones, slots, attachments, animations: unitMoves(joints, rest, fightsClose(unit)) }, picture };
}
