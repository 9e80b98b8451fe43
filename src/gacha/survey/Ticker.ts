/*
 * Shows the finds of others as lines that rise from the lower edge of a room. `tell` spreads a
 * batch over time, and `add` builds one line and moves every line up by one step. `lines` holds
 * those still on show, the oldest first, and its order decides both height and dimming.
 */
import { clamp } from 'es-toolkit';
import type { Node } from '../../engine/node/Node';
import { tween } from '../../engine/time/Tween';
import { AppMain } from '../../foundation/AppMain';
import { escapeText } from '../../foundation/i18n/escapeText';
import { richText } from '../../foundation/layout/pieces';
import type { Thor } from '../../foundation/ui/Thor';
import type { Result } from '../../net/protocol';
import { findRow } from './finds';
import { surveySettings } from './wishHelper';

type Line = Result<'game.wishingHandler.getMsg'>[number];

const step = 26;
const seconds = 0.5;
/** What the oldest lines lose of their light with each new one, as soon as there is little room left. */
const dims = [0.5, 0.4, 0.3];

/** What other captains have found, line by line; each pushes those before it up, and the one too many out. */
export class Ticker {
  private readonly most = surveySettings().broadcast_max[0];
  private readonly lines: Node[] = [];

  constructor(
    private readonly screen: Thor,
    private readonly room: Node,
  ) {}

  tell(lines: Line[]): void {
    // One line a second: the first at 0, the third after 2.
    for (const [index, line] of lines.entries()) this.screen.scheduleOnce(() => this.add(line), index);
  }

  private add({ nickname, rewardId }: Line): void {
    const { Bag, i18n } = AppMain.Invoke;
    const { lines, most } = this;
    const id = findRow(rewardId)?.pool_item[0].id;
    // A reward without a row in the table is left out.
    if (!id) return;
    const item = `<color=${Bag.GetColorValueById(id)}>${i18n._getLabel(Bag.GetNameById(id))}</color>`;
    const words = `${escapeText(nickname)} ${i18n._getLabel('4_wish24')} ${item}`;
    const look = { text: words, size: 17, weight: 600, width: 420, height: step, anchorX: 0 } as const;
    const line = richText('line', look)();
    // Starts half a step under the room's lower edge, just out of it.
    line.setPosition(-this.room.width / 2, -(this.room.height + step) / 2);
    this.room.addChild(line);
    lines.push(line);
    // With room for 5, a first line dims nothing; at 3 lines the count is 3 - 5 + 3 + 1 = 2, so
    // the two oldest lose 0.4 and 0.3; from 4 on, three are dimmed.
    const dimmed = dims.slice(dims.length - clamp(lines.length - most + dims.length + 1, 0, dims.length));
    for (const [index, one] of lines.entries()) {
      const opacity = lines.length > most && !index ? 0 : one.opacity * (1 - (dimmed[index] ?? 0));
      // Heights count from the new line's start and not from where each one is, so a line still
      // moving ends in its right place.
      tween(one)
        .to(seconds, { y: line.y + step * (lines.length - index), opacity }, 'sineOut')
        .call(() => opacity || one.destroy())
        .start();
    }
    // Dropped only after the loop, so that the oldest still gets its last move, fades to 0 and is
    // destroyed.
    if (lines.length > most) lines.shift();
  }
}
