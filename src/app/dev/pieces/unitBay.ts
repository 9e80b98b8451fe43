/*
 * Shows a unit in a small space scene, as a flat skeleton or a solid model on one stand, with a
 * floor, a tag and a name plate around it. The layout at the end names the nodes and the class
 * reaches them by those names through `$ui`, so both must change together. `show` picks the unit
 * and fills labels and skeleton, while the model is fetched when it is the visible one. The kept
 * `unitId` decides whether a model that arrives late may still be used.
 */
import { Graphics } from '../../../engine/draw/Graphics';
import type { Node } from '../../../engine/node/Node';
import { Skeleton } from '../../../engine/skeleton/Skeleton';
import { Camera3D } from '../../../engine/space/Camera3D';
import { Follow3D } from '../../../engine/space/Follow3D';
import { Light } from '../../../engine/space/Light';
import { Model } from '../../../engine/space/Model';
import { Viewport3D } from '../../../engine/space/Viewport3D';
import { AppMain } from '../../../foundation/AppMain';
import { progressBar } from '../../../foundation/layout/controls';
import { color } from '../../../foundation/layout/look';
import { type Box, box, framed, has, type Piece, picture, text } from '../../../foundation/layout/pieces';
import { Thor } from '../../../foundation/ui/Thor';
import { SpineTool } from '../../../foundation/widgets/SpineTool';
import { node2dFollowNode3dRoot } from '../../../foundation/widgets/space/node2dFollowNode3dRoot';
import { rotation3DNode } from '../../../foundation/widgets/space/rotation3DNode';
import { roleName } from '../../../units/pieces/typeNames';

/** A unit that idles in space, between a lit floor behind it and its name before it. */
export class unitBay extends Thor {
  private unitId = 0;

  override start(): void {
    const { _floor, _camera, _stand, _head, _tags, _tag } = this.$ui;
    const camera = _camera.$Camera3D;
    // The floor is a flat picture outside the space, so it needs both the camera and the stand to
    // find its place on the screen.
    Object.assign(_floor.$Follow3D, { camera, target: _stand });
    const tags = _tags.getComponent(node2dFollowNode3dRoot)!;
    tags.init(_camera, this.node);
    // `_tag` lies outside the space too; `init` has named the camera before `follow` ties the tag
    // to `_head`, 3.1 above the stand.
    tags.follow(_tag, _head);
  }

  get skeleton(): Skeleton {
    return this.$ui._unit.$Skeleton;
  }

  /** What carries the unit in space. */
  get stand(): Node {
    return this.$ui._stand;
  }

  show(unitId: number): void {
    // Set before anything loads, because `loadModel` reads it at once and compares with it later.
    this.unitId = unitId;
    const { _labType, _labName, _labRole, _unit } = this.$ui;
    const { Card, Config, Loader } = AppMain.Invoke;
    // Unit 21401 reads HX-401. Leading zeros of the remainder are lost: 21005 would read HX-5.
    _labType.$Label.string = `HX-${unitId % 1000}`;
    _labRole.$i18nLabel.init(roleName(Card.GetJobById(unitId)));
    _labName.$i18nLabel.init(Config.getRowAttr('hero', 'id', unitId, 'name') ?? '');
    Loader.loadSpineSkeleton(`$bundleBattle/spine/heroSpine/side/${unitId}`, _unit.$Skeleton, () => this.idle());
    // A hidden model is not fetched here; `showModel(true)` loads it by the kept id.
    if (this.$ui._model.active) this.loadModel();
  }

  /** What the player wrote in place of the unit's name. */
  set callSign(text: string) {
    // Holds until the next `show`, which writes the name from the table again.
    this.$ui._labName.$i18nLabel.showPlain(text);
  }

  async attack(): Promise<void> {
    await SpineTool.playOnce(this.skeleton, 'attack');
    // The bay may be gone by the time the attack has played out, and then nothing is left to idle.
    if (this.isValid) this.idle();
  }

  /** The same unit as a solid body, to be seen from its sides. */
  showModel(on: boolean): void {
    this.$ui._unit.active = !on;
    this.$ui._model.active = on;
    if (on) this.loadModel();
  }

  private idle(): void {
    this.skeleton.setAnimation(0, 'idle', true);
  }

  private loadModel(): void {
    const { unitId } = this;
    const { Loader } = AppMain.Invoke;
    const model = this.$ui._model.$Model;
    Loader.load('model', `$bundleHero3d/${unitId}`).then((asset) => {
      // Loads may end out of order. After `show(21401)` and `show(21501)` the first asset finds
      // 21501 here and is given back, as is one whose model was destroyed meanwhile. Without this
      // an old body could replace the new one.
      if (!model.isValid || unitId !== this.unitId) return Loader.letGo(asset);
      Loader.tie(asset, model.node);
      model.modelData = asset;
      model.play('idle');
    });
  }
}

