/*
 * Polls two sources of unfinished business and shows at most one of them in a bar. A look that
 * finds something sets the title, the line below it and the callback together, and a tap runs the
 * callback stored last. A match comes before a fortress choice that waits; with neither, the bar
 * is switched off.
 */
import { BATTLE_SCENE } from '../../battle/BattleGNS';
import { BattlingDataMgr } from '../../battle/running/BattlingDataMgr';
import { Button } from '../../engine/ui/Button';
import { color } from '../../foundation/layout/look';
import { framed, has, picture, text, whole, widget } from '../../foundation/layout/pieces';
import { Thor } from '../../foundation/ui/Thor';
import { pveFortHelper } from '../../pve/fortressAssault/pveFortHelper';
import { stageNames } from '../../pvp/elite/EliteCalendar';
import { openElite } from '../../pvp/elite/openElite';
import { pvpEliteHelper } from '../../pvp/elite/pvpEliteHelper';
import type { Line } from '../items/rewards/claimRow';

const lookSeconds = 0.3;

/** Reminds the player of a match under way or a battle that waits for a choice; a tap leads there. */
export class memo extends Thor {
  private cbTouch: (() => void) | null = null;

  override start(): void {
    this.$ui._bg.active = false;
    // Nothing tells the bar of a change, so it asks both helpers again at this interval; until a
    // look finds something the panel stays off.
    this.schedule(this.look, lookSeconds);
  }

  _onBgTouchEnd(): void {
    this.cbTouch?.();
  }

  private look(): void {
    // A stage of 0 counts as no match and lets the fortress choice have its turn.
    const stage = pvpEliteHelper.getMatchProgressByCfg();
    if (stage) this.show('5_pvpElite7', stageNames[stage], () => openElite('interact'));
    else if (pveFortHelper.isBackSelectSkillTag()) {
      this.show('5_pveFASelectSkill_3', ['5_pveFASelectSkill_6'], resumeFortressAssault);
    } else this.$ui._bg.active = false;
  }

  /**
   * A Line is a text key with optional parameters. The fortress choice has a key alone, so
   * `params` is undefined there.
   */
  private show(title: string, [key, params]: Line, onTouch: () => void): void {
    const { _bg, _lab1, _lab2 } = this.$ui;
    this.cbTouch = onTouch;
    _bg.active = true;
    _lab1.$i18nLabel.init(title);
    _lab2.$i18nLabel.init(key, params);
  }
}

function resumeFortressAssault(): void {
  BattlingDataMgr.checkBackBattling(BATTLE_SCENE.PVE_FORT);
}

export default widget(
  memo,
  300,
  52,
  [
    framed('_bg', 'ui/panelOn', { ...whole, active: false, with: has(Button) }, [
      picture('icon', 'ui/icon/sword', { left: 14, width: 28, height: 28, color: color.cyan }),
      text('_lab1', { size: 18, weight: 600, left: 54, right: 36, top: 4 }),
      text('_lab2', { size: 16, color: color.cyan, left: 54, right: 36, bottom: 5 }),
      picture('next', 'ui/next', { right: 14, width: 10, height: 17 }),
    ]),
  ],
  { centerX: -42, top: 14 },
);

declare module '../../engine/node/Component' {
  interface ComponentNames {
    memo: memo;
  }
}
