/*
 * Lets a member pick one of three guild gifts, see what it holds and what it asks for, and then
 * pay for it or hand it out, beside a list of gifts already given. The chosen kind is the state it
 * all hangs on: the config row, the bought check, the labels and the button are derived from it
 * afresh. A toggle redraws only the gift panel, while a change of user data redraws the list and
 * the day's count too. The tap handler makes its own checks and answers an unmet one with a
 * tooltip.
 */
import { ToggleGroup, toggled } from '../../engine/ui/Toggle';
import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { i18nMgr } from '../../foundation/i18n/i18nMgr';
import { amberButton, button, input, lightAmber, list, tab } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { framed, has, type Piece, row, screen, text } from '../../foundation/layout/pieces';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { Thor } from '../../foundation/ui/Thor';
import { rewards } from '../../home/items/rewards/rewardRow';
import { netPayHelper } from '../../net/pay/netPayHelper';
import { priceText } from '../../shop/money';
import { nearRoom, roomHeight } from '../council/nearRoom';
import { followGuild } from '../followGuild';
import { doneToday, partsADay } from '../GuildWork';
import { guildHelper } from '../guildHelper';
import { ownWork } from '../ownWork';
import { giftCard } from './giftCard';
import { gifts } from './gifts';

const records = 'mainScene/prefabs/guildPrefab/guildWelfareRecordsPrefab';
/**
 * These numbers are both ids in the guildGift config and endings of the toggle names, so a further
 * kind needs a config row and a matching `_kind` tab in the layout.
 */
const kinds = [1, 2, 3] as const;

/** Gifts that one member gives and all share: hearts are paid for, luck is earned. */
export class guildWelfarePrefab extends Thor {
  private kind: number = 3;

  override start(): void {
    for (const kind of kinds) {
      this.$ui[`_kind${kind}`].on(toggled, () => {
        this.kind = kind;
        this.showKind();
      });
    }
    followGuild(this);
    Event.on(EventKeyEnum.change_userData, this.updateUI, this);
    // What was bought and waits comes first.
    this.kind = ownWork.packs?.[0] ?? this.kind;
    // The tab is checked by hand to match the kind settled above; updateUI then draws the panel
    // whether or not this check rings `toggled`.
    this.$ui[`_kind${this.kind}`].$Toggle.isChecked = true;
    this.updateUI();
  }

  @isComponentValid
  updateUI(): void {
    const { $ui } = this;
    $ui._labParts.$i18nLabel.init('guild_giftsToday', [doneToday(ownWork, 'giftParts'), partsADay]);
    $ui._gifts.$ScrollViewE.initScrollview(gifts(), 'guildWelfareLuckyItem');
    this.showKind();
  }

  /**
   * Looked up anew on each access, so it follows `kind`. The `!` relies on the config holding a
   * row for each of the three ids.
   */
  private get row() {
    return AppMain.Invoke.Config.get('guildGift')!.getRowFromColName('id', this.kind)!;
  }

  private get isBought(): boolean {
    return ownWork.packs?.includes(this.kind) ?? false;
  }

  /**
   * Counts as 0 while the guild's data is absent or the player isn't in its member map, so a gift
   * that asks for activity then stays out of reach.
   */
  private get activityToday(): number {
    const own = AppMain.Invoke.userData.getUserInfo().userId ?? 0;
    return AppMain.Invoke.guildData.getData()?.userMap[own]?.todayActive ?? 0;
  }

  /**
   * A row with a `pay` id is a paid gift and one without is earned by activity; that one value
   * decides the note, the caption and the light of the button.
   */
  private showKind(): void {
    const { $ui, row, isBought } = this;
    const [pay, active] = [row.pay, row.active];
    const content = row.content;
    $ui._labShared.$i18nLabel.init('7_guild24', [row.parts]);
    $ui._content.$rewardRow.setData([content]);
    const reward = row.reward;
    $ui._reward.$rewardRow.setData(reward);
    $ui._give.getChildByName('buyer')!.active = reward.length > 0;
    $ui._labNeed.active = !pay;
    const done = this.activityToday;
    // Capped for display: if 100 were needed and 130 done, it would read 100 of 100.
    $ui._labNeed.$i18nLabel.init('guild_giftNeeds', [Math.min(done, active), active]);
    // An earned gift goes out once a day, so a single one today puts the next off until tomorrow.
    // Paid kinds are exempt.
    const isSent = !pay && doneToday(ownWork, 'luckyGifts') > 0;
    const price = AppMain.Invoke.Config.getRowAttr('pay', 'id', pay, 'price') ?? 0;
    const label = $ui._btnGive.getChildByName('label')!;
    if (pay && !isBought) label.$i18nLabel.init('guild_giftBuy', [i18nMgr._getLabel(...priceText(price))]);
    else label.$i18nLabel.init(isSent ? 'guild_giftTomorrow' : '7_guild36');
    lightAmber($ui._btnGive, pay ? true : done >= active && !isSent);
  }

