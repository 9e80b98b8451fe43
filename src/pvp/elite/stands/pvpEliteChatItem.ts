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

/** Something shouted, on its way across the screen. */
export class pvpEliteChatItem extends DataThor<Shout> {
  protected override show({ content = '', key }: Shout): void {
    const { _labWords } = this.$ui;
    if (key) _labWords.$i18nLabel.init(key);
    else _labWords.$i18nLabel.showPlain(content);
  }

  /** From the right edge to beyond the left one. */
  cross(width: number, y: number): void {
    const half = width / 2 + this.$ui._labWords.width / 2;
    tween(this.node)
      .set({ x: half, y })
      .to(seconds, { x: -half })
      .call(() => this.node.destroy())
      .start();
  }
}

export const shoutLine: Piece = widget(pvpEliteChatItem, 10, 30, [
  text('_labWords', { size: 21, weight: 600, outline: 3 }),
]);
