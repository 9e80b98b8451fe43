/*
 * Draws a campaign task with its first reward and its state, and claims rewards on a touch. show
 * asks taskData three separate questions, whether the task is reached, can be claimed or has been
 * claimed, and leaves the picture to showReward, which reads the item's row. The touch works on
 * the whole list from MainLineManager, not on this card alone, and falls back to the item's
 * details when nothing can be claimed.
 */
import { claimTasks } from '../../../activity/tasks/claimTasks';
import { ItemType } from '../../../data/bag/itemKinds';
import { Mask } from '../../../engine/draw/Mask';
import { Button } from '../../../engine/ui/Button';
import { AppMain } from '../../../foundation/AppMain';
import type { TableRow } from '../../../foundation/config/Tables';
import { tag } from '../../../foundation/layout/controls';
import { color } from '../../../foundation/layout/look';
import { box, dressFrame, framed, has, picture, text, whole, widget } from '../../../foundation/layout/pieces';
import { DataThor } from '../../../foundation/ui/DataThor';
import { circle } from '../../../home/items/heads/headPrefab';
import { itemInfoPrefab } from '../../../home/items/info/itemInfoPrefab';

const icons = '$bundleRes/public/itemIcon/';
const heads = '$bundleRes/public/heroHead/';
const units: number[] = [ItemType.unit, ItemType.unitOfStar];

/** A reward along the campaign. One tap claims all that wait; else it tells what the reward is. */
export class mainLineChapterRewardItem extends DataThor<TableRow<'task'>> {
  protected override show(task: TableRow<'task'>): void {
    const { taskData } = AppMain.Invoke;
    const { _img_cell, _txt_desc, _txt_num, _img_claimed, _img_glow, _img_ready } = this.$ui;
    const id = task.id;
    const isReached = taskData.isReachByTaskId(id);
    dressFrame(_img_cell, isReached ? 'ui/panelAmber' : 'ui/cell');
    _img_glow.active = isReached;
    // The same test filters the tasks in _onImg_cellTouchEnd, so a card with this mark is among
    // those that a touch claims.
    _img_ready.active = taskData.isEnableReceiveByTaskId(id);
    _img_claimed.active = taskData.isReceiveByTaskId(id);
    _txt_desc.$i18nLabel.init(task.quest_desc);
    // The card has room for the first reward only. A task must have at least one, or reading its
    // num throws.
    const [reward] = task.reward;
    _txt_num.$i18nLabel.init('6_mainLine_10041', [reward.num]);
    this.showReward(reward.id);
  }

  /** Units and pilots look out of a round frame. */
  private showReward(id: number): void {
    const { _img_reward, _img_head, _img_face } = this.$ui;
    // The id must be in the item table, because the row is used without a check.
    const item = AppMain.Invoke.Config.get('item')!.getRowFromColName('id', id)!;
    const isUnit = units.includes(item.itemType);
    const isSomebody = isUnit || item.itemType === ItemType.pilot;
    _img_head.active = isSomebody;
    _img_reward.active = !isSomebody;
    const picture = isSomebody ? _img_face : _img_reward;
    // A unit takes its picture from heroHead. A pilot goes into the same round frame but takes its
    // picture from itemIcon, as the items shown in _img_reward do.
    AppMain.Invoke.Loader.loadSpriteFrame((isUnit ? heads : icons) + item.img, picture.$Sprite);
  }

  _onImg_cellTouchEnd(): void {
    const { MainLineManager, taskData } = AppMain.Invoke;
    // Takes the tasks of all cards, whichever was touched: if tasks 5 and 6 can be claimed, a
    // touch on the card of task 2 claims both.
    const all = MainLineManager.getMainLineAllTaskType13().map((row) => row.id);
    const ready = all.filter((id) => taskData.isEnableReceiveByTaskId(id));
    if (ready.length) claimTasks(ready);
    else if (this.data) itemInfoPrefab.show({ id: this.data.reward[0].id });
  }
}

export default widget(mainLineChapterRewardItem, 124, 148, [
  framed('_img_cell', 'ui/cell', { ...whole, with: has(Button) }, [
    picture('_img_glow', 'ui/glow', { centerY: 14, width: 120, height: 120, color: color.amber }),
    picture('_img_reward', '', { centerY: 14, width: 80, height: 80 }),
    box('_img_head', { centerY: 14, width: 90, height: 90 }, [
      box('round', { width: 90, height: 90, with: has(Mask, { polygon: circle }) }, [
        picture('_img_face', '', { width: 90, height: 90 }),
      ]),
      picture('frame', 'ui/ring', { width: 106, height: 106 }),
    ]),
    text('_txt_num', { right: 10, top: 8, width: 80, size: 18, bold: true, outline: 3 }),
    text('_txt_desc', { left: 6, right: 6, bottom: 8, size: 17, weight: 600, align: 'center' }),
    picture('_img_claimed', 'ui/check', { centerY: 14, width: 44, height: 44, active: false }),
    tag('_img_ready', '6_mainLine_10020', { left: 10, right: 10, bottom: 32, height: 29, active: false }),
  ]),
]);
