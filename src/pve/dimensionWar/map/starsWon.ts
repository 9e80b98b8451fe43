import type { Node } from '../../../engine/node/Node';
import { tween } from '../../../engine/time/Tween';
import { AppMain } from '../../../foundation/AppMain';
import { picture } from '../../../foundation/layout/pieces';
import type { DimensionWarState } from '../runRules';

const [flight, beat] = [0.5, 0.2];
const star = picture('star', '$bundleRes/public/preload/star1/da', { width: 40, height: 40 });

/** What the player has seen of a run's stars: every fight closes the map. */
const seen = { season: 0, stars: 0 };

/** How many stars have come since the map was last looked at. */
export function newStars({ season = 0, starNum = 0 }: DimensionWarState): number {
  const before = seen.season === season ? seen.stars : starNum;
  Object.assign(seen, { season, stars: starNum });
  return Math.max(0, starNum - before);
}

/** They fly from whoever has won them to the count, one after the other. Answers how long that takes. */
export function flyStars(number: number, { from, to }: { from: Node; to: Node }, screen: Node): number {
  const total = seen.stars;
  const centerOf = (node: Node) =>
    screen.fromWorld(node.toWorld({ x: (0.5 - node.anchorX) * node.width, y: (0.5 - node.anchorY) * node.height }));
  const [start, end] = [centerOf(from), centerOf(to)];
  to.$Label.string = total - number;
  for (let index = 0; index < number; index++) {
    const node = star();
    screen.addChild(node);
    node.setPosition(start.x, start.y);
    tween(node)
      .delay(index * beat)
      .to(flight, { x: end.x, y: end.y }, 'sineIn')
      .call(() => {
        AppMain.Invoke.AudioMgr.playSound('heroUpStar');
        to.$Label.string = total - number + index + 1;
        tween<Node>(to).set({ scale: 1.4 }).to(0.25, { scale: 1 }, 'backOut').start();
        node.destroy();
      })
      .start();
  }
  return flight + number * beat;
}
