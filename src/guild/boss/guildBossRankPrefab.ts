import type { Node } from '../../engine/node/Node';
import { tween, tweens } from '../../engine/time/Tween';
import { AppMain } from '../../foundation/AppMain';
import { openPopup } from '../../foundation/loader/openPopup';
import { Thor } from '../../foundation/ui/Thor';
import { isOwn } from '../../rank/records';
import { bossBandsOf } from '../../rank/rewards/bandsOf';
import { bossPlaces, currentBoss } from './bossState';
import { bossBands } from './guildBossRanksPrefab';

const shown = 4;
const ranksPath = 'mainScene/prefabs/guildPrefab/guildBossRanksPrefab';

/** Who has hurt the boss most: the best, always with the player, and what their place will bring. */
export class guildBossRankPrefab extends Thor {
  static override readonly className: string = 'guildBossRankPrefab';

  private ownSlot = -1;

  updateUI(): void {
    const { $ui } = this;
    const all = bossPlaces();
    const own = all.find(isOwn);
    const rows = own && own.rank > shown ? [...all.slice(0, shown - 1), own] : all.slice(0, shown);
    for (let slot = 0; slot < shown; slot++) {
      const entry = rows[slot];
      $ui[`_row${slot}`].$damagePlace.setData({ entry, share: (entry?.integral ?? 0) / (all[0]?.integral || 1) });
    }
    this.climb(own ? rows.indexOf(own) : -1);
    const bands = bossBandsOf('boss', currentBoss()?.bossId);
    const band = bands.find(({ minRank, maxRank }) => own && own.rank >= minRank && own.rank <= maxRank);
    $ui._labBand.$i18nLabel.init('4_guild122');
    $ui._rewards.$rewardRow.setData((band ?? bands[0])?.reward ?? []);
    if (own) $ui._labOwn.$i18nLabel.init('4_guild121', [own.rank]);
    else $ui._labOwn.$i18nLabel.init('guild_bossFirst');
  }

  /** The own row comes up to its new place. */
  private climb(slot: number): void {
    const before = this.ownSlot;
    this.ownSlot = slot;
    if (before < 0 || slot < 0 || before === slot) return;
    const [from, to] = [this.$ui[`_row${before}`] as Node, this.$ui[`_row${slot}`] as Node];
    const y = to.y;
    tweens.stop(to);
    tween(to).set({ y: from.y }).to(0.4, { y }, 'cubicOut').start();
  }

  _onBtnDetailsTouchEnd(): void {
    AppMain.Invoke.Loader.loadPrefab(ranksPath, 'TopFullScreen');
  }

  _onBtnAllTouchEnd(): void {
    openPopup(bossBands, 'boss', currentBoss()?.bossId);
  }
}

declare module '../../engine/node/Component' {
  interface ComponentNames {
    guildBossRankPrefab: guildBossRankPrefab;
  }
}
