/*
 * Shows the place of a draw pool with up to three units or one pilot in it. `show` sets the light
 * on each call but rebuilds the rest only when place, units or pilot differ from what `shown`
 * remembers; `clear` forgets that, so the same scene can enter again. `enter` brings in a figure
 * once its picture has loaded. `stage` lays out the nodes, and the names it gives them are those
 * that the class looks up in `$ui`, so the two have to change together.
 */
import type { Sprite } from '../../engine/draw/Sprite';
import type { Node } from '../../engine/node/Node';
import { tween, tweens } from '../../engine/time/Tween';
import { AppMain } from '../../foundation/AppMain';
import { tag } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, has, type Piece, picture, row, text, whole } from '../../foundation/layout/pieces';
import { Thor } from '../../foundation/ui/Thor';
import { Alive } from '../../foundation/widgets/Alive';
import { at } from '../pieces/scenery';

/** Where a pool stands, and whom it shows: the first one in front. */
export interface Scene {
  place: 'dock' | 'readyRoom';
  /**
   * The order is that of `places`: front, left, right. A fourth unit would not be shown.
   */
  units: number[];
  pilot?: number;
  /** Of a featured pilot: month and day on which the turn begins, and those on which it ends. */
  dates?: string[];
  /** The light of the gate, and how much it tells of what is due, from 0 to 1. */
  light: string;
  glow: number;
}

const places = ['_front', '_left', '_right'];
const apart = 0.07;
const assault = 3;

/** Who can be drawn stands there. */
export class PoolStage extends Thor {
  private shown = '';

  show({ place, units, pilot, dates, light, glow }: Scene): void {
    const { Card, Loader } = AppMain.Invoke;
    const { $ui } = this;
    // Runs before the early return, so the light follows even when the scene stays. A glow of 0
    // gives 90, the opacity the gate is laid out with; 0.5 gives 165 and 1 gives 240.
    tween($ui._gate)
      .to(0.3, { opacity: 90 + 150 * glow })
      .start();
    for (const name of ['_gate', '_floor', '_embers']) $ui[name].$Sprite.color = light;
    const now = [place, ...units, pilot].join();
    if (now === this.shown) return;
    this.shown = now;
    Loader.changeSpriteFrame(`ui/draw/${place}`, $ui._place.$Sprite);
    $ui._gate.active = $ui._floor.active = place === 'dock';
    $ui._pilot.active = Boolean(pilot);
    $ui._about.active = Boolean(pilot);
    if (pilot) this.tellOf(pilot, dates);
    for (const [index, name] of places.entries()) {
      const unit = units[index];
      // With fewer than three units the places left over are hidden, so nobody from the scene
      // before stays behind.
      $ui[name].active = Boolean(unit);
      const picture = `ui/draw/arrived/${unit && Card.GetHeroResourceById(unit)}`;
      if (!unit) continue;
      // Weapons point to the middle: those of the assault role are held on the left, all others on the right.
      const isAssault = Card.GetJobById(unit) === assault;
      // The front figure is never mirrored. The 1 has to be set too, because the same node may
      // have been turned for the unit before.
      $ui[name].children[0].scaleX = (name === '_left' && isAssault) || (name === '_right' && !isAssault) ? -1 : 1;
      const [figure] = $ui[name].children;
      // They enter at 0, 0.07 and 0.14 seconds. The front one only fades in, the other two also
      // slide 50 units from opposite sides.
      enter(figure, figure.$Sprite, picture, index * apart, [0, -50, 50][index]);
    }
  }

  /** Two figures say more than a page. */
  private tellOf(pilot: number, dates?: string[]): void {
    const { Config, Loader, i18n } = AppMain.Invoke;
    const { $ui } = this;
    // This box is moved and faded as a whole, so the lids stay on the face, whose sprite lies
    // deeper inside.
    const figure = $ui._pilot.children[0];
    Loader.loadSpriteFrame(`ui/draw/arrived/${pilot}_blink`, $ui._lids.$Sprite);
    enter(figure, $ui._face.$Sprite, `ui/draw/arrived/${pilot}`, 0, 50);
    for (const index of [1, 2]) {
      // The first word goes into the large label and the rest below it: "30 missions flown"
      // becomes "30" and "missions flown". Translations therefore have to begin with the figure,
      // followed by a space.
      const [figure, ...words] = i18n._getLabel(`pilot_${pilot}_fact${index}`).split(' ');
      $ui[`_figure${index}`].$Label.string = figure;
      $ui[`_counted${index}`].$Label.string = words.join(' ');
    }
    const quality = Config.getRowAttr('pilot', 'id', pilot, 'quality') ?? 0;
    Loader.loadSpriteFrame(`mainScene/img/pilotPrefab/quality${quality}`, $ui._grade.$Sprite);
    $ui._pilotName.$i18nLabel.init(Config.getRowAttr('pilot', 'id', pilot, 'name') ?? '');
    // Without dates the pilot is shown as one who isn't featured: no tag, no line about better
    // chances, and another text that needs no days.
    $ui._featured.active = $ui._rateUp.active = dates !== undefined;
    $ui._words.$i18nLabel.init(dates ? '6_build_10012' : '6_build_10002', dates);
  }

