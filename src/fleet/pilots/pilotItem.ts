import { ReminderProfessionType } from '../../data/ReminderProfessionType';
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { DataThor } from '../../foundation/ui/DataThor';
import { type PilotRow, pilotHelper } from './pilotHelper';

/** A pilot's card. In the list of the pilot screen a tap chooses it; elsewhere it has no place in that list. */
export class pilotItem extends DataThor<PilotRow> {
  static override readonly className: string = 'pilotItem';

  private index = -1;

  override setData(row: PilotRow, index = -1): void {
    this.index = index;
    super.setData(row);
  }

  protected override show(row: PilotRow): void {
    const { Loader } = AppMain.Invoke;
    const { _card, _chosen, _frame, _bust, _txtName, _stars, _mask, _lock } = this.$ui;
    const id = row.getValFromColName('id');
    const pilot = pilotHelper.getPilotSerDataById(id);
    _chosen.active = this.index >= 0 && this.index === pilotHelper.getPilotByIndex();
    Loader.loadSpriteFrame(`mainScene/img/pilotPrefab/kuang${row.getValFromColName('quality')}`, _frame.$Sprite);
    Loader.loadSpriteFrame(`$bundleRes/public/pilotBustMin/${id}`, _bust.$Sprite);
    _txtName.$i18nLabel.init(row.getValFromColName('name'));
    _stars.$starsPrefab.setStar(pilot?.star ?? 0);
    _mask.active = _lock.active = !pilot;
    if (this.index >= 0) _card.$Reminder.refreshReminder(ReminderProfessionType.PILOTBAG_UPLEVUPSTARUNLOCK, id);
  }

  _onCardTouchEnd(): void {
    if (this.index < 0) return;
    pilotHelper.setPilotByIndex(this.index);
    Event.emit(EventKeyEnum.PILOTBAGSELECT);
  }
}

declare module '../../engine/node/Component' {
  interface ComponentNames {
    pilotItem: pilotItem;
  }
}
