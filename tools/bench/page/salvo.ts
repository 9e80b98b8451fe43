/*
 * Compares two ways of drawing one scene of 14 figures and 250 moving sparks. `ours` builds it
 * from nodes of the engine, `plain` from meshes of three.js in a renderer of its own; both take
 * their places from `unitPlace` and `sparkPlace` and return a function that draws one turn.
 * `salvo` times the two functions together and gives the ratio, along with the number of draws
 * that our stage needed. The skeletons are loaded beforehand, so loading is no part of the times.
 */
import {
  type BufferAttribute,
  CanvasTexture,
  DynamicDrawUsage,
  Mesh,
  MeshBasicMaterial,
  PerspectiveCamera,
  PlaneGeometry,
  Scene,
  WebGLRenderer,
} from 'three';
import { assets } from '../../../src/engine/assets/assets';
import type { SkeletonAsset } from '../../../src/engine/assets/kinds';
import { SpriteFrame } from '../../../src/engine/assets/SpriteFrame';
import { game } from '../../../src/engine/Game';
import type { Component } from '../../../src/engine/node/Component';
import { Node } from '../../../src/engine/node/Node';
import { type Lighting, Skeleton } from '../../../src/engine/skeleton/Skeleton';
import { Camera3D } from '../../../src/engine/space/Camera3D';
import { SpacePicture } from '../../../src/engine/space/SpacePicture';
import { Viewport3D } from '../../../src/engine/space/Viewport3D';
import { edges, spaceMemory } from '../../../src/engine/view/space/renderer';
import type { View } from '../../../src/engine/view/View';
import { atMost, type Figure, timeEach } from '../figures';
import { finish, openView, passFrame, small } from './draw';

/** Twelve units and two more in the place of ships. */
const units = [23401, 21201, 22201, 23201, 24201, 25201, 26201, 22301, 22401, 24301, 23501, 21301, 21201, 22201];
const sparks = 250;
const scale = 1 / 150;
const lighting: Lighting = {
  rims: [
    { color: '#ffdca8', x: 1.6, y: 2.4 },
    { color: '#8fe6f7', x: -1.6, y: 0.6 },
  ],
  shade: { color: '#0a1426', amount: 158, from: 0, to: 190 },
};
/**
 * The first seven stand on the left, the rest on the right, in three columns and four depths.
 * Figure 9 gets x = 1.6 + 1.8 * 0 = 1.6 and z = -1.2 * 1 = -1.2.
 */
const unitPlace = (i: number) => ({ x: (i < 7 ? -1 : 1) * (1.6 + 1.8 * (i % 3)), z: -1.2 * (i % 4) });
/**
 * Scattered without chance, so both sides draw the same picture for the same turn. Spark 3 in turn
 * 2 has x = 11 / 10 - 5 = -3.9 and y = 41 / 10 = 4.1. Each turn lifts a spark by 0.1, and after 60
 * turns it is back where it was.
 */
const sparkPlace = (i: number, turn: number) => ({ x: ((i * 37) % 100) / 10 - 5, y: ((i * 53 + turn) % 60) / 10 });

/** A full battlefield in the middle of a salvo: our stage against the 3D library's renderer with the same shapes. */
export default async function salvo(): Promise<Figure[]> {
  const view = await openView();
  const bundle = await assets.loadBundle('bundleBattle');
  const skeletons = await Promise.all(units.map((unit) => bundle.load('skeleton', `spine/heroSpine/side/${unit}`)));
  const drawPlain = plain(skeletons);
  const { draw, draws } = await ours(view, skeletons);
  const [ourTime, plainTime] = timeEach(21, 2, draw, drawPlain);
  // The scene has 14 + 250 = 264 things to draw, so the limit of 40 can't be met with a draw for
  // each: sparks have to go to the chip together.
  return [
    atMost(40, '', 'draws of 14 lit figures and 250 sparks, a picture each', draws),
    atMost(150, ' %', 'a salvo on the stage, of the 3D library alone', (100 * ourTime) / plainTime),
  ];
}