  /** Something else needs the room; the next scene comes in anew. */
  clear(): void {
    this.shown = '';
    for (const name of places) {
      const [figure] = this.$ui[name].children;
      tween(figure).to(0.12, { opacity: 0 }).start();
    }
  }

  /** They turn to the gate: a draw is on its way. */
  look(): void {
    for (const name of places) {
      const { y } = this.$ui[name];
      // This moves the place and not the figure in it, so an entrance still under way goes on
      // undisturbed.
      tween(this.$ui[name])
        .to(0.12, { y: y + 6 }, 'sineOut')
        .to(0.12, { y }, 'sineIn')
        .start();
    }
  }
}

function enter(figure: Node, sprite: Sprite, picture: string, wait: number, from: number): void {
  tweens.stop(figure);
  // Hidden at once, so that the old picture isn't seen in the new position while the next one
  // loads.
  Object.assign(figure, { opacity: 0, x: from });
  AppMain.Invoke.Loader.loadSpriteFrame(picture, sprite, () => {
    // Stopped a second time because loading takes a while: `clear` may have begun a fade since, or
    // an earlier call for this figure its entrance, and two tweens would pull at one opacity.
    tweens.stop(figure);
    tween(figure).delay(wait).to(0.3, { x: 0, opacity: 255 }, 'cubicOut').start();
  });
}

/** The pictures of the reveal are larger than the stage needs. */
const unit = (name: string, x: number, y: number, scale: number): Piece =>
  box(name, { ...at(x, y), scale: scale / 0.94, active: false }, [
    picture('figure', '', { natural: true, anchorY: 0, with: standing }),
  ]);
/**
 * Pictures keep their natural size, so their heights differ; anchored at 0 and set to one y, they
 * share a common ground line.
 */
const standing = (node: ReturnType<Piece>) => {
  node.y = -22;
};

const fact = (index: number, y: number, ink: string): Piece =>
  box(`fact${index}`, at(352, y), [
    text(`_figure${index}`, { size: 120, bold: true, width: 240, height: 130, align: 'left', color: ink }),
    text(`_counted${index}`, { centerY: -70, size: 24, weight: 600, width: 232, align: 'left' }),
  ]);

export const stage = (name: string): Piece =>
  box(name, { ...whole, with: has(PoolStage) }, [
    picture('_place', '', { ...at(616, 352), width: 1720, height: 971 }),
    picture('_gate', 'ui/glow', { ...at(612, 330), width: 1060, height: 840, shines: true, opacity: 90 }),
    picture('_floor', 'ui/glow', { ...at(612, 596), width: 1160, height: 180, shines: true, opacity: 120 }),
    unit('_left', 362, 570, 0.57),
    unit('_right', 856, 570, 0.57),
    unit('_front', 612, 626, 0.71),
    box('_pilot', { ...at(560, 400), scale: 0.887, active: false }, [
      box('figure', {}, [
        box('alive', { with: has(Alive) }, [
          picture('_face', '', { natural: true }),
          picture('_lids', '', { natural: true, active: false }),
        ]),
      ]),
    ]),
    picture('_embers', 'ui/draw/embers2', { width: 1280, height: 720, opacity: 200 }),
    box('_about', { ...whole, active: false }, [
      fact(1, 172, color.text),
      fact(2, 330, color.amber),
      picture('plate', 'ui/draw/namePlate', { ...at(461, 556), width: 470, height: 92 }),
      picture('_grade', '', { ...at(274, 540), width: 68, height: 32 }),
      text('_pilotName', { ...at(482, 540), width: 320, size: 38, bold: true, align: 'left' }),
      tag('_featured', '6_build_10013', { ...at(315, 494), width: 150, height: 28 }),
      row('turn', { ...at(412, 581), width: 340, height: 26, gap: 10 }, [
        text('_rateUp', { key: '6_build_10003', size: 18, weight: 600, color: color.amber }),
        text('_words', { size: 18, weight: 600 }),
      ]),
    ]),
    picture('foot', 'ui/draw/stageFoot', { ...at(640, 700), width: 1720, height: 280 }),
  ]);

declare module '../../engine/node/Component' {
  interface ComponentNames {
    PoolStage: PoolStage;
  }
}
