import { tween } from '../../engine/time/Tween';
import { Button } from '../../engine/ui/Button';
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { GuideNodeEnum } from '../../foundation/guide/GuideNodeEnum';
import { GuideNodeMgr } from '../../foundation/guide/GuideNodeMgr';
import { color } from '../../foundation/layout/look';
import {
  box,
  column,
  dressFrame,
  framed,
  has,
  picture,
  placed,
  text,
  whole,
  widget,
} from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import { conditionsOf } from './eventConditions';
import { previewOf } from './eventPreview';
import type { EventSlotEntry } from './eventSlots';
import preview from './mainLineEventResItem';

const pictures = '$bundleRes/public/img/mainLine/';

/** One event of a thread: who or what it is about, and what it brings. */
export class mainLineEventItem extends DataThor<EventSlotEntry> {
  getDataByIndex(): number {
    return this.data?.indexPos ?? 0;
  }

  protected override show(entry: EventSlotEntry): void {
    const { eventId, eventPos, indexPos, isNoClick, selEventId, normalSel } = entry;
    const { _img_plot, _txt_name, _txt_tips, _played, _preview } = this.$ui;
    const row = AppMain.Invoke.Config.get('prcipal_event')?.getRowFromColName('event_id', eventId);
    const picture = row?.event_pic || 'img_event_icon0';
    AppMain.Invoke.Loader.loadSpriteFrame(pictures + picture, _img_plot.$Sprite);
    _txt_name.$i18nLabel.init(row?.event_desc ?? '');
    _txt_tips.$i18nLabel.init(row?.event_tips_desc ?? '');
    _played.active = isNoClick ? eventId === selEventId : eventPos === indexPos;
    this.showWhatItNeeds(entry);
    _preview.$mainLineEventResItem.setData(previewOf(entry));
    this.select(normalSel || (eventPos !== 0 && eventPos === indexPos));
    if (entry.isChoice) this.invite();
  }

  /** The rows light up one after the other. */
  private invite(): void {
    const light = tween(this.$ui._light).delay(0.2 + 0.15 * this.getDataByIndex());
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
    if (missing.some(({ isRenown }) => isRenown)) GuideNodeMgr.addGuideNodeMap(GuideNodeEnum.closedByRenown, _closed);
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

export default widget(mainLineEventItem, 362, 108, [
  framed('_img_frame', 'ui/row', { ...whole, with: has(Button) }, [
    framed('_light', 'ui/panelOn', { ...whole, opacity: 0 }),
    picture('_img_plot', '', { left: 12, width: 76, height: 84 }),
    text('_txt_name', { left: 98, top: 8, width: 220, size: 20, bold: true }),
    text('_txt_tips', { left: 98, top: 32, width: 254, size: 16, color: color.dim }),
    placed('_preview', preview, { left: 98, bottom: 4 }),
    box('_closed', { left: 98, right: 12, bottom: 8, height: 40, active: false }, [
      picture('lock', 'ui/lock', { left: 0, width: 18, height: 18, color: color.dim }),
      column('needs', { left: 26, right: 0, top: 0, bottom: 0, gap: 2, align: 'start', justify: 'center' }, [
        text('_txt_needs0', { size: 16, color: color.dim }),
        text('_txt_needs1', { size: 16, color: color.dim }),
      ]),
    ]),
    picture('_played', 'ui/check', { right: 12, top: 10, width: 20, height: 20, active: false }),
  ]),
]);

declare module '../../engine/node/Component' {
  interface ComponentNames {
    mainLineEventItem: mainLineEventItem;
  }
}
