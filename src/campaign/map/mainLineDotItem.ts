/*
 * Shows one stop of the chapter map as passed, current or still ahead, and reacts to a touch on
 * its plate. chapterMap hands it a thread id and a position; show compares the id with the
 * player's focus, picks a look and fills the town, the plate, the icon and the name of what opens
 * there. A touch sends the position back as an event, from which the map marks the stop, and may
 * open the details. The focus is not kept here, so the map calls updateUI after the player has
 * moved.
 */
import type { Node } from '../../engine/node/Node';
import type { TouchEvent } from '../../engine/touch/TouchEvent';
import { Button } from '../../engine/ui/Button';
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { color, type FrameName } from '../../foundation/layout/look';
import { box, dressFrame, framed, has, picture, row, text, whole, widget } from '../../foundation/layout/pieces';
import { openPopup } from '../../foundation/loader/openPopup';
import { DataThor } from '../../foundation/ui/DataThor';
import { eventIcon } from '../events/eventPictures';
import { playedSlot } from '../events/eventSlots';
import { mainLineHelper } from '../state/mainLineHelper';

/**
 * Completed with the thread id and _asleep or _lit.
 */
const townPicture = 'mainScene/img/mainLinePrefab/town_';
/**
 * Has to equal the key under which campaignPrefabs lists this popup.
 */
const detail = 'mainScene/prefabs/mainLinePrefab/mainLineEventDetailPrefab';
/** A finger that goes further looks around on the map. */
const mostDrift = 7;

interface Look {
  frame: FrameName;
  ink: string;
  /** The town's scale, and how far below its middle the plate stands. */
  scale: number;
  plateY: number;
}
const looks: Record<'passed' | 'here' | 'ahead', Look> = {
  passed: { frame: 'ui/panelOn', ink: color.text, scale: 0.74, plateY: -54 },
  here: { frame: 'ui/buttonMain', ink: color.onAmber, scale: 0.98, plateY: -74 },
  ahead: { frame: 'ui/panel', ink: color.dim, scale: 0.74, plateY: -54 },
};

interface DotData {
  threadId: number;
  /** Its position in the chapter, from 0. */
  position: number;
}

/** A stop of the chapter: a town that wakes as the player passes, and a plate with its number. */
export class mainLineDotItem extends DataThor<DotData> {
  /**
   * -1 before there is data, which can't be confused with a real position.
   */
  getDataByIndex(): number {
    return this.data?.position ?? -1;
  }

  get threadId(): number {
    return this.data?.threadId ?? 0;
  }

  protected override show({ threadId }: DotData): void {
    const { MainLineManager, Config, Loader, mainLineData } = AppMain.Invoke;
    const focus = mainLineData.getFocus().threadId;
    // The story's last stop stays the current one when it is over.
    const isOver = !mainLineData.getBackChapterState() && mainLineHelper.getMainLineChapterMaxInfos();
    // isOver is tested first: the last stop still equals the focus and would otherwise stay
    // current. With a focus of 7 in a running story, thread 6 is passed, 7 is here and 8 is ahead.
    const state = focus > threadId || isOver ? 'passed' : focus === threadId ? 'here' : 'ahead';
    const { frame, ink, scale, plateY } = looks[state];
    const { _img_town, _img_plate, _img_chapterDot_bg, _txt_chapterDot, _txt_chapterUnlockName } = this.$ui;
    const { _img_event_icon, _img_chapterDot_check } = this.$ui;
    const asleep = state === 'ahead';
    Loader.loadSpriteFrame(`${townPicture}${threadId}_${asleep ? 'asleep' : 'lit'}`, _img_town.$Sprite);
    // The lift shrinks with the picture, 29.4 units at 0.98 and 22.2 at 0.74, so the landmark's
    // foot stays in place.
    Object.assign(_img_town, { scale, y: 30 * scale });
    dressFrame(_img_plate, frame);
    _img_chapterDot_bg.y = plateY;
    // Below its plate the next town may stand before it.
    _txt_chapterUnlockName.y = plateY + 30;

    const [chapter, lev] = MainLineManager.GetChapterLev(threadId)!;
    _txt_chapterDot.$i18nLabel.init('6_mainLine_10038', MainLineManager.numberInText(chapter, lev));
    _txt_chapterDot.$Label.color = ink;
    _img_chapterDot_check.active = state === 'passed';
    _img_event_icon.active = state !== 'here';
    _img_event_icon.$Sprite.color = asleep ? '#7b7b7b' : '#ffffff';
    // The event met shows once the stop is passed; a stop ahead gets the icon for 0, and on the
    // current one the icon is hidden.
    Loader.loadSpriteFrame(eventIcon(state === 'passed' ? shownEvent(threadId) : 0), _img_event_icon.$Sprite);
    // Chapter 2 and level 5 give chapters=2|5, the form looked up in the condition column. Without
    // a match the name is left empty.
    const place = `chapters=${chapter}|${lev}`;
    const opens = Config.getRowAttr('system_open_prin_show', 'condition', place, 'sys_name', true);
    _txt_chapterUnlockName.$i18nLabel.init(opens ?? '');
  }

  select(isOn: boolean): void {
    this.$ui._img_chapterDot_sel.active = isOn;
  }

  _onImg_chapterDot_bgTouchEnd(_: Node, { distance }: TouchEvent): void {
    if (distance > mostDrift) return;
    Event.emit(EventKeyEnum.MAINLINEUPDATEMAPSELECT, 'updateChapterNodeSelect', this.getDataByIndex());
    // The stop is marked in any case, but its details stay closed in the back chapter state.
    if (!AppMain.Invoke.mainLineData.getBackChapterState()) openPopup(detail, this.threadId);
  }
}

/** The event by which the player got past a thread; of a war front, what had taken its place. */
function shownEvent(threadId: number): number {
  const { Config, MainLineManager, mainLineData } = AppMain.Invoke;
  const slot = playedSlot(threadId);
  // Without a played slot the event is 0.
  const event = slot ? MainLineManager.GetEvent(threadId, slot) : 0;
  const gaveWay =
    Config.getRowAttr('prcipal_event', 'event_id', event, 'event_type', true) ===
    MainLineManager.setting('wave_replace_event');
  // When the planned event is of the type that gets replaced, the random event of the same slot is
  // returned; if there is none, the planned one stands.
  return (gaveWay && mainLineData.getRandomEvents(threadId)[slot]) || event;
}

/** Its middle is the foot of the town's landmark. */
export default widget(mainLineDotItem, 0, 0, [
  picture('_img_chapterDot_sel', 'mainScene/img/mainLinePrefab/img_chapterDot_sel', { width: 290, height: 180 }),
  picture('_img_town', '', { width: 260, height: 220 }),
  box('_img_chapterDot_bg', { width: 148, height: 50, with: has(Button) }, [
    framed('_img_plate', 'ui/panel', { width: 140, height: 36 }, [
      row('face', { ...whole, gap: 5, justify: 'center' }, [
        picture('_img_event_icon', '', { width: 24, height: 24 }),
        text('_txt_chapterDot', { size: 19, bold: true }),
        picture('_img_chapterDot_check', 'ui/check', { width: 16, height: 16 }),
      ]),
    ]),
  ]),
  text('_txt_chapterUnlockName', {
    size: 16,
    weight: 600,
    width: 190,
    align: 'center',
    color: color.amber,
    outline: 3,
  }),
]);
