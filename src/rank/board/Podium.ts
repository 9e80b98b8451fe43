import { Component } from '../../engine/node/Component';
import type { Node } from '../../engine/node/Node';
import { tween, tweens } from '../../engine/time/Tween';
import { Button } from '../../engine/ui/Button';
import { AppMain } from '../../foundation/AppMain';
import { color } from '../../foundation/layout/look';
import {
  type Box,
  box,
  has,
  type Piece,
  picture,
  placed,
  type ScreenClass,
  text,
  widget,
} from '../../foundation/layout/pieces';
import { whenDrawn } from '../../foundation/ui/slideIn';
import { flag, guildFlag as guildFlagOf } from '../../guild/pieces/guildFlag';
import type { RankEntry } from '../records';
import { face, worth } from '../rows/RankRow';

const units = '$bundleRes/public/heroPicture/';
const people = '$bundleRes/public/userImageBust/';

const beat = 0.15;
const rise = 0.25;
const fall = 0.12;
const dropFrom = 40;

/** Told by a name plate: the figure above it has been liked. */
export const liked = 'liked';

/** The three best on their containers, each with the unit that leads the team; guilds hang out their flags. */
export class Podium extends Component {
  private hasEntered = false;

  override onLoad(): void {
    // Empty it is nothing to look at.
    this.node.opacity = 1;
    for (const place of [1, 2, 3]) {
      const figure = this.part('figure', place);
      this.part('plate', place).children[0].on(liked, () => nod(figure));
    }
  }

  /** By place; a place that nobody has taken stays, and its figure is missing. */
  show(top: (RankEntry | undefined)[]): void {
    for (const place of [1, 2, 3]) this.showFigure(place, top[place - 1]);
    if (this.hasEntered) return;
    this.hasEntered = true;
    whenDrawn(this.node, () => this.enter());
  }

  private showFigure(place: number, entry: RankEntry | undefined): void {
    const { heroId, bust, guildFlag } = entry ?? {};
    const banner = this.part('banner', place);
    banner.active = Boolean(guildFlag);
    if (guildFlag) banner.getComponent(guildFlagOf)!.show(guildFlag);
    const figure = this.part('figure', place);
    const portrait = this.part('portrait', place);
    figure.active = Boolean(heroId);
    // Who tells no unit stands there in person, behind the container.
    portrait.active = Boolean(entry) && !heroId && !guildFlag;
    const { Loader } = AppMain.Invoke;
    if (figure.active) Loader.loadSpriteFrame(units + heroId, figure.getComponent('Sprite'));
    if (!portrait.active) return;
    const sprite = portrait.getComponent<import('../../engine/draw/Sprite').Sprite>('Sprite');
    Loader.loadSpriteFrame(people + (bust || 1), sprite, undefined, () => Loader.loadSpriteFrame(`${people}1`, sprite));
  }

  /** The third first, the best last: a container comes up, its figure lands, and over the first the lamp warms. */
  private enter(): void {
    this.node.opacity = 255;
    [3, 2, 1].forEach((place, order) => {
      const stand = this.part('stand', place);
      const figure = this.part('figure', place);
      const [foot, ground] = [stand.y, figure.y];
      tweens.stop(stand);
      tween(stand)
        .set({ y: foot - 50, opacity: 0 })
        .delay(order * beat)
        .to(rise, { y: foot, opacity: 255 }, 'cubicOut')
        .call(() => AppMain.Invoke.AudioMgr.playSound('containerDown'))
        .start();
      tween(figure)
        .set({ y: ground + dropFrom, opacity: 0 })
        .delay(order * beat + rise)
        .to(fall, { y: ground, opacity: 255 }, 'cubicIn')
        .start();
    });
    const [light, dust] = ['light', 'dust'].map((name) => this.node.getChildByName(name)!);
    const whenFirstStands = 2 * beat + rise + fall;
    tween(light).set({ opacity: 0 }).delay(whenFirstStands).to(0.6, { opacity: 255 }, 'sineOut').start();
    const high = dust.y;
    tween(dust).set({ opacity: 0 }).delay(whenFirstStands).to(0.5, { opacity: 230 }).start();
    tween(dust)
      .set({ y: high + 30 })
      .delay(whenFirstStands)
      .to(5, { y: high - 12 }, 'sineOut')
      .start();
  }

