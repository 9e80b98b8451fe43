import { Graphics } from '../../engine/draw/Graphics';
import type { Node } from '../../engine/node/Node';
import { tween, tweens } from '../../engine/time/Tween';
import { Touch, type TouchType } from '../../engine/touch/TouchEvent';
import { Button } from '../../engine/ui/Button';
import { AppMain } from '../AppMain';
import tapHint, { type clickTips } from '../dialogs/clickTips';
import { Wait } from '../dialogs/Wait';
import type { EventKey } from '../EventKeyEnum';
import { Event } from '../EventManager';
import { color } from '../layout/look';
import { box, fill, framed, has, type Piece, picture, richText, screen, text, whole } from '../layout/pieces';
import { openPopup } from '../loader/openPopup';
import { Thor } from '../ui/Thor';
import { GuideManager } from './GuideManager';
import type { GuideStep } from './GuideStep';
import { findAnchor, frontScreen } from './guideAnchors';
import type { guideHelpPrefab } from './guideHelpPrefab';

const lookInterval = 0.2;
/** How long a step waits for its node on the screen where it should be (s). */
const patience = 5;
/** A screen that opens or closes needs a moment. */
const followAfter = 1;
const margin = 6;
const edge = 16;
const topBar = 64;

/**
 * The overlay of the guide. While the node of the current step can be tapped, everything but the node is dimmed and takes
 * no touch; otherwise nothing shows and the player is free.
 */
export class guidePrefab extends Thor {
  private step: GuideStep | undefined;
  private anchor: Node | null = null;
  /** How long the step's node has been missing from the screen in front (s). */
  private missing = 0;
  private front: Thor | null = null;

  override start(): void {
    const { _view, _arrow } = this.$ui;
    _view.active = false;
    tween(_arrow.getChildByName('picture')!)
      .by(0.4, { y: -10 }, 'sineInOut')
      .by(0.4, { y: 10 }, 'sineInOut')
      .forever()
      .start();
    this.schedule(this.look, lookInterval);
    this.look();
  }

  override onDestroy(): void {
    this.pointAt(null);
  }

  override lateUpdate(): void {
    if (this.anchor?.isValid) this.frame(this.anchor);
  }

  _onBtnSkipTouchEnd(): void {
    GuideManager.skip();
  }

  /** A tap beside the node draws the eye back to it. */
  _onSidesTouchStart(): void {
    const { _hole } = this.$ui;
    tweens.stop(_hole);
    _hole.scale = 1.25;
    tween(_hole).to(0.35, { scale: 1 }, 'cubicOut').start();
  }

  private look(): void {
    const step = GuideManager.getCurGuide();
    if (!step) return;
    if (step !== this.step) this.take(step);
    const front = frontScreen(this.node.parent!);
    if (!front) return;
    if (front !== this.front) this.missing = 0;
    this.front = front;
    if (step.pages.length && front.className === step.screen) {
      this.openPages(step);
      return;
    }
    this.pointAt(findAnchor(step, front));
    if (this.anchor) this.missing = 0;
    else this.search(step, front);
  }

  private take(step: GuideStep): void {
    Event.targetOff(this);
    this.pointAt(null);
    this.step = step;
    this.missing = 0;
    if (step.end) Event.on(step.end as EventKey, this.onStepEnd, this);
    const { _hint, _labText } = this.$ui;
    _hint.getComponentsInChildren<clickTips>('clickTips')[0]?.setData({ parent: _hint, isDrag: step.isDrag });
    _labText.$i18nLabel.init(step.text);
  }

  private onStepEnd(): void {
    this.pointAt(null);
    GuideManager.next();
  }

  /** The node isn't there: the player went elsewhere, or it will never come. In a fight or a popup the guide just waits. */
  private search(step: GuideStep, front: Thor): void {
    // On a slow line the next screen may still be on its way.
    if (Wait.isShown) return;
    this.missing += lookInterval;
    if (front.className === step.screen) {
      if (this.missing > patience) GuideManager.drop();
    } else if (this.missing > followAfter) GuideManager.follow(front.className);
  }

  private pointAt(anchor: Node | null): void {
    if (anchor === this.anchor) return;
    const heard: [TouchType, () => void][] = [];
    if (!this.step?.end) heard.push([Touch.end, this.onStepEnd]);
    // Whoever carries something must see where to.
    if (this.step?.isDrag) {
      heard.push([Touch.move, this.stepAside], [Touch.end, this.comeBack], [Touch.cancel, this.comeBack]);
    }
    for (const [touch, answer] of heard) {
      this.anchor?.off(touch, answer, this);
      // Before the button itself, which may close its screen.
      anchor?.onFirst(touch, answer, this);
    }
    this.anchor = anchor;
    const { _view } = this.$ui;
    if (!_view?.isValid) return;
    _view.active = anchor !== null;
    if (!anchor) return;
    this.frame(anchor);
    _view.opacity = 0;
    tween(_view).to(0.25, { opacity: 255 }, 'sineOut').start();
  }

