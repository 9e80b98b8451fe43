/*
 * Shows one record as a row, either filled or vacant, and plays its battle on request. The
 * presence of `uuid` decides between the two looks, and the same `uuid` is what the play button
 * hands to BattleRecordMgr. The widget at the end ties the class to its pieces by the names that
 * show() looks up.
 */
import { BattleRecordMgr } from '../../battle/BattleRecordMgr';
import { iconButton } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { framed, placed, text, whole, widget } from '../../foundation/layout/pieces';
import { CoinTool } from '../../foundation/tools/CoinTool';
import { DataThor } from '../../foundation/ui/DataThor';
import headPrefab from '../../home/items/heads/headPrefab';
import type { TopClear } from '../../net/protocol';

/** One of the best fights against a boss, to be watched; or a place that nobody has taken yet. */
export class pveMAVideotape extends DataThor<Partial<TopClear>> {
  protected override show(clear: Partial<TopClear>): void {
    const { $ui } = this;
    // A record without a uuid, or with an empty one, counts as a vacant place.
    const isTaken = Boolean(clear.uuid);
    for (const name of ['_head', '_labName', '_labRounds', '_labPower', '_btnPlay']) $ui[name].active = isTaken;
    // This caption is fetched from the node by its name instead of through $ui, so a new name in
    // the layout has to be followed here.
    this.node.getChildByName('power')!.active = isTaken;
    $ui._labVacant.active = !isTaken;
    // For a vacant row the texts below keep their former values, hidden by the switches above.
    if (!isTaken) return;
    $ui._head.$headPrefab.setData({ ...clear, showLevel: true, isClickShowInfo: true });
    $ui._labName.$Label.string = clear.nickname ?? '';
    $ui._labRounds.$i18nLabel.init('3_battleEnd18', [clear.rounds ?? 0]);
    $ui._labPower.$Label.string = CoinTool.overLength(clear.combat ?? 0);
  }

  _onBtnPlayTouchEnd(): void {
    // A row without data or without a uuid has nothing to play.
    if (this.data?.uuid) BattleRecordMgr.playBattleVideo(this.data.uuid);
  }
}

export default widget(pveMAVideotape, 440, 132, [
  framed('ground', 'ui/row', whole),
  placed('_head', headPrefab, { left: 16, width: 84, height: 84 }),
  text('_labName', { left: 116, right: 84, top: 18, size: 20, bold: true }),
  text('_labRounds', { left: 116, right: 84, top: 50, size: 18, color: color.cyan }),
  text('power', { key: '4_MA23', left: 116, top: 82, size: 17, color: color.dim }),
  text('_labPower', { right: 84, top: 82, width: 100, size: 18, weight: 600 }),
  iconButton('_btnPlay', 'ui/icon/play', { right: 14, width: 56, height: 56, ink: color.cyan }),
  text('_labVacant', { key: '3_rankReward2', size: 20, align: 'center', color: color.dim }),
]);
