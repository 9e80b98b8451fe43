/*
 * Shows the gifts of a player's first days as tags, next to the unit that comes next. show reads
 * the table rows, asks openServerSignHelper which were claimed, and turns each row into the data
 * of one tag. A tap on a ready tag comes back through its claim callback, which sends the request
 * and then shows the rewards. The day that was last drawn is kept, so that the screen redraws when
 * a new one begins while it is open.
 */
import { AppMain } from '../../foundation/AppMain';
import { rowsOf } from '../../foundation/config/Tables';
import { button } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, framed, grid, picture, screen, text } from '../../foundation/layout/pieces';
import { day } from '../../foundation/tools/Calendar';
import { TimeTool } from '../../foundation/tools/TimeTool';
import { fillRows } from '../../foundation/widgets/lists/fillRows';
import { getItems } from '../../home/items/rewards/getItems';
import { viewUnit } from '../../units/handbook/openUnitPage';
import { ActivityPanel } from '../ActivityPanel';
import { activityHead } from '../activityHead';
import { openServerSignHelper } from './openServerSignHelper';
import tag, { type SignTag } from './openServerSignItem';

/** The days that bring a unit. */
const unitDays = [2, 8];

/** Eight luggage tags, one for each of the first days; two of them belong to machines. */
export class openServerSign extends ActivityPanel {
  /**
   * The player's day at the last drawing; 0 until show has run.
   */
  private today = 0;

  override start(): void {
    super.start();
    // Redraws when the day differs from the drawn one. show stores the new day, and that stops the
    // check from firing again.
    this.schedule(() => AppMain.Invoke.userData.getCreateUserDays() !== this.today && this.updateUI(), 1);
  }

  private get gifts() {
    return rowsOf(AppMain.Invoke.Config, 'serverSignGift');
  }

  /** The next unit that isn't the player's yet. */
  private get unitDay(): number {
    // With nothing claimed this is 2, after day 2 is claimed it is 8, and with both claimed it
    // stays 8 so the stand is never empty.
    return unitDays.find((one) => !openServerSignHelper.isClaimed(one)) ?? unitDays[1];
  }

  private get unit(): number {
    // The table must have a row for days 2 and 8 whose first reward is the unit; without one this
    // throws.
    return this.gifts.find((row) => row.day === this.unitDay)!.reward[0].id;
  }

  protected override show(): void {
    const { Card, Loader, userData } = AppMain.Invoke;
    // Read once, so all tags of one drawing are measured against the same day.
    this.today = userData.getCreateUserDays();
    const tags = this.gifts.map((row): SignTag => {
      const number = row.day;
      // On day 3 an unclaimed gift of day 1 or 3 is ready, day 4 is ahead with an opening time,
      // and day 5 is ahead with 0. A claimed gift counts as taken before its day is looked at.
      const isDue = this.today >= number;
      return {
        day: number,
        gift: row.reward[0],
        isUnit: unitDays.includes(number),
        state: openServerSignHelper.isClaimed(number) ? 'taken' : isDue ? 'ready' : 'ahead',
        opensAt: number === this.today + 1 ? TimeTool.getNextDayServerRefreshTime() : 0,
        // Holds on to this row's day, so the tag needs to know nothing of the request.
        claim: () => openServerSignHelper.sign(number, (getItemList) => getItems.show({ getItemList })),
      };
    });
    const { _tags, _unit, _labUnit, _labUnitDay } = this.$ui;
    fillRows(_tags, tag, tags);
    Loader.loadSpriteFrame(`$bundleRes/public/heroPicture/${this.unit}`, _unit.$Sprite);
    _labUnit.$i18nLabel.init(Card.GetNameById(this.unit));
    _labUnitDay.$i18nLabel.init('2_halfMoonGift_1', [this.unitDay]);
  }

  /**
   * Counts whole days from the start of the day of creation: with eight rows it falls on the start
   * of the ninth day, whatever the hour the player joined.
   */
  protected override get end(): number {
    const { createTime = 0 } = AppMain.Invoke.userData.getUserInfo();
    return TimeTool.calendar.startOf('day', createTime) + this.gifts.length * day;
  }

  /**
   * Uses the same getter as the picture, so the page that opens belongs to the unit on the stand.
   */
  _onBtnViewTouchEnd(): void {
    viewUnit(this.unit);
  }
}

/**
 * Room for four tags of 154 and three gaps of 12.
 */
const boardWidth = 652;

export default screen(openServerSign, [
  box('standSide', { left: 0, right: boardWidth + 20, top: 0, bottom: 0 }, [
    picture('stand', 'ui/unit/stand', { centerY: -222, width: 420, height: 111 }),
    picture('_unit', '', { centerY: -14, width: 400, height: 475 }),
    framed('name', 'ui/panel', { left: 28, right: 0, bottom: 16, height: 60 }, [
      text('_labUnitDay', { left: 16, width: 76, size: 18, color: color.cyan, weight: 600 }),
      text('_labUnit', { left: 96, right: 118, size: 21, bold: true }),
      button('_btnView', '6_torvik_10019', { right: 6, width: 106, height: 48, size: 18 }),
    ]),
  ]),
  grid('_tags', { right: 16, centerY: -6, width: boardWidth, height: 524, gap: 12, justify: 'center' }),
  ...activityHead(),
]);
