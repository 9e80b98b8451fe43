/*
 * Shows one camp in a small entry with its picture, renown and tier. The data comes in through
 * show, and campView turns it into texts, colour and maximum, so the entry agrees with the other
 * screens that use it.
 */
import { AppMain } from '../../foundation/AppMain';
import { progressBar } from '../../foundation/layout/controls';
import { framed, picture, text, whole, widget } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import { campPicture, campView } from './campView';

interface CampEntry {
  id: number;
  /** Its renown. */
  value: number;
}

/** A camp and what it thinks of the player. */
export class principalLineCampItem extends DataThor<CampEntry> {
  protected override show({ id, value }: CampEntry): void {
    const { _img_camp, _txt_name, _txt_value, _bar, _txt_tier } = this.$ui;
    // The entry's own value is passed on, even a 0; without one, campView would take the player's
    // present renown.
    const { renown, most, figure, name, tier, color } = campView(id, value);
    AppMain.Invoke.Loader.loadSpriteFrame(campPicture(id), _img_camp.$Sprite);
    _txt_name.$i18nLabel.init(name);
    _txt_value.$Label.string = figure;
    // The bar takes a share: 250 of 1000 gives 0.25.
    _bar.$ProgressBar.progress = renown / most;
    _txt_tier.$i18nLabel.init(tier);
    _txt_tier.$Label.color = color;
  }
}

export default widget(principalLineCampItem, 256, 62, [
  framed('ground', 'ui/panel', whole),
  picture('_img_camp', '', { left: 10, width: 42, height: 42 }),
  text('_txt_name', { left: 64, top: 8, width: 110, size: 18, weight: 600 }),
  text('_txt_value', { right: 14, top: 8, width: 74, size: 18, bold: true }),
  progressBar('_bar', { left: 64, bottom: 13, width: 92, height: 8 }),
  text('_txt_tier', { right: 14, bottom: 6, width: 78, size: 16, weight: 600 }),
]);

/**
 * Adds the class to the engine's list of component names; this concerns types only and does
 * nothing at run time.
 */
declare module '../../engine/node/Component' {
  interface ComponentNames {
    principalLineCampItem: principalLineCampItem;
  }
}