  private stepAside(): void {
    tweens.stop(this.$ui._view);
    this.$ui._view.opacity = 0;
  }

  private comeBack(): void {
    this.$ui._view.opacity = 255;
  }

  /** Lays the four sides of the mask, the hand and the words around the node. */
  private frame(anchor: Node): void {
    const { _view, _left, _right, _above, _below, _hole, _hint, _arrow, _speech, _btnSkip } = this.$ui;
    const { width, height } = _view;
    const corner = (x: number, y: number) =>
      _view.fromWorld(
        anchor.toWorld({ x: (x - anchor.anchorX) * anchor.width, y: (y - anchor.anchorY) * anchor.height }),
      );
    const [low, high] = [corner(0, 0), corner(1, 1)];
    const [left, right] = [low.x - margin, high.x + margin];
    const [bottom, top] = [low.y - margin, high.y + margin];
    const x = (left + right) / 2;
    const y = (bottom + top) / 2;
    lay(_left, -width / 2, left, -height / 2, height / 2);
    lay(_right, right, width / 2, -height / 2, height / 2);
    lay(_above, left, right, top, height / 2);
    lay(_below, left, right, -height / 2, bottom);
    if (lay(_hole, left, right, bottom, top)) drawFrame(_hole.$Graphics);
    _hint.setPosition(x, y);

    const isAbove = top + _speech.height + 60 < height / 2 - edge;
    const side = isAbove ? 1 : -1;
    const outer = isAbove ? top : bottom;
    // High nodes leave less room below the top bar, where figures change.
    const gap = isAbove && top + 52 + _speech.height > height / 2 - topBar ? 38 : 52;
    const room = width / 2 - edge - _speech.width / 2;
    _arrow.setPosition(x, outer + (side * gap) / 2);
    _arrow.scaleY = -side;
    _speech.setPosition(Math.min(room, Math.max(-room, x)), outer + side * (gap + _speech.height / 2));
    // Behind the words, away from the middle where gains show; where the screen ends there, beside them.
    const outward = _speech.x < 0 ? -1 : 1;
    const behind = _speech.y + side * ((_speech.height + _btnSkip.height) / 2 + 8);
    const beside = (_speech.width + _btnSkip.width) / 2 + 8;
    if (Math.abs(behind) + _btnSkip.height / 2 < height / 2 - edge) {
      _btnSkip.setPosition(_speech.x + (outward * (_speech.width - _btnSkip.width)) / 2, behind);
    } else _btnSkip.setPosition(_speech.x - outward * beside, _speech.y);
  }

  private openPages(step: GuideStep): void {
    const path = 'mainScene/prefabs/guideHelpPrefab';
    const { Loader } = AppMain.Invoke;
    if (Loader.isOpenPrefab(path)) return;
    openPopup<guideHelpPrefab>(path, step.pages);
  }
}

/** True when the node's size has changed. */
function lay(node: Node, left: number, right: number, bottom: number, top: number): boolean {
  const { width, height } = node;
  node.setSize(Math.max(0, right - left), Math.max(0, top - bottom));
  node.setPosition((left + right) / 2, (bottom + top) / 2);
  return node.width !== width || node.height !== height;
}

function drawFrame(pen: Graphics): void {
  const { width, height } = pen.node;
  pen
    .clear()
    .rect(-width / 2, -height / 2, width, height)
    .stroke(color.cyan, 1, 2);
}

const side = (name: string): Piece => fill(name, color.shade, { opacity: 170, blocks: true });
const sides = ['_left', '_right', '_above', '_below'].map(side);

export default screen(guidePrefab, [
  box('_view', { ...whole, active: false }, [
    // Without a size of its own it hears the touches of its sides alone.
    box('_sides', {}, sides),
    box('_hole', { with: has(Graphics) }),
    box('_arrow', {}, [picture('picture', 'ui/arrow', { width: 32, height: 32 })]),
    box('_hint', {}, [tapHint]),
    framed('_speech', 'ui/panelOn', { width: 430, height: 104 }, [
      picture('speaker', '$bundleRes/public/pilotBustMin/quartermaster', {
        left: 14,
        bottom: 1,
        width: 80,
        height: 100,
      }),
      richText('_labText', { left: 104, size: 19, maxWidth: 310 }),
    ]),
    framed('_btnSkip', 'ui/button', { width: 120, height: 44, with: has(Button) }, [
      text('label', { key: '3_guide1', size: 18, weight: 600, width: 104, color: color.text }),
    ]),
  ]),
]);
