/*
 * Checks the space code on small node trees and one small model. The stage tests build a window
 * with a camera, then compare projection, sight lines and nested places with three.js or with
 * numbers worked out by hand, and run frames to see a 2D node follow. The model tests turn plain
 * data into joints and read back their triangles and a pose halfway through a clip. All stage
 * tests share one game, whose root is emptied after each.
 */
import { PerspectiveCamera, Vector3 } from 'three';
import { afterEach, describe, expect, test } from 'vitest';
import { Game } from '../Game';
import { Node } from '../node/Node';
import { Camera3D } from './Camera3D';
import { Follow3D } from './Follow3D';
import type { ModelData } from './ModelData';
import { jointsOf, placeAt } from './modelRig';
import { fromSpace, setSpacePosition, toSpace } from './transform3d';
import { Viewport3D } from './Viewport3D';

const game = new Game();
afterEach(() => game.root.destroyAllChildren());

function child(parent: Node, name = ''): Node {
  const node = new Node(name);
  parent.addChild(node);
  return node;
}

function stage() {
  const window = child(game.root, 'window');
  window.setSize(1280, 720);
  window.setPosition(100, -50);
  window.addComponent(Viewport3D);
  const eye = child(window, 'eye');
  eye.setPosition(1, 3.605, 8);
  eye.angleX = -15.3;
  eye.angleY = 20;
  return { window, camera: eye.addComponent(Camera3D) };
}

describe('a stage in space', () => {
  test('points show where a common 3D camera shows them', () => {
    const { window, camera } = stage();
    camera.fov = 40;
    camera.addFov = 16;
    const known = new PerspectiveCamera(56, 1280 / 720, 0.1, 1000);
    known.position.set(1, 3.605, 8);
    // YXZ matches the order in place3D, where the turn about x is applied before the one about y.
    // The 56 degrees above are fov 40 plus addFov 16.
    known.rotation.set((-15.3 * Math.PI) / 180, (20 * Math.PI) / 180, 0, 'YXZ');
    known.updateMatrixWorld();
    for (const point of [
      { x: 0, y: 0, z: 0 },
      { x: -3, y: 1.5, z: -2 },
      { x: 2.5, y: 4, z: 3 },
    ]) {
      const expected = new Vector3(point.x, point.y, point.z).project(known);
      const shown = camera.worldToScreen(point);
      // Projected values run from -1 to 1 across the view, so half the window's size, 640 by 360,
      // scales them and the window's own place shifts them.
      expect(shown.x).toBeCloseTo(100 + expected.x * 640, 3);
      expect(shown.y).toBeCloseTo(-50 + expected.y * 360, 3);

      const { origin, direction } = camera.screenToRay(shown);
      // The direction is one unit long, so going this distance from the eye along it must end at
      // the point again.
      const reach = Math.hypot(point.x - origin.x, point.y - origin.y, point.z - origin.z);
      expect(origin.x + direction.x * reach).toBeCloseTo(point.x, 4);
      expect(origin.z + direction.z * reach).toBeCloseTo(point.z, 4);
    }
    // The eye stands at z 8 and looks towards -z, so z 50 lies behind it.
    expect(camera.worldToScreen({ x: 0, y: 0, z: 50 }).x).toBeNaN();
    expect(window.toWorld()).toEqual({ x: 100, y: -50 });
  });

  test('a point goes into a turned, mirrored and scaled node and back', () => {
    const { window } = stage();
    const outer = child(window);
    outer.setPosition(1, 2, 3);
    outer.angleY = 90;
    outer.scaleX = -2;
    const inner = child(outer);
    inner.angle = 30;
    inner.angleX = 45;
    inner.setPosition(4, 0, 0);
    const there = toSpace(inner);
    // The 4 along x becomes -8 by the scale, and the quarter turn about y carries it to +8 along
    // z.
    expect([there.x, there.y, there.z]).toEqual([expect.closeTo(1), expect.closeTo(2), expect.closeTo(3 + 8)]);
    // The inner node's own turns don't move its origin, so a point off the origin is needed to
    // test them.
    const back = fromSpace(inner, toSpace(inner, { x: 1, y: -2, z: 0.5 }));
    expect([back.x, back.y, back.z]).toEqual([expect.closeTo(1), expect.closeTo(-2), expect.closeTo(0.5)]);
    setSpacePosition(inner, { x: 0, y: 0, z: 0 });
    expect(Math.hypot(...Object.values(toSpace(inner)))).toBeCloseTo(0);
  });

  test('a bar follows what it belongs to in the frame in which that moves', () => {
    const { window, camera } = stage();
    const unit = child(window);
    const bar = child(game.root);
    const follow = bar.addComponent(Follow3D);
    Object.assign(follow, { camera, target: unit, offset: { x: 0, y: 30 } });
    game.tick(0.1);
    unit.setPosition(-2, 1, 0);
    game.tick(0.1);
    const { x, y } = camera.worldToScreen({ x: -2, y: 1, z: 0 });
    expect([bar.x, bar.y]).toEqual([expect.closeTo(x), expect.closeTo(y + 30)]);

    follow.inset = { x: 54, top: 100 };
    unit.setPosition(-20, 20, 0);
    game.tick(0.1);
    // The unit now shows far beyond the upper left, so both limits hold: half the screen less 54
    // at the side and less 100 at the top.
    expect([bar.x, bar.y]).toEqual([54 - game.screen.width / 2, game.screen.height / 2 - 100]);
  });
});

