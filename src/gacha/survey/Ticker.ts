import type { Node } from '../../engine/node/Node';
import { tween } from '../../engine/time/Tween';
import { AppMain } from '../../foundation/AppMain';
import { escapeText } from '../../foundation/i18n/escapeText';
import { richText } from '../../foundation/layout/pieces';
import type { Thor } from '../../foundation/ui/Thor';
import type { Result } from '../../net/protocol';
import { findRow } from './finds';

type Line = Result<'game.wishingHandler.getMsg'>[number];

const step = 26;
const seconds = 0.5;
/** From the newest up: others' luck stays quieter than the own. */
const fades = [255, 190, 120, 60];

/** What other captains have found, line by line; each pushes those before it up, until they have faded. */
export class Ticker {
  constructor(
    private readonly screen: Thor,
    private readonly room: Node,
  ) {}

  tell(lines: Line[]): void {
    for (const [index, line] of lines.entries()) this.screen.scheduleOnce(() => this.add(line), index);
  }

  private add({ nickname, rewardId }: Line): void {
    const { Bag, i18n } = AppMain.Invoke;
    const { room } = this;
    const id = findRow(rewardId)?.pool_item[0].id;
    if (!id) return;
    const item = `<color=${Bag.GetColorValueById(id)}>${i18n._getLabel(Bag.GetNameById(id))}</color>`;
    const words = `${escapeText(nickname)} ${i18n._getLabel('4_wish24')} ${item}`;
    const line = richText('line', {
      text: words,
      size: 17,
      weight: 600,
      left: 0,
      bottom: -step,
      width: 420,
      height: step,
    })();
    line.opacity = 0;
    room.addChild(line);
    for (const [age, one] of [...room.children].reverse().entries()) {
      const move = tween(one).to(seconds, { y: line.y + step * (age + 1), opacity: fades[age] ?? 0 }, 'sineOut');
      if (age >= fades.length) move.call(() => one.destroy());
      move.start();
    }
  }
}
