/*
 * Shows one system line in the chat list: its time, its rich text and, if the message carries a
 * jump, a sign that a touch leads somewhere. show fills the nodes that the widget below names, and
 * _onTouchEnd hands the jump of the same message to JumpManager.
 */
import { JumpManager } from '../../data/jumps/JumpManager';
import { AppMain } from '../../foundation/AppMain';
import { color } from '../../foundation/layout/look';
import { picture, richText, row, text, widget } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import type { ChatMessage } from './chatData';
import { look } from './chatRows';

/** What the house has to say needs no head; it may lead somewhere. */
export class chatSysItem extends DataThor<ChatMessage> {
  protected override show({ content, createTime = 0, jump }: ChatMessage): void {
    const { _labText, _labTime, _way, _words } = this.$ui;
    _labText.$RichText.string = content;
    _labTime.$Label.string = AppMain.Invoke.userData.getServerMomentBy(createTime).format('HH:mm');
    _way.active = Boolean(jump);
    // This has to come before the scaling, as the row's width follows its contents. At 635 wide in
    // a node of 508 the scale is 0.8; shorter rows stay at 1.
    _words.$Layout.updateLayout();
    _words.scale = Math.min(1, this.node.width / _words.width);
  }

  _onTouchEnd(): void {
    if (this.data?.jump) JumpManager.jump(this.data.jump);
  }
}

export default widget(chatSysItem, look.width, look.system, [
  picture('ground', 'ui/people/notice', { left: 0, right: 0, height: 32 }),
  row('_words', { height: 32, gap: 8, fit: true }, [
    text('_labTime', { size: 16, color: color.dim }),
    richText('_labText', { size: 17, color: '#e8d0a0' }),
    picture('_way', 'ui/next', { width: 10, height: 14, color: color.cyan }),
  ]),
]);

declare module '../../engine/node/Component' {
  interface ComponentNames {
    chatSysItem: chatSysItem;
  }
}
