/*
 * Shows a row for one carrier tactic, through which the team on screen takes it, gives it up or
 * goes to the screen that unlocks it. The row stores no choice itself: `show` reads the lock and
 * the holder anew from `carrierData` and `CurEmbattleMgr` on each pass. So a tap has to write to
 * `CurEmbattleMgr` first and redraw afterwards. The layout at the end names the nodes that `show`
 * reaches through `$ui`.
 */
import type { carrierTacticsPrefab } from '../../fleet/carrier/tactics/carrierTacticsPrefab';
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { button } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { framed, picture, text, whole, widget } from '../../foundation/layout/pieces';
import { GrayTool } from '../../foundation/tools/GrayTool';
import { DataThor } from '../../foundation/ui/DataThor';
import { CurEmbattleMgr } from '../CurEmbattleMgr';
import { isKept, showTeamBadge, showUseButton, teamBadge } from './teamBadge';

const tacticsScreen = 'mainScene/prefabs/carrierPrefab/carrierTactics/carrierTacticsPrefab';

export class battleCfgCarrierTacticsItem extends DataThor<{ tacticsId: number }> {
  override start(): void {
    // Taking a tactic here can replace the one the team had, so the row of the old one has to
    // redraw as well.
    Event.on(EventKeyEnum.battleCfgCarrierTacticsItem_updateUI, this.updateUI, this);
    // The way to unlock it leads back here.
    Event.on(EventKeyEnum.change_userData, this.updateUI, this);
    super.start();
  }

  protected override show({ tacticsId }: { tacticsId: number }): void {
    const { $ui } = this;
    const { Config, Loader, carrierData } = AppMain.Invoke;
    const row = Config.get('tactics')?.getRowFromColName('id', tacticsId);
    const isOpen = carrierData.isUnlockTactics(tacticsId);
    // With team 2 on screen and the tactic held by team 1, `user` is 1 and `isOwn` is false, so an
    // unlocked row offers the use button.
    const user = CurEmbattleMgr.getQueueIdByTacticsType(tacticsId);
    const isOwn = user === CurEmbattleMgr.getCurEmbattleQueueId();
    Loader.loadSpriteFrame(`$bundleRes/public/img/tacticsIcon/tactics${tacticsId}`, $ui._imgIcon.$Sprite);
    $ui._labName.$i18nLabel.init(row?.name ?? '');
    $ui._labName.$Label.color = isOpen ? '#b9df1b' : '#7d7d7d';
    $ui._labDesc.$i18nLabel.init(row?.desc ?? '');
    $ui._lock.active = !isOpen;
    // The three buttons lie in the same place; these conditions let exactly one of them through.
    $ui._btnUnlock.active = !isOpen;
    $ui._btnRemove.active = isOpen && isOwn;
    $ui._btnUse.active = isOpen && !isOwn;
    showUseButton($ui._btnUse, user);
    GrayTool.grayNode($ui._imgIcon, !isOpen);
    showTeamBadge($ui, CurEmbattleMgr.getCurBattleQueueTotal() > 1 ? user : 0);
  }

  _onBtnUseTouchEnd(): void {
    const { tacticsId } = this.content;
    // Asked again at the tap: what `isKept` protects stays with its team, without a message.
    if (isKept(CurEmbattleMgr.getQueueIdByTacticsType(tacticsId))) return;
    CurEmbattleMgr.setCurBattleData_tacticsType(CurEmbattleMgr.getCurEmbattleQueueId(), tacticsId);
    Event.emit(EventKeyEnum.battleCfgCarrierTacticsItem_updateUI);
  }

  _onBtnRemoveTouchEnd(): void {
    CurEmbattleMgr.setCurBattleData_tacticsType(CurEmbattleMgr.getCurEmbattleQueueId(), null);
    // Nothing changes for the other tactics, so this row redraws alone.
    this.updateUI();
  }

  _onBtnUnlockTouchEnd(): void {
    AppMain.Invoke.Loader.loadPrefab(tacticsScreen, 'TopFullScreen', (node) => {
      // Runs once the prefab has arrived.
      node.getComponent<carrierTacticsPrefab>('carrierTacticsPrefab')?.updateUI();
    });
  }
}

const way = { right: 16, width: 132, height: 48 };

export default widget(battleCfgCarrierTacticsItem, 830, 88, [
  framed('ground', 'ui/row', whole),
  picture('_imgIcon', '', { left: 14, width: 60, height: 60 }),
  picture('_lock', 'ui/lock', { left: 56, bottom: 12, width: 20, height: 24, active: false }),
  text('_labName', { size: 21, bold: true, left: 92, top: 16, width: 300 }),
  text('_labDesc', { size: 18, left: 92, top: 46, width: 480, color: color.dim }),
  teamBadge({ right: 166 }),
  button('_btnUse', '3_battleCfgCarrier16', way),
  button('_btnRemove', '3_battleCfgCarrier15', way),
  button('_btnUnlock', '3_battleCfgCarrier17', way),
]);
