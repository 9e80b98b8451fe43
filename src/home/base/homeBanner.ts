/*
 * Filters the banner table down to the rows that are on, builds a slide and a dot for each, and
 * turns the slides on a timer. Updating clears the old slides and leaves the new ones to a delayed
 * build. The loop's select event then keeps label and dots in step with the front slide, or
 * follows a tapped slide to its target. activityMainData links these steps: a page number is an
 * index into it.
 */
import { ActivityHelper } from '../../activity/ActivityHelper';
import { ActivityType } from '../../activity/activities';
import { JumpManager } from '../../data/jumps/JumpManager';
import { UnlockManager } from '../../data/unlocks/UnlockManager';
import { AppMain } from '../../foundation/AppMain';
import { rowsOf, type TableRow } from '../../foundation/config/Tables';
import { picture } from '../../foundation/layout/pieces';
import { Thor } from '../../foundation/ui/Thor';
import type { SCROLL_END } from '../../foundation/widgets/lists/ScrollViewLoop';
import type { ActivityInfo } from '../../net/protocol';

const bannerPictures = 'mainScene/img/basePrefab/';
const turnSeconds = 5;
const buildDelay = 0.5;

/** What is on now, as slides that turn by themselves. Its frame stays hidden until something shows it. */
export class homeBanner extends Thor {
  /** The rows of the table "activity_main_show" behind the slides. */
  activityMainData: TableRow<'activity_main_show'>[] = [];

  /** The slides are built anew only when their number has changed. */
  updateActivityMainPageView(): void {
    const rows = rowsOf(AppMain.Invoke.Config, 'activity_main_show').filter(isOn);
    // Comes before the length check, so every update hides the frame, even one that keeps the
    // slides.
    this.$ui._btnActive.active = false;
    if (rows.length === this.activityMainData.length) return;
    this.activityMainData = rows;
    this.$ui._pageView.$ScrollViewLoop.content.destroyAllChildren();
    this.$ui._node_dotList.destroyAllChildren();
    // The build reads activityMainData when it runs, not when it is scheduled.
    this.scheduleOnce(this.build, buildDelay);
  }

  playActivityMainPageView(): void {
    this.schedule(this.turn, turnSeconds);
  }

  /** A slide has come to the front, or the one there was tapped. */
  scrollToPageView(page: number, moved: boolean, _event: typeof SCROLL_END): void {
    // A page without a row, as when the list has just become shorter, is ignored.
    const row = this.activityMainData[page];
    if (!row) return;
    if (moved) {
      this.$ui._txt_label.$i18nLabel.init(row.desc);
      this.$ui._node_dotList.$TVRPageViewIndicator.current = page;
      return;
    }
    const unlock = row.system_open_id;
    if (isOpen(unlock)) JumpManager.jump(row.jump_id);
    else UnlockManager.getInstance().showUnlockTips(unlock);
  }

  private build(): void {
    const { _pageView, _node_dotList, _txt_label } = this.$ui;
    const pages = _pageView.$ScrollViewLoop;
    for (const row of this.activityMainData) {
      const slide = picture('slide', bannerPictures + row.pic, {
        width: _pageView.width,
        height: _pageView.height,
      });
      pages.content.addChild(slide());
    }
    _node_dotList.$TVRPageViewIndicator.setPages(this.activityMainData.length);
    pages.startLoop();
    // With no rows there is no first description to show; the dots have already been set to zero.
    if (!this.activityMainData.length) return;
    _txt_label.$i18nLabel.init(this.activityMainData[0].desc);
    // The handler outlives a rebuild, so it is added only once; a second one would make a single
    // tap jump twice.
    if (!pages.selectEvents.length) pages.selectEvents.push((...event) => this.scrollToPageView(...event));
  }

  private turn(): void {
    // A hidden frame or a single slide stays where it is.
    if (this.$ui._btnActive.active && this.activityMainData.length > 1) {
      this.$ui._pageView.$ScrollViewLoop.scrollToRight();
    }
  }
}

/**
 * An id of 0 means that no unlock is needed.
 */
const isOpen = (unlock: number) => !unlock || UnlockManager.getInstance().isUnlockByCfgId(unlock);

/**
 * The unlock comes first. A row without an event type is then on; one with a type needs an enabled
 * activity of that type, and a non-zero event_param narrows this to a matching pool.
 */
function isOn(row: TableRow<'activity_main_show'>): boolean {
  const type = row.event_type;
  const pool = row.event_param;
  if (!isOpen(row.system_open_id)) return false;
  return !type || Boolean(ActivityHelper.getEnableActivityByType(type, (activity) => !pool || builds(activity, pool)));
}

/**
 * Only the two build types can match: with event_param 5, an enabled limitBuild activity counts if
 * its dataList.sum is 5, and activities of other types never do.
 */
const builds = ({ type, dataList }: ActivityInfo, pool: number) =>
  (type === ActivityType.limitBuild || type === ActivityType.wishBuild) && dataList.sum === pool;
