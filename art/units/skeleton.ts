/*
 * Turns a unit's solid parts into a flat skeleton for battle, with one picture that holds all its
 * sprites. The joints, seen from the side, feed the animations and the bones, and the resting pose
 * of the same actor sets how the bones stand at first. Helper bones are then hung on the parts to
 * carry the lights of weapon and reactor. Slots, sprites and atlas regions find each other by name
 * alone, so a renamed sprite needs its slot renamed too.
 */
import { ASSAULT, CONTROL, DEFENCE, MOBILITY, SUPPORT } from '../../content/cast';
import type { BoneData, SkeletonData, SlotData } from '../../src/engine/skeleton/SkeletonData';
import type { Vec3 } from '../../src/engine/space/ModelData';
import { packAtlas, type Sprite } from '../draw/atlas';
import { circle, roundGradient } from '../draw/svg';
import { glowDefs } from '../effects/sprites';
import { drawSolids } from '../solids/render';
import { type Solid, turn } from '../solids/solid';
import { type BodyPart, type PartName, unitBody } from './body';
import { unitBuild } from './build';
import { unitMoves } from './motion/moves';
import type { Point } from './motion/poses';
import { battleScale, fromSide, jointsOf, view } from './sideView';
import { flashes } from './sparks';

const density = 2;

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

/**
 * Draws a part around its own joint: the turn pivots there and the joint is then subtracted, so
 * the sprite's origin lies on its bone.
 */
function sprite(part: BodyPart): Sprite {
  const solids = turn(part.solids, view, part.joint);
  // Starts inside out so that the first corner sets all four sides. A part without solids would
  // keep the infinities, which is why the caller drops such parts.
  const box: [number, number, number, number] = [Infinity, Infinity, -Infinity, -Infinity];
  const [jx, jy] = part.joint;
  const placed = solids.map((solid) => ({
    ...solid,
    corners: solid.corners.map(([x, y, z]): Vec3 => [(x - jx) * battleScale, (y - jy) * battleScale, z * battleScale]),
  }));
  // Solids count y upwards and the picture downwards, hence the minus: a corner at y 10 needs the
  // box from -12 to -8, with 2 to spare on each side.
  for (const { corners } of placed) {
    for (const [x, y] of corners) {
      box[0] = Math.min(box[0], x - 2);
      box[1] = Math.min(box[1], -y - 2);
      box[2] = Math.max(box[2], x + 2);
      box[3] = Math.max(box[3], -y + 2);
    }
  }
  const shine = lamps.has(part.name) ? placed.filter(({ paint }) => paint.glow).map(lampLight) : [];
  // The box has to grow with the halos, which reach past the solids. Their y is already flipped,
  // so it gets no minus here.
  for (const { x, y, r } of shine) {
    box[0] = Math.min(box[0], x - r);
    box[1] = Math.min(box[1], y - r);
    box[2] = Math.max(box[2], x + r);
    box[3] = Math.max(box[3], y + r);
  }
  const halos = shine.map(({ x, y, r, color }) => circle(x, y, r, `url(#${lampId(color)})`));
  return { name: part.name, box, shapes: drawSolids(placed, { edge: 0.35 }) + halos.join('') };
}

/** Eyes and the reactor's window shine beyond their edges. */
const lamps: ReadonlySet<PartName> = new Set(['head', 'chest']);

/**
 * Finds the halo of one glowing solid from its outline on the picture. A strip of 40 by 4 counts
 * as 12 long and gets a radius of 14.6, while a square of 10 by 10 gets 13.
 */
function lampLight({ corners, paint }: Solid): { x: number; y: number; r: number; color: string } {
  const [xs, ys] = [corners.map(([x]) => x), corners.map(([, y]) => -y)];
  const [left, right, top, bottom] = [Math.min(...xs), Math.max(...xs), Math.min(...ys), Math.max(...ys)];
  const [short, long] = [right - left, bottom - top].sort((a, b) => a - b);
  // What is long and thin gives little light.
  return {
    x: (left + right) / 2,
    y: (top + bottom) / 2,
    r: 5 + Math.min(long, short * 3) * 0.8,
    color: paint.mid,
  };
}

/**
 * Drops the leading # of the color, as the name is used inside a url(#...) reference. The halos
 * and their gradients both go through here, so they agree.
 */
const lampId = (color: string) => `lamp${color.slice(1)}`;
const lampDefs = (color: string) =>
  roundGradient(lampId(color), [
    [0, color, 0.5],
    [0.4, color, 0.24],
    [1, color, 0],
  ]);

/**
 * Hangs on the root and not on the body, so it stays on the ground when the body bone moves.
 */
const shadow: Sprite = {
  name: 'touying',
  box: [-92, -16, 92, 16],
  detail: 0.3,
  shapes:
    '<ellipse rx="90" ry="14" fill="#04080d" opacity=".28"/><ellipse rx="66" ry="9" fill="#04080d" opacity=".3"/>',
};

/** The slots that only add light, with their bones; `flare` belongs to the weapon. */
const lights: readonly SlotData[] = [
  { name: 'charge', bone: 'core', attachment: 'charge', blend: 'add', alpha: 0 },
  { name: 'guard', bone: 'front', attachment: 'guard', blend: 'add', alpha: 0 },
  { name: 'cannon', bone: 'cannon', attachment: 'flash', blend: 'add', alpha: 0 },
  { name: 'flash', bone: 'muzzle', attachment: 'flash', blend: 'add', alpha: 0 },
  { name: 'flare', bone: 'flare', attachment: 'flare', blend: 'add', alpha: 0 },
];

