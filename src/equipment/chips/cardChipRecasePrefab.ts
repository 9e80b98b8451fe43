/*
 * Shows one chip, its present attributes and skills beside the result of the last unsaved recast,
 * and lets the player recast again or save. Data enters through setData and is kept in `chip` and
 * `hero`; updateUI then redraws the screen from those two, so handlers change them or the stored
 * records and redraw rather than touching single nodes. Replies from cardChipHelper come back
 * through readAgain, which fetches the record anew. Until a save, a result lives in `reloadAttr`
 * and `reloadSkill`, and a non-empty `reloadAttr` is what marks it as pending.
 */
import { AppMain } from '../../foundation/AppMain';
import { Help } from '../../foundation/dialogs/Help';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { openPopup } from '../../foundation/loader/openPopup';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { Thor } from '../../foundation/ui/Thor';
import type { AttrEntry } from '../../net/protocol';
import type { HeroRecord } from '../../units/power/HeroCalculator';
import equipPropertyItem from '../card/equipPropertyItemPrefab';
import { followBag } from '../pieces/followBag';
import { lightMain } from '../pieces/lightMain';
import { chipRecastGain, showRecastChange } from '../pieces/recastChange';
import { turnToFront } from '../pieces/turnToFront';
import { cardChipHelper } from './cardChipHelper';
import type { cardChipLuckyRecasePrefab } from './cardChipLuckyRecasePrefab';
import type { ChipRecord } from './chipData';

const folder = 'mainScene/prefabs/CardDetails/cardChip/';
const places = [0, 1];

/** Recasting a chip: new attributes and skills, which wait beside the present ones until they are saved. */
export class cardChipRecasePrefab extends Thor {
  private chip!: ChipRecord;
  private hero: HeroRecord | null = null;

  /**
   * May come before start: updateUI returns while `started` is false, so the values are merely
   * kept and start draws them.
   */
  setData(chip: ChipRecord, hero: HeroRecord | null): void {
    this.chip = chip;
    this.hero = hero;
    this.updateUI();
  }

  override start(): void {
    followBag(this.readAgain, this);
    this.updateUI();
    for (const icon of [this.$ui._bigIcon, ...places.map((index) => this.$ui[`_icon${index}`])]) turnToFront(icon, 0.1);
    // The first drawing uses the luck counts already at hand. The reply puts fresh ones into the
    // user info, where the luck getter reads them, hence the second drawing.
    cardChipHelper.getList(({ chipGrade, chipLuckMap }) => {
      AppMain.Invoke.userData.setUserInfo({ chipGrade, chipLuckMap });
      this.updateUI();
    });
  }

  /**
   * Looks the chip up by its key because the stored record may have been replaced meanwhile. If it
   * is no longer found, the last known record stays on screen.
   */
  @isComponentValid
  private readAgain(): void {
    const chip = AppMain.Invoke.chipData.getDataByIdAlias(this.chip?.idAlias ?? '');
    if (chip) this.chip = chip;
    this.updateUI();
  }

  /** The chips of the unit, or the one chip that nobody wears. */
  private get chips(): ChipRecord[] {
    const { chipData, heroData } = AppMain.Invoke;
    // The keys of wearChipMap are chip keys. One without a record is dropped below, and a later
    // chip then moves up a place.
    const worn = Object.keys(heroData.getMap(true)[this.hero?.idAlias ?? '']?.wearChipMap ?? {});
    const chips = worn.flatMap((idAlias) => chipData.getMap(true)[idAlias] ?? []);
    // With A and B worn, showing A or B gives both, so the player can switch between them. Showing
    // an unworn C gives just C, and the second place is hidden.
    return chips.some(({ idAlias }) => idAlias === this.chip.idAlias) ? chips : [this.chip];
  }

  // ---- what it shows

  @isComponentValid
  updateUI(): void {
    const { chip, $ui } = this;
    if (!chip || !this.started) return;
    const { Chip, chipData } = AppMain.Invoke;
    const { chips } = this;
    for (const index of places) {
      const one = chips[index];
      $ui[`_chip${index}`].active = Boolean(one);
      if (!one) continue;
      $ui[`_icon${index}`].$chipIconPrefab.setData(one);
      $ui[`_select${index}`].active = one.idAlias === chip.idAlias;
    }
    $ui._labName.$i18nLabel.init(Chip.GetItemText(chip.id));
    $ui._labName.$Label.color = Chip.GetTacticsChipColor(chip.id);
    $ui._bigIcon.$chipIconPrefab.setItemId(chip.id);
    // getChipComBat writes `combat` into the records it is given. The copy keeps the power weighed
    // for this unit out of the chip's own record.
    $ui._labPower.$UpdateLabelValue.jumpTo(chipData.getChipComBat([{ ...chip }], this.hero)[0].combat ?? 0);
    this.showSide('_before', chip.attr, chip.skill);
    this.showSide('_after', chip.reloadAttr, chip.reloadSkill);
    const isPending = chip.reloadAttr.length > 0;
    showRecastChange(this, isPending ? chipRecastGain(chip) : null);
    $ui._btnSave.active = isPending;
    lightMain($ui._btnSave, true);
    lightMain($ui._btnRecase, !isPending);
    this.showCosts();
    this.showLuck();
  }

