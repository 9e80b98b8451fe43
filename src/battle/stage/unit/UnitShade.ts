import type { Node } from '../../../engine/node/Node';
import { Skeleton } from '../../../engine/skeleton/Skeleton';
import { type Tween, tween } from '../../../engine/time/Tween';
import { startInBattle } from '../time/battleTime';
import type { hero3dPfb } from './hero3dPfb';

/** Left in the dark while others act. */
const dark = 95;
const whole = 255;
const ghostBuff = 46301;
const ghostAlpha = 120;

/** How much of a unit shows, and in what light. */
export class UnitShade {
  private fade: Tween | null = null;
  private light: Tween | null = null;

  constructor(private readonly unit: hero3dPfb) {}

  /** Every skeleton of the unit, its effects included, parents first. */
  forEachSpine(handler: (skeleton: Skeleton) => void): void {
    for (const skeleton of this.unit.node.getComponentsInChildren(Skeleton)) handler(skeleton);
  }

  setSpines(color: string, alpha: number): void {
    this.forEachSpine((skeleton) => {
      skeleton.color = color;
      skeleton.alpha = alpha;
    });
  }

  // --- light

  fadeOutHero(seconds: number): void {
    this.unit.health.setHeadBarActive(false);
    this.shine(seconds, dark);
  }

  fadeInHero(seconds: number): void {
    if (!this.unit.isDie()) this.unit.health.setHeadBarActive(true);
    this.shine(seconds, whole);
  }

  private shine(seconds: number, brightness: number): void {
    const { skeleton } = this.unit;
    this.forEachSpine((one) => {
      if (one !== skeleton) one.brightness = brightness;
    });
    this.light?.stop();
    this.light = startInBattle(tween(skeleton).to(seconds, { brightness }));
  }

  // --- opacity

  /** At 0 the unit is switched off. */
  tweenOpacity(seconds: number, opacity: number): void {
    const { node } = this.unit;
    this.stopOpacityTween();
    node.active = true;
    this.fade = startInBattle(
      tween<Node>(node)
        .to(seconds, { opacity })
        .call(() => {
          node.active = opacity !== 0;
        }),
    );
  }

  stopOpacityTween(): void {
    this.fade?.stop();
  }

  setOpacity(opacity: number): void {
    const { node } = this.unit;
    this.stopOpacityTween();
    node.opacity = opacity;
    node.active = opacity !== 0;
    this.setSpines('#ffffff', whole);
  }

  // --- translucent while it does nothing

  isBuffType46301(): boolean {
    return this.unit.isIdle && this.unit.buffs.types().has(ghostBuff);
  }

  getBuffType46301Opacity(): number {
    return this.isBuffType46301() ? ghostAlpha : whole;
  }

  checkBuffType46301(): void {
    this.unit.skeleton.color = '#ffffff';
    this.unit.skeleton.alpha = this.getBuffType46301Opacity();
  }

  // --- the shadow, which the skeleton itself draws

  setVisableShadow(on: boolean): void {
    const slot = this.unit.skeleton.findSlot('touying');
    if (slot) slot.attachment = on ? 'touying' : null;
  }
}
