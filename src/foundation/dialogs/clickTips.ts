import type { Point } from '../../engine/node/matrix';
import { Node } from '../../engine/node/Node';
import { tween, tweens } from '../../engine/time/Tween';
import { AppMain } from '../AppMain';
import { framed, picture, richText, widget } from '../layout/pieces';
import { DataThor } from '../ui/DataThor';

export interface ClickTipsOptions {
  parent: Node;
  position?: Point;
  /** What the speech bubble says; none: no bubble. */
  i18nString?: string;
  i18nParams?: (string | number)[];
  tipsPosition?: Point;
  bHideHandAnim?: boolean;
  /** The hand carries something away instead of tapping it. */
  isDrag?: boolean;
}

const away = 177;
const carriedBy = { x: -190, y: -30 };

/** A hand that shows where to tap or what to carry, with a speech bubble if there is something to say. */
export class clickTips extends DataThor<ClickTipsOptions> {
  private motion: 'tap' | 'drag' | undefined;

  /** The hint's node stands at once; the hand arrives when it is loaded. */
  static add(options: ClickTipsOptions): Node | undefined {
    if (!options.parent?.isValid) return undefined;
    const hint = new Node('clickTips');
    options.parent.addChild(hint);
    hint.setPosition(options.position?.x ?? 0, options.position?.y ?? 0);
    AppMain.Invoke.Loader.loadPrefab('public/prefabs/clickTips', hint, (node) => {
      node.getComponent(clickTips)?.setData(options);
    });
    return hint;
  }

  protected show({ i18nString, i18nParams, tipsPosition, bHideHandAnim, isDrag }: ClickTipsOptions): void {
    const { _bubble, _labTip, _hand, _ring } = this.$ui;
    _bubble.active = Boolean(i18nString);
    if (i18nString) {
      if (tipsPosition) _bubble.setPosition(tipsPosition.x, tipsPosition.y);
      _labTip.$i18nLabel.init(i18nString, i18nParams);
      _bubble.setSize(_labTip.width + 36, _labTip.height + 24);
    }
    _hand.active = !bHideHandAnim;
    _ring.active = !bHideHandAnim;
    if (!bHideHandAnim) this.runHand(isDrag ? 'drag' : 'tap');
  }

  private runHand(motion: 'tap' | 'drag'): void {
    if (motion === this.motion) return;
    this.motion = motion;
    const { _hand, _ring } = this.$ui;
    tweens.stop(_hand);
    _ring.opacity = 0;
    const pulse = () => {
      Object.assign(_ring, { opacity: 255, scale: 1 });
      tween(_ring).to(0.2, { scale: 2, opacity: 0 }).start();
    };
    if (motion === 'drag') {
      tween(_hand)
        .set({ opacity: 0, scale: 1, x: 0, y: 0 })
        .to(0.2, { opacity: 255 })
        .to(0.2, { scale: 0.9 })
        .call(pulse)
        .to(0.8, carriedBy, 'sineInOut')
        .to(0.2, { scale: 1 })
        .to(0.2, { opacity: 0 })
        .delay(0.3)
        .forever()
        .start();
      return;
    }
    tween(_hand)
      .set({ opacity: 0, scale: 1, x: away, y: -away })
      .to(0.3, { x: 0, y: 0, opacity: 255 })
      .to(0.2, { scale: 0.9 })
      .call(pulse)
      .to(0.2, { scale: 1 })
      .delay(0.3)
      .to(0.2, { opacity: 0 })
      .forever()
      .start();
  }
}

// The hint may say where it belongs, so no edge may hold it.
const above = (bubble: Node) => bubble.setPosition(0, 62);

export default widget(clickTips, 0, 0, [
  picture('_ring', 'ui/ring', { width: 64, height: 64 }),
  // The finger's tip is the upper left corner of the picture.
  picture('_hand', 'ui/hand', { width: 72, height: 72, anchorX: 0.2, anchorY: 0.85 }),
  framed('_bubble', 'ui/panelOn', { width: 240, height: 60, active: false, with: above }, [
    richText('_labTip', { size: 19, maxWidth: 320 }),
  ]),
]);
