/*
 * Runs the strengthening page of the forge: it lists what can be fed to one piece, previews the
 * level, gains and price the choice would lead to, and sends the choice off. A Materials object
 * holds the target and the choice; cells report touches by events, the handlers change Materials,
 * and updateUI redraws from it. setData may come before or after start, since updateUI does
 * nothing until the page is started and has materials. A request comes back in two ways: its
 * callback clears the choice, while a bag change brings the new record and opens the success popup
 * if the level rose.
 */
import { Skeleton } from '../../engine/skeleton/Skeleton';
import { inThousands } from '../../engine/text/inThousands';
import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { amberButton, button, lightAmber, list, progressBar } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, fill, framed, has, picture, richText, row, screen, text, whole } from '../../foundation/layout/pieces';
import { openPopup } from '../../foundation/loader/openPopup';
import { CoinTool } from '../../foundation/tools/CoinTool';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { Thor } from '../../foundation/ui/Thor';
import { itemInfoPrefab } from '../../home/items/info/itemInfoPrefab';
import { cardHelper } from '../../units/cardHelper';
import type { HeroRecord } from '../../units/power/HeroCalculator';
import type { EquipRecord } from '../equipData';
import { attributeName } from '../pieces/attributeText';
import { followBag } from '../pieces/followBag';
import { turnToFront } from '../pieces/turnToFront';
import materialCell, { equip_item1 } from './equip_item1';
import { type MaterialEntry, Materials, MOST_MATERIALS } from './Materials';
import { expAt, levelCapOf, strengthened, strengtheningPrice } from './strengthening';

/** Strengthening: what the chosen material makes of the piece is shown before it is used up. */
export class equipStrongPrefab extends Thor {
  private materials: Materials | null = null;
  private hero: HeroRecord | null = null;
  /** The piece as it was when it was last sent to be strengthened. */
  private before: EquipRecord | null = null;

  /**
   * A fresh Materials drops whatever was chosen for the former piece. Clearing before keeps a
   * request still under way for that piece from opening the popup later.
   */
  setData(equip: EquipRecord, hero: HeroRecord): void {
    this.hero = hero;
    this.materials = new Materials(equip, hero);
    this.before = null;
    this.updateUI();
  }

  override start(): void {
    Event.on(EventKeyEnum.equip_strong, this.onTake, this);
    Event.on(EventKeyEnum.equip_reduce, this.onPutBack, this);
    Event.on(EventKeyEnum.TORVIK_EQUIP_STRONG_EQUIP_SELECT, this.onSelect, this);
    followBag(this.onBagChange, this);
    this.updateUI();
    // The cells exist only once updateUI has filled the list, so this has to come last.
    for (const { node } of this.$ui._list.getComponentsInChildren(equip_item1)) turnToFront(node, 0.1);
  }

  // ---- what others say

  private onSelect(change: string, idAlias?: string): void {
    const equip = AppMain.Invoke.equipData.getDataByIdAlias(idAlias ?? '');
    // The same event also announces tab changes, and then the second argument is a tab and not an
    // idAlias. Only a click in the equipment list that finds a piece starts the page over, with
    // the same hero.
    if (change === 'equiplistclick' && equip && this.hero) this.setData(equip, this.hero);
  }

  /**
   * The bag changes for many reasons, so a rise is told by comparing levels and not by the call
   * itself. That needs equipData to hold a new record after strengthening: were the old one
   * altered in place, before and equip would be one object and no rise would show. If the piece is
   * gone, the page stays as it was.
   */
  private onBagChange(): void {
    const { materials, before } = this;
    const equip = AppMain.Invoke.equipData.getDataByIdAlias(materials?.target.idAlias ?? '');
    if (!materials || !equip) return;
    materials.target = equip;
    materials.follow();
    if (before && equip.strong > before.strong) this.celebrate(before, equip);
    this.updateUI();
  }

  private celebrate(before: EquipRecord, equip: EquipRecord): void {
    // From here on the new record is the one to compare with, so the next bag change doesn't
    // celebrate the same rise again.
    this.before = equip;
    openPopup('mainScene/prefabs/CardDetails/cardEquip/equip_strong_success', {
      old_property: before.attr,
      new_property: equip.attr,
      old_info: before,
      new_info: equip,
    });
    Event.emit(EventKeyEnum.TORVIKUPDATE, 'refreshReminderHandler');
    Event.emit(EventKeyEnum.TORVIKUPDATE, 'updateDataSelectHeroScollView', this.hero?.idAlias);
  }

  // ---- what it shows

  @isComponentValid
  updateUI(): void {
    if (!this.started || !this.materials) return;
    this.$ui._list.$ScrollViewE.initScrollview(this.materials.list(), 'equip_item1');
    this.showProgress(this.materials);
    this.showPrice(this.materials);
  }

