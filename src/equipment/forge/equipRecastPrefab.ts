/*
 * Runs the recast page: it sets a piece's present secondary attributes and skill against the
 * pending ones, and shows the costs and the possible results. Its state is the piece, the unit and
 * the lock flag, and updateUI redraws the page from them. setData may come before start, since
 * updateUI does nothing until the component has started and start calls it too. Requests go
 * through cardHelper; their answers drop the lock and read the record again.
 */
import { AppMain } from '../../foundation/AppMain';
import { rowsOf } from '../../foundation/config/Tables';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { button, checkLine, list } from '../../foundation/layout/controls';
import { heading } from '../../foundation/layout/figures';
import { color } from '../../foundation/layout/look';
import {
  type Box,
  box,
  framed,
  type Piece,
  picture,
  placed,
  row,
  screen,
  text,
  whole,
} from '../../foundation/layout/pieces';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { slideIn } from '../../foundation/ui/slideIn';
import { Thor } from '../../foundation/ui/Thor';
import costCount from '../../home/prices/costCount';
import { checkCosts } from '../../home/prices/costs';
import type { AttrEntry, ItemEntry } from '../../net/protocol';
import { cardHelper } from '../../units/cardHelper';
import type { HeroRecord } from '../../units/power/HeroCalculator';
import equipPropertyItem from '../card/equipPropertyItemPrefab';
import type { EquipRecord } from '../equipData';
import { followBag } from '../pieces/followBag';
import { lightMain } from '../pieces/lightMain';
import { equipRecastGain, recastChange, showRecastChange } from '../pieces/recastChange';
import traitCard from '../pieces/traitCard';
import recast_item1 from './recast_item1';
import recast_item2 from './recast_item2';

/** Recasting: new secondary attributes and a new skill, which wait beside the present ones until they are saved. */
export class equipRecastPrefab extends Thor {
  /**
   * Null until setData; until then updateUI leaves the page alone.
   */
  private equip: EquipRecord | null = null;
  /**
   * Kept for onSelect, which passes it on with the next piece, and for the event that follows a
   * save.
   */
  private hero: HeroRecord | null = null;
  /** The next recast keeps the skill, for a price. */
  private isLocked = false;

  setData(equip: EquipRecord, hero: HeroRecord): void {
    this.equip = equip;
    this.hero = hero;
    // The lock is chosen for one piece; carried over, it would add its price to the costs of the
    // next.
    this.isLocked = false;
    this.updateUI();
  }

  override start(): void {
    Event.on(EventKeyEnum.TORVIK_EQUIP_STRONG_EQUIP_SELECT, this.onSelect, this);
    followBag(this.readAgain, this);
    slideIn(this.$ui._sides, { y: 60 });
    this.updateUI();
  }

  private onSelect(change: string, idAlias?: string): void {
    const equip = AppMain.Invoke.equipData.getDataByIdAlias(idAlias ?? '');
    // A tap brings only the piece, so the unit stays the one from the last setData; without one
    // the tap is passed over.
    if (change === 'equiplistclick' && equip && this.hero) this.setData(equip, this.hero);
  }

  private readAgain(): void {
    // Reads the record by its key again instead of relying on the held object. If none is found,
    // the old one stays and is drawn once more.
    const equip = AppMain.Invoke.equipData.getDataByIdAlias(this.equip?.idAlias ?? '');
    if (equip) this.equip = equip;
    this.updateUI();
  }

  // ---- what it shows

  @isComponentValid
  updateUI(): void {
    const { equip, $ui } = this;
    if (!equip || !this.started) return;
    const { randomAttr, reloadAttr, skill } = equip;
    // A piece without secondary attributes has nothing to recast: the notice takes the place of
    // both sides.
    const canRecast = randomAttr.length > 0;
    for (const part of [$ui._sides, $ui._arrow]) part.active = canRecast;
    $ui._none.active = !canRecast;
    // A filled reloadAttr is the sign of a waiting result. It brings up the save button, and
    // lightMain then gets false for the recast button.
    $ui._btn_save.active = reloadAttr.length > 0;
    lightMain($ui._btn_recast, !reloadAttr.length && canRecast);
    lightMain($ui._btn_save, true);
    // Stands before the early return, so that costs and lock follow the piece even when it can't
    // be recast.
    this.showCosts(equip);
    if (!canRecast) return;
    this.showAttributes('_recastBefor', randomAttr, randomAttr.length);
    // The count comes from the present attributes here too, so that the right side has as many
    // rows before there is a result.
    this.showAttributes('_recastAfter', reloadAttr, randomAttr.length);
    const hasTrait = AppMain.Invoke.Bag.GetEquipAllNumById(equip.id).skill_group > 0;
    // Spread last into both sets of texts below, so for a piece without a skill group it overrides
    // the notice, its parameters and isRandom. Null spreads to nothing and leaves them as they
    // are.
    const none = hasTrait ? null : { instead: 'ui_traitFromStar', params: [this.firstStarWithTrait], isRandom: false };
    $ui._btn_preview2.active = hasTrait;
    const now = { instead: '2_10122', params: [this.skillLimit], ...none };
    $ui._recastBeforSkill.$traitCard.setData({ skill: skill[0], kind: 'equip', ...now });
    // With the lock on, the next recast leaves the skill alone, so the present one already stands
    // on the right.
    const pending = this.isLocked ? skill[0] : equip.reloadSkill[0];
    const after = { instead: '2_10065', isRandom: true, ...none };
    $ui._recastAfterSkill.$traitCard.setData({ skill: pending, kind: 'equip', ...after });
    showRecastChange(this, reloadAttr.length ? equipRecastGain(equip) : null);
  }

