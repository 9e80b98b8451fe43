/*
 * Works out the waves left from the current battle's map id and shows them as a number and a bar,
 * at the start and again at each newBattleReset.
 */
import { BattleInfoMgr } from '../../battle/BattleInfoMgr';
import { BattleSceneMapIdMgr } from '../../battle/BattleSceneMapIdMgr';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { Thor } from '../../foundation/ui/Thor';
import { pveFortHelper } from './pveFortHelper';

/** How many waves the floor still sends, the one on the stage among them. */
export class pveFABattleWave extends Thor {
  static override readonly className: string = 'pveFABattleWave';

  override start(): void {
    Event.on(EventKeyEnum.newBattleReset, this.updateUI, this);
    this.updateUI();
  }

  updateUI(): void {
    // Without a map id or fortress info the stage falls back to 0.
    const { fbId = 0 } = BattleSceneMapIdMgr.parseMapId(BattleInfoMgr.getCurBattleSceneMapId() ?? '').fortInfo ?? {};
    const all = pveFortHelper.getMaxWave(fbId);
    // The current wave counts as left: wave 2 of 5 gives 5 - 2 + 1 = 4.
    const left = all - (pveFortHelper.waveRow(fbId)?.getValFromColName('wave') ?? 1) + 1;
    this.$ui._labLeft.$Label.string = `${left}/${all}`;
    // Avoids 0 / 0 when the stage has no waves.
    this.$ui._bar.$ProgressBar.progress = all ? left / all : 0;
  }
}
