import type { Node } from '../../engine/node/Node';
import { tween } from '../../engine/time/Tween';
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { color } from '../../foundation/layout/look';
import { dressFrame } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import { conditionsOf } from './eventConditions';
import { previewOf } from './eventPreview';
import type { EventSlotEntry } from './eventSlots';

const pictures = '$bundleRes/public/img/mainLine/';

/** One event of a thread: who or what it is about, and what it brings. */
export class mainLineEventItem extends DataThor<EventSlotEntry> {
  static override readonly className: string = 'mainLineEventItem';

  getDataByIndex(): number {
    return this.data?.indexPos ?? 0;
  }

  protected override show(entry: EventSlotEntry): void {
    const { eventId, eventPos, indexPos, isNoClick, selEventId, normalSel } = entry;
    const { _img_plot, _txt_name, _txt_tips, _played, _preview } = this.$ui;
    const row = AppMain.Invoke.Config.get('prcipal_event')?.getRowFromColName('event_id', eventId);
    const picture = row?.getValFromColName('event_pic') || 'img_event_icon0';
    AppMain.Invoke.Loader.loadSpriteFrame(pictures + picture, _img_plot.$Sprite);
    _txt_name.$i18nLabel.init(row?.getValFromColName('event_desc') ?? '');
    _txt_tips.$i18nLabel.init(row?.getValFromColName('event_tips_desc') ?? '');
    _played.active = isNoClick ? eventId === selEventId : eventPos === indexPos;
    this.showWhatItNeeds(entry);
    _preview.$mainLineEventResItem.setData(previewOf(entry));
    this.select(normalSel || (eventPos !== 0 && eventPos === indexPos));
    if (entry.isChoice) this.invite();
  }

  /** The rows light up one after the other. */
  private invite(): void {
    const light = tween<Node>(this.$ui._light).delay(0.2 + 0.15 * this.getDataByIndex());
    light.to(0.2, { opacity: 255 }).to(0.5, { opacity: 0 }).start();
  }

  /** An ending that can't be chosen yet stands in the dark, with what it waits for. */
  private showWhatItNeeds({ eventId, isClosed = false }: EventSlotEntry): void {
    const { _preview, _closed, _txt_needs0, _txt_needs1, _img_plot } = this.$ui;
    _preview.active = !isClosed;
    _closed.active = isClosed;
    _img_plot.$Sprite.color = isClosed ? '#56616c' : '#ffffff';
    if (!isClosed) return;
    const missing = conditionsOf(eventId, AppMain.Invoke.MainLineManager).filter(({ isMet }) => !isMet);
    for (const [line, label] of [_txt_needs0, _txt_needs1].entries()) {
      label.active = line < missing.length;
      label.$i18nLabel.init(...(missing[line]?.words ?? ['']));
    }
  }

  select(isOn: boolean): void {
    const { _img_frame, _txt_name } = this.$ui;
    dressFrame(_img_frame, isOn ? 'ui/panelOn' : 'ui/row');
    _txt_name.$Label.color = isOn ? color.cyan : this.data?.isClosed ? color.dim : color.text;
  }

  _onImg_frameTouchEnd(): void {
    if (!this.data || this.data.eventPos || this.data.isNoClick) return;
    Event.emit(EventKeyEnum.MAINLINEEVENTSELECT, 'updateMainEventSelect', this.data.indexPos);
  }
}

declare module '../../engine/node/Component' {
  interface ComponentNames {
    mainLineEventItem: mainLineEventItem;
  }
}