  private showProgress({ target, exp, isAtCap }: Materials): void {
    const { Config } = AppMain.Invoke;
    const { $ui } = this;
    const { id, strong, strongExp } = target;
    const cap = levelCapOf(Config, id);
    const next = strengthened(Config, target, exp);
    const rises = next.strong > strong;
    $ui._from.active = $ui._arrow.active = rises;
    $ui._from.$Label.string = `+${strong}`;
    $ui._level.$Label.string = `+${next.strong}`;
    $ui._level_max.$Label.string = `/ ${cap}`;
    // The fallback of 1 keeps the division below from dividing by zero where expAt has nothing for
    // the level.
    const need = expAt(Config, id, strong) || 1;
    const needThen = expAt(Config, id, next.strong);
    // _pro2 is what the piece already has, _pro1 what it would have. With 30 of 100 and a choice
    // that leads to 80 on the same level, they stand at 0.3 and 0.8. If the choice leads to 20 of
    // 200 on a higher level, _pro2 drops to 0 and _pro1 shows 0.1.
    $ui._pro2.$ProgressBar.progress = isAtCap ? 1 : rises ? 0 : strongExp / need;
    // At the cap _pro2 alone is full. A choice that would reach the cap fills _pro1 whatever expAt
    // gives for that level, and Math.min holds any surplus within the bar.
    $ui._pro1.$ProgressBar.progress = isAtCap
      ? 0
      : next.strong >= cap
        ? 1
        : Math.min(1, next.strongExp / (needThen || 1));
    if (isAtCap) $ui._level_max_rt.$i18nLabel.init('2_10068');
    else {
      // Without chosen exp the green part is left out rather than shown as + 0.
      const more = exp ? `<color=#C0DD4D> + ${inThousands(exp)}</color>` : '';
      $ui._level_max_rt.$i18nLabel.showPlain(
        `<color=#FFFFFF>${inThousands(strongExp)}</color>${more}<color=#9A9A9A> / ${inThousands(need)}</color>`,
      );
    }
    $ui._gain.$i18nLabel.showPlain(rises ? gainsOf(target, next.strong) : '');
  }

  private showPrice(materials: Materials): void {
    const { Bag, Config, Loader } = AppMain.Invoke;
    const { $ui } = this;
    const { isAtCap, count, target, exp } = materials;
    for (const name of ['_btn_up_equip', '_btn_all', '_btn_clear', '_need_node', '_chosen'])
      $ui[name].active = !isAtCap;
    $ui._btn_up_max.active = isAtCap;
    // At the cap there is no next level to pay for, so neither price nor choice is worked out.
    if (isAtCap) return;
    const price = strengtheningPrice(Config, target, exp);
    const owned = Bag.getPropertyCount(price.id);
    Loader.loadSpriteFrame(Bag.smallPicture(price.id), $ui._need_img.$Sprite);
    $ui._need_text.$Label.string = `${CoinTool.overLength(owned)} / ${CoinTool.overLength(price.num)}`;
    $ui._need_text.$Label.color = this.isShort ? '#FF0000' : '#ECDE52';
    $ui._chosen.$i18nLabel.init('ui_chosenOf', [count, MOST_MATERIALS]);
    lightAmber($ui._btn_up_equip, count > 0 && !this.isShort);
  }

  /**
   * Worked out anew at each reading, so it follows both the choice and the bag. It needs materials
   * to be set, which the two methods that read it have checked or been given.
   */
  private get isShort(): boolean {
    const { Bag, Config } = AppMain.Invoke;
    const { target, exp } = this.materials!;
    const { id, num } = strengtheningPrice(Config, target, exp);
    // Owning exactly the price is enough: 500 of 500 isn't short.
    return num > Bag.getPropertyCount(id);
  }

  // ---- choosing

  private onTake(entry: MaterialEntry): void {
    // A refusal comes back as a label key, for a locked piece for example; the page is then left
    // undrawn and only the reason shows.
    const refusal = this.materials?.take(entry);
    if (refusal) TooltipText.i18nShow(refusal);
    else this.updateUI();
  }

  private onPutBack(entry: MaterialEntry): void {
    this.materials?.putBack(entry);
    this.updateUI();
  }

  _onBtn_allTouchEnd(): void {
    this.materials?.autoAdd();
    if (this.materials?.count) this.updateUI();
    else TooltipText.i18nShow('ui_noMaterials');
  }

  _onBtn_clearTouchEnd(): void {
    this.materials?.clear();
    this.updateUI();
  }

  _onNeed_imgTouchEnd(): void {
    // Only the id of what the price is paid in matters here, so the amount for 0 exp is ignored.
    const { id } = strengtheningPrice(AppMain.Invoke.Config, this.materials!.target, 0);
    itemInfoPrefab.show({ id });
  }

  // ---- strengthening

  _onBtn_up_maxTouchEnd(): void {
    TooltipText.i18nShow('2_10070');
  }

