import { AppMain } from '../foundation/AppMain';
import { StorageEx } from '../foundation/tools/StorageEx';
import { getItems } from '../home/items/rewards/getItems';
import type { LastDraw } from '../net/protocol';
import { buildHelper } from './buildHelper';

/**
 * What a draw brought is shown once, also when the page was closed before anybody had seen it: the device remembers that
 * one is on its way, and the server what the last one gave.
 */
export class LostDraw {
  /** Draws so far, as the server counts them. */
  private static number = 0;
  private static isUnderWay = false;

  /** A draw is asked for. */
  static begin(): void {
    LostDraw.isUnderWay = true;
    StorageEx.set(key(), LostDraw.number);
  }

  /** It was granted. */
  static arrive(): void {
    LostDraw.isUnderWay = false;
    LostDraw.number++;
  }

  /** The player has seen what it brought. */
  static end(): void {
    StorageEx.remove(key());
  }

  /** After a login: shows what a draw has brought that nobody saw. A page that was only cut off shows it by itself. */
  static search(isReconnect: boolean): void {
    LostDraw.isUnderWay = false;
    buildHelper.getMsg(isReconnect ? LostDraw.count : LostDraw.look);
  }

  private static count({ number }: LastDraw): void {
    LostDraw.number = number;
  }

  private static look({ number, rewards }: LastDraw): void {
    const before = StorageEx.getFloat(key());
    LostDraw.number = number;
    // Somebody was quicker than this answer.
    if (LostDraw.isUnderWay) return LostDraw.begin();
    LostDraw.end();
    if (before === undefined || number <= before) return;
    getItems.show({ getItemList: rewards, i18nTitleString: 'ui_lostDraw', isNoMerge: true });
  }
}

const key = () => `${AppMain.Invoke.userData.getUserInfo().userId}_draw`;
