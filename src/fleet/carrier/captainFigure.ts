import type { Node } from '../../engine/node/Node';
import { tween } from '../../engine/time/Tween';
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { Thor } from '../../foundation/ui/Thor';

const portraits = '$bundleRes/public/userImagePortrait/';
const breath = { height: 3, seconds: 1.2 };
const blinkSeconds = 0.12;

/** The player as captain: breathes and blinks. */
export class captainFigure extends Thor {
  static override readonly className: string = 'captainFigure';

  private gender = '';

  override start(): void {
    Event.on(EventKeyEnum.CHANGE_USERINFO, this.draw, this);
    this.draw();
    const { height, seconds } = breath;
    tween<Node>(this.$ui._breath)
      .by(seconds, { y: height }, 'sineInOut')
      .by(seconds, { y: -height }, 'sineInOut')
      .forever()
      .start();
    this.blinkLater();
  }

  private draw(): void {
    const gender = AppMain.Invoke.userData.getUserInfo().gender || '1';
    if (gender === this.gender) return;
    this.gender = gender;
    const { Loader } = AppMain.Invoke;
    const { _portrait, _lids } = this.$ui;
    Loader.loadSpriteFrame(portraits + gender, _portrait.$Sprite, undefined, () => {
      if (this.isValid) Loader.loadSpriteFrame(`${portraits}1`, _portrait.$Sprite);
    });
    Loader.loadSpriteFrame(`${portraits}${gender}_blink`, _lids.$Sprite);
  }

  private blinkLater(): void {
    this.scheduleOnce(
      () => {
        this.$ui._lids.active = true;
        this.scheduleOnce(() => {
          this.$ui._lids.active = false;
        }, blinkSeconds);
        this.blinkLater();
      },
      3 + Math.random() * 3,
    );
  }
}