/**
 * Only the arm is moved by a clip. The lamp hangs on it and is mirrored by its scale of -1, which
 * would turn its face inside out if the corners kept their order.
 */
const crane: ModelData = {
  parts: [
    { name: 'base' },
    { name: 'block', parent: 'base', position: [0, 1, 0], corners: [], faces: [] },
    {
      name: 'arm',
      parent: 'block',
      position: [1, 0, 0],
      corners: [
        [0, 0, 0],
        [1, 0, 0],
        [1, 1, 0],
        [0, 1, 0],
      ],
      faces: [{ corners: [0, 1, 2, 3], color: '#ff8000', glow: 1 }],
    },
    {
      name: 'lamp',
      parent: 'arm',
      scale: [-1, 1, 1],
      corners: [
        [0, 0, 0],
        [1, 0, 0],
        [0, 1, 0],
      ],
      faces: [{ corners: [0, 1, 2], color: '#ffffff' }],
    },
  ],
  clips: {
    swing: {
      duration: 2,
      parts: {
        arm: [
          { time: 0, rotation: [0, 0, 0] },
          { time: 2, rotation: [0, 90, 0] },
        ],
      },
    },
  },
};

describe('a model', () => {
  test('parts that no clip moves join the one that they hang on, faces outward still', () => {
    const joints = jointsOf(crane);
    expect(joints.map(({ part, parent }) => [part?.name, parent])).toEqual([
      [undefined, -1],
      ['arm', 0],
    ]);
    // The block's place alone. The arm's own 1 along x stays out of the base because placeAt
    // supplies it.
    expect([...joints[1].base.slice(9)]).toEqual([0, 1, 0]);
    const { positions, normals, colors } = joints[1].solid;
    // The arm's square gives two triangles and the lamp one: 3 triangles of 3 corners with 3
    // numbers each.
    expect(positions).toHaveLength(27);
    expect([...normals].filter((_, i) => i % 3 === 2)).toEqual(Array(9).fill(1));
    expect([...colors.slice(0, 4)]).toEqual([255, 128, 0, 255]);
  });

  test('a clip turns a part and leaves it at its place', () => {
    const moved = placeAt(crane.clips!.swing, 1, crane.parts[2]);
    // Halfway through 2 seconds the turn is 45 of 90 degrees. The keys give no position, so the
    // arm keeps its own.
    expect(moved[0]).toBeCloseTo(Math.SQRT1_2);
    expect(moved.slice(9)).toEqual([1, 0, 0]);
  });
});
