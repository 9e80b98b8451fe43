import { AppMain } from '../../foundation/AppMain';
import { DataThor } from '../../foundation/ui/DataThor';
import { campPicture, campView } from './campView';

export interface CampEntry {
  id: number;
  /** Its renown. */
  value: number;
}

/** A camp and what it thinks of the player. */
export class principalLineCampItem extends DataThor<CampEntry> {
  static override readonly className: string = 'principalLineCampItem';

  protected override show({ id, value }: CampEntry): void {
    const { _img_camp, _txt_name, _txt_value, _bar, _txt_tier } = this.$ui;
    const { renown, most, figure, name, tier, color } = campView(id, value);
    AppMain.Invoke.Loader.loadSpriteFrame(campPicture(id), _img_camp.$Sprite);
    _txt_name.$i18nLabel.init(name);
    _txt_value.$Label.string = figure;
    _bar.$ProgressBar.progress = renown / most;
    _txt_tier.$i18nLabel.init(tier);
    _txt_tier.$Label.color = color;
  }
}

declare module '../../engine/node/Component' {
  interface ComponentNames {
    principalLineCampItem: principalLineCampItem;
  }
}
