import { AppMain } from '../AppMain';
import { type Box, box, has, type Piece, picture, placed, whole, widget } from '../layout/pieces';
import { Thor } from '../ui/Thor';
import { Alive } from './Alive';

const pictures = '$bundleRes/public/roleHalfPic/halfPic_';

/** Somebody who talks to the player: breathes, blinks, and looks the way they feel. */
export class Talker extends Thor {
  who = '';

  feel(mood: string): void {
    const { Loader } = AppMain.Invoke;
    const { _face, _lids } = this.$ui;
    Loader.changeSpriteFrame(`${pictures}${this.who}_${mood}`, _face.$Sprite);
    // Only a calm face has a picture with shut eyes.
    _lids.opacity = mood === 'calm' ? 255 : 0;
    Loader.loadSpriteFrame(`${pictures}${this.who}_blink`, _lids.$Sprite);
  }
}

/** `who` as their pictures are called; `$ui._name.$Talker.feel('glad')`. */
export const talker = (name: string, who: string, place: Box): Piece =>
  placed(
    name,
    widget(Talker, 560, 960, [
      box('alive', { ...whole, with: has(Alive) }, [
        picture('_face', '', whole),
        picture('_lids', '', { ...whole, active: false }),
      ]),
    ]),
    {
      ...place,
      with: (node) => {
        node.$Talker.who = who;
      },
    },
  );

declare module '../../engine/node/Component' {
  interface ComponentNames {
    Talker: Talker;
  }
}
