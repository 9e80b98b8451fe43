import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { dressFrame } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import { getItems } from '../../home/items/getItems';
import { requestOnce } from '../../net/requestOnce';
import { RankListType } from '../RankListType';
import { type RankReachEntry, rankHelper } from '../rankHelper';

/** A mark of a leaderboard, with whoever was the first to reach it. */
export interface RankMark {
  id: number;
  reachUserInfo?: RankReachEntry;
  bReceive: boolean;
}

/** A mark that rewards everybody once, as soon as anybody has reached it. */
export class rankRewardItem extends DataThor<RankMark> {
  static override readonly className: string = 'rankRewardItem';

  protected override show({ id, reachUserInfo, bReceive }: RankMark): void {
    const { $ui, node } = this;
    const { Config } = AppMain.Invoke;
    const row = Config.get('rankReward')!.getRowsFromColName('id', id)[0];
    const [reward] = row.getValFromColName('stats_bonus');
    $ui._labTitle.$i18nLabel.init(row.getValFromColName('text'), [shownParam(row)]);
    $ui._rewards.$rewardRow.setData([reward]);
    const isReady = Boolean(reachUserInfo) && !bReceive;
    dressFrame($ui._ground, isReady ? 'ui/panelOn' : 'ui/row');
    node.opacity = bReceive ? 140 : 255;
    $ui._reacher.active = Boolean(reachUserInfo);
    $ui._waiting.active = !reachUserInfo;
    $ui._notReached.active = !reachUserInfo;
    $ui._received.active = Boolean(reachUserInfo) && bReceive;
    $ui._btnReceive.active = isReady;
    if (reachUserInfo) this.showReacher(reachUserInfo);
  }

  private showReacher({ nickname = '', createTime, flag, gender }: RankReachEntry): void {
    const { _head, _labName, _labTime } = this.$ui;
    const date = AppMain.Invoke.userData.getServerMomentBy(createTime).format('YYYY/MM/DD');
    _head.$headPrefab.setData({ flag, gender });
    _labName.$i18nLabel.showPlain(nickname);
    _labTime.$i18nLabel.init('3_rankReward6', [date]);
  }

  _onBtnReceiveTouchEnd(): void {
    const { id } = this.data!;
    requestOnce('game.rankHandler.rankReward', { id }, ({ rewards }) => {
      if (rewards?.length) getItems.show({ getItemList: rewards });
      if (!this.isValid) return;
      if (this.data?.id === id) this.setData({ ...this.data, bReceive: true });
      Event.emit(EventKeyEnum.UPDATERANKREWARD, id);
      rankHelper.markChanged();
    });
  }
}

/** A mark of the drill names a stage; players count floors. */
function shownParam(row: { getValFromColName(column: 'rank_id' | 'param'): number }): number {
  const param = row.getValFromColName('param');
  if (row.getValFromColName('rank_id') !== RankListType.drill) return param;
  return AppMain.Invoke.Config.getRowAttr('Virtual_drill_floor', 'fb_id', param, 'floor') ?? param;
}
