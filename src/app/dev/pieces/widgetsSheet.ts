/*
 * Builds a sheet of sample widgets and the class that brings them to life. The layout pieces set
 * up most helpers by themselves through their `with` functions; `start` adds what needs nodes from
 * different places, namely the camera for `_kept` and the loading and moving of both bodies.
 * Touches come back through handlers that are matched to nodes by name, so renaming a node such as
 * `_group` or `_labMask` cuts it off from its handler.
 */
import type { Node } from '../../../engine/node/Node';
import { Camera3D } from '../../../engine/space/Camera3D';
import { Light } from '../../../engine/space/Light';
import { Model } from '../../../engine/space/Model';
import { Viewport3D } from '../../../engine/space/Viewport3D';
import { tween } from '../../../engine/time/Tween';
import { AppMain } from '../../../foundation/AppMain';
import { TooltipText } from '../../../foundation/dialogs/TooltipText';
import { i18nLabel } from '../../../foundation/i18n/i18nLabel';
import { color } from '../../../foundation/layout/look';
import {
  box,
  clipped,
  column,
  fill,
  framed,
  has,
  type Piece,
  picture,
  row,
  text,
  whole,
} from '../../../foundation/layout/pieces';
import { Thor } from '../../../foundation/ui/Thor';
import { ButtonScaler } from '../../../foundation/widgets/ButtonScaler';
import { ScrollViewIn } from '../../../foundation/widgets/lists/ScrollViewIn';
import { ScrollViewOut } from '../../../foundation/widgets/lists/ScrollViewOut';
import { nodeEventGroup } from '../../../foundation/widgets/nodeEventGroup';
import { LabelMask } from '../../../foundation/widgets/pictures/LabelMask';
import { SpineSkeleton } from '../../../foundation/widgets/SpineSkeleton';
import { rotation3DLight } from '../../../foundation/widgets/space/rotation3DLight';
import { ShadowCastingModesOn } from '../../../foundation/widgets/space/ShadowCastingModesOn';
import { ToolCameraScale3dNode } from '../../../foundation/widgets/space/ToolCameraScale3dNode';
import { TVRRichText } from '../../../foundation/widgets/TVRRichText';
import { at } from './unitBay';

/**
 * The keys are node names in `stage`: `start` looks each one up in `$ui`, so a key without its
 * node would fail there.
 */
const bodies = { _plain: 21401, _kept: 23401 };
/**
 * With the camera at z 5.6, a body moving from 0 to -7 goes from 5.6 to 12.6 away along that axis.
 */
const farthest = -7;

/** The small helpers of layouts: lists in lists, grouped touches, masks of labels, things in space. */
export class widgetsSheet extends Thor {
  private masked = false;

  override start(): void {
    const { _camera, _kept } = this.$ui;
    // The helper was added while the layout was built, when the camera was not at hand; here both
    // nodes can be reached.
    _kept.getComponent(ToolCameraScale3dNode)!.camera = _camera.$Camera3D;
    for (const [name, unitId] of Object.entries(bodies)) {
      void this.loadBody(this.$ui[name].$Model, unitId);
      // Both bodies take the same way, 3 seconds out and 3 back, so that any difference in their
      // seeming size comes from the helper on `_kept`. The movement does not wait for the models.
      tween(this.$ui[name]).to(3, { z: farthest }, 'sineInOut').to(3, { z: 0 }, 'sineInOut').forever().start();
    }
  }

  _onGroupTouchEnd(): void {
    TooltipText.i18nShow('dev_done');
  }

  _onLabMaskTouchEnd(): void {
    // Flipped first, so that the label gets the new state: the first touch passes true, the second
    // false.
    this.masked = !this.masked;
    this.$ui._labMask.$LabelMask.setLabelMask(this.masked);
  }

  private async loadBody(model: Model, unitId: number): Promise<void> {
    const { Loader } = AppMain.Invoke;
    const asset = await Loader.load('model', `$bundleHero3d/${unitId}`);
    // The sheet may be closed while the model is on its way; the asset is then given back instead
    // of being set on a dead component.
    if (!model.isValid) return Loader.letGo(asset);
    Loader.tie(asset, model.node);
    model.modelData = asset;
    model.play('idle');
  }
}

const headSize = { width: 84, height: 84 };

