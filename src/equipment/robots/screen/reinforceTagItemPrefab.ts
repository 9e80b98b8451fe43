/*
 * Draws one robot as a row of the list and reports taps on it. The list hands over the robot
 * together with its index and a callback; the row keeps these two and gives them back with the
 * robot when it is touched. Drawing reads the entry and asks reinforceHelper whether a dot is due,
 * but changes neither.
 */
import { Button } from '../../../engine/ui/Button';
import { AppMain } from '../../../foundation/AppMain';
import { redDot } from '../../../foundation/layout/controls';
import { color } from '../../../foundation/layout/look';
import { box, clipped, framed, has, picture, placed, text, whole, widget } from '../../../foundation/layout/pieces';
import { GrayTool } from '../../../foundation/tools/GrayTool';
import { DataThor } from '../../../foundation/ui/DataThor';
import { starRow } from '../../../units/pieces/starRow';
import { type RobotEntry, reinforceHelper } from '../reinforceHelper';

type OnRobotTap = (robot: RobotEntry, index: number) => void;

/** A type of robot in the list: who it is, how far it has come, and whether something can be done for it. */
export class reinforceTagItemPrefab extends DataThor<RobotEntry> {
  private index = 0;
  private onTap: OnRobotTap | undefined;

  /**
   * The parameters follow what the list passes to its cells; the array of all entries isn't needed
   * here. Without a callback a tap does nothing.
   */
  override setData(robot: RobotEntry, index = 0, _all: unknown[] = [], onTap?: OnRobotTap): void {
    this.index = index;
    this.onTap = onTap;
    super.setData(robot);
  }

  /**
   * Sets each state both ways, on and off, because the same row is drawn again after every change
   * and may get another robot.
   */
  protected override show(robot: RobotEntry): void {
    const { id, star, lev, levMax, unlock, line, select } = robot;
    const { Bag, Card, Loader } = AppMain.Invoke;
    const { $ui } = this;
    $ui._heroName.$i18nLabel.init(Card.GetNameById(id));
    $ui._heroName.$Label.color = Bag.GetColorValueById(id);
    $ui._starsPrefab.$starsPrefab.setStar(star);
    Loader.loadSpriteFrame(`mainScene/img/carrierPic/reinforce/${line.quality}`, $ui._sp.$Sprite);
    Loader.loadSpriteFrame(`mainScene/img/reinforce/smallImg/S_${id}`, $ui._head.$Sprite);
    GrayTool.grayNode($ui._head, !unlock);
    $ui._head.opacity = unlock ? 255 : 130;
    $ui._lock.active = !unlock;
    // Hidden for a locked robot, whose lock sits in the same corner, and for one at level 0 with
    // levMax set. Level 0 without levMax still shows +0.
    $ui._addNum.active = unlock && !(levMax && lev === 0);
    $ui._addNum.$Label.string = `+${lev}`;
    $ui._kuang.active = select;
    $ui._redNode.active = reinforceHelper.hasDot(robot);
  }

  _onTouchEnd(): void {
    // A row that hasn't been given a robot yet has nothing to report.
    if (this.data) this.onTap?.(this.data, this.index);
  }
}

/**
 * Frame, lock and dot start hidden, so a row shows none of them before its first data.
 */
export default widget(
  reinforceTagItemPrefab,
  236,
  93,
  [
    framed('ground', 'ui/row', whole),
    framed('_kuang', 'ui/panelOn', { ...whole, active: false }),
    clipped('_layer', { left: 2, right: 2, top: 2, bottom: 2 }, [
      picture('_sp', '', whole),
      picture('_head', '', { right: -12, top: 0, width: 124, height: 90 }),
    ]),
    text('_heroName', { size: 19, bold: true, left: 16, top: 12, width: 150, outline: 3 }),
    placed('_starsPrefab', starRow(18), { left: 13, top: 38 }),
    text('_addNum', { size: 19, weight: 600, color: color.cyan, left: 16, bottom: 8, width: 60, outline: 3 }),
    box('_lock', { left: 14, bottom: 9, width: 20, height: 24, active: false }, [
      picture('icon', 'ui/lock', { width: 18, height: 21 }),
    ]),
    box('_redNode', { right: 0, top: 0, width: 16, height: 16, active: false }, [redDot({ active: true })]),
  ],
  { with: has(Button) },
);
