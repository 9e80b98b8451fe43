/*
 * Draws one type of unit as a card and opens its page on a touch. The pictures and the name are
 * looked up by the type's id, while the cover and the mark follow from the state in handbookData.
 * Both compare with that one state, so they never show together, and a claimed type has neither.
 */
import { ReminderProfessionType } from '../../data/reminders/ReminderProfessionType';
import { AppMain } from '../../foundation/AppMain';
import type { TableRow } from '../../foundation/config/Tables';
import { dottedButton, redDot, tag } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, fill, framed, picture, text, whole, widget } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import { HandBookState } from './handbookData';
import { openUnitPage } from './openUnitPage';

/**
 * Passed from the card to the unit's page, where an entry without an index gets no arrows to its
 * neighbours.
 */
export interface HandbookEntry {
  config: TableRow<'heroIndex'>;
  /** Its place in the handbook's list, for entries from there. */
  index?: number;
}

const preload = '$bundleRes/public/preload/';

/** A type of unit in the handbook: dark until it was owned once, marked while its reward waits. */
export class handbookItem extends DataThor<HandbookEntry> {
  protected override show({ config }: HandbookEntry): void {
    const { Card, Loader, handbookData } = AppMain.Invoke;
    const { _card, _txt_name, _race, _img_bg, _img_icon, _foot, _img_card_mask, _img_heroNew } = this.$ui;
    const id = config.id;
    // The quality comes from the type's own star and chooses ground and foot together: 3 loads
    // img_color_min_3 and cardFoot3.
    const quality = Card.GetHeroColoreByStar(Card.GetStarById(id));
    _txt_name.$i18nLabel.init(Card.GetNameById(id));
    Loader.loadSpriteFrame(`${preload}race/${Card.GetRaceById(id)}`, _race.$Sprite);
    Loader.loadSpriteFrame(`${preload}cardMin/img_color_min_${quality}`, _img_bg.$Sprite);
    Loader.loadSpriteFrame(`$bundleRes/public/heroBustMin/${Card.GetIconById(id)}`, _img_icon.$Sprite);
    Loader.loadSpriteFrame(`ui/unit/cardFoot${quality}`, _foot.$Sprite);
    const state = handbookData.getHandBookState(id);
    // Both are set on each show, so a card that gets another entry keeps nothing of the last one.
    _img_card_mask.active = state === HandBookState.neverOwned;
    _img_heroNew.active = state === HandBookState.rewardWaits;
    // The dot also asks whether the handbook is unlocked, which the mark above doesn't, so the
    // mark can appear without the dot.
    _card.$Reminder.refreshReminder(ReminderProfessionType.HANDBOOKPREFABBYNEWHEROID, id);
  }

  _onCardTouchEnd(): void {
    if (this.data) openUnitPage(this.data);
  }
}

/**
 * Cover and tag start inactive, so neither appears before show has read the state.
 */
export default widget(handbookItem, 162, 216, [
  box(
    '_card',
    {
      width: 150,
      height: 204,
      with: dottedButton,
    },
    [
      framed('base', 'ui/panel', whole),
      picture('_img_bg', '', whole),
      picture('_img_icon', '', { top: 2, width: 146, height: 182 }),
      picture('_foot', '', whole),
      picture('_race', '', { left: 7, top: 8, width: 32, height: 32 }),
      text('_txt_name', { size: 18, bold: true, left: 8, right: 8, bottom: 10, align: 'center' }),
      fill('_img_card_mask', color.ink, { ...whole, opacity: 170, active: false }),
      tag('_img_heroNew', 'ui_new', { right: 4, top: 6, width: 52, height: 24, active: false }),
      redDot({ right: -5, top: -5 }),
    ],
  ),
]);
