import { AppMain } from '../../foundation/AppMain';
import type { EventKey } from '../../foundation/EventKeyEnum';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { PopupManager, PopupType } from '../../foundation/PopupManager';
import { TimeTool } from '../../foundation/tools/TimeTool';
import { serverListHelper } from '../../net/serverListHelper';
import type { specialGift } from './specialGift';

export interface GiftOffer {
  giftid: number;
  /** Server time at which the offer ends. */
  time: number;
  buyCount: number;
}

/** Offers that show on the open-server day of their `param`; the others run for as long as the server says. */
const OPEN_SERVER_OFFER = 1;

/** After which moments of play the packs of which scenes are offered. */
const popupMoments: [moment: EventKey, scenes: number[]][] = [
  [EventKeyEnum.open_Special, [1]],
  ['closeUI://card_star_success', [2]],
  ['closeUI://battleEndWin', [3, 4, 5, 7]],
  ['closeUI://battleEndLose', [3, 4, 7]],
  ['closeUI://reinforceIndustryToastPrefab', [6]],
  ['closeUI://workShopGetItems', [7]],
];
const offerScreen = 'mainScene/prefabs/ActivityPrefab/specialGift/specialGift';

/** The gift packs that the server offers to this player for a while. */
export class specialGiftHelper {
  private static listens = false;

  static addEvents(): void {
    if (specialGiftHelper.listens) return;
    specialGiftHelper.listens = true;
    for (const [moment, scenes] of popupMoments) {
      Event.on(moment, () => scenes.forEach(specialGiftHelper.popupByScene));
    }
  }

  /** Offers the packs of a scene as popups. */
  static popupByScene(scene: number): void {
    for (const { giftid, time } of specialGiftHelper.getGiftMapList()) {
      const scenes = AppMain.Invoke.Config.getRowAttr('giftpush', 'giftid', giftid, 'scene') ?? [];
      if (scenes.includes(scene)) specialGiftHelper.popupSpecialGift(giftid, time);
    }
  }

  static popupSpecialGift(giftId: number, _expiry: number): void {
    PopupManager.getInstance().addPopupList(PopupType.specialGiftPopup, (onDone) =>
      AppMain.Invoke.Loader.loadPrefab(offerScreen, 'Canvas', (node) => {
        node.getComponent<specialGift>('specialGift')!.setData(giftId);
        onDone(node);
      }),
    );
  }

  /** The running offers not yet bought, or those of today's open-server day, bought or not. */
  static getGiftMapList(openServer = false): GiftOffer[] {
    const { userData } = AppMain.Invoke;
    const { giftMap: gifts = {} } = userData.getUserInfo();
    const offers: GiftOffer[] = [];
    for (const [id, { time, buyCount = 0 }] of Object.entries(gifts)) {
      if ((buyCount > 0 && !openServer) || time <= userData.getServerTime()) continue;
      const row = AppMain.Invoke.Config.get('giftpush')?.getRowFromColName('giftid', id);
      const isOpenServerOffer = row?.event === OPEN_SERVER_OFFER;
      if (isOpenServerOffer !== openServer) continue;
      if (openServer && row?.param !== serverListHelper.getOpenServerDay()) continue;
      offers.push({
        giftid: Number(id),
        time: openServer ? TimeTool.getNextDayServerRefreshTime() : time,
        buyCount,
      });
    }
    return offers;
  }
}
