import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { color } from '../../foundation/layout/look';
import { dressFrame } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import type { Line } from '../../home/items/claimRow';
import { pveSpaceTimeHelper, type SpaceTimeChapter } from './pveSpaceTimeHelper';
import { starsOfChapter } from './riftRules';

/** An area in the list of them. A shut one tells what it waits for. */
export class pveLevelPrefab extends DataThor<SpaceTimeChapter> {
  static override readonly className: string = 'pveLevelPrefab';

  protected override show(chapter: SpaceTimeChapter): void {
    const { chapter_id: id, star, open } = chapter;
    const { _card, _picture, _labNumber, _labStars, _labName, _track, _labLocked, _labHere } = this.$ui;
    const { barrier } = this;
    AppMain.Invoke.Loader.loadSpriteFrame(`ui/rift/card${id}`, _picture.$Sprite);
    _picture.$Sprite.color = barrier ? '#5a5a6c' : '#ffffff';
    dressFrame(_card, open ? 'ui/panelOn' : 'ui/panel');
    _labNumber.$Label.string = String(id).padStart(2, '0');
    _labNumber.$Label.color = open ? color.cyan : color.text;
    _labStars.$Label.string = `${star} / ${starsOfChapter}`;
    _labName.$i18nLabel.init(pveSpaceTimeHelper.boxesOf(id)[0].getValFromColName('name'));
    _track.active = !barrier;
    if (!barrier) _track.$pveStarRewardLayerPrefab.setData(chapter);
    _labLocked.active = Boolean(barrier);
    if (barrier) _labLocked.$i18nLabel.init(...barrier);
    _labHere.active = open;
  }

  private get barrier(): Line | undefined {
    return pveSpaceTimeHelper.barrier(pveSpaceTimeHelper.level(this.data!.chapter_id, 1));
  }

  _onTouchEnd(): void {
    const { barrier } = this;
    if (barrier) TooltipText.i18nShow(...barrier);
    else Event.emit(EventKeyEnum.PVEST_CLICK_ITEM, { chapterId: this.data!.chapter_id });
  }
}
