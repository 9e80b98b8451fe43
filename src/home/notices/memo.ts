import { BATTLE_SCENE } from '../../battle/BattleGNS';
import { BattlingDataMgr } from '../../battle/BattlingDataMgr';
import type { Component } from '../../engine/node/Component';
import { AppMain } from '../../foundation/AppMain';
import { Thor } from '../../foundation/ui/Thor';
import { pveFortHelper } from '../../pve/fortress/pveFortHelper';
import { type EliteMatchStage, pvpEliteHelper } from '../../pvp/pvpEliteHelper';

type EliteScreen = Component & { setSelectTab(tab: 'interact'): void };

const lookSeconds = 0.3;

const stages: Record<Exclude<EliteMatchStage, 0>, [key: string, params?: string[]]> = {
  256: ['5_pvpElite24'],
  64: ['5_pvpElite702', ['64']],
  8: ['5_pvpElite702', ['8']],
  4: ['5_pvpElite705'],
  2: ['5_pvpElite703'],
};

/** Reminds the player of a match under way or a battle that waits for a choice; a tap leads there. */
export class memo extends Thor {
  static override readonly className: string = 'memo';

  private cbTouch: (() => void) | null = null;

  override start(): void {
    this.$ui._bg.active = false;
    this.schedule(this.look, lookSeconds);
  }

  _onBgTouchEnd(): void {
    this.cbTouch?.();
  }

  private look(): void {
    const stage = pvpEliteHelper.getMatchProgressByCfg();
    if (stage) this.show('5_pvpElite7', stages[stage], openEliteMatch);
    else if (pveFortHelper.isBackSelectSkillTag()) {
      this.show('5_pveFASelectSkill_3', ['5_pveFASelectSkill_6'], resumeFortressAssault);
    } else this.$ui._bg.active = false;
  }

  private show(title: string, [key, params]: [key: string, params?: string[]], onTouch: () => void): void {
    const { _bg, _lab1, _lab2 } = this.$ui;
    this.cbTouch = onTouch;
    _bg.active = true;
    _lab1.$i18nLabel.init(title);
    _lab2.$i18nLabel.init(key, params);
  }
}

function openEliteMatch(): void {
  AppMain.Invoke.Loader.loadPrefab('mainScene/prefabs/pvpElite/pvpElite', 'Canvas', (node) => {
    node.getComponent<EliteScreen>('pvpElite')?.setSelectTab('interact');
  });
}

function resumeFortressAssault(): void {
  BattlingDataMgr.checkBackBattling(BATTLE_SCENE.PVE_FORT);
}

declare module '../../engine/node/Component' {
  interface ComponentNames {
    memo: memo;
  }
}
