import { AppMain } from '../../foundation/AppMain';
import { DataThor } from '../../foundation/ui/DataThor';
import type { ItemEntry } from '../../net/protocol';

export interface FirstPayCellData {
  drop: ItemEntry;
  /** Claimed. */
  type: boolean;
  text: [key: string, ...params: number[]];
  /** It comes by mail. */
  isMail: boolean;
}

/** A reward of the first top-ups, and when it comes. */
export class firstPayItem extends DataThor<FirstPayCellData> {
  static override readonly className: string = 'firstPayItem';

  protected override show({ drop, type, text: [key, ...params], isMail }: FirstPayCellData): void {
    const { _icon, _labName, _labWhen, _labMail, _tick } = this.$ui;
    _icon.$itemIconPrefab.setData({ ...drop, isClickShowInfo: true });
    _labName.$i18nLabel.init(AppMain.Invoke.Bag.GetNameById(drop.id));
    _labWhen.$i18nLabel.init(key, params);
    _labMail.active = isMail;
    _tick.active = type;
    this.node.opacity = type ? 140 : 255;
  }
}
