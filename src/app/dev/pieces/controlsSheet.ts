/*
 * Lets sliders, check boxes and buttons act on the unit in a bay, and lays out the sheet that
 * holds them. Sliders go through link, which sets their opening place and passes later moves on to
 * the unit. The bay is handed in from outside and has to be there before a control is used. The
 * names of the touch handlers follow those of the buttons, so both change together.
 */
import type { Node } from '../../../engine/node/Node';
import { tween, tweens } from '../../../engine/time/Tween';
import { EditEvent } from '../../../engine/ui/EditBox';
import { slid } from '../../../engine/ui/Slider';
import { toggled } from '../../../engine/ui/Toggle';
import {
  amberButton,
  button,
  checkBox,
  iconButton,
  input,
  progressBar,
  redDot,
  slider,
} from '../../../foundation/layout/controls';
import { color } from '../../../foundation/layout/look';
import { box, type Piece, row, text, whole } from '../../../foundation/layout/pieces';
import { Thor } from '../../../foundation/ui/Thor';
import { ShakeNode } from '../../../foundation/widgets/ShakeNode';
import { UpdateLabelValue } from '../../../foundation/widgets/UpdateLabelValue';
import type { unitBay } from './unitBay';

/** Controls that all act on the unit on show. */
export class controlsSheet extends Thor {
  /**
   * Set by layoutPieces. The listeners read it when they fire and start itself does not, so start
   * may run before it is set.
   */
  bay!: unitBay;

  override start(): void {
    const { _editName, _gray, _model } = this.$ui;
    _editName.on(EditEvent.changed, () => {
      this.bay.callSign = _editName.$EditBox.string;
    });
    // The middle of the slider is the plain size: 0.8 + 0.5 * 0.4 = 1. The ends give 0.8 and 1.2.
    this.link('_size', 0.5, (part) => {
      this.bay.stand.scale = 0.8 + part * 0.4;
    });
    // Opens at the right end, where the brightness is the full 255.
    this.link('_light', 1, (part) => {
      this.bay.skeleton.brightness = 255 * part;
    });
    // The middle gives the normal pace of 1, the left end stands still and the right end doubles
    // it.
    this.link('_pace', 0.5, (part) => {
      this.bay.skeleton.timeScale = part * 2;
    });
    _gray.on(toggled, () => {
      this.bay.skeleton.gray = _gray.$Toggle.isChecked;
    });
    _model.on(toggled, () => this.bay.showModel(_model.$Toggle.isChecked));
  }

  /**
   * A tap adds a quarter, and a tap on a full bar empties it. The goal counts from where the bar
   * stands at that moment: a tap at 0.5 aims for 0.75, and one at 0.9 stops at 1.
   */
  _onBtnChargeTouchEnd(): void {
    const { _charge, _labCharge } = this.$ui;
    const bar = _charge.$ProgressBar;
    const goal = bar.progress >= 1 ? 0 : Math.min(1, bar.progress + 0.25);
    // Ends a move still under way, so that two tweens do not set progress at once.
    tweens.stop(bar);
    tween(bar).to(0.3, { progress: goal }, 'cubicOut').start();
    _labCharge.$UpdateLabelValue.value = goal * 100;
  }

  _onBtnShakeTouchEnd(): void {
    this.getComponent(ShakeNode)!.shake(0.4);
  }

  _onBtnAttackTouchEnd(): void {
    // The attack is not awaited; void marks that its promise is dropped on purpose.
    void this.bay.attack();
  }

  /**
   * The opening value is set before the listener is added, so act does not run for it. It should
   * therefore agree with how the unit looks already.
   */
  private link(name: string, start: number, act: (part: number) => void): void {
    const node = this.$ui[name];
    node.$Slider.progress = start;
    node.on(slid, () => act(node.$Slider.progress));
  }
}

const caption = (key: string, top: number): Piece =>
  text(key, { key, size: 17, color: color.dim, left: 0, width: 88, top });

const figure = (node: Node) => {
  // Replaces how the number is written, in the same form as the "0 %" the label opens with.
  node.addComponent(UpdateLabelValue).write = (value) => `${value} %`;
};

/**
 * Both components share the sheet's own node: the shake button finds ShakeNode there, and the
 * whole sheet shakes.
 */
const shakingSheet = (node: Node) => {
  node.addComponent(ShakeNode);
  node.addComponent(controlsSheet);
};

/**
 * Sliders follow at steps of 52, and a caption sits 12 below the top of its slider, such as 74
 * beside 62.
 */
export const controls: Piece = box('_controls', { ...whole, with: shakingSheet }, [
  caption('dev_callSign', 13),
  input('_editName', { left: 100, right: 0, top: 0, maxLength: 16, hint: 'dev_callSign' }),
  caption('dev_size', 74),
  slider('_size', { left: 100, right: 10, top: 62 }),
  caption('dev_light', 126),
  slider('_light', { left: 100, right: 10, top: 114 }),
  caption('dev_pace', 178),
  slider('_pace', { left: 100, right: 10, top: 166 }),
  button('_btnCharge', 'dev_charge', { left: 0, top: 226, width: 116, height: 46, size: 18 }),
  progressBar('_charge', { left: 132, right: 70, top: 244, height: 10 }),
  text('_labCharge', { text: '0 %', right: 0, top: 237, width: 60, size: 18, weight: 600, with: figure }),
  checkBox('_gray', { left: 0, top: 296 }),
  text('dev_gray', { key: 'dev_gray', left: 40, top: 299, width: 120, size: 18 }),
  checkBox('_model', { left: 190, top: 296 }),
  text('dev_model', { key: 'dev_model', left: 230, top: 299, width: 160, size: 18 }),
  row('icons', { left: 0, right: 0, top: 348, height: 44, gap: 10 }, [
    iconButton('_btnShake', 'ui/icon/burst'),
    iconButton('mail', 'ui/icon/mail'),
    iconButton('chat', 'ui/icon/chat'),
    iconButton('gear', 'ui/icon/gear', { ink: color.amber }),
  ]),
  redDot({ right: 280, top: 342, active: true }),
  amberButton('_btnAttack', 'dev_attack', { left: 0, right: 0, bottom: 0, icon: 'ui/icon/sword', height: 52 }),
]);
