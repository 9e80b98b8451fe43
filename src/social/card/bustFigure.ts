import { tween } from '../../engine/time/Tween';
import { AppMain } from '../../foundation/AppMain';
import { box, picture, whole, widget } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';

const portraits = '$bundleRes/public/userImageBust/';
const first = '1';
const breath = { height: 3, seconds: 1.2 };
const blinkSeconds = 0.12;
/** Units have no lids. */
const isPerson = (bust: string) => bust.length < 3;

/** How a player wants to be seen: somebody who breathes and blinks, or one of their units. */
export class bustFigure extends DataThor<string> {
  get shown(): string | null {
    return this.data;
  }

  override start(): void {
    super.start();
    const { height, seconds } = breath;
    tween(this.$ui._breath)
      .by(seconds, { y: height }, 'sineInOut')
      .by(seconds, { y: -height }, 'sineInOut')
      .forever()
      .start();
    this.blinkLater();
  }

  protected override show(asked: string): void {
    const { Loader } = AppMain.Invoke;
    const { _portrait, _lids } = this.$ui;
    const bust = asked || first;
    Loader.loadSpriteFrame(portraits + bust, _portrait.$Sprite, undefined, () => {
      if (this.isValid) Loader.loadSpriteFrame(portraits + first, _portrait.$Sprite);
    });
    if (isPerson(bust)) Loader.loadSpriteFrame(`${portraits}${bust}_blink`, _lids.$Sprite);
  }

  private blinkLater(): void {
    this.scheduleOnce(
      () => {
        this.$ui._lids.active = isPerson(this.data ?? first);
        this.scheduleOnce(() => {
          this.$ui._lids.active = false;
        }, blinkSeconds);
        this.blinkLater();
      },
      3 + Math.random() * 3,
    );
  }
}

export default widget(bustFigure, 360, 520, [
  box('_breath', whole, [picture('_portrait', '', whole), picture('_lids', '', { ...whole, active: false })]),
]);

declare module '../../engine/node/Component' {
  interface ComponentNames {
    bustFigure: bustFigure;
  }
}
