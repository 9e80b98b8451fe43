import { range } from 'es-toolkit';
import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { color } from '../../foundation/layout/look';
import { dressFrame } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import { campSign, markCamps } from '../camps/campView';
import type { StageEntry } from './principalLineShopPrefab';

export const mostSigns = 6;

/** A stage of the story: whoever has reached it can buy there. */
export class principalLineShopLeftItem extends DataThor<StageEntry> {
  static override readonly className: string = 'principalLineShopLeftItem';

  protected override show({ row, camps, isSelected }: StageEntry): void {
    const { _face, _txt_stage, _txt_name, _lock } = this.$ui;
    dressFrame(_face, isSelected ? 'ui/panelOn' : 'ui/panel');
    _txt_stage.$i18nLabel.init('6_mainLine_10051', [row.getValFromColName('big_chapter')]);
    _txt_name.$i18nLabel.init(row.getValFromColName('big_chapter_name'));
    _txt_name.$Label.color = this.isLocked ? color.dim : color.text;
    _lock.active = this.isLocked;
    const signs = range(mostSigns).map((place) => this.$ui[`_img_camp${place}`]);
    markCamps(
      signs,
      camps.map(({ camp }) => camp),
      campSign,
    );
  }

  _onFaceTouchEnd(): void {
    if (this.isLocked) return TooltipText.i18nShow('1_reversi_10048');
    Event.emit(EventKeyEnum.PRINCIPALLINECHAPTERINFOITEM, 'updateChapterSelection', this.data!.row);
  }

  private get isLocked(): boolean {
    const reached = AppMain.Invoke.principalLineData.getPrinciPalLineChapterInfo();
    return this.data!.row.getValFromColName('big_chapter') > reached;
  }
}
