import { tween } from '../../../engine/time/Tween';
import { type Piece, text, widget } from '../../../foundation/layout/pieces';
import { DataThor } from '../../../foundation/ui/DataThor';

export interface Shout {
  userId?: number;
  nickname?: string;
  content?: string;
  /** The language key of what the server's own captains shout. */
  key?: string;
}

const seconds = 8;
const fade = 0.5;

/** Something shouted, on its way across the screen. */
export class pvpEliteChatItem extends DataThor<Shout> {
  protected override show({ content = '', key }: Shout): void {
    const { _labWords } = this.$ui;
    if (key) _labWords.$i18nLabel.init(key);
    else _labWords.$i18nLabel.showPlain(content);
  }

  /** From the right edge to the left one. It comes and goes there as a whole: no word is cut in two. */
  cross(width: number, y: number): void {
    const room = Math.max(0, width - this.$ui._labWords.width) / 2;
    tween(this.node)
      .set({ opacity: 0 })
      .to(fade, { opacity: 255 })
      .delay(seconds - 2 * fade)
      .to(fade, { opacity: 0 })
      .start();
    tween(this.node)
      .set({ x: room, y })
      .to(seconds, { x: -room })
      .call(() => this.node.destroy())
      .start();
  }
}

export const shoutLine: Piece = widget(pvpEliteChatItem, 10, 30, [
  text('_labWords', { size: 21, weight: 600, outline: 3 }),
]);