  /**
   * The reasons to refuse are tried in this order and only the first that applies is told: too
   * little to pay with, the cap, nothing chosen.
   */
  _onBtn_up_equipTouchEnd(): void {
    const { materials } = this;
    if (!materials) return;
    if (this.isShort) return TooltipText.i18nShow('2_10015');
    if (materials.isAtCap) return TooltipText.i18nShow('2_10070');
    if (!materials.count) return TooltipText.i18nShow('2_10069');
    // Kept before the request goes out, as onBagChange needs it whenever the new record arrives. A
    // request that brings no rise leaves it standing until the next one overwrites it.
    this.before = materials.target;
    cardHelper.strongEquip(materials.target.idAlias, materials.cost, () => this.onDone(materials));
  }

  @isComponentValid
  private onDone(materials: Materials): void {
    const { _spine_node } = this.$ui;
    const skeleton = _spine_node.$Skeleton;
    // The node stays hidden until the skeleton is loaded, plays the animation once without a loop,
    // and hides again when it ends.
    AppMain.Invoke.Loader.loadSpineSkeleton('spine/uiSpine/UI_0018_dc_01', skeleton, () => {
      _spine_node.active = true;
      skeleton.setAnimation(0, 'skill0', false);
      skeleton.onComplete = () => {
        _spine_node.active = false;
      };
    });
    // Clears the Materials the request was made from. If another piece was selected meanwhile,
    // this.materials is a different object and its choice stays.
    materials.clear();
    this.updateUI();
  }
}

/** "Attack +25  HP +120": what the main attributes gain by that level. */
function gainsOf(equip: EquipRecord, strong: number): string {
  const { PropertyMgr, equipData } = AppMain.Invoke;
  // Both lists have to name the same attributes in the same order, because entries are paired by
  // index. The second list comes from a copy with only strong changed, so equip itself is left
  // alone.
  const now = equipData.getEquipMainProperty(equip);
  const then = equipData.getEquipMainProperty({ ...equip, strong });
  return then
    .flatMap((entry, index) => {
      // Of the amounts as they show: 470 becomes 496 by 26, and 3.0% becomes 3.1% by 0.1%, whatever lies behind that.
      const attr = PropertyMgr.toLowerCase(entry.id);
      const [before, after] = [now[index], entry].map(({ value }) => PropertyMgr.getDatasByAttrRate(attr, value));
      if (before === after) return [];
      // parseFloat drops the % sign, and toFixed clears up what the subtraction leaves behind: 3.1
      // - 3.0 is 0.10000000000000009 and shows as 0.1%.
      const more = Number.parseFloat(after) - Number.parseFloat(before);
      return `${attributeName(entry)} +${after.endsWith('%') ? `${more.toFixed(1)}%` : inThousands(more)}`;
    })
    .join('   ');
}

/**
 * Side margin in the panel; bars, gains, list and footer take it on both sides and so line up.
 */
const edge = 20;

/**
 * The class reaches the parts through $ui by these names, so a rename has to happen in both
 * places. _pro2 follows _pro1 and has no ground, which lets the preview show past the end of the
 * piece's own progress.
 */
export default screen(equipStrongPrefab, [
  framed('panel', 'ui/panelBig', { ...whole, blocks: true }, [
    row('levels', { left: edge, width: 320, top: 12, height: 46, gap: 10 }, [
      text('_from', { size: 24, weight: 600, color: color.dim }),
      picture('_arrow', 'ui/next', { width: 10, height: 16, color: color.green }),
      text('_level', { size: 36, bold: true }),
      text('_level_max', { size: 20, weight: 600, color: color.dim }),
    ]),
    richText('_level_max_rt', { right: edge, top: 24, size: 20, align: 'right' }),
    fill('bars', color.ink, { left: edge, right: edge, top: 64, height: 12 }, [
      progressBar('_pro1', { left: 0, right: 0, height: 12, tint: color.green }),
      progressBar('_pro2', { left: 0, right: 0, height: 12, ground: 'none' }),
    ]),
    row('_gains', { left: edge, right: edge, top: 82, height: 30, gap: 18 }, [
      text('_gain', { size: 18, weight: 600, color: color.green }),
    ]),
    list('_list', {
      left: edge,
      right: edge,
      top: 118,
      bottom: 92,
      cell: materialCell,
      columns: 'fit',
      empty: 'ui_noMaterials',
    }),
    box('_footer', { left: edge, right: edge, bottom: 16, height: 58 }, [
      text('_chosen', { size: 17, left: 0, top: 0, width: 150, color: color.dim }),
      row('_need_node', { left: 0, bottom: 0, width: 190, height: 30, gap: 6 }, [
        picture('_need_img', '', { width: 28, height: 28 }),
        text('_need_text', { size: 20, weight: 600 }),
      ]),
      button('_btn_clear', 'ui_clear', { right: 346, width: 96, height: 54, size: 18 }),
      button('_btn_all', 'ui_autoAdd', { right: 204, width: 134, height: 54, size: 18 }),
      amberButton('_btn_up_equip', '2_10060', { right: 0, width: 196, height: 58, size: 24 }),
      button('_btn_up_max', '2_10068', { right: 0, width: 196, height: 58, size: 22 }),
    ]),
    box('_spine_node', { active: false, with: has(Skeleton) }),
  ]),
]);
