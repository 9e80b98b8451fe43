/*
 * Shows one stage in the shop's left-hand list and reports a press on it. show fills the cell from
 * its StageEntry; a press on an open stage emits an event with the stage's row, and the shop
 * screen answers by selecting it. The cell itself keeps no selection.
 */
import { range } from 'es-toolkit';
import { Button } from '../../engine/ui/Button';
import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { color } from '../../foundation/layout/look';
import { dressFrame, framed, has, picture, text, whole, widget } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import { campSign, markCamps } from '../camps/campView';
import type { StageEntry } from './principalLineShopPrefab';

/**
 * Shared by show and the layout, so that each sign asked for exists. The sixth starts at 14 + 5 *
 * 32 = 174 and ends at 200, within the cell's width of 232.
 */
const mostSigns = 6;

/** A stage of the story: whoever has reached it can buy there. */
export class principalLineShopLeftItem extends DataThor<StageEntry> {
  protected override show({ row, camps, isSelected }: StageEntry): void {
    const { _face, _txt_stage, _txt_name, _lock } = this.$ui;
    dressFrame(_face, isSelected ? 'ui/panelOn' : 'ui/panel');
    _txt_stage.$i18nLabel.init('6_mainLine_10051', [row.big_chapter]);
    _txt_name.$i18nLabel.init(row.big_chapter_name);
    _txt_name.$Label.color = this.isLocked ? color.dim : color.text;
    _lock.active = this.isLocked;
    // The full set of signs is handed over even when the stage has fewer camps, so that markCamps
    // can deal with the spare ones.
    const signs = range(mostSigns).map((place) => this.$ui[`_img_camp${place}`]);
    markCamps(
      signs,
      camps.map(({ camp }) => camp),
      campSign,
    );
  }

  _onFaceTouchEnd(): void {
    // A locked stage explains itself and emits nothing, so it can't become the selected one by a
    // press.
    if (this.isLocked) return TooltipText.i18nShow('1_reversi_10048');
    Event.emit(EventKeyEnum.PRINCIPALLINECHAPTERINFOITEM, 'updateChapterSelection', this.content.row);
  }

  /**
   * Worked out anew at each use from the player's progress: with stage 2 reached, stage 2 is open
   * and stage 3 locked.
   */
  private get isLocked(): boolean {
    const reached = AppMain.Invoke.principalLineData.getPrinciPalLineChapterInfo();
    return this.content.row.big_chapter > reached;
  }
}

/**
 * The names end in places counted from 0, _img_camp0 to _img_camp5, just as show builds them.
 */
export default widget(principalLineShopLeftItem, 232, 96, [
  framed('_face', 'ui/panel', { ...whole, with: has(Button) }, [
    text('_txt_stage', { left: 16, top: 10, width: 120, size: 16, bold: true, color: color.amber }),
    text('_txt_name', { left: 16, right: 14, top: 32, size: 20, bold: true }),
    ...Array.from({ length: mostSigns }, (_, place) =>
      picture(`_img_camp${place}`, '', { left: 14 + place * 32, bottom: 8, width: 26, height: 26 }),
    ),
    picture('_lock', 'ui/lock', { right: 14, top: 12, width: 18, height: 18, color: color.dim }),
  ]),
]);
