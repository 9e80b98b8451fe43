/*
 * Feeds a recorded battle into the end screen and closes it on Ok or when the countdown runs out.
 * setData may come before or after the start: it stores the record and the viewer, and repaints at
 * once if the screen has started. updateUI picks the side to show, enters the battle and starts
 * the countdown.
 */
import { BATTLE_SCENE } from '../../battle/BattleGNS';
import { sceneOf } from '../../battle/BattleSceneMapIdMgr';
import type { PlayBattleInfo } from '../../battle/record/PlayBattleInfo';
import { EndScreen } from './EndScreen';

/** The end of a replay, as one of its two players sees it. */
export abstract class ReplayEnd extends EndScreen {
  protected playBattleInfo: PlayBattleInfo | null = null;
  private visualAngleUserId: number | string = '';

  setData(playBattleInfo: PlayBattleInfo, visualAngleUserId: number | string = ''): void {
    this.playBattleInfo = playBattleInfo;
    this.visualAngleUserId = visualAngleUserId;
    if (this.started) this.updateUI();
  }

  protected updateUI(): void {
    const battle = this.playBattleInfo;
    if (!battle) return;
    const defender = battle.getBattleDataByIndex(0)?.userData2.userId;
    // The viewer's id may be a string, so it is made a number first: '42' matches a defender 42
    // and gives side 2. A falsy id, or a record without a first fight, gives side 1.
    const isDefender = Boolean(this.visualAngleUserId) && Number(this.visualAngleUserId) === defender;
    if (sceneOf(battle.getMapId()) === BATTLE_SCENE.GUILD_WAR) this.$ui._labTitle.$i18nLabel.init('7_guild6');
    this.enter(battle.getMapId(), battle.getBattleInfo(), isDefender ? 2 : 1);
    this.startCountdown();
  }

  protected showBlocks(): void {
    const fight = this.playBattleInfo?.getBattleDataByIndex(0);
    if (fight) this.$ui._players.$twoPlayers.setData(fight);
  }

  protected onTimeOut(): void {
    this.close();
  }

  _onBtnOkTouchEnd(): void {
    this.close();
  }
}
