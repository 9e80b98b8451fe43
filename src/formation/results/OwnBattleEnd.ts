import { ActivityHelper } from '../../activity/ActivityHelper';
import { BattleSceneEndMgr } from '../../battle/BattleSceneEndMgr';
import { BattleSceneMapIdMgr, type MapIdInfo } from '../../battle/BattleSceneMapIdMgr';
import type { BattleEndInfo } from '../../battle/endScreens';
import type { SettlementInfo } from '../../battle/modes/BattleMode';
import { screensAfter } from '../../battle/wayBack';
import { AppMain } from '../../foundation/AppMain';
import type { ItemEntry } from '../../net/protocol';
import { EndScreen } from './EndScreen';

/** The end of a battle of the player's own, won or lost, with the way back to its mode. */
export abstract class OwnBattleEnd extends EndScreen {
  protected battleEndInfo: BattleEndInfo | null = null;
  protected settlementInfo: SettlementInfo = {};
  /** The battle ended while the player was elsewhere. */
  protected isGameHideEnd = false;
  /** The player had come back to it. */
  protected isBackBattleing = false;
  protected mapId = '';
  protected place: MapIdInfo = BattleSceneMapIdMgr.parseMapId('');
  protected rewards: ItemEntry[] = [];
  private isLeaving = false;

  setData(end: BattleEndInfo, settlement: SettlementInfo, isGameHideEnd = false, isBackBattleing = false): void {
    Object.assign(this, { battleEndInfo: end, settlementInfo: settlement, isGameHideEnd, isBackBattleing });
    this.mapId = end.mapId;
    this.place = BattleSceneMapIdMgr.parseMapId(end.mapId);
    this.rewards = end.rewards ?? [];
    if (this.started) this.updateUI();
  }

  protected updateUI(): void {
    if (!this.battleEndInfo) return;
    this.showWayOut();
    this.enter(this.mapId, this.battleEndInfo.battleInfo);
  }

  /** Whoever was elsewhere may go back to the mode, and takes the time for it; anybody else is led on. */
  private showWayOut(): void {
    const { activityBossInfo, activityStory, activityInfinite } = this.place;
    const { activityId } = activityBossInfo ?? activityStory ?? activityInfinite ?? {};
    const offersBack =
      this.isGameHideEnd && (activityId === undefined || ActivityHelper.isValidTimeByActivityId(activityId));
    this.$ui._btnBack.active = offersBack;
    if (offersBack) this.stopCountdown();
    else this.startCountdown();
  }

  /** Only one way out is taken, and only once: what it leads to may take a moment to open. */
  protected leave(go: () => void): void {
    if (this.isLeaving) return;
    this.isLeaving = true;
    this.stopCountdown();
    go();
  }

  /** In place of everything that is open. */
  protected goBackToMode(): void {
    AppMain.Invoke.Loader.nodeTopDestroyExcept([this.node]);
    // Some battles belong to no mode.
    if (!screensAfter(this.mapId).length) return this.close();
    BattleSceneEndMgr.battleEndBackGameType(this.mapId, structuredClone(this.settlementInfo), () => this.close());
  }
}
