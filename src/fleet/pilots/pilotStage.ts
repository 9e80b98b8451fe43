/*
 * Shows a pilot in front of their unit and keeps the picture alive with breathing, blinking and
 * moods. The pilot screen calls show on each redraw, and only a changed pilot or hero sets the
 * slide in replace going. Moods are a second picture over the bust, which wear switches on for a
 * moment; start sets off the breathing and the chain of blinks.
 */
import type { Node } from '../../engine/node/Node';
import { tween, tweens } from '../../engine/time/Tween';
import { AppMain } from '../../foundation/AppMain';
import { box, picture, widget } from '../../foundation/layout/pieces';
import { Thor } from '../../foundation/ui/Thor';

/**
 * The seconds are for one way, so a whole breath takes 2.4.
 */
const breath = { height: 3, seconds: 1.2 };
/** How far to the side the old one leaves and the new one comes in. */
const step = 60;
const gladSeconds = 0.6;
const blinkSeconds = 0.12;
/**
 * The tint for the picture of somebody who isn't recruited.
 */
const stranger = '#4d5c6e';

/**
 * Also the ending of the picture's name, see pictureOf.
 */
type Mood = 'glad' | 'blink';

/** The hangar with a pilot in front, and behind them the unit that they fly. */
export class pilotStage extends Thor {
  private pilotId = 0;
  private heroId = 0;

  override start(): void {
    const { height, seconds } = breath;
    tween(this.$ui._breath)
      .to(seconds, { y: height }, 'sineInOut')
      .to(seconds, { y: 0 }, 'sineInOut')
      .forever()
      .start();
    this.blinkLater();
  }

  /** `heroId` is 0 for who flies nothing. Who isn't recruited stands in the dark. */
  show(pilotId: number, heroId: number, isKnown: boolean): void {
    const { _bust, _pilot, _unit } = this.$ui;
    // Set on every call, because recruiting the pilot on show changes the color but not the id.
    _bust.$Sprite.color = isKnown ? '#ffffff' : stranger;
    if (pilotId !== this.pilotId) {
      this.pilotId = pilotId;
      this.replace(_pilot, _bust, pictureOf(pilotId), 0);
    }
    // Going from one pilot without a unit to another, 0 to 0, leaves the background still.
    if (heroId === this.heroId) return;
    this.heroId = heroId;
    this.replace(_unit, _unit, heroId ? `ui/unit/behind${heroId}` : '', 0.1);
  }

  /** For a moment, at good news. */
  beGlad(): void {
    this.wear('glad', gladSeconds);
  }

  /**
   * The old picture leaves to the left within 0.1 seconds, and only then is the new one loaded;
   * loading sooner would swap it in full view. Node and picture are apart so that the whole pilot
   * slides, mood included, while only the bust changes.
   */
  private replace(node: Node, picture: Node, path: string, wait: number): void {
    const enter = () => {
      tweens.stop(node);
      Object.assign(node, { x: step, opacity: 0 });
      tween(node).delay(wait).to(0.3, { x: 0, opacity: 255 }, 'cubicOut').start();
    };
    // When the choice changes quickly, this stops the slide before it, and a picture whose loading
    // hadn't begun is skipped.
    tweens.stop(node);
    tween(node)
      .to(0.1, { x: -step, opacity: 0 }, 'sineIn')
      .call(() => {
        if (path) AppMain.Invoke.Loader.loadSpriteFrame(path, picture.$Sprite, enter);
      })
      .start();
  }

  private wear(mood: Mood, seconds: number): void {
    const { _mood } = this.$ui;
    const { pilotId } = this;
    if (!pilotId) return;
    AppMain.Invoke.Loader.loadSpriteFrame(pictureOf(pilotId, mood), _mood.$Sprite, () => {
      // Another pilot may have come while the picture loaded, and the old one's mood mustn't cover
      // them.
      if (pilotId !== this.pilotId) return;
      // Who stands in the dark blinks in the dark too.
      _mood.$Sprite.color = this.$ui._bust.$Sprite.color;
      _mood.active = true;
      // The end of an earlier mood would otherwise hide this one too soon.
      tweens.stop(_mood);
      tween(_mood)
        .delay(seconds)
        .call(() => {
          _mood.active = false;
        })
        .start();
    });
  }

  /**
   * Plans the next blink each time, 3 to 6 seconds ahead, so that they don't come evenly. While a
   * mood is on, the blink is left out but the chain goes on.
   */
  private blinkLater(): void {
    this.scheduleOnce(
      () => {
        if (!this.$ui._mood.active) this.wear('blink', blinkSeconds);
        this.blinkLater();
      },
      3 + Math.random() * 3,
    );
  }
}

/**
 * For pilot 7 the name ends in 7, and in 7_glad for the glad mood.
 */
function pictureOf(pilotId: number, mood?: Mood): string {
  return `$bundleRes/public/pilotBust/${pilotId}${mood ? `_${mood}` : ''}`;
}

const figure = { width: 522, height: 620, centerY: 310 };

/** Stands on the lower edge of the screen, below the pilot's hips. */
export default widget(pilotStage, 0, 0, [
  picture('bay', 'ui/bg/bay', { width: 2500, height: 1100, centerY: 430 }),
  box('far', { centerX: 158, centerY: 182 }, [picture('_unit', '', { width: 922, height: 1004 })]),
  picture('glow', 'ui/glow', { width: 640, height: 700, centerX: -60, centerY: 400, color: '#ff9a5a', opacity: 60 }),
  box('near', { centerX: -60, centerY: 0 }, [
    box('_pilot', {}, [
      box('_breath', {}, [picture('_bust', '', figure), picture('_mood', '', { ...figure, active: false })]),
    ]),
  ]),
  picture('dusk', 'ui/pilot/dusk', { width: 2500, height: 240, centerY: 120 }),
]);

declare module '../../engine/node/Component' {
  interface ComponentNames {
    pilotStage: pilotStage;
  }
}
