import type { Node } from '../../../engine/node/Node';
import { tween } from '../../../engine/time/Tween';
import { box, localPicture } from '../../../foundation/layout/pieces';
import { startInBattle } from '../time/battleTime';

/** Where an earlier word has to be before the next one covers nothing of it. */
const clear = { x: 10, y: 35 };

const createPop = (picture: string) =>
  box('pfbStatus', {}, [localPicture('_imgStatus', `battleStatus/${picture}`, { natural: true })])();

/** A word as a picture that pops up and floats away; earlier ones make room. */
export function playStatus(layer: Node, picture: string): void {
  const last = layer.children.at(-1);
  if (last && last.y < clear.y) {
    const [dx, dy] = [clear.x - last.x, clear.y - last.y];
    for (const pop of layer.children) {
      const image = pop.getChildByName('_imgStatus')!;
      image.setPosition(image.x + dx, image.y + dy);
    }
  }
  const pop = createPop(picture);
  pop.scale = 0.3;
  layer.addChild(pop);
  startInBattle(
    tween(pop)
      .to(0.2, { scale: 1 }, 'backOut')
      .delay(0.4)
      .to(0.1, { y: 15 })
      .to(0.1, { y: 30, opacity: 0 })
      .call(() => pop.destroy()),
  );
}