/** Goes sideways by itself; what is dragged up or down moves the list that it lies in. */
const strip = (units: number[]): Piece =>
  clipped(
    'strip',
    {
      width: 392,
      height: 84,
      with: (node) => {
        const scroll = node.addComponent(ScrollViewIn);
        // `node.children[0]` is the row below, so it must stay the first child. Six heads of 84
        // take at least 504, more than the 392 that can be seen, which leaves something to scroll.
        Object.assign(scroll, { content: node.children[0], horizontal: true, vertical: false, disStart: 12 });
      },
    },
    [
      row(
        'content',
        { height: 84, fit: true },
        units.map((unit) => picture('head', `$bundleRes/public/heroHead/${unit}`, headSize)),
      ),
    ],
  );

const nested = clipped(
  'nested',
  {
    top: 0,
    width: 392,
    height: 140,
    with: (node) => {
      // Here too the first child is what moves. Three strips of 84 need at least 252 of height,
      // and the window shows 140.
      node.addComponent(ScrollViewOut).content = node.children[0];
    },
  },
  [
    column('content', { width: 392, fit: true }, [
      strip([21201, 21301, 21401, 21501, 21502, 22201]),
      strip([22301, 22401, 22501, 22502, 23201, 23301]),
      strip([23401, 23501, 23502, 24201, 24301, 24401]),
    ]),
  ],
);

/** Two bodies come and go; the one on the right keeps the size that it seems to have. */
const stage = box('stage', { right: 0, top: 0, width: 256, height: 168, with: has(Viewport3D) }, [
  at('_camera', 0, 1.6, 5.6, has(Camera3D)),
  at('day', 0, 0, 0, has(Light, { type: 'ambient', intensity: 0.55 })),
  at('lamp', 0, 0, 0, (node) => {
    node.angleX = -40;
    node.addComponent(Light).intensity = 0.5;
    node.addComponent(rotation3DLight).second = 6;
  }),
  at('bodies', 0, 0, 0, has(ShadowCastingModesOn, { radius: 0.9 }), [
    at('_plain', -1.6, 0, 0, has(Model)),
    at('_kept', 1.6, 0, 0, (node) => {
      // `_plain` has the model alone, as the measure to compare with; the scaling helper is what
      // sets this body apart.
      node.addComponent(Model);
      node.addComponent(ToolCameraScale3dNode);
    }),
  ]),
]);

const skeleton = box('skeleton', {
  left: 62,
  bottom: 8,
  scale: 0.46,
  with: has(SpineSkeleton, { path: '$bundleBattle/spine/heroSpine/21401' }),
});

/**
 * `name` picks the picture, while the node is called 'icon' in every case, which is how
 * `joinGroup` finds it.
 */
const icon = (name: string) => picture('icon', `ui/icon/${name}`, { width: 30, height: 30, color: color.cyan });

/** The pictures and the words beside them are one button. */
function joinGroup(node: Node): void {
  // `_btnGrow` has another name and so stays out of the group, with its own touches. A picture
  // added under the name 'icon' would join without further code.
  const members = node.children.filter(({ name }) => name === 'icon');
  // Of the whole group `_group` is the node that bears the name, so a touch on an icon too should
  // end in `_onGroupTouchEnd`. The row must hold this child, or the layout fails to build.
  node.getChildByName('_group')!.addComponent(nodeEventGroup).members = members;
}

const buttons = row('buttons', { left: 0, right: 0, top: 340, height: 50, gap: 14, with: joinGroup }, [
  framed('_btnGrow', 'ui/button', { width: 124, height: 46, with: has(ButtonScaler, { pressedScale: 1.12 }) }, [
    text('label', { key: 'dev_grow', size: 18, bold: true, left: 8, right: 8, align: 'center' }),
  ]),
  icon('mail'),
  icon('chat'),
  icon('gear'),
  text('_group', { key: 'dev_group', size: 17, width: 92, align: 'left' }),
]);

const words = box('words', {
  left: 0,
  bottom: 0,
  with: (node) => {
    const rich = node.addComponent(TVRRichText);
    // The defaults are in place before `init` brings the words, so the text finds its size, width
    // and color when it arrives.
    Object.assign(rich, { fontSize: 19, maxWidth: 392, defaultBold: true, defaultColor: color.cyan });
    node.addComponent(i18nLabel).init('dev_defaults');
  },
});

/**
 * Starts hidden; whoever places the sheet has to switch `_widgets` on.
 */
export const widgets: Piece = box('_widgets', { ...whole, active: false, with: has(widgetsSheet) }, [
  nested,
  fill('scene', '#13212f', { top: 154, width: 392, height: 168 }, [skeleton, stage]),
  buttons,
  text('_labMask', {
    key: 'dev_mask',
    size: 22,
    bold: true,
    color: color.amber,
    left: 0,
    top: 410,
    with: has(LabelMask),
  }),
  words,
]);
