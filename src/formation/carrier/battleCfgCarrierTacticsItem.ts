import { BATTLE_SCENE } from '../../battle/BattleGNS';
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { GrayTool } from '../../foundation/tools/GrayTool';
import { DataThor } from '../../foundation/ui/DataThor';
import { CurEmbattleMgr } from '../CurEmbattleMgr';
import { showTeamBadge } from './teamBadge';

const tacticsScreen = 'mainScene/prefabs/carrierPrefab/carrierTactics/carrierTacticsPrefab';

export class battleCfgCarrierTacticsItem extends DataThor<{ tacticsId: number }> {
  static override readonly className: string = 'battleCfgCarrierTacticsItem';

  override start(): void {
    Event.on(EventKeyEnum.battleCfgCarrierTacticsItem_updateUI, this.updateUI, this);
    super.start();
  }

  protected override show({ tacticsId }: { tacticsId: number }): void {
    const { $ui, isTaken } = this;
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
    GrayTool.grayNode($ui._btnUse, isTaken);
    $ui._btnUse.opacity = isTaken ? 120 : 255;
    GrayTool.grayNode($ui._imgIcon, !isOpen);
    showTeamBadge($ui, CurEmbattleMgr.getCurBattleQueueTotal() > 1 ? user : 0);
  }

  /** In a guild war each team is saved by itself, so that none can take over what another one has. */
  private get isTaken(): boolean {
    const user = CurEmbattleMgr.getQueueIdByTacticsType(this.data!.tacticsId);
    const isGuildWar = CurEmbattleMgr.getServerBattleSceneId() === BATTLE_SCENE.GUILD_WAR;
    return isGuildWar && user > 0 && user !== CurEmbattleMgr.getCurEmbattleQueueId();
  }

  _onBtnUseTouchEnd(): void {
    if (this.isTaken) return;
    CurEmbattleMgr.setCurBattleData_tacticsType(CurEmbattleMgr.getCurEmbattleQueueId(), this.data!.tacticsId);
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
