import { toCamelCase } from '../../data/attributes/attrKeys';
import { game } from '../../engine/Game';
import { tween, tweens } from '../../engine/time/Tween';
import { AppMain } from '../../foundation/AppMain';
import { DataThor } from '../../foundation/ui/DataThor';
import type { AttrMap } from '../power/attributes';
import type { HeroRecord } from '../power/HeroCalculator';
import { riseAttributes } from './card_up_text';

const rowBeat = 0.06;
/** Degrees a second. */
const raysSpeed = 6;

export interface RiseData {
  /** The unit as it was before. */
  heroInfo: HeroRecord;
  property_old: AttrMap;
  property_new: AttrMap;
}

/**
 * A unit has risen: it stands before a band across the screen, with what it gained. The first tap ends the counting, the
 * next one closes.
 */
export abstract class RiseResult<Data extends RiseData> extends DataThor<Data> {
  private isCounted = false;

  /** Sound of the moment. */
  protected abstract readonly sound: string;
  /** What happens on the stand comes first. */
  protected readonly opensAfter: number = 0;
  /** When the rows come, in seconds after that. */
  protected abstract readonly rowsAt: number;
  /** Level caps before and after. */
  protected abstract caps(data: Data): [before: number, after: number];
  /** Stars or diamonds, with the new one. */
  protected abstract showSigns(data: Data): void;
  /** The new sign comes to its place. */
  protected abstract playSigns(): void;

  protected override show(data: Data): void {
    const { Card, Loader } = AppMain.Invoke;
    const { $ui } = this;
    const { id } = data.heroInfo;
    $ui._labName.$i18nLabel.init(Card.GetNameById(id));
    Loader.loadSpineSkeleton(`$bundleBattle/spine/heroSpine/${id}`, $ui._spine.$Skeleton, () =>
      $ui._spine.$Skeleton.setAnimation(0, 'aim', true),
    );
    const [before, after] = this.caps(data);
    $ui._label1.$Label.string = before;
    $ui._label2.$Label.string = after;
    $ui._cap.active = after > before;
    this.showSigns(data);
    this.node.opacity = this.opensAfter ? 0 : 255;
    this.scheduleOnce(() => this.enter(data), this.opensAfter);
  }

  private enter(data: Data): void {
    this.node.opacity = 255;
    game.touch.rest(this.node);
    AppMain.Invoke.AudioMgr.playSound(this.sound);
    const { _band, _unit, _rays, _cap } = this.$ui;
    _band.scaleY = 0.02;
    tween(_band).to(0.2, { scaleY: 1 }, 'cubicOut').start();
    tween(_rays)
      .by(360 / raysSpeed, { angle: 360 })
      .forever()
      .start();
    _unit.opacity = 0;
    const { x } = _unit;
    _unit.x = x - 60;
    tween(_unit).delay(0.1).to(0.3, { x, opacity: 255 }, 'cubicOut').start();
    this.playSigns();
    for (const [index, attr] of riseAttributes.entries()) {
      this.scheduleOnce(() => this.showRow(data, attr, index, true), this.rowsAt + index * rowBeat);
    }
    _cap.scale = 0.01;
    tween(_cap)
      .delay(this.rowsAt + riseAttributes.length * rowBeat + 0.1)
      .to(0.12, { scale: 1.1 }, 'cubicOut')
      .to(0.1, { scale: 1 }, 'sineOut')
      .start();
    this.scheduleOnce(() => this.finish(), this.rowsAt + 0.8);
  }

  private showRow({ property_old, property_new }: Data, attr: string, index: number, isCounting: boolean): void {
    if (this.isCounted && isCounting) return;
    const key = toCamelCase(attr);
    const row = this.$ui[`_card_up_text${index + 1}`];
    row.active = true;
    row.$card_up_text.setData({ attr, before: property_old[key] ?? 0, after: property_new[key] ?? 0, isCounting });
  }

  /** Everything stands as it will. */
  private finish(): void {
    if (this.isCounted || !this.data) return;
    this.isCounted = true;
    for (const [index, attr] of riseAttributes.entries()) this.showRow(this.data, attr, index, false);
    const { _cap } = this.$ui;
    tweens.stop(_cap);
    _cap.scale = 1;
  }

  _onTouchEnd(): void {
    if (!this.node.opacity) return;
    if (this.isCounted) this.close();
    else this.finish();
  }
}
