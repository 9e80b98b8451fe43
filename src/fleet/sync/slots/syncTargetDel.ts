import { AppMain } from '../../../foundation/AppMain';
import { EventKeyEnum } from '../../../foundation/EventKeyEnum';
import { Event } from '../../../foundation/EventManager';
import { DataThor } from '../../../foundation/ui/DataThor';
import { isComponentValid } from '../../../foundation/ui/GameDecorator';
import { netSyncDataHelper } from '../netSyncDataHelper';

/** Asks before a unit leaves its slot, and shows the level that it goes back to. */
export class syncTargetDel extends DataThor<{ idAlias: string }> {
  static override readonly className: string = 'syncTargetDel';

  protected override show({ idAlias }: { idAlias: string }): void {
    const { _icon, _txtBefore, _txtAfter } = this.$ui;
    const unit = AppMain.Invoke.heroData.getMap(true)[idAlias];
    if (!unit) return;
    _icon.$itemIconPrefab.setData({ id: unit.id, idAlias });
    _txtBefore.$Label.string = `Lv.${unit.syncLevel}`;
    _txtAfter.$Label.string = `Lv.${unit.level}`;
  }

  _onBtnOkTouchEnd(): void {
    if (this.data) netSyncDataHelper.delSyncHeroByIdAlias(this.data.idAlias, () => this.done());
  }

  @isComponentValid
  private done(): void {
    Event.emit(EventKeyEnum.syncTarget_updateUI);
    this.close();
  }
}
