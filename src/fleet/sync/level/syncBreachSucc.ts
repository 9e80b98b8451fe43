/*
 * Plays the scene after a breach: a spark leaves each capsule in turn, and when the last has
 * landed the crystal bursts and the words appear. The entries come from whoever opens the popup,
 * here syncBreachLevel. There is no chain of callbacks between the parts: each tween starts in
 * show and waits out its own delay, and the constants below keep them in step.
 */
import type { Node } from '../../../engine/node/Node';
import { tween } from '../../../engine/time/Tween';
import { AppMain } from '../../../foundation/AppMain';
import { color } from '../../../foundation/layout/look';
import { box, clipped, has, type Piece, picture, placed, row, text, whole } from '../../../foundation/layout/pieces';
import { resultBand } from '../../../foundation/layout/resultBand';
import { Achievement } from '../../../foundation/ui/Achievement';
import { ShakeNode } from '../../../foundation/widgets/ShakeNode';
import type { BreachEntry } from '../SyncRules';
import syncHero from './syncHero';

/**
 * Sets the number of places in the layout and the length of the wait before the burst; the entries
 * passed in do not change it.
 */
const capsules = 5;
/**
 * A capsule is 150 wide, at scale 0.84 thus 126, which leaves 2 between neighbours.
 */
const step = 128;
const scale = 0.84;
/** The middle of the capsules, and the crystal that their light flies to. */
const left = -250;
/**
 * Serves both as layout position and as flight target, which works because sparks and crystal lie
 * in the same box.
 */
const crystal = { x: 360, y: 44 };

const firstAt = 0.35;
const beat = 0.12;
const flight = 0.4;
/**
 * The moment the last spark lands: 0.35 + 4 * 0.12 + 0.4 = 1.23 seconds. A change of beat or
 * flight moves the burst along with it.
 */
const burstsAt = firstAt + (capsules - 1) * beat + flight;

/** Five units have broken the limit: their light meets in the crystal, which bursts into more of it. */
export class syncBreachSucc extends Achievement<BreachEntry[]> {
  protected override show(entries: BreachEntry[]): void {
    const { $ui } = this;
    const { rules } = AppMain.Invoke.syncData;
    entries.forEach((entry, index) => {
      $ui[`_hero${index}`]?.$syncHero.setData(entry);
      // Sparks leave 0.12 seconds apart, at 0.35, 0.47 and so on up to 0.83. An entry beyond the
      // fifth finds neither capsule nor spark and is left out.
      if ($ui[`_spark${index}`]) this.send($ui[`_spark${index}`], firstAt + index * beat);
    });
    $ui._labLevel.$Label.string = `Lv.${rules.breachLevel}`;
    $ui._labMore.$i18nLabel.init('ui_syncBeyond', [rules.breachLevel]);
    tween($ui._rays).by(60, { angle: -360 }).forever().start();
    this.burst();
  }

  private send(spark: Node, delay: number): void {
    tween(spark).delay(delay).set({ opacity: 255 }).to(flight, crystal, 'sineIn').set({ opacity: 0 }).start();
  }

  private burst(): void {
    const { _crystal, _flare, _rays, _words, _shaken } = this.$ui;
    // Hidden before the tweens are set up, or rays and words would be in view during the wait. The
    // rays already turn meanwhile, by a tween of their own from show.
    _rays.opacity = _words.opacity = 0;
    // Held small until the burst, the crystal then swells to 1.3 and settles at 1.1, about 1.71
    // seconds after the start.
    tween(_crystal)
      .set({ scale: 0.8 })
      .delay(burstsAt)
      .call(() => {
        _flare.active = true;
        _shaken.$ShakeNode.shake(0.25);
      })
      .to(0.18, { scale: 1.3 }, 'cubicOut')
      .to(0.3, { scale: 1.1 }, 'sineInOut')
      .start();
    // Shares its delay with the call above that makes the flare active; both must change together,
    // or the flare would fade unseen.
    tween(_flare).delay(burstsAt).to(0.6, { scale: 3, opacity: 0 }, 'cubicOut').start();
    tween(_rays).delay(burstsAt).to(0.3, { opacity: 170 }).start();
    // A tenth of a second behind the burst, so the words come up from 1.33 to 1.58 seconds.
    tween(_words)
      .delay(burstsAt + 0.1)
      .to(0.25, { opacity: 255 })
      .start();
  }
}

/**
 * Spreads the capsules evenly about left: index 0 stands at -506, index 2 at -250 and index 4 at
 * 6.
 */
const heroAt = (index: number) => left + (index - (capsules - 1) / 2) * step;
const spark = (index: number): Piece =>
  picture(`_spark${index}`, 'ui/sync/spark', {
    centerX: heroAt(index),
    centerY: 20,
    width: 34,
    height: 34,
    opacity: 0,
  });
const five = Array.from({ length: capsules }, (_, index) => index);

export default resultBand(syncBreachSucc, '3_syncDataPrefab4', 400, [
  clipped('room', whole, [
    box('_shaken', { ...whole, with: has(ShakeNode) }, [
      picture('_rays', 'ui/unit/rays', { centerX: crystal.x, centerY: crystal.y, width: 1200, height: 1200 }),
      ...five.map((index) => placed(`_hero${index}`, syncHero, { centerX: heroAt(index), centerY: 10, scale })),
      picture('glow', 'ui/glow', {
        centerX: crystal.x,
        centerY: crystal.y,
        width: 300,
        height: 300,
        color: color.cyan,
        opacity: 150,
      }),
      picture('_crystal', 'ui/sync/core', { centerX: crystal.x, centerY: crystal.y, width: 184, height: 184 }),
      picture('_flare', 'ui/glow', {
        centerX: crystal.x,
        centerY: crystal.y,
        width: 260,
        height: 260,
        color: color.cyan,
        active: false,
      }),
      ...five.map(spark),
    ]),
  ]),
  box('_words', { centerX: crystal.x, bottom: 40, width: 460, height: 84 }, [
    row('level', { top: 0, width: 460, height: 46, gap: 12, justify: 'center' }, [
      text('_labLevel', { size: 38, bold: true, color: color.amber, outline: 4 }),
      picture('up', 'ui/icon/up', { width: 34, height: 34, color: color.amber }),
    ]),
    text('_labMore', {
      size: 19,
      weight: 600,
      left: 0,
      right: 0,
      bottom: 4,
      align: 'center',
      outline: 3,
    }),
  ]),
]);
