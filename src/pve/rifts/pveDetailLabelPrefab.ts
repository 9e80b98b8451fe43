/*
 * Draws one goal of a level as a star with words, in brighter colours once it is met. The words
 * are looked up in fb_cracks_condition by the goal's id, while `isMet` comes with the data and
 * isn't worked out here.
 */
import { AppMain } from '../../foundation/AppMain';
import { picture, text, widget } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';

interface Goal {
  id: number;
  isMet: boolean;
}

const [lit, empty] = ['$bundleRes/public/preload/star1/da', 'ui/icon/star'];

/** What brings a star of a level, and whether it has. */
export class pveDetailLabelPrefab extends DataThor<Goal> {
  protected override show({ id, isMet }: Goal): void {
    const { _star, _descrip } = this.$ui;
    const { Config, Loader } = AppMain.Invoke;
    Loader.loadSpriteFrame(isMet ? lit : empty, _star.$Sprite);
    // White leaves the lit star's own colours as they are, while the empty one is tinted to a dull
    // blue.
    _star.$Sprite.color = isMet ? '#ffffff' : '#5b7790';
    _descrip.$i18nLabel.init(Config.getRowAttr('fb_cracks_condition', 'id', id, 'desc') ?? '');
    _descrip.$Label.color = isMet ? '#b9df1b' : '#b4c3d0';
  }
}

export default widget(pveDetailLabelPrefab, 330, 30, [
  picture('_star', '', { left: 0, width: 25, height: 25 }),
  text('_descrip', { left: 34, right: 0, size: 19, weight: 600 }),
]);

declare module '../../engine/node/Component' {
  interface ComponentNames {
    pveDetailLabelPrefab: pveDetailLabelPrefab;
  }
}
