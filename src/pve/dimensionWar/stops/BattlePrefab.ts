/*
 * Shows one place of a line-up: a ring, the unit's icon and, for the player's own units, the
 * health that is left. Data may arrive before or after the component starts; setData and start
 * both lead to updateUI, which draws once both have happened. Own units are stored as a key and
 * looked up at each drawing, while an enemy's entry is kept as it was given.
 */
import { Sprite } from '../../../engine/draw/Sprite';
import { AppMain } from '../../../foundation/AppMain';
import { progressBar } from '../../../foundation/layout/controls';
import { color } from '../../../foundation/layout/look';
import { picture, placed, text, widget } from '../../../foundation/layout/pieces';
import { Thor } from '../../../foundation/ui/Thor';
import itemIcon from '../../../home/items/itemIconPrefab';
import { DimensionWarHelper, type InvaderTeam } from '../DimensionWarHelper';
import { inLight } from '../map/runLight';

type EnemyEntry = InvaderTeam['heroDataArr'][number];

const OWN = 1;
const ENEMY = 2;
/** They hang over the lower edge. */
const starPosOffset = { x: 0, y: -14 };

/** One of a side's places before a battle of the dimension war, with whoever stands there and what is left of it. */
export class BattlePrefab extends Thor {
  private type: typeof OWN | typeof ENEMY | undefined;
  private unit: string | EnemyEntry | null = null;

  /** An own unit by its key, or an enemy's entry; null for a free place. */
  setData(type: 1, idAlias: string | null): void;
  setData(type: 2, unit: EnemyEntry | null): void;
  setData(type: 1 | 2, unit: string | EnemyEntry | null): void {
    // Both are replaced together, so a place that is used again keeps nothing of its former unit.
    Object.assign(this, { type, unit });
    this.updateUI();
  }

  override start(): void {
    this.updateUI();
  }

  private updateUI(): void {
    // Before start the data is just kept; start then draws it. A place without data stays as the
    // layout made it.
    if (!this.started || !this.type) return;
    const { _ring, _icon } = this.$ui;
    const own = typeof this.unit === 'string' ? DimensionWarHelper.getHeroInfoByIdAlias(this.unit) : undefined;
    // typeof null is 'object' as well, so a free place gives null here and the icon is hidden
    // below.
    const foe = typeof this.unit === 'object' ? this.unit : null;
    const unit = own ?? foe;
    // An enemy's ring is the same for a free place; an own ring tells a free place from a taken
    // one.
    const ring = this.type === ENEMY ? 'ringFoe' : unit ? 'ringOwn' : 'ringFree';
    AppMain.Invoke.Loader.loadSpriteFrame(inLight(ring), _ring.$Sprite);
    _icon.active = unit !== null;
    if (unit) {
      const { level: heroLevel, syncLevel: heroSyncLevel, star: fixedStar } = unit;
      // Own units carry their type as id, enemy entries as heroId.
      const id = own?.id ?? foe?.heroId;
      _icon.$itemIconPrefab.setData({ id, heroLevel, heroSyncLevel, fixedStar, starPosOffset });
    }
    // Enemies and free places have no own unit, so the rate is undefined and the bar is hidden.
    this.showHealth(own?.hpRate);
  }

  private showHealth(rate?: number): void {
    const { _bar, _labHealth } = this.$ui;
    _bar.active = rate !== undefined;
    // The bar shows at full health too, but the number appears only below it.
    _labHealth.active = rate !== undefined && rate < 1;
    if (rate === undefined) return;
    // Exactly half still counts as green.
    const tint = rate < 0.5 ? '#ff8a5a' : '#7be89a';
    _bar.$ProgressBar.progress = rate;
    _bar.getChildByName('bar')!.getComponent(Sprite)!.color = tint;
    // Rounded down so that a wounded unit never reads 100%: 0.996 gives 99%. Anything below 0.01
    // reads 0%.
    _labHealth.$Label.string = `${Math.floor(rate * 100)}%`;
    _labHealth.$Label.color = tint;
  }
}

export default widget(BattlePrefab, 112, 112, [
  picture('_ring', '', { bottom: 4, width: 112, height: 36 }),
  placed('_icon', itemIcon, { bottom: 37, width: 74, height: 74, active: false }),
  progressBar('_bar', { bottom: 4, width: 76, height: 7, tint: color.green, active: false }),
  text('_labHealth', {
    bottom: -16,
    width: 80,
    size: 16,
    bold: true,
    align: 'center',
    outline: { color: color.ink, width: 4 },
  }),
]);

declare module '../../../engine/node/Component' {
  interface ComponentNames {
    BattlePrefab: BattlePrefab;
  }
}
