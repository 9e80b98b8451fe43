/*
 * Fills a gift card and handles its two touches: the card opens the details popup with the same
 * gift, and the take button asks guildHelper for a part and shows the items received. What is
 * visible follows from the state that gifts() has worked out.
 */
import { inThousands } from '../../engine/text/inThousands';
import { AppMain } from '../../foundation/AppMain';
import { escapeText } from '../../foundation/i18n/escapeText';
import { dressFrame } from '../../foundation/layout/pieces';
import { openPopup } from '../../foundation/loader/openPopup';
import { DataThor } from '../../foundation/ui/DataThor';
import { getItems } from '../../home/items/rewards/getItems';
import { guildHelper } from '../guildHelper';
import type { Gift } from './gifts';

const details = 'mainScene/prefabs/guildPrefab/guildWelfareDetailsPrefab';

/** A gift that somebody has handed out. */
export class guildWelfareLuckyItem extends DataThor<Gift> {
  protected override show(gift: Gift): void {
    const { $ui, node } = this;
    const { id, nickname, words, parts, taken, state } = gift;
    const { Config, Loader, userData } = AppMain.Invoke;
    const isLucky = Config.getRowAttr('guildGift', 'id', id, 'type') === 2;
    // Type 2 has its own picture; every other type shares the second one.
    Loader.loadSpriteFrame(`$bundleRes/public/itemThing/gift_${isLucky ? 2 : 4}`, $ui._picture.$Sprite);
    $ui._labFrom.$i18nLabel.init('7_guild34', [escapeText(nickname)]);
    if (words) $ui._labWords.$i18nLabel.showPlain(words);
    else $ui._labWords.$i18nLabel.init('guild_giftWords');
    $ui._labLeft.$Label.string = `${parts.length - taken.length}/${parts.length}`;
    // The player's position among the takers is also the index of their part. It is -1 for someone
    // who took nothing, and the amount then stays blank.
    const own = taken.findIndex((one) => one.userId === userData.getUserInfo().userId);
    $ui._btnTake.active = state === 'open';
    $ui._taken.active = state === 'taken';
    $ui._labTaken.$Label.string = own < 0 ? '' : `+${inThousands(parts[own])}`;
    $ui._labEmpty.active = state === 'empty';
    dressFrame($ui._ground, state === 'open' ? 'ui/panelOn' : 'ui/row');
    // Cards with nothing left to take are faded but can still be touched for their details.
    node.opacity = state === 'open' ? 255 : 190;
  }

  _onTouchEnd(): void {
    openPopup(details, this.data);
  }

  _onBtnTakeTouchEnd(): void {
    // Gifts are taken by number, their key in the gift map, and not by id, which names the kind of
    // gift in the config.
    guildHelper.receiveGift(this.content.number, (getItemList) => getItems.show({ getItemList }));
  }
}
