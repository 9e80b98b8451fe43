import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { Thor } from '../../foundation/ui/Thor';

const portraits = '$bundleRes/public/userImagePortrait/';

/** The player as captain. */
export class captainFigure extends Thor {
  static override readonly className: string = 'captainFigure';

  private gender = '';

  override start(): void {
    Event.on(EventKeyEnum.CHANGE_USERINFO, this.draw, this);
    this.draw();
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
}
