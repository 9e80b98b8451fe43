import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { GrayTool } from '../../foundation/tools/GrayTool';
import { DataThor } from '../../foundation/ui/DataThor';
import { CurEmbattleMgr } from '../CurEmbattleMgr';
import { isKept, showTeamBadge, showUseButton } from './teamBadge';

const tacticsScreen = 'mainScene/prefabs/carrierPrefab/carrierTactics/carrierTacticsPrefab';

export class battleCfgCarrierTacticsItem extends DataThor<{ tacticsId: number }> {
  static override readonly className: string = 'battleCfgCarrierTacticsItem';

  override start(): void {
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
    const user = CurEmbattleMgr.getQueueIdByTacticsType(tacticsId);
    const isOwn = user === CurEmbattleMgr.getCurEmbattleQueueId();
    Loader.loadSpriteFrame(`$bundleRes/public/img/tacticsIcon/tactics${tacticsId}`, $ui._imgIcon.$Sprite);
    $ui._labName.$i18nLabel.init(row?.getValFromColName('name') ?? '');
    $ui._labName.$Label.color = isOpen ? '#b9df1b' : '#7d7d7d';
    $ui._labDesc.$i18nLabel.init(row?.getValFromColName('desc') ?? '');
    $ui._lock.active = !isOpen;
    $ui._btnUnlock.active = !isOpen;
    $ui._btnRemove.active = isOpen && isOwn;
    $ui._btnUse.active = isOpen && !isOwn;
    showUseButton($ui._btnUse, user);
    GrayTool.grayNode($ui._imgIcon, !isOpen);
    showTeamBadge($ui, CurEmbattleMgr.getCurBattleQueueTotal() > 1 ? user : 0);
  }

  _onBtnUseTouchEnd(): void {
    const { tacticsId } = this.data!;
    if (isKept(CurEmbattleMgr.getQueueIdByTacticsType(tacticsId))) return;
    CurEmbattleMgr.setCurBattleData_tacticsType(CurEmbattleMgr.getCurEmbattleQueueId(), tacticsId);
    Event.emit(EventKeyEnum.battleCfgCarrierTacticsItem_updateUI);
  }

  _onBtnRemoveTouchEnd(): void {
    CurEmbattleMgr.setCurBattleData_tacticsType(CurEmbattleMgr.getCurEmbattleQueueId(), null);
    this.updateUI();
  }

  _onBtnUnlockTouchEnd(): void {
    AppMain.Invoke.Loader.loadPrefab(tacticsScreen, 'TopFullScreen', (node) => {
      node.getComponent<DataThor<unknown>>('carrierTacticsPrefab')?.updateUI();
    });
  }
}