  private showSide(side: string, attributes: AttrEntry[], skills: number[]): void {
    const { $ui } = this;
    // Both sides take their number of rows from the present chip, not from the values passed in.
    // With one skill and nothing pending, the after side still shows its first skill card, with
    // `skill` undefined and `instead` passed along, and hides the second.
    const { attr, skill } = this.chip;
    for (const index of places) {
      const row = $ui[`${side}Attr${index}`].$equipPropertyItemPrefab;
      row.setData(attributes[index], index < attr.length, 0, '1_cardChipCompound_10044');
      const node = $ui[`${side}Skill${index}`];
      node.active = index < skill.length;
      node.$traitCard.setData({
        skill: skills[index],
        kind: 'chip',
        instead: '1_cardChipCompound_10045',
        isRandom: true,
      });
    }
  }

  /**
   * The costs belong to the chip's type. A type without them gives an empty list, which hides both
   * cost nodes.
   */
  private get costs() {
    return AppMain.Invoke.Config.getRowAttr('tactics_chip', 'id', this.chip.id, 'ref_expend') ?? [];
  }

  private showCosts(): void {
    for (const index of places) {
      const cost = this.costs[index];
      const node = this.$ui[`_cost${index}`];
      node.active = Boolean(cost);
      if (cost) node.$ownedOf.setData(cost);
    }
  }

  /** How many recasts of this type count towards a lucky one, and how many it takes; 0 for a type that has none. */
  private get luck(): { count: number; needed: number } {
    const { Config, userData } = AppMain.Invoke;
    const { id } = this.chip;
    const needed = Config.getRowAttr('tactics_chip', 'id', id, 'lucky_ref_num') ?? 0;
    return { count: userData.getUserInfo().chipLuckMap?.[id] ?? 0, needed };
  }

  private get isLucky(): boolean {
    const { count, needed } = this.luck;
    // Without the first test a type that needs 0 would count as lucky at once, as 0 >= 0 holds.
    return needed > 0 && count >= needed;
  }

  private showLuck(): void {
    const { $ui, isLucky } = this;
    const { count, needed } = this.luck;
    $ui._luck.active = needed > 0;
    // 4 of 10 fills 0.4 of the bar, and 12 of 10 stops at 1. A need of 0 is caught first, so
    // nothing is divided by it.
    $ui._luckBar.$ProgressBar.progress = needed ? Math.min(1, count / needed) : 0;
    if (isLucky) $ui._labLuck.$i18nLabel.init('1_cardChipCompound_10047');
    else $ui._labLuck.$i18nLabel.init('1_cardChipCompound_10038', [`${count}/${needed}`]);
    const word = $ui._btnRecase.getChildByName('label')!;
    word.$i18nLabel.init(isLucky ? '1_cardChipCompound_10048' : '1_cardChipCompound_10036');
  }

  // ---- touches

  _onChip0TouchEnd(): void {
    this.turnTo(0);
  }

  _onChip1TouchEnd(): void {
    this.turnTo(1);
  }

  private turnTo(index: number): void {
    const chip = AppMain.Invoke.chipData.getDataByIdAlias(this.chips[index]?.idAlias ?? '');
    if (chip) this.setData(chip, this.hero);
  }

  _onBtnRecaseTouchEnd(): void {
    const { chip } = this;
    // Stands before the choice between a plain and a lucky recast, so without the means neither
    // the request nor the popup starts.
    if (!AppMain.Invoke.Bag.covers(...this.costs)) return TooltipText.i18nShow('1_cardChipCompound_10046');
    if (!this.isLucky) return cardChipHelper.reloadChip(chip.idAlias, () => this.readAgain());
    openPopup<cardChipLuckyRecasePrefab>(`${folder}cardChipLuckyRecasePrefab`, chip, () => this.readAgain());
  }

  _onBtnSaveTouchEnd(): void {
    // Held from before the request, so that the events name the unit shown at the tap even if
    // setData has since brought in another.
    const { hero } = this;
    cardChipHelper.reloadChipSave(this.chip.idAlias, () => {
      TooltipText.i18nShow('1_cardChipCompound_10050');
      this.readAgain();
      if (!hero) return;
      Event.emit(EventKeyEnum.TORVIKUPDATE, 'updateDataSelectHeroScollView', hero.idAlias);
      Event.emit(EventKeyEnum.TORVIKUPDATE, 'refreshReminderHandler');
    });
  }

  _onBtnPreviewTouchEnd(): void {
    AppMain.Invoke.Loader.loadPrefab(`${folder}cardPreviewChipPrefab`, 'Canvas');
  }

  _onBtnHelpTouchEnd(): void {
    Help.i18nShow('1_cardChipCompound_10043', 'chip_recast_tips');
  }

  /** What a recast can give: the first attribute comes from one pool, the second from another. */
  _onBtnAttributesTouchEnd(): void {
    const { _tip, _tipRows } = this.$ui;
    const row = AppMain.Invoke.Config.get('tactics_chip_attr')?.getRowFromColName('id', this.chip.id);
    const hasSecond = this.chip.attr.length > 1;
    // Spreading `false` or undefined adds nothing, so a chip with one attribute lists the first
    // pool alone. An id found in both pools appears once, with the value from `attr_per`.
    const pools = { ...row?.attr_fixed, ...(hasSecond && row?.attr_per) };
    // The same container serves each opening of the tip. Without this the rows of the last one
    // would stay above the new ones.
    _tipRows.destroyAllChildren();
    for (const [id, value] of Object.entries(pools)) {
      const node = equipPropertyItem();
      node.width = 312;
      _tipRows.addChild(node);
      node.$equipPropertyItemPrefab.setData({ id, value }, true);
    }
    _tip.active = true;
  }

  _onTipTouchEnd(): void {
    this.$ui._tip.active = false;
  }
}
