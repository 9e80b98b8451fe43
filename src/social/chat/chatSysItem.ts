import { JumpManager } from '../../data/JumpManager';
import { AppMain } from '../../foundation/AppMain';
import { DataThor } from '../../foundation/ui/DataThor';
import type { ChatMessage } from './chatData';

/** What the house has to say needs no head; it may lead somewhere. */
export class chatSysItem extends DataThor<ChatMessage> {
  static override readonly className: string = 'chatSysItem';

  protected override show({ content, createTime = 0, jump }: ChatMessage): void {
    const { _labText, _labTime, _way, _words } = this.$ui;
    _labText.$RichText.string = content;
    _labTime.$Label.string = AppMain.Invoke.userData.getServerMomentBy(createTime).format('HH:mm');
    _way.active = Boolean(jump);
    _words.$Layout.updateLayout();
    _words.scale = Math.min(1, this.node.width / _words.width);
  }

  _onTouchEnd(): void {
    if (this.data?.jump) JumpManager.jump(this.data.jump);
  }
}

declare module '../../engine/node/Component' {
  interface ComponentNames {
    chatSysItem: chatSysItem;
  }
}
