/*
 * Shows during a battle how many waves of the floor are left, as a text and as a bar. The wave
 * comes from the map id of the battle on the stage, its number and the floor's total from
 * pveFortHelper. The widget keeps no count of its own: updateUI derives everything afresh at the
 * start and at each newBattleReset.
 */
import { BattleInfoMgr } from '../../battle/BattleInfoMgr';
import { BattleSceneMapIdMgr } from '../../battle/BattleSceneMapIdMgr';
import { besideKeys, besideKeysHeight } from '../../battle/hud/besideKeys';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { progressBar } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { framed, text, whole, widget } from '../../foundation/layout/pieces';
import { Thor } from '../../foundation/ui/Thor';
import { pveFortHelper } from './pveFortHelper';

/** How many waves the floor still sends, the one on the stage among them. */
export class pveFABattleWave extends Thor {
  override start(): void {
    Event.on(EventKeyEnum.newBattleReset, this.updateUI, this);
    this.updateUI();
  }

  updateUI(): void {
    const { fbId = 0 } = BattleSceneMapIdMgr.parseMapId(BattleInfoMgr.getCurBattleSceneMapId() ?? '').fortInfo ?? {};
    const all = pveFortHelper.getMaxWave(fbId);
    // The wave being fought still counts as left: wave 2 of 5 gives 5 - 2 + 1 = 4.
    const left = all - (pveFortHelper.waveRow(fbId)?.wave ?? 1) + 1;
    this.$ui._labLeft.$Label.string = `${left}/${all}`;
    // A wave without a table row has a total of 0, and the check avoids 0 / 0.
    this.$ui._bar.$ProgressBar.progress = all ? left / all : 0;
  }
}

export default widget(
  pveFABattleWave,
  168,
  besideKeysHeight,
  [
    framed('ground', 'ui/panel', whole),
    text('caption', { key: '5_pveFABattleWave_1', left: 12, width: 92, top: 10, size: 17, color: color.dim }),
    text('_labLeft', { right: 12, width: 52, top: 8, size: 20, bold: true }),
    progressBar('_bar', { left: 12, width: 144, bottom: 12 }),
  ],
  besideKeys(2),
);
