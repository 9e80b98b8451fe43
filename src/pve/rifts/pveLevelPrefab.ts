/*
 * Fills an area's card and answers a touch on it. Much of this turns on `barrier`: while it gives
 * a line, the picture is darkened, that line stands in place of the track, and a touch shows it as
 * a tooltip. Without one, a touch emits PVEST_CLICK_ITEM with the area's id and leaves the rest to
 * the listeners. `open` is a separate matter, which marks the card by its frame, the colour of its
 * number and the caption below.
 */
import { Button } from '../../engine/ui/Button';
import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { color } from '../../foundation/layout/look';
import { dressFrame, framed, has, picture, placed, row, text, widget } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import type { Line } from '../../home/items/rewards/claimRow';
import { pveSpaceTimeHelper, type SpaceTimeChapter } from './pveSpaceTimeHelper';
import { starTrack } from './pveStarRewardLayerPrefab';
import { starsOfChapter } from './riftRules';
import { postcard } from './splinters';

/** An area as a postcard of three of its days, with its boxes on it. A shut one tells what it waits for. */
export class pveLevelPrefab extends DataThor<SpaceTimeChapter> {
  protected override show(chapter: SpaceTimeChapter): void {
    const { chapter_id: id, star, open } = chapter;
    const { _card, _picture, _labNumber, _labStars, _labName, _track, _labLocked, _labHere } = this.$ui;
    // The getter asks the helper at each access, so one answer is kept for all parts of the card.
    const { barrier } = this;
    AppMain.Invoke.Loader.loadSpriteFrame(`ui/rift/card${id}`, _picture.$Sprite);
    _picture.$Sprite.color = barrier ? '#5a5a6c' : '#ffffff';
    dressFrame(_card, open ? 'ui/panelOn' : 'ui/panel');
    // At least two digits: 3 becomes 03, and 12 stays as it is.
    _labNumber.$Label.string = String(id).padStart(2, '0');
    _labNumber.$Label.color = open ? color.cyan : color.text;
    _labStars.$Label.string = `${star}/${starsOfChapter}`;
    // The area's name is read from the first of its boxes, so an area without boxes can't be
    // shown.
    _labName.$i18nLabel.init(pveSpaceTimeHelper.boxesOf(id)[0].name);
    _track.active = !barrier;
    // A barred card leaves the track alone; hidden, it keeps whatever it was last given.
    if (!barrier) _track.$pveStarRewardLayerPrefab.setData(chapter);
    _labLocked.active = Boolean(barrier);
    if (barrier) _labLocked.$i18nLabel.init(...barrier);
    _labHere.active = open;
  }

  /**
   * An area is barred exactly as its first level is; undefined means that it can be entered.
   */
  private get barrier(): Line | undefined {
    return pveSpaceTimeHelper.barrier(pveSpaceTimeHelper.level(this.content.chapter_id, 1));
  }

  _onTouchEnd(): void {
    // Asked again at the touch instead of being remembered from show(), so a barrier that has
    // fallen since then no longer holds the player back, even if the card is still drawn as
    // locked.
    const { barrier } = this;
    if (barrier) TooltipText.i18nShow(...barrier);
    else Event.emit(EventKeyEnum.PVEST_CLICK_ITEM, { chapterId: this.content.chapter_id });
  }
}

export default widget(
  pveLevelPrefab,
  postcard.width + 4,
  552,
  [
    framed('_card', 'ui/panel', { top: 0, left: 0, right: 0, height: 520 }, [
      picture('_picture', '', { top: 2, ...postcard }),
      text('_labNumber', { left: 18, top: postcard.height - 60, height: 58, size: 50, bold: true, outline: 5 }),
      row('stars', { right: 16, top: postcard.height - 46, width: 160, height: 34, gap: 8, justify: 'end' }, [
        picture('star', '$bundleRes/public/preload/star1/da', { width: 30, height: 30 }),
        text('_labStars', { size: 26, bold: true, outline: 5 }),
      ]),
      text('_labName', { left: 18, right: 16, top: postcard.height + 14, size: 21, bold: true }),
      placed('_track', starTrack(298), { left: 18, bottom: 8 }),
      text('_labLocked', { left: 18, right: 16, bottom: 56, size: 18, align: 'center', color: color.dim }),
    ]),
    text('_labHere', {
      key: 'rift_here',
      bottom: 0,
      left: 0,
      right: 0,
      size: 18,
      weight: 600,
      align: 'center',
      color: color.cyan,
    }),
  ],
  { with: has(Button) },
);