  /**
   * The first tap on a paid gift only starts the payment and returns; the gift goes out on a later
   * tap, once `packs` names the kind.
   */
  _onBtnGiveTouchEnd(): void {
    const { row, kind, isBought } = this;
    const [pay, active] = [row.pay, row.active];
    if (pay && !isBought) return netPayHelper.pay(pay);
    if (!pay && doneToday(ownWork, 'luckyGifts')) return TooltipText.i18nShow('guild_giftTomorrow');
    const done = this.activityToday;
    if (done < active) return TooltipText.i18nShow('guild_giftNeeds', [done, active]);
    const words = this.$ui._editWords.$EditBox.string;
    guildHelper.handOutGift(kind, words, () => {
      AppMain.Invoke.AudioMgr.playSound('receiveAward');
      // The screen may be gone when this runs, so the input is emptied only while it still exists.
      // The sound plays either way.
      if (this.isValid) this.$ui._editWords.$EditBox.string = '';
    });
  }

  _onBtnRecordsTouchEnd(): void {
    AppMain.Invoke.Loader.loadPrefab(records, 'Canvas');
  }
}

const caption = (key: string, top: number): Piece =>
  text(key, { key, left: 16, top, width: 200, size: 16, color: color.dim });

/**
 * `_labNeed` covers the same place as `buyer` and `_reward`, so an earned gift with a reward of
 * its own would show both on top of each other. showKind finds `buyer` by its name, which
 * therefore has to stay.
 */
export default screen(guildWelfarePrefab, [
  nearRoom('7_guild5', 'nearGifts', [
    text('_labParts', { left: 2, top: 170, size: 22, bold: true, outline: 4 }),
    text('line', { key: 'guild_giftLine', right: 2, top: 172, width: 560, size: 18, weight: 600, outline: 4 }),
    framed('_give', 'ui/well', { left: 0, top: roomHeight + 6, bottom: 0, width: 336 }, [
      text('choice', { key: '7_guild25', left: 16, top: 8, width: 300, size: 18, weight: 600 }),
      caption('7_guild18', 32),
      row('_kinds', { left: 14, top: 52, width: 308, height: 40, gap: 6, with: has(ToggleGroup) }, [
        tab('_kind1', { key: 'guild_giftSmall', width: 98, height: 40, size: 16, align: 'center' }),
        tab('_kind2', { key: 'guild_giftLarge', width: 98, height: 40, size: 16, align: 'center' }),
        tab('_kind3', { key: '7_guild19', width: 98, height: 40, size: 16, align: 'center' }),
      ]),
      caption('7_guild26', 98),
      text('_labShared', { left: 16, right: 16, top: 117, size: 17, weight: 600 }),
      rewards('_content', { left: 16, top: 140, width: 80, size: 60, most: 1 }),
      text('buyer', { key: '7_guild22', left: 130, top: 138, width: 190, size: 16, color: color.dim }),
      rewards('_reward', { left: 130, top: 158, width: 60, size: 42, most: 1 }),
      text('_labNeed', { left: 130, right: 14, top: 140, height: 60, size: 17, flow: 'fit', align: 'left' }),
      caption('7_guild21', 204),
      input('_editWords', {
        left: 16,
        right: 16,
        top: 224,
        height: 44,
        hint: 'guild_giftWords',
        maxLength: 60,
        size: 17,
      }),
      amberButton('_btnGive', '7_guild36', { left: 16, right: 16, bottom: 14, height: 56, size: 22 }),
    ]),
    list('_gifts', {
      left: 352,
      right: 0,
      top: roomHeight + 6,
      bottom: 62,
      cell: giftCard,
      gap: 6,
      stretch: true,
      empty: '7_guild42',
      emptyIcon: 'ui/icon/gift',
    }),
    button('_btnRecords', '7_guild37', { right: 0, bottom: 0, width: 220, height: 52 }),
  ]),
]);
