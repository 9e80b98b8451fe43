/*
 * Shows a running total of the damage done to the boss in the current battle. The total starts
 * from what the battle data already counts, then grows with each damage event, and the label is
 * rewritten and pops at every hit.
 */
import { BattleInfoMgr } from '../../battle/BattleInfoMgr';
import { besideKeys, besideKeysHeight } from '../../battle/hud/besideKeys';
import { tween, tweens } from '../../engine/time/Tween';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { color } from '../../foundation/layout/look';
import { fill, text, whole, widget } from '../../foundation/layout/pieces';
import { CoinTool } from '../../foundation/tools/CoinTool';
import { Thor } from '../../foundation/ui/Thor';

/** What this battle has done to the mobile fortress so far. */
export class pveMFHurtsPrefab extends Thor {
  private total = 0;

  override start(): void {
    Event.on(EventKeyEnum.battle_damage_pve_fortress, this.onDamage, this);
    // Whoever comes back finds what was done meanwhile.
    this.total = BattleInfoMgr.getCurPlayBattleData()?.getTaken(2) ?? 0;
    this.$ui._labHurt.$Label.string = CoinTool.carry(this.total);
  }

  private onDamage(damage: number): void {
    const { _labHurt } = this.$ui;
    // The sign of the event does not matter: -500 and 500 both add 500, so the total never falls.
    this.total += Math.abs(damage);
    _labHurt.$Label.string = CoinTool.carry(this.total);
    // A hit may land within the 0.15 seconds of the last pop; stopping that one first keeps two
    // tweens from pulling at the same scale.
    tweens.stop(_labHurt);
    tween(_labHurt).set({ scale: 1.12 }).to(0.15, { scale: 1 }, 'sineOut').start();
  }
}

export default widget(
  pveMFHurtsPrefab,
  240,
  besideKeysHeight,
  [
    fill('ground', color.ink, { ...whole, opacity: 170 }),
    fill('edge', color.amber, { left: 0, top: 0, bottom: 0, width: 4 }),
    text('caption', { key: '4_FORTRESS18', left: 18, top: 5, width: 200, size: 16, color: color.dim }),
    text('_labHurt', { left: 18, bottom: 3, width: 200, size: 26, bold: true, color: color.amber }),
  ],
  besideKeys(1),
);
