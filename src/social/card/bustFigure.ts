/*
 * Shows one bust picture by its id and, for ids of one or two characters, lays a second picture
 * with the lids over it.
 */
import { AppMain } from '../../foundation/AppMain';
import { box, has, picture, whole, widget } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import { Alive } from '../../foundation/widgets/Alive';

const portraits = '$bundleRes/public/userImageBust/';
/**
 * Used for an empty id and when a portrait fails to load.
 */
const first = '1';
/** Units have no lids. */
const isPerson = (bust: string) => bust.length < 3;

/** How a player wants to be seen: somebody who breathes and blinks, or one of their units. */
export class bustFigure extends DataThor<string> {
  get shown(): string | null {
    return this.data;
  }

  protected override show(asked: string): void {
    const { Loader } = AppMain.Invoke;
    const { _portrait, _lids } = this.$ui;
    const bust = asked || first;
    // The fallback can run after the node is gone, hence its isValid check.
    Loader.loadSpriteFrame(portraits + bust, _portrait.$Sprite, undefined, () => {
      if (this.isValid) Loader.loadSpriteFrame(portraits + first, _portrait.$Sprite);
    });
    // '12' is a person and also loads '12_blink'; '101' is a unit, so its lids turn transparent.
    // Setting opacity leaves the active flag as it is.
    _lids.opacity = isPerson(bust) ? 255 : 0;
    if (isPerson(bust)) Loader.loadSpriteFrame(`${portraits}${bust}_blink`, _lids.$Sprite);
  }
}

export default widget(bustFigure, 360, 520, [
  box('alive', { ...whole, with: has(Alive) }, [
    picture('_portrait', '', whole),
    picture('_lids', '', { ...whole, active: false }),
  ]),
]);

declare module '../../engine/node/Component' {
  interface ComponentNames {
    bustFigure: bustFigure;
  }
}
