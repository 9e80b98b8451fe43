/*
 * A single burst of light and debris covers the moment the crate vanishes. `blast` lays out the
 * hidden node tree, `burst` wakes it, tints the lights by the grade and starts a set of
 * independent tweens, and `flyingPlate` makes the plates with a motion of their own. Everything
 * has faded within 0.42 seconds; at 0.6 `end` clears the plates and hides the node again, so the
 * same node can serve another burst.
 */
import { Sprite } from '../../engine/draw/Sprite';
import { Node } from '../../engine/node/Node';
import { tween, tweens } from '../../engine/time/Tween';
import { AppMain } from '../../foundation/AppMain';
import { box, fill, has, type Piece, picture, whole } from '../../foundation/layout/pieces';
import { Thor } from '../../foundation/ui/Thor';
import { at, shine } from '../pieces/scenery';
import type { Grade } from './grades';

const pictures = 12;
const plates = 26;
/** How many of them fly past the viewer, out of focus. */
const near = 4;
const plateSize = 235;
const flight = 0.42;
/** What flies is dark before the light. */
const dark = '#a8a0a0';

/** The crate bursts: white light, plates, splinters and sparks, before whatever stood in it. */
export class Blast extends Thor {
  burst({ light, joints }: Grade): void {
    const { _core, _flash, _rays, _shards, _sparks, _plates } = this.$ui;
    // Tweens left from an earlier burst would go on pulling at the values set below.
    for (const node of this.node.walk()) tweens.stop(node);
    Object.assign(this.node, { active: true, opacity: 255 });
    AppMain.Invoke.AudioMgr.playSound('crateBlast');
    _sparks.$Sprite.color = light;
    _rays.$Sprite.color = _core.$Sprite.color = joints;
    _flash.opacity = 178;
    tween(_flash).to(0.1, { opacity: 0 }).start();
    Object.assign(_core, { opacity: 255, scale: 0.7 });
    tween(_core).to(0.34, { scale: 1.25, opacity: 0 }, 'quadIn').start();
    Object.assign(_rays, { opacity: 255, scale: 0.8, angle: Math.random() * 360 });
    tween(_rays).to(0.36, { scale: 1.1, opacity: 0 }, 'quadIn').start();
    for (const [node, from, to, seconds] of [
      [_sparks, 0.35, 1.35, 0.4],
      [_shards, 0.3, 1.2, 0.42],
    ] as [Node, number, number, number][]) {
      Object.assign(node, { scale: from, opacity: 255, angle: Math.random() * 360 });
      tween(node).to(seconds, { scale: to }, 'cubicOut').start();
      // A second tween on the same node fades it over the latter half of its growth: the sparks
      // from 0.2 to 0.4 seconds.
      tween(node)
        .delay(seconds * 0.5)
        .to(seconds * 0.5, { opacity: 0 })
        .start();
    }
    _plates.destroyAllChildren();
    for (let index = 0; index < plates; index++) _plates.addChild(flyingPlate(index));
    this.scheduleOnce(() => this.end(), 0.6);
  }

  private end(): void {
    this.$ui._plates.destroyAllChildren();
    this.node.active = false;
  }
}

/** Out of the crate and past the viewer; the middle stays free: somebody stands there. */
function flyingPlate(index: number): Node {
  const node = new Node('plate');
  node.setSize(plateSize, plateSize);
  const sprite = node.addComponent(Sprite);
  sprite.color = dark;
  // Indices 22 to 25 are near; being added last, they lie over the others.
  const isNear = index >= plates - near;
  if (isNear) sprite.finish = 'blur:5';
  AppMain.Invoke.Loader.loadSpriteFrame(`ui/draw/plate${1 + (index % pictures)}`, sprite);
  // Three turns for 26 plates put neighbours some 42 degrees apart, and the random part stays
  // below one step, so they spread out without lining up.
  const angle = ((index + Math.random() * 0.8) / plates) * 2 * Math.PI * 3;
  const [x, y] = [Math.cos(angle), Math.sin(angle)];
  const way = (isNear ? 760 : 470) + Math.random() * 420;
  // Among the others, whatever flies farther is larger: from about 0.65 at 470 to about 1.52 at
  // 890. A plate starts at 0.45 of its size.
  const size = isNear ? 2 : 0.5 + (way - 400) / 480;
  Object.assign(node, { x: x * 120, y: y * 190, scale: size * 0.45, angle: Math.random() * 360 });
  if (Math.random() < 0.5) node.scaleX *= -1;
  const goal = { x: x * way * 1.1, y: y * way * 0.72 };
  const spin = (Math.random() - 0.5) * 260;
  // Keeps the mirroring: with a positive goal a mirrored plate would shrink to nothing and turn
  // over in flight.
  const flip = Math.sign(node.scaleX);
  tween(node)
    .to(flight, { ...goal, angle: node.angle + spin, scaleX: size * flip, scaleY: size }, 'cubicOut')
    .start();
  // Gone at 0.38 seconds, just before the flight ends at 0.42.
  tween(node).delay(0.18).to(0.2, { opacity: 0 }).start();
  return node;
}

/** What bursts before everything else as it opens. */
export const blast = (name: string): Piece =>
  box(name, { ...whole, with: has(Blast), active: false }, [
    shine('_core', 1000, 1060, at(640, 336)),
    picture('_rays', 'ui/draw/beams1', { ...at(640, 340), width: 2600, height: 2600, shines: true }),
    picture('_sparks', 'ui/draw/sparks', { ...at(640, 340), width: 1480, height: 1240, shines: true }),
    box('_plates', at(640, 380)),
    picture('_shards', 'ui/draw/shards', { ...at(640, 340), width: 1480, height: 1240 }),
    fill('_flash', '#ffffff', { ...whole, opacity: 0 }),
  ]);

declare module '../../engine/node/Component' {
  interface ComponentNames {
    Blast: Blast;
  }
}
