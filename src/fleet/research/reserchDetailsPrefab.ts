import { AppMain } from '../../foundation/AppMain';
import { i18nLabel } from '../../foundation/i18n/i18nLabel';
import { TimeTool } from '../../foundation/tools/TimeTool';
import { DataThor } from '../../foundation/ui/DataThor';
import { getItems } from '../../home/items/getItems';
import { checkCosts } from '../../home/prices/costs';
import type { ItemEntry } from '../../net/protocol';
import type { Work } from './ResearchRules';
import { reserchHelper } from './reserchHelper';

/** What a workstation is looking into; for a price it is finished at once. Its data is the workstation's number. */
export class reserchDetailsPrefab extends DataThor<number> {
  static override readonly className: string = 'reserchDetailsPrefab';

  override start(): void {
    super.start();
    this.schedule(this.showTime, 1);
  }

  private get work(): Work | undefined {
    return reserchHelper.getWorks()[this.data! - 1];
  }

  protected override show(): void {
    const { work } = this;
    const row = reserchHelper.rules.grade(work?.grade ?? 0);
    if (!row) return this.close();
    const { _data, _name, _rewards } = this.$ui;
    AppMain.Invoke.Loader.loadSpriteFrame(`ui/research/data${work!.grade}`, _data.$Sprite);
    _name.$i18nLabel.init(row.getValFromColName('name'));
    _name.$Label.color = AppMain.Invoke.Bag.GetColorValueById(row.getValFromColName('reward')[0].id);
    _rewards.$ScrollViewE.initScrollview(
      row.getValFromColName('reward').map((item) => ({ ...item, isClickShowInfo: true })),
      'rewardItem',
    );
    this.showTime();
  }

  /** It may end while the player looks on: then there is nothing to pay any more. */
  private showTime(): void {
    const { work } = this;
    if (!work?.grade) return this.close();
    const left = Math.max(0, work.endTime - AppMain.Invoke.userData.getServerTime());
    const { _time, _bar, _price, _btnFinish } = this.$ui;
    _time.$i18nLabel.showPlain(TimeTool.getStrHHmmss(left));
    _bar.$ProgressBar.progress = 1 - left / reserchHelper.durationOf(work.grade);
    const [price] = this.price;
    _price.active = price !== undefined;
    if (price) _price.$costCount.setData(price);
    _btnFinish
      .getChildByName('label')!
      .getComponent(i18nLabel)!
      .init(price ? '7_reserch9' : '3_taskPrefab11');
  }

  private get price(): ItemEntry[] {
    return this.work ? reserchHelper.rules.finishPrice(this.work, AppMain.Invoke.userData.getServerTime()) : [];
  }

  _onBtnFinishTouchEnd(): void {
    if (!checkCosts(this.price)) return;
    reserchHelper.finishNow(this.data!, (rewards) => {
      getItems.show({ getItemList: rewards });
      this.close();
    });
  }
}
