/*
 * Works out which camps a set of units belongs to and draws one camp as a row that can be tapped.
 * The row keeps no selection of its own: whoever fills the list passes in whether it is chosen and
 * what a tap does, and a change shows when the list is filled again.
 */
import { uniq } from 'es-toolkit';
import { Button } from '../../engine/ui/Button';
import { AppMain } from '../../foundation/AppMain';
import { color } from '../../foundation/layout/look';
import { framed, has, picture, text, whole, widget } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import { campName } from '../../units/pieces/typeNames';

export interface CampChoice {
  camp: number;
  isChosen: boolean;
  choose(): void;
}

/**
 * Places in this list give the sorting order: camps 4, 6 and 1 stand at 4, 3 and 0, so they are
 * shown as 1, 6, 4. A camp that is missing here would get -1 and come first.
 */
const campOrder = [1, 2, 3, 6, 4, 5];

/** The camps of these units, in the order in which lists show them. */
export function campsOf(heroIds: number[]): number[] {
  const camps = uniq(heroIds.map((id) => AppMain.Invoke.Card.GetRaceById(id)));
  return camps.sort((a, b) => campOrder.indexOf(a) - campOrder.indexOf(b));
}

/** A camp to choose from. */
export class campRow extends DataThor<CampChoice> {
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

export default widget(
  campRow,
  210,
  48,
  [
    framed('_imgSelect0', 'ui/panel', whole),
    framed('_imgSelect1', 'ui/panelOn', whole),
    picture('_race', '', { left: 12, width: 34, height: 34 }),
    text('_name', { size: 18, weight: 600, left: 60, right: 8 }),
  ],
  { with: has(Button) },
);