  private part(name: string, place: number): Node {
    return this.node.find(name + place)!;
  }
}

/** It may still be landing. */
function nod(figure: Node): void {
  tween(figure).to(0.1, { angle: -3 }, 'sineOut').to(0.16, { angle: 2 }).to(0.12, { angle: 0 }).start();
}

/** From the left edge of the stage, in the order in which they are drawn: the best stands before the others. */
const stands = [
  { place: 2, x: -200, high: 116, digit: 80, size: 0.37 },
  { place: 3, x: 200, high: 78, digit: 54, size: 0.37 },
  { place: 1, x: 0, high: 170, digit: 108, size: 0.43 },
] as const;

const metals = ['', color.amber, '#c3d0dc', '#d08a5a'];
/** Where the containers stand, and how far their pictures reach below that. */
const ground = 134;
const belowGround = 17;
/** Seen from a little above, the top of a container lies lower than it is high. */
const flat = 0.98;
const unit = { width: 640, height: 760, belowFeet: 24 };

const plateSize = { width: 192, height: 108 };

/** The name plate of one of the best three. The longest name takes a whole line. */
const namePlate = (type: ScreenClass, place: number): Piece =>
  widget(type, plateSize.width, plateSize.height, [
    picture('ground', `ui/ranks/plate${place}`, plateSize),
    box('_full', plateSize, [
      text('_labName', { left: 12, right: 10, top: 6, size: 18, bold: true }),
      ...face(10, 33, 44),
      text('_labServer', { left: 58, top: 45, size: 16, color: color.dim, anchorX: 0 }),
      worth({ left: 12, right: 10, bottom: 7 }, 16, metals[place]),
      box('_btnZan', { right: 0, top: 32, width: 66, height: 44, with: has(Button) }, [
        picture('_heart', 'ui/icon/heart', { left: 0, top: 13, width: 20, height: 20 }),
        text('_labLikes', { left: 21, right: 6, top: 12, size: 17, bold: true, align: 'right' }),
      ]),
    ]),
    text('_empty', { key: '4_activity8', size: 18, left: 10, right: 10, align: 'center', color: color.dim }),
  ]);

const stand = ({ place, x, high, digit, size }: (typeof stands)[number]): Piece => {
  const top = ground + high * flat;
  const [width, height] = [unit.width * size, unit.height * size];
  return box(`stand${place}`, { centerX: x, bottom: 0, width: 208, height: 600 }, [
    picture(`portrait${place}`, '', { bottom: top - 40, width: 160, height: 231, active: false }),
    picture(`container${place}`, `ui/ranks/container${place}`, {
      bottom: ground - belowGround,
      width: 208,
      height: high + 34,
    }),
    text('digit', {
      text: String(place),
      size: digit,
      bold: true,
      color: color.ink,
      opacity: 208,
      bottom: ground - belowGround + high / 2 + 2 - digit * 0.625,
      width: 160,
      align: 'center',
    }),
    flag(`banner${place}`, 400 * size, { bottom: top + 4, active: false }),
    picture(`figure${place}`, '', { bottom: top - unit.belowFeet * size, width, height, active: false }),
  ]);
};

/**
 * The best three of a leaderboard. Each has a plate with a component of the screen's own, under the names given for the
 * places 1 to 3; `$ui._podium.$Podium.show(top)` brings the figures.
 */
export const podium = (
  name: string,
  type: ScreenClass,
  plates: readonly [string, string, string],
  place: Box = {},
): Piece =>
  box(name, { width: 640, height: 656, ...place, with: has(Podium) }, [
    picture('light', 'ui/ranks/light', { bottom: 250, width: 460, height: 460 }),
    ...stands.map(stand),
    picture('dust', 'ui/ranks/dust', { bottom: 160, width: 310, height: 400 }),
    ...stands.map(({ place, x }) =>
      box(`plate${place}`, { centerX: x, bottom: 12, ...plateSize }, [
        placed(plates[place - 1], namePlate(type, place)),
      ]),
    ),
  ]);

declare module '../../engine/node/Component' {
  interface ComponentNames {
    Podium: Podium;
  }
}
