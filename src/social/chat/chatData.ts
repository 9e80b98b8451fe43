import { once } from 'es-toolkit';

/** One message. Types 1 (private), 2, 4 and 5 come from players, 6 is the system's. */
export interface ChatMessage {
  id?: number;
  type: number;
  content: string;
  createTime?: number;
  senderInfo: { userId?: number; nickname: string };
  cellType?: number;
  height?: number;
}

/** The chat's messages, oldest first, and the tab that is open. */
export class chatData {
  static readonly getInstance = once(() => new chatData());

  private messages: ChatMessage[] = [];
  /** 0 is the private tab. */
  private chatType = 1;

  getChatType(): number {
    return this.chatType;
  }

  setChatType(type: number): void {
    this.chatType = type;
  }

  getMessages(): readonly ChatMessage[] {
    return this.messages;
  }

  addSortChatInfo(message: ChatMessage): void {
    this.messages.push(message);
    if (this.messages.length > MOST_MESSAGES) this.messages.shift();
  }

  cleanAllChatInfo(): void {
    this.messages = [];
  }
}

const MOST_MESSAGES = 200;
