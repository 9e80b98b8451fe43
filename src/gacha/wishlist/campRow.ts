import { AppMain } from '../../foundation/AppMain';
import { color } from '../../foundation/layout/look';
import { DataThor } from '../../foundation/ui/DataThor';
import { campName } from '../../units/pieces/typeNames';

export interface CampChoice {
  camp: number;
  isChosen: boolean;
  choose(): void;
}

/** In which lists show the camps. */
export const campOrder = [1, 2, 3, 6, 4, 5];

export class campRow extends DataThor<CampChoice> {
  static override readonly className: string = 'campRow';

  protected override show({ camp, isChosen }: CampChoice): void {
    const { _imgSelect0, _imgSelect1, _race, _name } = this.$ui;
    _imgSelect0.active = !isChosen;
    _imgSelect1.active = isChosen;
    AppMain.Invoke.Loader.loadSpriteFrame(`$bundleRes/public/preload/raceIcon/${camp}`, _race.$Sprite);
    _name.$i18nLabel.init(campName(camp));
    _name.$Label.color = isChosen ? color.cyan : color.text;
  }

  _onTouchEnd(): void {
    this.data?.choose();
  }
}
