/*
 * Plays the moment when a unit gains a star, within the course set by RiseResult. showSigns sets
 * the row to the new star count; playSigns then hides the stars, fades the old ones in and lets
 * the new one shrink from a large size into its place. heroInfo is the unit before the rise, hence
 * the star + 1. The delays build on each other: old stars, new star, flare, then the attribute
 * rows.
 */
import type { Node } from '../../engine/node/Node';
import { tween } from '../../engine/time/Tween';
import { AppMain } from '../../foundation/AppMain';
import { color } from '../../foundation/layout/look';
import { box, type Piece, picture, placed } from '../../foundation/layout/pieces';
import { starRow } from '../pieces/starRow';
import { effectiveSteps } from '../power/HeroCalculator';
import { type RiseData, RiseResult } from './RiseResult';
import { riseBand } from './riseBand';

/**
 * Stars in a row; the place of the new star wraps round after this many.
 */
const slots = 5;
const starBeat = 0.05;
const oldStarsAt = 0.2;
/**
 * Has to come after the old stars. There are at most four, the last of which starts at 0.2 + 3 *
 * 0.05 = 0.35 and is done at 0.43.
 */
const newStarAt = 0.55;
/**
 * The star lands at 0.55 + 0.22 = 0.77, just before the rows begin at 0.8.
 */
const fallSeconds = 0.22;
/** The new star stays larger than the old ones. */
const newScale = 1.3;

/** A unit has gained a star. */
export class card_star_success extends RiseResult<RiseData> {
  protected readonly sound = 'heroUpStar';
  protected readonly rowsAt = 0.8;

  /** What the stars allow, whatever the unit's step still asks for. */
  protected caps({ heroInfo }: RiseData): [number, number] {
    const byStar = (star: number) => AppMain.Invoke.Card.GetHeroLevMaxByStepAdStar(effectiveSteps(heroInfo), star)[1];
    return [byStar(heroInfo.star), byStar(heroInfo.star + 1)];
  }

  protected showSigns({ heroInfo }: RiseData): void {
    this.$ui._stars.$starsPrefab.setStar(heroInfo.star + 1);
  }

  protected playSigns(): void {
    const { _stars, _flare, _shaken, _shine } = this.$ui;
    const [row] = _stars.children;
    const stars: Node[] = row.children;
    // Index of the new star. With 3 stars before, it is 3, after the old ones at 0 to 2; with 5 it
    // is 0, so no old star fades in.
    const last = this.content.heroInfo.star % slots;
    stars.forEach((star, index) => {
      star.opacity = 0;
      if (index < last)
        tween(star)
          .delay(oldStarsAt + index * starBeat)
          .to(0.08, { opacity: 255 })
          .start();
    });
    const newest = stars[last];
    // As a child of the new star, the flare sits wherever the layout puts that star.
    newest.addChild(_flare);
    // The row is laid out while the star has its resting size of 1.3. Only then is the star blown
    // up to 3 for the fall, so the spacing suits the size it ends with.
    newest.scale = newScale;
    row.$Layout.updateLayout();
    newest.scale = 3;
    tween(newest)
      .delay(newStarAt)
      .to(fallSeconds, { scale: newScale, opacity: 255 }, 'cubicIn')
      .call(() => {
        _flare.active = _shine.active = true;
        // Moves the shine sideways to the new star and keeps the rest of its placement, such as
        // the top.
        _shine.$Widget.place = { ..._shine.$Widget.place, centerX: newest.x };
        tween(_shine).to(1.5, { scale: 1.15 }, 'sineInOut').to(1.5, { scale: 1 }, 'sineInOut').forever().start();
        _shaken.$ShakeNode.shake(0.15);
      })
      .start();
    // Waits as long as the fall takes, so the flare spreads and fades from the moment the star
    // lands.
    tween(_flare)
      .delay(newStarAt + fallSeconds)
      .to(0.4, { scale: 2, opacity: 0 }, 'cubicOut')
      .start();
  }
}

const starsTop = 96;

const ray = (width: number, height: number): Piece => picture('ray', 'ui/glow', { width, height });

export default riseBand(card_star_success, '3_card_star_success1', [
  // Behind the new star, and there to stay.
  box('_shine', { centerX: 0, top: starsTop + 30, active: false }, [
    picture('light', 'ui/glow', { width: 190, height: 190, color: color.amber }),
    ray(200, 9),
    ray(9, 200),
  ]),
  placed('_stars', starRow(60, 'center'), { top: starsTop }),
  picture('_flare', 'ui/glow', { width: 150, height: 150, color: color.amber, active: false }),
]);