  private get skillLimit(): number {
    return this.settings?.skill_limit ?? 0;
  }

  private get firstStarWithTrait(): number {
    // Takes the first match in table order, so the answer is the lowest star only while the rows
    // stand by rising star. 0 if no row has a skill group.
    return rowsOf(AppMain.Invoke.Config, 'itemEquip').find(({ skill_group }) => skill_group > 0)?.star ?? 0;
  }

  private showAttributes(side: string, entries: AttrEntry[], count: number): void {
    for (const index of [0, 1]) {
      // Index 0 of `_recastAfter` is the node `_recastAfter1`. With two present attributes and no
      // result, both rows get undefined as entry but true as second argument; with one attribute
      // the second row gets false.
      const row = this.$ui[`${side}${index + 1}`].$equipPropertyItemPrefab;
      row.setData(entries[index], index < count, 0, '2_10063');
    }
  }

  private get settings() {
    // Undefined when the table is absent, which is why each reader brings its own default.
    return AppMain.Invoke.Config.get('equip_config')?.getRowFromColName('id', 1);
  }

  /** Of the next recast. */
  private get costs(): ItemEntry[] {
    // Needs a piece: showCosts runs after updateUI has checked for one, and the recast handler
    // tests `equip` before it reads the costs.
    const costs = AppMain.Invoke.Config.getRowAttr('itemEquip', 'id', this.equip!.id, 'recast_cost') ?? [];
    // Builds a new array, so that the lock's items don't end up in the list that the config table
    // holds.
    return this.isLocked ? [...costs, ...(this.settings?.lockskill_item ?? [])] : costs;
  }

  private showCosts({ skill, reloadSkill }: EquipRecord): void {
    const { Bag, userData } = AppMain.Invoke;
    const { $ui, costs } = this;
    for (const index of [0, 1, 2]) {
      const node = $ui[`_cost_node${index + 1}`];
      // With two items for the recast and one for the lock, all three nodes show while it is
      // locked; unlocked, the length is 2 and the third is hidden.
      node.active = index < costs.length;
      if (node.active) node.$costCount.setData({ ...costs[index], showsOwned: true });
    }
    const { lockskill_item: clamps = [], lockskill_openday: openDay = 0 } = this.settings ?? {};
    // The lock is offered from the configured login day on: with openDay 3 and a count of 2 it
    // stays hidden. Its items must be configured and owned, the piece needs a skill to keep, and
    // no pending skill may wait.
    $ui._lock_node.active =
      openDay <= (userData.getUserInfo().loginDayCount ?? 0) &&
      clamps.length > 0 &&
      Bag.covers(...clamps) &&
      skill.length > 0 &&
      !reloadSkill.length;
    // Brings the box back in line after setData or an answer has reset the flag.
    $ui._Toggle.$Toggle.isChecked = this.isLocked;
  }

  // ---- touches

  _onToggleTouchEnd(): void {
    // Here the box leads and the flag follows; the redraw then changes the costs and the skill on
    // the right.
    this.isLocked = this.$ui._Toggle.$Toggle.isChecked;
    this.updateUI();
  }

  _onBtn_recastTouchEnd(): void {
    const { equip, isLocked } = this;
    // Checks the very costs that are on display, the lock's included; the request goes out only if
    // checkCosts agrees.
    if (equip && checkCosts(this.costs)) cardHelper.reloadEquip(equip.idAlias, isLocked, () => this.onAnswer());
  }

  _onBtn_saveTouchEnd(): void {
    if (!this.equip) return;
    cardHelper.reloadEquipSave(this.equip.idAlias, () => {
      Event.emit(EventKeyEnum.TORVIKUPDATE, 'refreshReminderHandler');
      // Names the unit whose entry is concerned; both events go out before this page itself is
      // read again.
      Event.emit(EventKeyEnum.TORVIKUPDATE, 'updateDataSelectHeroScollView', this.hero?.idAlias);
      this.onAnswer();
    });
  }

  /**
   * Common end of both requests. The lock holds for one recast and has to be chosen anew.
   */
  @isComponentValid
  private onAnswer(): void {
    this.isLocked = false;
    this.readAgain();
  }

