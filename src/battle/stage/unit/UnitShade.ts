import { type Lighting, Skeleton } from '../../../engine/skeleton/Skeleton';
import type { Easing } from '../../../engine/time/easing';
import { type Tween, tween } from '../../../engine/time/Tween';
import type { BattleSide } from '../../../net/protocol';
import { startInBattle } from '../time/battleTime';
import type { hero3dPfb } from './hero3dPfb';

/** Left in the dark while others act. */
const dark = 95;
const aside = 70;
const whole = 255;
/** Whoever stood in the way isn't whole again before the camera has gone back: close to it they would hide the stage. */
const clearSeconds = 0.45;
/** Out of 255, for each unit of the stage. */
const hazePerUnit = 7.6;
const flashMix = 204;
const flashSeconds = 0.1;
const ghostBuff = 46301;
const ghostAlpha = 120;

/** The dark reaches so far up a figure; low ones stand out of it as tall ones do. */
const shadeTop = { most: 190, part: 0.6 };

/**
 * Evening light: a warm edge from the city behind, one in the side's colour, feet in the dark, and a shadow that lies
 * towards the viewer.
 */
export const eveningLight = (side: BattleSide, shadowLean: number, height = 320): Lighting => ({
  rims: [
    { color: '#ffdca8', x: 1.6, y: 2.4 },
    { color: side === 1 ? '#8fe6f7' : '#ffb38a', x: -1.6, y: 0.6 },
  ],
  shade: { color: '#0a1426', amount: 158, from: 0, to: Math.min(shadeTop.most, height * shadeTop.part) },
  shadow: { color: '#03070d', alpha: 60, right: shadowLean, up: -0.3 },
});

/** How much of a unit shows, and in what light. */
export class UnitShade {
  private fade: Tween | null = null;
  private light: Lighting = {};
  private dimming: Tween | null = null;

  private flashing: Tween | null = null;

  constructor(private readonly unit: hero3dPfb) {}

  takeLight(): void {
    const { skeleton, node, heroData, mirror, heroHeight, spineScale } = this.unit;
    this.light = eveningLight(heroData.teamId, (mirror * node.x) / 14, heroHeight / spineScale);
    skeleton.lighting = this.light;
    this.setVisableShadow(false);
    this.takeHaze();
  }

  /** The air between takes a part of what stands far away. */
  private takeHaze(): void {
    const { skeleton, node } = this.unit;
    skeleton.mixColor = '#608caa';
    skeleton.mix = Math.max(0, -node.z) * hazePerUnit;
  }

  /** White for a moment: it was struck. */
  flash(): void {
    const { skeleton } = this.unit;
    this.flashing?.stop();
    skeleton.mixColor = '#ffffff';
    skeleton.mix = flashMix;
    this.flashing = startInBattle(
      tween(skeleton)
        .to(flashSeconds, { mix: 0 })
        .call(() => this.takeHaze()),
    );
  }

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

  /** `isInTheWay`: what happens behind it has to be seen. */
  fadeOutHero(seconds: number, isInTheWay = false): void {
    this.unit.health.setHeadBarActive(false);
    this.shine(seconds, dark);
    if (isInTheWay && !this.unit.isDie()) this.tweenOpacity(seconds, aside);
  }

  fadeInHero(seconds: number): void {
    if (!this.unit.isDie()) this.unit.health.setHeadBarActive(true);
    this.shine(seconds, whole);
    if (!this.unit.isDie()) this.tweenOpacity(Math.max(seconds, clearSeconds), whole, 'quadIn');
  }

  private shine(seconds: number, brightness: number): void {
    const { skeleton } = this.unit;
    // Nothing lights the edges of what lies in the dark.
    skeleton.lighting = { ...this.light, rims: brightness === whole ? this.light.rims : [] };
    this.forEachSpine((one) => {
      if (one !== skeleton) one.brightness = brightness;
    });
    this.dimming?.stop();
    this.dimming = startInBattle(tween(skeleton).to(seconds, { brightness }));
    this.unit.$ui._ring.opacity = brightness;
  }

  // --- opacity

  /** At 0 the unit is switched off. */
  tweenOpacity(seconds: number, opacity: number, curve?: Easing): void {
    const { node } = this.unit;
    this.stopOpacityTween();
    node.active = true;
    this.fade = startInBattle(
      tween(node)
        .to(seconds, { opacity }, curve)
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

  /** The one that the skeleton brings along, for places without light. */
  setVisableShadow(on: boolean): void {
    const slot = this.unit.skeleton.findSlot('touying');
    if (slot) slot.attachment = on ? 'touying' : null;
  }
}
