/*
 * Shows one event of a thread as a row and reports a tap on it by slot number. The row doesn't
 * light itself up on a tap: it emits an event, and the panel that holds the rows answers by
 * calling select on each of them. Rows of a passed thread, and rows that are there to be looked
 * at, send nothing.
 */
import { tween } from '../../engine/time/Tween';
import { Button } from '../../engine/ui/Button';
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { color } from '../../foundation/layout/look';
import { dressFrame, framed, has, picture, placed, text, whole, widget } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import { eventIcon, eventPicture } from './eventPictures';
import { previewOf } from './eventPreview';
import type { EventSlotEntry } from './eventSlots';
import preview from './mainLineEventResItem';

/** One event of a thread: who or what it is about, and what it brings. */
export class mainLineEventItem extends DataThor<EventSlotEntry> {
  /**
   * The slot number within the thread, not the place among the rows; 0 before there is data.
   */
  getDataByIndex(): number {
    return this.data?.indexPos ?? 0;
  }

  protected override show(entry: EventSlotEntry): void {
    const { eventId, eventPos, indexPos, isNoClick, selEventId, normalSel } = entry;
    const { _img_frame, _img_plot, _img_icon, _txt_name, _txt_tips, _played, _preview } = this.$ui;
    const { Config, Loader } = AppMain.Invoke;
    // An event without a table row still shows, with empty name and tip.
    const row = Config.get('prcipal_event')?.getRowFromColName('event_id', eventId);
    Loader.loadSpriteFrame(eventPicture(eventId), _img_plot.$Sprite);
    Loader.loadSpriteFrame(eventIcon(eventId), _img_icon.$Sprite);
    _txt_name.$i18nLabel.init(row?.event_desc ?? '');
    _txt_tips.$i18nLabel.init(row?.event_tips_desc ?? '');
    // Rows to look at compare event ids, because their eventPos is 0; the others compare the
    // played slot with their own.
    _played.active = isNoClick ? eventId === selEventId : eventPos === indexPos;
    _preview.$mainLineEventResItem.setData(previewOf(entry));
    _img_frame.$Button.enabled = this.isOpen;
    // The test for 0 keeps an unplayed thread, where eventPos is 0, from counting as a match.
    this.select(normalSel || (eventPos !== 0 && eventPos === indexPos));
    if (entry.isChoice) this.invite();
  }

  /** The rows light up one after the other. */
  private invite(): void {
    // Slot 1 starts after 0.35, slot 2 after 0.5 and slot 3 after 0.65, so each lights up while
    // the one before it is still fading.
    const light = tween(this.$ui._light).delay(0.2 + 0.15 * this.getDataByIndex());
    light.to(0.2, { opacity: 255 }).to(0.5, { opacity: 0 }).start();
  }

  /**
   * Changes looks only, so the panel can call it on all rows after each choice.
   */
  select(isOn: boolean): void {
    const { _img_frame, _txt_name } = this.$ui;
    dressFrame(_img_frame, isOn ? 'ui/panelOn' : 'ui/row');
    _txt_name.$Label.color = isOn ? color.cyan : color.text;
  }

  _onImg_frameTouchEnd(): void {
    if (this.isOpen) Event.emit(EventKeyEnum.MAINLINEEVENTSELECT, 'updateMainEventSelect', this.getDataByIndex());
  }

  /** A passed stop only tells what was played there. */
  private get isOpen(): boolean {
    // An eventPos other than 0 means that the thread was passed by that slot.
    return this.data !== null && !this.data.eventPos && !this.data.isNoClick;
  }
}

/**
 * The name begins 6 after the small icon and ends at 322, just before the check mark at 330.
 */
export default widget(mainLineEventItem, 362, 108, [
  framed('_img_frame', 'ui/row', { ...whole, with: has(Button) }, [
    framed('_light', 'ui/panelOn', { ...whole, opacity: 0 }),
    picture('_img_plot', '', { left: 12, width: 76, height: 84 }),
    picture('_img_icon', '', { left: 98, top: 8, width: 24, height: 24 }),
    text('_txt_name', { left: 128, top: 8, width: 194, size: 20, bold: true }),
    text('_txt_tips', { left: 98, top: 32, width: 254, size: 16, color: color.dim }),
    placed('_preview', preview, { left: 98, bottom: 4 }),
    picture('_played', 'ui/check', { right: 12, top: 10, width: 20, height: 20, active: false }),
  ]),
]);

/**
 * Adds the name to the component types; the event panel reaches the row as
 * node.$mainLineEventItem.
 */
declare module '../../engine/node/Component' {
  interface ComponentNames {
    mainLineEventItem: mainLineEventItem;
  }
}
