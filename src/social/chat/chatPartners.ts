import { NodeEvent } from '../../engine/node/Node';
import { tween, tweens } from '../../engine/time/Tween';
import { AppMain } from '../../foundation/AppMain';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { Thor } from '../../foundation/ui/Thor';
import { chatHelper } from './chatHelper';
import { ChatChannel } from './chatTypes';
import { type PrivateChatPartner, storedPartners, storePartners } from './privateChats';

const slide = 0.3;

/** The partners of private talk, in a drawer below its tab. */
export class chatPartners extends Thor {
  /** Those who show: nobody who is blocked. */
  private partners: PrivateChatPartner[] = [];
  private isOpen = false;

  override start(): void {
    // A window of another height lays out the drawer as if it were open.
    this.node.on(NodeEvent.sizeChanged, () => this.isOpen || this.shut(), this);
  }

  /** Reads them anew, the selected one marked. */
  reread(): void {
    const { chatData } = AppMain.Invoke;
    const selected = chatData.getChatPrivateSingleData()?.userId;
    this.take(
      storedPartners()
        .filter(({ userId }) => !chatData.getBlackUserIdList().includes(userId))
        .map((partner) => ({ ...partner, select: partner.userId === selected })),
    );
  }

  @isComponentValid
  updateUI(): void {
    const { _list } = this.$ui;
    _list.$ScrollViewE.initScrollview(this.partners, 'chatPchatListItem');
  }

  open(): void {
    const { chatData } = AppMain.Invoke;
    if (chatData.getPrivateChatList().length || this.partners.length) return this.slideIn();
    chatHelper.getPrivateList(() => {
      if (!this.isValid) return;
      this.take(chatData.getPrivateChatList().map((partner, index) => ({ ...partner, select: index === 0 })));
      if (this.partners.length) this.select(0);
      this.slideIn();
    });
  }

  shut(): void {
    this.isOpen = false;
    const { _drawer } = this.$ui;
    tweens.stop(_drawer);
    _drawer.y = this.node.height;
  }

  /** Shows what was said with the partner at that place. */
  select(index: number): void {
    const partner = this.partners[index];
    if (!partner) return;
    for (const one of this.partners) one.select = one === partner;
    const { chatData } = AppMain.Invoke;
    chatData.setChatPrivateSingleData(partner);
    chatData.getChatByTypeInfo(ChatChannel.private, partner.userId);
    this.updateUI();
  }

  selectUser(userId: number): void {
    this.select(this.partners.findIndex((partner) => partner.userId === userId));
  }

  /** The first of them is selected where nobody is; answers whether anybody is then. */
  selectAny(): boolean {
    const { chatData } = AppMain.Invoke;
    if (!chatData.getChatPrivateSingleData()) this.select(0);
    return chatData.getChatPrivateSingleData() !== null;
  }

  /** Whoever was read just now leaves the place to the next one. */
  remove(userId: number): void {
    const { chatData } = AppMain.Invoke;
    const isSelected = chatData.getChatPrivateSingleData()?.userId === userId;
    storePartners(storedPartners().filter((partner) => partner.userId !== userId));
    if (isSelected) chatData.setChatPrivateSingleData(null);
    this.take(this.partners.filter((partner) => partner.userId !== userId));
    if (!isSelected) return;
    if (this.partners.length) this.select(0);
    else chatData.getChatByTypeInfo(ChatChannel.private);
  }

  userAt(index: number): number {
    return this.partners[index]?.userId ?? 0;
  }

  private take(partners: PrivateChatPartner[]): void {
    this.partners = partners;
    this.updateUI();
  }

  private slideIn(): void {
    this.isOpen = true;
    const { _drawer, _list } = this.$ui;
    _list.$ScrollView.scrollToTop();
    tweens.stop(_drawer);
    tween(_drawer).to(slide, { y: 0 }, 'cubicOut').start();
  }
}

declare module '../../engine/node/Component' {
  interface ComponentNames {
    chatPartners: chatPartners;
  }
}
