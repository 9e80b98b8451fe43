import { claimTasks } from '../../../activity/tasks/claimTasks';
import { ItemType } from '../../../data/itemKinds';
import { AppMain } from '../../../foundation/AppMain';
import type { TableRow } from '../../../foundation/config/Tables';
import { color } from '../../../foundation/layout/look';
import { dressFrame } from '../../../foundation/layout/pieces';
import { DataThor } from '../../../foundation/ui/DataThor';
import { itemInfoPrefab } from '../../../home/items/itemInfoPrefab';

const icons = '$bundleRes/public/itemIcon/';
const heads = '$bundleRes/public/heroHead/';
const units: number[] = [ItemType.unit, ItemType.unitOfStar];

/** A reward along the campaign. One tap claims all that wait; else it tells what the reward is. */
export class mainLineChapterRewardItem extends DataThor<TableRow<'task'>> {
  static override readonly className: string = 'mainLineChapterRewardItem';

  protected override show(task: TableRow<'task'>): void {
    const { taskData } = AppMain.Invoke;
    const { _img_cell, _txt_desc, _txt_num, _img_claimed, _img_glow, _img_ready } = this.$ui;
    const id = task.getValFromColName('id');
    const [isReady, isClaimed] = [taskData.isEnableReceiveByTaskId(id), taskData.isReceiveByTaskId(id)];
    dressFrame(_img_cell, isReady ? 'ui/panelAmber' : 'ui/cell');
    _img_glow.active = _img_ready.active = isReady;
    _img_claimed.active = isClaimed;
    _txt_desc.$i18nLabel.init(task.getValFromColName('quest_desc'));
    _txt_desc.$Label.color = isClaimed ? color.dim : color.text;
    const [reward] = task.getValFromColName('reward');
    _txt_num.$i18nLabel.init('6_mainLine_10041', [reward.num]);
    this.showReward(reward.id, isClaimed);
  }

  /** Units and pilots look out of a round frame. */
  private showReward(id: number, isClaimed: boolean): void {
    const { _img_reward, _img_head, _img_face } = this.$ui;
    const item = AppMain.Invoke.Config.get('item')!.getRowFromColName('id', id)!;
    const isUnit = units.includes(item.getValFromColName('itemType'));
    const isSomebody = isUnit || item.getValFromColName('itemType') === ItemType.pilot;
    _img_head.active = isSomebody;
    _img_reward.active = !isSomebody;
    const picture = isSomebody ? _img_face : _img_reward;
    picture.opacity = isClaimed ? 90 : 255;
    AppMain.Invoke.Loader.loadSpriteFrame((isUnit ? heads : icons) + item.getValFromColName('img'), picture.$Sprite);
  }

  _onImg_cellTouchEnd(): void {
    const { MainLineManager, taskData } = AppMain.Invoke;
    const all = MainLineManager.getMainLineAllTaskType13().map((row) => row.getValFromColName('id'));
    const ready = all.filter((id) => taskData.isEnableReceiveByTaskId(id));
    if (ready.length) claimTasks(ready);
    else if (this.data) itemInfoPrefab.show({ id: this.data.getValFromColName('reward')[0].id, idAlias: '' });
  }
}