  // ---- what a recast can give

  _onBtn_preview1TouchEnd(): void {
    const { Config } = AppMain.Invoke;
    const { id } = this.equip!;
    const star = Config.getRowAttr('itemEquip', 'id', id, 'star') ?? 0;
    const groups = Config.getRowAttr('itemEquip', 'id', id, 'second_group') ?? [];
    // Collects the rows of each group at the piece's star: groups 1 and 2 at star 4 give the star
    // 4 rows of group 1, then those of group 2. A missing table adds nothing.
    const rows = groups.flatMap(
      (group) => Config.get('equip_sub_attr')?.getRowsFrom2ColName('id', group, 'star', star) ?? [],
    );
    this.$ui._btn_black1.active = true;
    this.$ui._scrollview1.$ScrollViewE.initScrollview(rows, 'recast_item1');
  }

  _onBtn_preview2TouchEnd(): void {
    const { Bag, Config } = AppMain.Invoke;
    const { skill_group } = Bag.GetEquipAllNumById(this.equip!.id);
    const rows = rowsOf(Config, 'equip_skill_group', 'id', skill_group);
    this.$ui._btn_black2.active = true;
    this.$ui._scrollview2.$ScrollViewE.initScrollview(
      rows.map((row) => row.skill_id),
      'recast_item2',
    );
  }

  _onBtn_black1TouchEnd(): void {
    // The popup is a child of this node and vanishes with it.
    this.$ui._btn_black1.active = false;
  }

  _onBtn_black2TouchEnd(): void {
    this.$ui._btn_black2.active = false;
  }
}

const edge = 20;

/** Attributes and skill, as they are or as they could be. */
const side = (name: string, key: string, more: Piece[] = []): Piece =>
  framed(name, 'ui/row', { height: 318 }, [
    text('title', { key, size: 21, bold: true, left: 14, top: 12, width: 150 }),
    heading('2_10059', { left: 14, top: 50 }),
    placed(`${name}1`, equipPropertyItem, { left: 10, right: 10, top: 78 }),
    placed(`${name}2`, equipPropertyItem, { left: 10, right: 10, top: 118 }),
    heading('2_10114', { left: 14, top: 166 }),
    placed(`${name}Skill`, traitCard, { left: 14, right: 10, top: 196 }),
    ...more,
  ]);

/** Opens over the page; a tap beside it closes it. */
const preview = (number: number, cell: Piece, title: string, place: Box): Piece =>
  box(`_btn_black${number}`, { ...whole, blocks: true, active: false }, [
    framed('frame', 'ui/popup', { width: 352, height: 330, bottom: 140, ...place }, [
      text('title', { key: title, size: 19, bold: true, top: 10, left: 16, right: 16 }),
      list(`_scrollview${number}`, { left: 16, right: 16, top: 46, bottom: 14, cell, gap: 4 }),
    ]),
  ]);

/**
 * Three cost nodes of 165 with two gaps of 8 take 511 of the row's 520, so a wider node or a
 * fourth needs a new width here.
 */
export default screen(equipRecastPrefab, [
  framed('panel', 'ui/panelBig', { ...whole, blocks: true }, [
    row('_sides', { left: edge, right: edge, top: 16, height: 318, gap: 28, share: true }, [
      side('_recastBefor', 'ui_now'),
      side('_recastAfter', '2_10102', [recastChange({ right: 12, top: 10 })]),
    ]),
    picture('_arrow', 'ui/next', { top: 160, width: 12, height: 20, color: color.cyan }),
    text('_none', { key: 'ui_nothingToRecast', size: 20, top: 150, width: 500, color: color.dim }),
    heading('2_10128', { left: edge, bottom: 184 }),
    row('previews', { left: edge, right: edge, bottom: 137, height: 44, gap: 10 }, [
      button('_btn_preview1', '2_10127', { width: 200, height: 44, size: 17 }),
      button('_btn_preview2', '2_10129', { width: 180, height: 44, size: 17 }),
    ]),
    box('_lock_node', { right: edge, bottom: 137, width: 230, height: 44 }, [
      checkLine('_Toggle', '2_10115', { ...whole, justify: 'end' }),
    ]),
    heading('2_10112', { left: edge, bottom: 112 }),
    row('costs', { left: edge, bottom: 74, width: 520, height: 36, gap: 8 }, [
      placed('_cost_node1', costCount, { width: 165 }),
      placed('_cost_node2', costCount, { width: 165 }),
      placed('_cost_node3', costCount, { width: 165 }),
    ]),
    button('_btn_save', '2_10113', { right: edge + 176, bottom: 16, width: 166, height: 56, size: 22 }),
    button('_btn_recast', '2_10110', { right: edge, bottom: 16, width: 166, height: 56, size: 22 }),
    preview(1, recast_item1, '2_10127', { left: edge }),
    preview(2, recast_item2, '2_10129', { left: edge + 60 }),
  ]),
]);
