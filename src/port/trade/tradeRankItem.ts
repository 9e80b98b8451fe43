/*
 * Fills one leaderboard line from a trader's record and adds the rewards for that rank, looked up
 * in the trade_rank_reward table. Rank 0 means no place, and shows a dash and no rewards.
 */
import { AppMain } from '../../foundation/AppMain';
import { rowsOf } from '../../foundation/config/Tables';
import { color } from '../../foundation/layout/look';
import { DataThor } from '../../foundation/ui/DataThor';
import type { HeadOptions } from '../../home/items/headPrefab';
import type { rewardItem } from '../../home/items/rewardItem';
import { tradeHelper } from './tradeHelper';

/** A line of the leaderboard. */
export interface Trader extends HeadOptions {
  userId: number;
  nickname: string;
  /** 0: not on the board. */
  rank: number;
  integral: number;
}

/**
 * Indexed by rank itself: 0 is dim, 1 to 3 have colours of their own, and from 4 on the lookup is
 * undefined and show falls back to the plain text colour.
 */
const medals = [color.dim, color.amber, '#cfd8e2', '#d08a5a'];

/** A merchant's place, fortune, and what the week will bring for it. */
export class tradeRankItem extends DataThor<Trader> {
  static override readonly className: string = 'tradeRankItem';

  protected override show(trader: Trader): void {
    const { $ui } = this;
    const { rank, nickname, integral } = trader;
    $ui._labRank.$Label.string = rank ? String(rank) : '–';
    $ui._labRank.$Label.color = medals[rank] ?? color.text;
    $ui._head.$headPrefab.setData(trader);
    $ui._labName.$i18nLabel.showPlain(nickname);
    $ui._labScore.$Label.string = tradeHelper.money(integral);
    const rewards = rewardsOf(rank);
    for (const index of [0, 1]) {
      const reward = $ui[`_reward${index}`];
      // Set both ways, so a line given another trader doesn't keep the icons of the one before.
      reward.active = index < rewards.length;
      if (reward.active) {
        reward.getComponent<rewardItem>('rewardItem')!.setData({ ...rewards[index], isClickShowInfo: true });
      }
    }
  }
}

function rewardsOf(rank: number) {
  const band = rowsOf(AppMain.Invoke.Config, 'trade_rank_reward').find(
    (row) => rank >= row.getValFromColName('min_rank') && rank <= row.getValFromColName('max_rank'),
  );
  // Both a rank of 0 and a rank outside the bands end in an empty list, so show can read its
  // length without a check.
  return (rank && band?.getValFromColName('local_items')) || [];
}

declare module '../../engine/node/Component' {
  interface ComponentNames {
    tradeRankItem: tradeRankItem;
  }
}
