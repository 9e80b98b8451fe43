/*
 * Shows one unit in a capsule, or an empty capsule when the entry has no key. Level and colour are
 * set on every show, whereas picture and light effects start only when the key differs from the
 * one shown last. From there the path runs from the loader's callback to arrive and on to glow,
 * which repeats until another key stops it.
 */
import { tween, tweens } from '../../../engine/time/Tween';
import { AppMain } from '../../../foundation/AppMain';
import { color } from '../../../foundation/layout/look';
import { box, clipped, framed, picture, text, widget } from '../../../foundation/layout/pieces';
import { logger } from '../../../foundation/tools/logger';
import { DataThor } from '../../../foundation/ui/DataThor';
import type { BreachEntry } from '../SyncRules';

/**
 * Shorter than the 0.6 seconds of the rising light, so the level returns while that light is still
 * fading.
 */
const detailDelay = 0.5;
const floating = { height: 4, seconds: 2 };

/** One of the units that set the sync level. */
export class syncHero extends DataThor<BreachEntry | undefined> {
  /**
   * Key of the unit shown last. It starts as the empty key, so a capsule that begins empty has
   * nothing to load or stop.
   */
  private shownKey = '';

  override start(): void {
    const { _float } = this.$ui;
    const { height, seconds } = floating;
    // The random wait of up to 2 seconds keeps neighbouring capsules from bobbing in step. The two
    // moves cancel out, so the box does not drift however long it runs.
    tween(_float)
      .delay(Math.random() * seconds)
      .by(seconds, { y: height }, 'sineInOut')
      .by(seconds, { y: -height }, 'sineInOut')
      .forever()
      .start();
    super.start();
  }

  override updateUI(): void {
    // Calls show even without data, which is how an empty capsule gets its Lv.0; before the start
    // it does nothing.
    if (this.started) this.show(this.data ?? undefined);
  }

  protected override show(entry: BreachEntry | undefined): void {
    const { _unit, _txtLevel, _intro, _idle } = this.$ui;
    const { Loader, heroData, syncData } = AppMain.Invoke;
    const { idAlias = '', level = 0 } = entry ?? {};
    const unit = heroData.getMap(true)[idAlias];
    if (idAlias && !unit) logger.error(`the sync centre names the unknown unit ${idAlias}`);
    // A key that the hero map does not know is logged above and then drawn like an empty place,
    // with Lv.0 and no picture.
    _txtLevel.$Label.string = `Lv.${unit ? level : 0}`;
    _txtLevel.$Label.color = unit && level >= syncData.rules.breachLevel ? color.cyan : color.text;
    _unit.active = Boolean(unit);
    // A unit that merely gains a level, say from 80 to 81, gets its new label above and stops
    // here, so its picture is not loaded again and the light does not replay.
    if (idAlias === this.shownKey) return;
    this.shownKey = idAlias;
    // The idle glow runs forever, so it has to be stopped here; otherwise it would go on in a
    // capsule whose unit has left.
    for (const light of [_intro, _idle]) {
      tweens.stop(light);
      light.opacity = 0;
    }
    if (unit) Loader.loadSpriteFrame(`$bundleRes/public/heroBust/${unit.id}`, _unit.$Sprite, () => this.arrive());
  }

  /** Light rises in the capsule; its level shows a moment later, and the floor goes on glowing. */
  private arrive(): void {
    const { _intro, _detail } = this.$ui;
    _detail.active = false;
    this.scheduleOnce(() => {
      _detail.active = true;
    }, detailDelay);
    // Grows for 0.35 seconds, fades for 0.25 and only then hands over to glow, so the two lights
    // follow one another.
    tween(_intro)
      .set({ opacity: 220, scaleY: 0.3 })
      .to(0.35, { scaleY: 1 }, 'cubicOut')
      .to(0.25, { opacity: 0 })
      .call(() => this.glow())
      .start();
  }

  private glow(): void {
    // Climbs from 0 the first time, then swings between 90 and 190 in rounds of 2.4 seconds.
    tween(this.$ui._idle)
      .to(1.2, { opacity: 190 }, 'sineInOut')
      .to(1.2, { opacity: 90 }, 'sineInOut')
      .forever()
      .start();
  }
}

const size = { width: 150, height: 236 };

/** The capsule stands on the lower edge. */
export default widget(syncHero, size.width, size.height, [
  picture('back', 'ui/sync/pod', size),
  clipped('window', { width: 104, height: 150, bottom: 40 }, [
    box('_float', {}, [picture('_unit', '', { width: 104, height: 142, centerY: -21, active: false })]),
  ]),
  picture('_intro', 'ui/glow', { width: 120, height: 220, bottom: 20, color: color.cyan, opacity: 0 }),
  picture('_idle', 'ui/glow', { width: 130, height: 70, bottom: 16, color: color.cyan, opacity: 0 }),
  picture('front', 'ui/sync/podFront', size),
  box('_detail', { bottom: 3, width: 96, height: 30 }, [
    framed('plate', 'ui/well', { width: 96, height: 30 }),
    text('_txtLevel', { size: 20, bold: true, left: 4, right: 4, align: 'center' }),
  ]),
]);

/**
 * Adds the class to the component names for the type checker alone, without any code at run time.
 * The key has to fit the $syncHero by which syncBreachLevel and syncBreachSucc reach the capsule.
 */
declare module '../../../engine/node/Component' {
  interface ComponentNames {
    syncHero: syncHero;
  }
}
