/*
 * Shows the portrait that goes with the user's gender, together with a second picture for the
 * closed lids, and changes both when the user's data changes.
 */
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { box, has, picture, placed, whole, widget } from '../../foundation/layout/pieces';
import { Thor } from '../../foundation/ui/Thor';
import { Alive } from '../../foundation/widgets/Alive';

const portraits = '$bundleRes/public/userImagePortrait/';

/** The player as captain. */
export class captainFigure extends Thor {
  private gender = '';

  override start(): void {
    Event.on(EventKeyEnum.CHANGE_USERINFO, this.draw, this);
    this.draw();
  }

  private draw(): void {
    const gender = AppMain.Invoke.userData.getUserInfo().gender || '1';
    // CHANGE_USERINFO can come without a new gender; the pictures are loaded again only when it
    // differs from the one last drawn.
    if (gender === this.gender) return;
    this.gender = gender;
    const { Loader } = AppMain.Invoke;
    const { _portrait, _lids } = this.$ui;
    Loader.loadSpriteFrame(portraits + gender, _portrait.$Sprite, undefined, () => {
      // Portrait 1 is the fallback. The figure may be gone by the time it is called for, hence the
      // question for isValid.
      if (this.isValid) Loader.loadSpriteFrame(`${portraits}1`, _portrait.$Sprite);
    });
    Loader.loadSpriteFrame(`${portraits}${gender}_blink`, _lids.$Sprite);
  }
}

/**
 * Portrait and lids both fill the same box, so the lids lie exactly over the face.
 */
const figure = widget(captainFigure, 458, 698, [
  box('alive', { width: 458, height: 698, with: has(Alive) }, [
    picture('_portrait', '', whole),
    picture('_lids', '', { ...whole, active: false }),
  ]),
]);

/** Stands at the left edge, cut by whatever lies below. */
export default box('captain', { left: 0, bottom: 0, width: 1, height: 1, safe: true }, [
  placed('figure', figure, { left: -71, bottom: -82 }),
]);
