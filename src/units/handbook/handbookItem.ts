import { ReminderProfessionType } from '../../data/ReminderProfessionType';
import { AppMain } from '../../foundation/AppMain';
import type { TableRow } from '../../foundation/config/Tables';
import { DataThor } from '../../foundation/ui/DataThor';
import { HandBookState } from '../handbookData';
import { openUnitPage } from './openUnitPage';

export interface HandbookEntry {
  config: TableRow<'heroIndex'>;
  /** Its place in the handbook's list, for entries from there. */
  index?: number;
}

const preload = '$bundleRes/public/preload/';

/** A type of unit in the handbook: dark until it was owned once, marked while its reward waits. */
export class handbookItem extends DataThor<HandbookEntry> {
  static override readonly className: string = 'handbookItem';

  protected override show({ config }: HandbookEntry): void {
    const { Card, Loader, handbookData } = AppMain.Invoke;
    const { _card, _txt_name, _race, _img_bg, _img_icon, _foot, _img_card_mask, _img_heroNew } = this.$ui;
    const id = config.getValFromColName('id');
    const quality = Card.GetHeroColoreByStar(Card.GetStarById(id));
    _txt_name.$i18nLabel.init(Card.GetNameById(id));
    Loader.loadSpriteFrame(`${preload}race/${Card.GetRaceById(id)}`, _race.$Sprite);
    Loader.loadSpriteFrame(`${preload}cardMin/img_color_min_${quality}`, _img_bg.$Sprite);
    Loader.loadSpriteFrame(`$bundleRes/public/heroBustMin/${Card.GetIconById(id)}`, _img_icon.$Sprite);
    Loader.loadSpriteFrame(`ui/unit/cardFoot${quality}`, _foot.$Sprite);
    const state = handbookData.getHandBookState(id);
    _img_card_mask.active = state === HandBookState.neverOwned;
    _img_heroNew.active = state === HandBookState.rewardWaits;
    _card.$Reminder.refreshReminder(ReminderProfessionType.HANDBOOKPREFABBYNEWHEROID, id);
  }

  _onCardTouchEnd(): void {
    if (this.data) openUnitPage(this.data);
  }
}
