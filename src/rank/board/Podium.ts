import { Component } from '../../engine/node/Component';
import type { Node } from '../../engine/node/Node';
import { tween, tweens } from '../../engine/time/Tween';
import { AppMain } from '../../foundation/AppMain';
import { whenDrawn } from '../../foundation/ui/slideIn';
import type { RankEntry } from '../records';

const units = '$bundleRes/public/heroPicture/';
const people = '$bundleRes/public/userImageBust/';

const beat = 0.15;
const rise = 0.25;
const fall = 0.12;
const dropFrom = 40;

/** Told by a name plate: the figure above it has been liked. */
export const liked = 'liked';

/** The three best on their containers, each with the unit that leads the team. */
export class Podium extends Component {
  static override readonly className: string = 'Podium';

  private hasEntered = false;

  override onLoad(): void {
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
    this.node.opacity = 1;
    whenDrawn(this.node, () => this.enter());
  }

  private showFigure(place: number, entry: RankEntry | undefined): void {
    const { heroId, bust, guildFlag } = entry ?? {};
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
      tween<Node>(stand)
        .set({ y: foot - 50, opacity: 0 })
        .delay(order * beat)
        .to(rise, { y: foot, opacity: 255 }, 'cubicOut')
        .call(() => AppMain.Invoke.AudioMgr.playSound('containerDown'))
        .start();
      tween<Node>(figure)
        .set({ y: ground + dropFrom, opacity: 0 })
        .delay(order * beat + rise)
        .to(fall, { y: ground, opacity: 255 }, 'cubicIn')
        .start();
    });
    const [light, dust] = ['light', 'dust'].map((name) => this.node.getChildByName(name)!);
    const whenFirstStands = 2 * beat + rise + fall;
    tween<Node>(light).set({ opacity: 0 }).delay(whenFirstStands).to(0.6, { opacity: 255 }, 'sineOut').start();
    const high = dust.y;
    tween<Node>(dust).set({ opacity: 0 }).delay(whenFirstStands).to(0.5, { opacity: 230 }).start();
    tween<Node>(dust)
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
  tween<Node>(figure).to(0.1, { angle: -3 }, 'sineOut').to(0.16, { angle: 2 }).to(0.12, { angle: 0 }).start();
}

declare module '../../engine/node/Component' {
  interface ComponentNames {
    Podium: Podium;
  }
}
