/*
 * Builds one layout twice, as bare PixiJS objects and as nodes of the engine, and gets from each
 * builder a function that draws one frame. These are timed together and only ratios are reported,
 * so the speed of the machine largely cancels out. Both builders take positions from `place` and
 * alternate text and sprite by index, which keeps the two sides comparable.
 */
import { CanvasSource, Container, Sprite as PixiSprite, Text, Texture, WebGLRenderer } from 'pixi.js';
import { SpriteFrame } from '../../../src/engine/assets/SpriteFrame';
import { Sprite } from '../../../src/engine/draw/Sprite';
import { game } from '../../../src/engine/Game';
import { Node } from '../../../src/engine/node/Node';
import { Label } from '../../../src/engine/text/Label';
import { openRenderer } from '../../../src/engine/view/graphicsDevice';
import { atMost, type Figure, timeEach } from '../figures';
import { finish, openView, passFrame, small } from './draw';

const count = 2000;
/**
 * Every tenth thing moves, so ten times this must not exceed `count`: the last one moved is number
 * 1990.
 */
const moving = 200;

/** Where thing number `i` stands, from the middle of the screen. */
const place = (i: number) => ({ x: (i % 50) * 25 - 620, y: Math.floor(i / 50) * 17 - 340 });

/** 2,000 sprites and labels, 200 of them moving: our tree and its view against the 2D library's renderer alone. */
export default async function tree(): Promise<Figure[]> {
  const drawPlain = await plain();
  const { draw, still } = await ours();
  const [ourTime, plainTime, stillTime] = timeEach(61, 4, draw, drawPlain, still);
  return [
    atMost(130, ' %', 'tree and view, of the 2D library alone', (100 * ourTime) / plainTime),
    atMost(2, ' %', 'a frame of a still screen, of one that moves', (100 * stillTime) / ourTime),
  ];
}

async function plain(): Promise<(frame: number) => void> {
  const renderer = new WebGLRenderer();
  await openRenderer(renderer);
  renderer.resize(small.width, small.height);
  const stage = new Container();
  stage.position.set(small.width / 2, small.height / 2);
  // `place` is laid out for a width of 1280, from -620 to 605 across, so the stage shrinks it to
  // the small view.
  stage.scale.set(small.width / 1280);
  const texture = new Texture({ source: new CanvasSource({ resource: pictureOf('#4fd1e8') }) });
  const things = Array.from({ length: count }, (_, i) => {
    const thing =
      i % 2 ? new PixiSprite(texture) : new Text({ text: `${i}`, style: { fontSize: 12, fill: '#ffffff' } });
    thing.anchor.set(0.5);
    thing.position.copyFrom(place(i));
    return thing;
  });
  stage.addChild(...things);
  return (frame) => {
    // The offset is added to the resting place, not to the last position, so nothing drifts: thing
    // 0 rests at -340 and stands at -337 in frame 13. Multiples of ten are even, so it is texts
    // that move.
    for (let i = 0; i < moving; i++) things[i * 10].y = place(i * 10).y + (frame % 10);
    renderer.render(stage);
    finish(renderer.gl);
  };
}

async function ours() {
  const view = await openView();
  const frame = new SpriteFrame('bench', 'square', 20, 20, pictureOf('#ffb52e'));
  const things = Array.from({ length: count }, (_, i) => {
    const node = new Node();
    if (i % 2) node.addComponent(Sprite).spriteFrame = frame;
    else Object.assign(node.addComponent(Label), { fontSize: 12, string: `${i}` });
    node.setPosition(place(i).x, place(i).y);
    game.root.addChild(node);
    return node;
  });
  const draw = (turn: number) => {
    for (let i = 0; i < moving; i++) things[i * 10].y = place(i * 10).y + (turn % 10);
    passFrame(view);
    finish(view.renderer.gl);
  };
  // No node is changed before this frame, unlike in `draw`.
  return { draw, still: () => passFrame(view) };
}

function pictureOf(color: string): HTMLCanvasElement {
  const canvas = document.createElement('canvas');
  canvas.width = 20;
  canvas.height = 20;
  const context = canvas.getContext('2d')!;
  context.fillStyle = color;
  context.fillRect(0, 0, 20, 20);
  return canvas;
}
