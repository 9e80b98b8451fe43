import { AppMain } from '../../../foundation/AppMain';
import { GrayTool } from '../../../foundation/tools/GrayTool';
import { DataThor } from '../../../foundation/ui/DataThor';
import { type RobotEntry, reinforceHelper } from '../reinforceHelper';

export type OnRobotTap = (robot: RobotEntry, index: number) => void;

/** A type of robot in the list: who it is, how far it has come, and whether something can be done for it. */
export class reinforceTagItemPrefab extends DataThor<RobotEntry> {
  static override readonly className: string = 'reinforceTagItemPrefab';

  private index = 0;
  private onTap: OnRobotTap | undefined;

  override setData(robot: RobotEntry, index = 0, _all: unknown[] = [], onTap?: OnRobotTap): void {
    this.index = index;
    this.onTap = onTap;
    super.setData(robot);
  }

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
    $ui._addNum.active = unlock && !(levMax && lev === 0);
    $ui._addNum.$Label.string = `+${lev}`;
    $ui._kuang.active = select;
    $ui._redNode.active = reinforceHelper.hasDot(robot);
  }

  _onTouchEnd(): void {
    if (this.data) this.onTap?.(this.data, this.index);
  }
}