/** Stands in space at x, y, z; children are placed from there. */
export const at = (
  name: string,
  x: number,
  y: number,
  z: number,
  dress: (node: Node) => void,
  children: Piece[] = [],
) =>
  box(
    name,
    {
      // The position comes first, so `dress` may still change it.
      with: (node) => {
        node.setPosition(x, y, z);
        dress(node);
      },
    },
    children,
  );

const nothing = () => {};

/** Rings on the floor, as the camera sees them. */
function drawRings(node: Node): void {
  const pen = node.addComponent(Graphics);
  // `part` is a share of the full turn, and 0.2 flattens the circle: radius 236 at part 0.25 gives
  // x 0 and y 47.2.
  const at = (radius: number, part: number) => {
    const turn = part * 2 * Math.PI;
    return { x: Math.cos(turn) * radius, y: Math.sin(turn) * radius * 0.2 };
  };
  const ring = (radius: number) => pen.polygon(Array.from({ length: 96 }, (_, i) => at(radius, i / 96)));
  ring(236).stroke(color.cyan, 0.75, 2);
  ring(204).stroke(color.cyan, 0.3, 1.5);
  ring(120).stroke(color.cyan, 0.16, 1.5);
  // Ticks stand 15 degrees apart between the rings of 204 and 236, and gather in one path for the
  // single stroke below.
  for (let i = 0; i < 24; i++) {
    const [from, to] = [at(212, i / 24), at(228, i / 24)];
    pen.moveTo(from.x, from.y).lineTo(to.x, to.y);
  }
  pen.stroke(color.cyan, 0.5, 2);
}

/** Corners of a frame, as long as `arm`. */
const bracket = (name: string, edges: Box, turn: number): Piece =>
  box(name, {
    ...edges,
    width: 26,
    height: 26,
    angle: turn,
    // The bend lies at (-13, 13), the upper left of the box, so a turn of -90 brings it to the
    // upper right, 180 to the lower right and 90 to the lower left.
    with: (node) => {
      node.addComponent(Graphics).moveTo(-13, -13).lineTo(-13, 13).lineTo(13, 13).stroke(color.cyan, 0.8, 2);
    },
  });

const filled = (node: Node) => {
  node.$ProgressBar.progress = 0.8;
};

const floor = box('_floor', { with: has(Follow3D) }, [
  picture('glow', 'ui/glow', { width: 760, height: 210, color: color.cyan, opacity: 110 }),
  box('rings', { with: drawRings }),
]);

// Always as high as on the narrowest screen, so that the unit keeps its size.
const space = box('space', { left: 0, right: 0, height: 656, with: has(Viewport3D) }, [
  at('_camera', 0, 1.32, 5.3, has(Camera3D)),
  at('day', 0, 0, 0, has(Light, { type: 'ambient', intensity: 0.55 })),
  at('lamp', 0, 0, 0, (node) => {
    node.angleX = -40;
    node.angleY = 35;
    node.addComponent(Light).intensity = 0.5;
  }),
  at('_stand', 0, 0, 0, nothing, [
    at('_unit', 0, 0, 0, (node) => {
      // Brings the skeleton to the measure of the space: 300 units of height become 3, just below
      // `_head`.
      node.scale = 0.01;
      node.addComponent(Skeleton);
    }),
    at('_model', 0, 0, 0, (node) => {
      node.addComponent(Model).shadow = 0.9;
      node.addComponent(rotation3DNode).bAutoRotation = true;
      // Starts hidden, so that `show` fetches no model until `showModel` asks for one.
      node.active = false;
    }),
    at('_head', 0, 3.1, 0, nothing),
  ]),
]);

export const bay = (place: Box): Piece =>
  box('_bay', { ...place, with: has(unitBay) }, [
    text('_labType', { centerY: 130, size: 132, bold: true, color: '#28465c', spacing: 6 }),
    floor,
    space,
    bracket('corner', { left: 20, top: 24 }, 0),
    bracket('corner', { right: 20, top: 24 }, -90),
    bracket('corner', { right: 20, bottom: 24 }, 180),
    bracket('corner', { left: 20, bottom: 24 }, 90),
    box('_tags', { with: has(node2dFollowNode3dRoot) }),
    framed('_tag', 'ui/panel', { width: 132, height: 34 }, [
      text('level', { text: 'Lv.38', size: 14, weight: 600, color: color.cyan, left: 10, width: 42 }),
      progressBar('hull', {
        right: 10,
        width: 66,
        height: 6,
        tint: color.green,
        with: filled,
      }),
    ]),
    framed('plate', 'ui/panel', { bottom: 34, width: 320, height: 66 }, [
      text('_labName', { left: 14, right: 14, top: 7, size: 26, bold: true, align: 'center' }),
      text('_labRole', { left: 14, right: 14, top: 38, size: 15, color: color.dim, align: 'center' }),
    ]),
  ]);
