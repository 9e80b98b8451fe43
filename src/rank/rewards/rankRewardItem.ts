/*
 * Draws one mark of a leaderboard as a row with its title, reward and first reacher. The id picks
 * the row of the rankReward table, while reachUserInfo and bReceive together decide which parts
 * are visible. A touch on the button only calls claim() of the data handed in, so the row itself
 * keeps no state and changes its look when it is shown again with new data.
 */
import { AppMain } from '../../foundation/AppMain';
import type { TableRow } from '../../foundation/config/Tables';
import { button } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, dressFrame, framed, picture, placed, text, whole, widget } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import head from '../../home/items/heads/headPrefab';
import { rewards } from '../../home/items/rewards/rewardRow';
import { RankListType } from '../RankListType';
import type { RankReachEntry } from '../rankHelper';

/** A mark of a leaderboard, with whoever was the first to reach it. */
export interface RankMark {
  id: number;
  /**
   * Absent as long as nobody has reached the mark; its presence alone switches the row from
   * waiting to reached.
   */
  reachUserInfo?: RankReachEntry;
  bReceive: boolean;
  claim(): void;
}

/** A mark that rewards everybody once, as soon as anybody has reached it. */
export class rankRewardItem extends DataThor<RankMark> {
  protected override show({ id, reachUserInfo, bReceive }: RankMark): void {
    const { $ui, node } = this;
    const { Config } = AppMain.Invoke;
    const row = Config.get('rankReward')!.getRowsFromColName('id', id)[0];
    const [reward] = row.stats_bonus;
    $ui._labTitle.$i18nLabel.init(row.text, [shownParam(row)]);
    $ui._rewards.$rewardRow.setData([reward]);
    // Three states share the right end. No reacher shows _notReached, a reacher with bReceive
    // false shows the button, and a reacher with bReceive true shows _received. The button thus
    // appears only when there is something to claim.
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
    this.content.claim();
  }
}

/** A mark of the drill names a stage; players count floors. */
function shownParam({ rank_id, param }: TableRow<'rankReward'>): number {
  // For the drill, param is an fb_id, which is looked up to find its floor. If fb_id 1205 had
  // floor 37, the title would say 37; when the lookup gives nothing, the raw param is shown
  // instead.
  if (rank_id !== RankListType.drill) return param;
  return AppMain.Invoke.Config.getRowAttr('Virtual_drill_floor', 'fb_id', param, 'floor') ?? param;
}

/**
 * Shared by the words for not reached, the received mark and the button. They may lie on top of
 * each other because show() activates just one of them.
 */
const end = { right: 12, width: 138, height: 50 };
const second = { left: 86, top: 45, size: 17, color: color.dim };

export default widget(rankRewardItem, 792, 80, [
  framed('_ground', 'ui/row', whole),
  text('_labTitle', { size: 20, bold: true, left: 86, right: 250, top: 13 }),
  box('_reacher', { left: 0, right: 250, top: 0, bottom: 0 }, [
    placed('_head', head, { left: 14, width: 60, height: 60 }),
    text('_labName', { ...second, width: 180, color: '#c3d3df' }),
    text('_labTime', { ...second, left: 276, right: 0 }),
  ]),
  box('_waiting', { left: 0, right: 250, top: 0, bottom: 0 }, [
    picture('icon', 'ui/icon/user', { left: 27, width: 34, height: 34, color: color.line }),
    text('words', { ...second, key: '3_rankReward2', width: 300 }),
  ]),
  rewards('_rewards', { right: 168, width: 62, size: 62, most: 1, justify: 'end' }),
  text('_notReached', { key: '3_rankReward3', size: 18, ...end, align: 'center', color: color.dim }),
  box('_received', end, [
    text('label', { key: '3_rankReward5', size: 18, left: 0, width: 96, align: 'right' }),
    picture('tick', 'ui/check', { right: 4, width: 22, height: 22 }),
  ]),
  button('_btnReceive', '3_rankReward4', end),
]);