/** Where each role's flare starts: at the weapon's end, at the shoulder that swings it, or on the ground before the unit. */
const flareBones: Record<number, BoneData> = {
  [ASSAULT]: { name: 'flare', parent: 'muzzle' },
  [CONTROL]: { name: 'flare', parent: 'muzzle', rotation: -90 },
  [MOBILITY]: { name: 'flare', parent: 'body', x: 14, y: 160 },
  [DEFENCE]: { name: 'flare', parent: 'body', x: 130, y: 4 },
  [SUPPORT]: { name: 'flare', parent: 'muzzle' },
};

/** A unit's skeleton: the parts of its portrait on bones, with the lights of its weapon. */
export function unitSkeleton(unit: string): { data: SkeletonData; picture: string } {
  const parts = unitBody(unit);
  const build = unitBuild(unit);
  const joints = jointsOf(parts);
  const { actor, animations } = unitMoves(joints, build);
  const setup = actor.solve(actor.rest);

  const bones: BoneData[] = [{ name: 'root' }, { name: 'body', parent: 'root', x: setup.body[0], y: setup.body[1] }];
  // Joints are measured from the feet, bones from their parent, so the parent's joint is taken
  // off. A part without a parent gets the hips' offset added instead, through the double minus: a
  // joint at 10 with hips at 3 ends at 13.
  for (const { name, parent } of parts) {
    const [x, y] = joints[name];
    const [px, py] = parent ? joints[parent] : [-setup.hips[0], -setup.hips[1]];
    bones.push({ name, parent: parent ?? 'body', x: x - px, y: y - py, rotation: setup.bones[name] ?? 0 });
  }
  /** The corner of a part that lies farthest in a direction, as its bone sees it; of the back only the cannon's side. */
  const tipOf = (part: PartName, far: (point: Point) => number): Point => {
    // The part must exist and have a corner left after the filter, since reduce without a start
    // value throws on an empty list. On a tie the first corner stays.
    const { solids, joint } = parts.find(({ name }) => name === part)!;
    const corners = solids
      .flatMap((solid) => solid.corners)
      .filter(([x]) => part !== 'back' || x < joint[0])
      .map(fromSide);
    const [x, y] = corners.reduce((best, corner) => (far(corner) > far(best) ? corner : best));
    // Both points come from the unposed body, so the offset holds before the bone's own rotation.
    return [x - joints[part][0], y - joints[part][1]];
  };
  const mark = (name: string, parent: PartName, [x, y]: Point, rotation = 0): BoneData => ({
    name,
    parent,
    x,
    y,
    rotation,
  });
  if (build.enemy) {
    // What it strikes with points ahead; that of a hanging arm points down.
    const striker = 'weapon' in joints ? 'weapon' : 'head';
    // Units look to the right, so the largest x is the foremost point.
    const tip = tipOf(striker, ([x]) => x);
    bones.push(mark('muzzle', striker, tip), mark('cannon', striker, tip), mark('jet', 'chest', [-40, 0], -100));
  } else {
    // A weapon's muzzle is its lowest corner, for it hangs down from the hand. For the cannon,
    // height counts less than reach: a corner at (50, 20) scores 58 and beats one at (40, 40) with
    // 56.
    const [muzzle, cannon] = [tipOf('weapon', ([, y]) => -y), tipOf('back', ([x, y]) => x + y * 0.4)];
    bones.push(
      mark('muzzle', 'weapon', muzzle, -90),
      mark('cannon', 'back', cannon, 12),
      mark('jet', 'chest', [-46, 30], -100),
    );
  }
  // Comes after the muzzle, which is the parent of some flares. The names core, front and flare
  // are those the light slots refer to.
  bones.push(
    { name: 'aim', parent: 'body', x: 60, y: 170 },
    { ...mark('core', 'chest', build.enemy ? [0, 0] : [24, 52]), scaleX: 1.2, scaleY: 1.2 },
    { name: 'front', parent: 'body', x: 122, y: 150 },
    flareBones[build.role],
  );

  const { mid, light } = build.paints.glow;
  const glow = { color: mid, bright: light };
  // A part's own layer wins over the list: 11.5 would put it between chest at 11 and hips at 12. A
  // name in neither gets -1 and lies behind the rest.
  const layerOf = ({ name, layer }: BodyPart) => layer ?? drawOrder.indexOf(name);
  // Parts without solids keep their bones but get no slot. The filter makes a new array, so
  // sorting leaves the order of the parts alone.
  const shown = parts.filter(({ solids }) => solids.length > 0).sort((a, b) => layerOf(a) - layerOf(b));
  // Slots are listed back to front: shadow, jet, body, then the lights over everything.
  const slots: SlotData[] = [
    { name: 'touying', bone: 'root', attachment: 'touying' },
    { name: 'jet', bone: 'jet', attachment: 'jet', blend: 'add', alpha: 0 },
    ...shown.map(({ name }): SlotData => ({ name, bone: name, attachment: name })),
    ...lights,
  ];
  const sprites = [shadow, ...shown.map(sprite), ...flashes(glow, build.role)];
  // Colors repeat among the solids; the set below keeps one gradient for each, so no id is defined
  // twice.
  const colors = parts.flatMap(({ solids }) => solids.flatMap(({ paint }) => (paint.glow ? [paint.mid] : [])));
  const defs = [glowDefs(glow), ...[...new Set(colors)].map(lampDefs)].join('');
  const { picture, regions } = packAtlas(sprites, density, defs);
  // Regions are looked up by attachment, not by slot, which lets the cannon and flash slots share
  // the one flash sprite.
  const attachments = Object.fromEntries(
    slots.map(({ name, attachment }) => [name, { [attachment!]: regions[attachment!] }]),
  );
  return { data: { bones, slots, attachments, animations }, picture };
}
