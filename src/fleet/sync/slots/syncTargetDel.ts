/*
 * Asks for confirmation before one unit is taken out of its slot. The data carries only the unit's
 * key: show uses it to look up the icon and both levels, and the OK button sends it with the
 * request. The callback of that request is done, which announces the change so that listening
 * screens redraw, and then closes the popup.
 */
import { AppMain } from '../../../foundation/AppMain';
import { EventKeyEnum } from '../../../foundation/EventKeyEnum';
import { Event } from '../../../foundation/EventManager';
import { amberButton, button, popup } from '../../../foundation/layout/controls';
import { color } from '../../../foundation/layout/look';
import { picture, placed, row, screen, text } from '../../../foundation/layout/pieces';
import { DataThor } from '../../../foundation/ui/DataThor';
import { isComponentValid } from '../../../foundation/ui/GameDecorator';
import itemIcon from '../../../home/items/itemIconPrefab';
import { netSyncDataHelper } from '../netSyncDataHelper';

/** Asks before a unit leaves its slot, and shows the level that it goes back to. */
export class syncTargetDel extends DataThor<{ idAlias: string }> {
  protected override show({ idAlias }: { idAlias: string }): void {
    const { _icon, _txtBefore, _txtAfter } = this.$ui;
    // Looked up at each show, as the data holds no levels. If the key finds no unit, icon and
    // texts stay as they are.
    const unit = AppMain.Invoke.heroData.getMap(true)[idAlias];
    if (!unit) return;
    _icon.$itemIconPrefab.setData({ id: unit.id, idAlias });
    // A unit of level 1 lifted to 7 shows Lv.7 here and Lv.1 after the arrow.
    _txtBefore.$Label.string = `Lv.${unit.syncLevel}`;
    _txtAfter.$Label.string = `Lv.${unit.level}`;
  }

  _onBtnOkTouchEnd(): void {
    // The popup changes nothing in the unit or slot itself and stays open until the callback runs.
    if (this.data) netSyncDataHelper.delSyncHeroByIdAlias(this.data.idAlias, () => this.done());
  }

  /**
   * Runs from the callback of a request, so the popup may have been closed in the meantime.
   */
  @isComponentValid
  private done(): void {
    Event.emit(EventKeyEnum.syncTarget_updateUI);
    this.close();
  }
}

/**
 * For the texts right of the icon. The const assertion keeps align as the literal 'left'; without
 * it the type would widen to string.
 */
const beside = { left: 124, right: 0, align: 'left' } as const;

export default screen(syncTargetDel, [
  popup('ui_notice', { width: 580, height: 320 }, [
    placed('_icon', itemIcon, { left: 4, top: 6 }),
    text('ask', { key: '3_syncTargetDel1', size: 21, bold: true, ...beside, top: 0, height: 52, flow: 'fit' }),
    row('levels', { left: 124, right: 0, top: 54, height: 44, gap: 18, justify: 'start' }, [
      text('_txtBefore', { size: 28, weight: 600, color: color.synced }),
      picture('arrow', 'ui/next', { width: 14, height: 22 }),
      text('_txtAfter', { size: 28, bold: true }),
    ]),
    text('about', {
      key: '3_syncTargetDel2',
      size: 18,
      color: color.dim,
      left: 4,
      right: 4,
      top: 122,
      height: 46,
      flow: 'fit',
      align: 'left',
      valign: 'top',
    }),
    button('_btnCancel', '3_common1', { left: 30, bottom: 0, width: 220 }),
    amberButton('_btnOk', '3_common2', { right: 30, bottom: 0, width: 220 }),
  ]),
]);
