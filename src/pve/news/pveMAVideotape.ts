import { BattleRecordMgr } from '../../battle/BattleRecordMgr';
import { CoinTool } from '../../foundation/tools/CoinTool';
import { DataThor } from '../../foundation/ui/DataThor';
import type { TopClear } from '../../net/protocol';

/** One of the best fights against a boss, to be watched; or a place that nobody has taken yet. */
export class pveMAVideotape extends DataThor<Partial<TopClear>> {
  static override readonly className: string = 'pveMAVideotape';

  protected override show(clear: Partial<TopClear>): void {
    const { $ui } = this;
    const isTaken = Boolean(clear.uuid);
    for (const name of ['_head', '_labName', '_labRounds', '_labPower', '_btnPlay']) $ui[name].active = isTaken;
    this.node.getChildByName('power')!.active = isTaken;
    $ui._labVacant.active = !isTaken;
    if (!isTaken) return;
    $ui._head.$headPrefab.setData({ ...clear, showLevel: true, isClickShowInfo: true });
    $ui._labName.$Label.string = clear.nickname ?? '';
    $ui._labRounds.$i18nLabel.init('3_battleEnd18', [clear.rounds ?? 0]);
    $ui._labPower.$Label.string = CoinTool.overLength(clear.combat ?? 0);
  }

  _onBtnPlayTouchEnd(): void {
    if (this.data?.uuid) BattleRecordMgr.playBattleVideo(this.data.uuid, false, true);
  }
}
