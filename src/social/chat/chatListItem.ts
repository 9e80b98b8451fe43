/*
 * Draws one message of the chat and lays out the cell that holds it. Whether the sender is the
 * logged-in player decides the side, the bubble's picture and the ink at once; stand then moves
 * the pieces to that side. A long talk is shown with few cells, so setData has to set again
 * whatever an earlier message left behind.
 */
import type { Node } from '../../engine/node/Node';
import { AppMain } from '../../foundation/AppMain';
import { color } from '../../foundation/layout/look';
import { picture, placed, text, widget } from '../../foundation/layout/pieces';
import { Thor } from '../../foundation/ui/Thor';
import headPrefab from '../../home/items/heads/headPrefab';
import type { ChatMessage } from './chatData';
import { bubbleOf, look, widest } from './chatRows';

const pictures = 'mainScene/img/chatPrefab/';
const corner = 12;
const own = { bubble: `${pictures}img_person_bubble`, ink: '#c4edff' };
const other = { bubble: `${pictures}img_self_bubble`, ink: '#fef5cd' };

/** What somebody has said: the player on the left, everybody else on the right. */
export class chatListItem extends Thor {
  setData(message: ChatMessage): void {
    const { _head, _labName, _labTime, _bubble, _labText } = this.$ui;
    const { senderInfo, content, createTime = 0 } = message;
    const { userData, Loader } = AppMain.Invoke;
    const isOwn = senderInfo.userId === userData.getUserInfo().userId;
    const { bubble, ink } = isOwn ? own : other;
    this.stand(_head, isOwn, 0);
    this.stand(_labName, isOwn, look.indent);
    // The time goes to the side opposite the name, so the two share one row.
    this.stand(_labTime, !isOwn, 0);
    this.stand(_bubble, isOwn, look.indent);
    // The size follows the message; the 80 by 40 of the layout only holds until here.
    _bubble.setSize(bubbleOf(message).width, bubbleOf(message).height);
    Loader.loadSpriteFrame(bubble, _bubble.$Sprite);
    // The corners keep their 12 px while the rest of the picture stretches to the bubble's size.
    _bubble.$Sprite.insets = [corner, corner, corner, corner];
    _labText.$Label.string = content;
    _labText.$Label.color = ink;
    // A level that is missing or 0 shows no level at all.
    _head.$headPrefab.setData({ ...senderInfo, showLevel: Boolean(senderInfo.level), isClickShowInfo: true });
    _labName.$Label.string = senderInfo.nickname;
    _labTime.$Label.string = userData.getServerMomentBy(createTime).format('YYYY-MM-DD HH:mm:ss');
  }

  /**
   * Replaces the place as a whole and keeps only its top, so that no left of an earlier message
   * stays beside a new right. A distance of 0 gives left 0, or right 6.
   */
  private stand({ $Widget }: Node, onLeft: boolean, distance: number): void {
    const { top } = $Widget.place;
    // The list's mark runs along the right edge.
    $Widget.place = onLeft ? { left: distance, top } : { right: distance + 6, top };
  }
}

const { padding, gap } = look;

export default widget(chatListItem, look.width, 84, [
  placed('_head', headPrefab, { left: 0, top: gap - 8, width: 54, height: 54 }),
  text('_labName', { left: look.indent, top: gap - 3, size: 17, bold: true, color: color.cyan, flow: 'none' }),
  text('_labTime', { right: 0, top: gap - 3, size: 16, color: '#6f8496', flow: 'none' }),
  picture('_bubble', '', { left: look.indent, top: gap + look.heading, width: 80, height: 40 }, [
    text('_labText', {
      left: padding.x,
      top: padding.y,
      width: widest,
      flow: 'wrap',
      align: 'left',
      valign: 'top',
      ...look.text,
    }),
  ]),
]);

declare module '../../engine/node/Component' {
  interface ComponentNames {
    chatListItem: chatListItem;
  }
}
