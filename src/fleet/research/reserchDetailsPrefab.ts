/*
 * Shows what one workstation is researching, counts its time down, and lets the player end it at
 * once for a price. The popup keeps only the workstation's number and looks the work up again at
 * each use, so it follows changes in reserchHelper's state. The drawing is split: show fills in
 * what stays the same, and showTime, which also runs every second, renews time, bar and price.
 * Both close the popup when there is nothing to show.
 */
import { AppMain } from '../../foundation/AppMain';
import { amberButton, button, list, popup, progressBar } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { picture, placed, screen, text } from '../../foundation/layout/pieces';
import { TimeTool } from '../../foundation/tools/TimeTool';
import { DataThor } from '../../foundation/ui/DataThor';
import { getItems } from '../../home/items/rewards/getItems';
import rewardItem from '../../home/items/rewards/rewardItem';
import costCount from '../../home/prices/costCount';
import { checkCosts } from '../../home/prices/costs';
import type { ItemEntry } from '../../net/protocol';
import type { Work } from './ResearchRules';
import { reserchHelper } from './reserchHelper';

/** What a workstation is looking into; for a price it is finished at once. Its data is the workstation's number. */
export class reserchDetailsPrefab extends DataThor<number> {
  override start(): void {
    super.start();
    this.schedule(this.showTime, 1);
  }

  private get work(): Work | undefined {
    // The number counts from 1 and the list from 0: workstation 3 is entry 2. Gives undefined when
    // there is no such entry.
    return reserchHelper.getWorks()[this.content - 1];
  }

  protected override show(): void {
    const { work } = this;
    // A missing workstation and an idle one both ask for grade 0; without a row for it the popup
    // closes.
    const row = reserchHelper.rules.grade(work?.grade ?? 0);
    if (!row) return this.close();
    const { _data, _name, _rewards } = this.$ui;
    AppMain.Invoke.Loader.loadSpriteFrame(`ui/research/data${work!.grade}`, _data.$Sprite);
    _name.$i18nLabel.init(row.name);
    _name.$Label.color = AppMain.Invoke.Bag.GetColorValueById(row.reward[0].id);
    _rewards.$ScrollViewE.initScrollview(
      row.reward.map((item) => ({ ...item, isClickShowInfo: true })),
      'rewardItem',
    );
    this.showTime();
  }

  /** It may end while the player looks on: then there is nothing to pay any more. */
  private showTime(): void {
    const { work } = this;
    // Checked every second, since the workstation can become idle while the popup is open.
    if (!work?.grade) return this.close();
    const left = Math.max(0, work.endTime - AppMain.Invoke.userData.getServerTime());
    const { _time, _bar, _price, _btnFinish } = this.$ui;
    _time.$i18nLabel.showPlain(TimeTool.getStrHHmmss(left));
    // With 30 of 120 minutes left the bar stands at 1 - 30 / 120 = 0.75.
    _bar.$ProgressBar.progress = 1 - left / reserchHelper.durationOf(work.grade);
    // Only the first entry of the price is shown. When the price is empty the cost display hides,
    // and the button gets the text that a finished workstation carries on its plate.
    const [price] = this.price;
    _price.active = price !== undefined;
    if (price) _price.$costCount.setData(price);
    _btnFinish.getChildByName('label')!.$i18nLabel.init(price ? '7_reserch9' : '3_taskPrefab11');
  }

  private get price(): ItemEntry[] {
    // Worked out at each read with the server time of that moment, so a value kept from an earlier
    // second may no longer hold.
    return this.work ? reserchHelper.rules.finishPrice(this.work, AppMain.Invoke.userData.getServerTime()) : [];
  }

  /**
   * The price is read afresh for the check. The popup closes only in the callback, so it stays
   * open until the request is granted.
   */
  _onBtnFinishTouchEnd(): void {
    if (!checkCosts(this.price)) return;
    reserchHelper.finishNow(this.content, (rewards) => {
      getItems.show({ getItemList: rewards });
      this.close();
    });
  }
}

export default screen(
  reserchDetailsPrefab,
  [
    popup('7_reserch19', { width: 620, height: 446 }, [
      picture('glow', 'ui/glow', { left: 0, top: 0, width: 220, height: 220, color: color.cyan, opacity: 90 }),
      picture('_data', '', { left: 10, top: 8, width: 200, height: 200 }),
      text('_name', { size: 26, bold: true, left: 236, right: 0, top: 6 }),
      text('_time', { size: 34, bold: true, left: 236, right: 0, top: 42, height: 46 }),
      progressBar('_bar', { left: 236, right: 0, top: 94, height: 10 }),
      list('_rewards', { left: 236, right: 0, top: 112, height: 166, horizontal: true, cell: rewardItem }),
      placed('_price', costCount, { right: 28, bottom: 62 }),
      button('_btnCancel', '3_common1', { left: 30, bottom: 0, width: 230 }),
      amberButton('_btnFinish', '7_reserch9', { right: 0, bottom: 0, width: 230 }),
    ]),
  ],
  { blocks: true },
);
