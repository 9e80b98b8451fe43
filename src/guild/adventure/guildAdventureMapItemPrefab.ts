/*
 * Shows one enemy of the map as a figure, a statue or, once beaten, a flag, and passes touches on.
 * The map hands in an OnMap record on every update; show derives what is visible from its state
 * and from whether the enemy is a boss. The one thing remembered between two records is the
 * previous state, which tells a fall that happens now from one that was there before. Touches
 * change nothing here: they call the record's choose, and the map answers with new records.
 */
import type { Node } from '../../engine/node/Node';
import { tween } from '../../engine/time/Tween';
import { Button } from '../../engine/ui/Button';
import { AppMain } from '../../foundation/AppMain';
import { touchArea } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { fill, has, type Piece, picture, text, widget } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import type { Enemy } from './adventureState';
import { isRelic } from './board';

interface OnMap {
  enemy: Enemy;
  /**
   * Number of the picture under heroPicture; bosses show a statue picked by their boss number
   * instead.
   */
  figure: number;
  landed: number;
  /**
   * A hidden enemy is not drawn at all unless it is a boss, and 'down' swaps the figure or statue
   * for the flag.
   */
  state: 'hidden' | 'open' | 'down';
  isMarked: boolean;
  isChosen: boolean;
  choose(): void;
}

/**
 * Scales of the statue pictures, which keep their natural size in the layout.
 */
const [guardSize, relicSize] = [0.44, 0.84];

/** Whoever stands on a square of the map, or the flag of those who were stronger. */
export class guildAdventureMapItemPrefab extends DataThor<OnMap> {
  /**
   * Undefined until the first record has been shown.
   */
  private before: OnMap['state'] | undefined;

  protected override show({ enemy, figure, landed, state, isMarked, isChosen }: OnMap): void {
    const { $ui } = this;
    const { Loader } = AppMain.Invoke;
    const isBoss = enemy.boss > 0;
    const stands = state !== 'down';
    // Guards and the relic rise above the clouds from the first day on.
    this.node.active = state !== 'hidden' || isBoss;
    // At most one of figure, statue and flag is on: the first two need an enemy that stands and
    // differ by isBoss, the flag needs one that is down.
    $ui._figure.active = stands && !isBoss;
    $ui._statue.active = stands && isBoss;
    if ($ui._figure.active) Loader.loadSpriteFrame(`$bundleRes/public/heroPicture/${figure}`, $ui._figure.$Sprite);
    if (isBoss) {
      Loader.loadSpriteFrame(`ui/guild/statue${enemy.boss}`, $ui._statue.$Sprite);
      $ui._statue.scale = isRelic(enemy) ? relicSize : guardSize;
    }
    $ui._flag.active = !stands;
    $ui._mark.active = isMarked;
    $ui._aim.active = isChosen;
    // Hits are shown while the enemy is open: bosses get a number such as 12/40, the others three
    // small squares.
    $ui._tag.active = state === 'open' && isBoss;
    $ui._hits.active = state === 'open' && !isBoss;
    for (const [index, name] of ['_hit0', '_hit1', '_hit2'].entries()) {
      // With 2 landed, squares 0 and 1 light up and square 2 stays dull.
      $ui[name].$Sprite.color = index < landed ? '#4fd1e8' : '#5b7183';
    }
    $ui._labHits.$Label.string = `${landed}/${enemy.hits}`;
    // The flag rises just when the enemy falls between two records. Without the check on before,
    // all the old flags would rise with sound whenever the map opens.
    if (this.before && this.before !== 'down' && !stands) this.raiseFlag();
    this.before = state;
  }

  private raiseFlag(): void {
    AppMain.Invoke.AudioMgr.playSound('heroStep');
    const flag: Node = this.$ui._flag;
    // The flag is anchored at its lower edge, so stretching it from 0 makes it grow out of the
    // ground.
    tween(flag).set({ scaleY: 0 }).to(0.2, { scaleY: 1 }, 'backOut').start();
  }

  /**
   * Does nothing as long as no record has been set.
   */
  _onTouchEnd(): void {
    this.data?.choose();
  }

  /** They tower high above their square. */
  _onBtnStatueTouchEnd(): void {
    this.data?.choose();
  }
}

/** How far the middle of the square lies above the lower edge. */
export const feet = 26;
const figure = { width: 640 * 0.125, height: 760 * 0.125 };

/**
 * Centres at -13, 0 and 13. Turned by 45 degrees, a square of 7 is about 10 across, so the three
 * fit into the 42 wide bar without touching.
 */
const hit = (index: number): Piece =>
  fill(`_hit${index}`, '#5b7183', { centerX: (index - 1) * 13, width: 7, height: 7, angle: 45 });

export default widget(
  guildAdventureMapItemPrefab,
  84,
  104,
  [
    picture('_aim', 'ui/guild/aimRing', { bottom: feet - 23, width: 84, height: 46 }),
    picture('_flag', 'ui/guild/ownFlag', { centerX: 10, bottom: feet, width: 34, height: 48, anchorY: 0 }),
    picture('_figure', '', { bottom: feet - 6, ...figure }),
    picture('_statue', '', { bottom: feet + 2, natural: true, anchorY: 0 }, [
      // Whoever stands behind a guard looks over its roof, and can be touched there.
      touchArea('_btnStatue', { left: 0, right: 0, bottom: 0, height: 220, with: has(Button, { pressedScale: 1 }) }),
    ]),
    picture('_mark', 'ui/guild/markFlag', { left: 0, bottom: feet - 8, width: 44, height: 62 }),
    fill('_tag', color.ink, { top: -16, width: 58, height: 24, opacity: 226 }, [
      text('_labHits', { width: 58, size: 17, bold: true, align: 'center', color: '#ffe9a8' }),
    ]),
    // Right above the heads: whoever stands behind shows.
    fill('_hits', color.ink, { top: 5, width: 42, height: 13, opacity: 226 }, [hit(0), hit(1), hit(2)]),
  ],
  { with: has(Button) },
);