async function ours(view: View, skeletons: SkeletonAsset[]) {
  const window = child(game.root, Viewport3D);
  window.setSize(1280, 720);
  child(window, Camera3D).setPosition(0, 3, 12);
  skeletons.forEach((data, i) => {
    const node = child(window, Skeleton);
    const { x, z } = unitPlace(i);
    node.setPosition(x, 0, z);
    node.scale = scale;
    const skeleton = node.getComponent(Skeleton)!;
    Object.assign(skeleton, { skeletonData: data.addRef(), lighting });
    skeleton.setAnimation(0, 'idle', true);
  });
  const spriteFrame = new SpriteFrame('bench', 'spark', 8, 8, spark());
  const lights = Array.from({ length: sparks }, () => {
    const node = child(window, SpacePicture);
    node.setSize(0.1, 0.1);
    Object.assign(node.getComponent(SpacePicture)!, { spriteFrame, billboard: true, additive: true });
    return node;
  });
  // The three.js renderer below is made without antialiasing, which is its default, so smooth
  // edges here would make the comparison uneven.
  edges.smooth = false;
  const draw = (turn: number) => {
    for (let i = 0; i < sparks; i++) {
      const { x, y } = sparkPlace(i, turn);
      lights[i].setPosition(x, y, 1);
    }
    passFrame(view);
    finish(view.renderer.gl);
  };
  // The 3D part arrives after the first frame.
  while (spaceMemory().textures < new Set(units).size) {
    // Two of the 14 units appear twice, so the wait is for 12 textures. The pause after each frame
    // lets loading go on; a loop without it would block the page.
    draw(0);
    await new Promise((resolve) => setTimeout(resolve));
  }
  // Read once, after the last frame of the wait; the timed turns don't change it.
  return { draw, draws: spaceMemory().calls };
}

/** The same quads, as many for each figure, written anew for each frame. */
function plain(skeletons: SkeletonAsset[]): (turn: number) => void {
  const renderer = new WebGLRenderer();
  // The size that `openView` takes when it is given none, so neither side has the larger picture
  // to fill.
  renderer.setSize(small.width, small.height);
  const scene = new Scene();
  const camera = new PerspectiveCamera(45, 16 / 9, 0.1, 100);
  camera.position.set(0, 3, 12);
  const figures = skeletons.map(({ data, atlas }, i) => {
    // Three quads for each slot of the skeleton, stacked in one plane: 40 slots give 120 quads
    // with 2 * 121 = 242 corners.
    const quads = data.slots.length * 3;
    const shape = new PlaneGeometry(2, 2, 1, quads);
    (shape.attributes.position as BufferAttribute).setUsage(DynamicDrawUsage);
    const picture = new CanvasTexture(atlas.image as HTMLCanvasElement);
    const figure = new Mesh(shape, new MeshBasicMaterial({ map: picture, transparent: true, depthWrite: false }));
    const { x, z } = unitPlace(i);
    figure.position.set(x, 1, z);
    scene.add(figure);
    return figure;
  });
  const light = new MeshBasicMaterial({ map: new CanvasTexture(spark()), transparent: true, depthWrite: false });
  const square = new PlaneGeometry(0.1, 0.1);
  // Geometry and material are shared, but each spark is a mesh of its own, and three.js draws mesh
  // by mesh.
  const lights = Array.from({ length: sparks }, () => new Mesh(square, light));
  scene.add(...lights);
  return (turn) => {
    // The positions stay the same, but the flag makes three.js upload them again in each turn, as
    // an animated figure would need. Without it they would go to the chip just once.
    for (const { geometry } of figures) geometry.attributes.position.needsUpdate = true;
    for (let i = 0; i < sparks; i++) {
      const { x, y } = sparkPlace(i, turn);
      lights[i].position.set(x, y, 1);
    }
    renderer.render(scene, camera);
    // This renderer has its own context, so the wait has to be on that one and not on the view's.
    finish(renderer.getContext() as WebGL2RenderingContext);
  };
}

function child<C extends Component>(parent: Node, type: new () => C): Node {
  const node = new Node();
  parent.addChild(node);
  node.addComponent(type);
  return node;
}

function spark(): HTMLCanvasElement {
  const canvas = document.createElement('canvas');
  canvas.width = canvas.height = 8;
  const pen = canvas.getContext('2d')!;
  pen.fillStyle = '#ffb52e';
  pen.fillRect(0, 0, 8, 8);
  return canvas;
}
