/*
 * Runs the list of equipment or chips that can fill one place of a unit, beside the unit and its
 * places. A subclass calls begin with a unit and a place; updateUI redraws the page and passes the
 * fitting pieces through offers, which works out each gain over the worn piece, and fill hands the
 * results to the rows. followBag and an event lead to readAgain, which fetches the unit anew
 * before redrawing. begin may come before start, because updateUI does nothing until the component
 * has started.
 */
import { game } from '../../engine/Game';
import type { Point } from '../../engine/node/matrix';
import { type Node, NodeEvent } from '../../engine/node/Node';
import { tween, tweens } from '../../engine/time/Tween';
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import type { Piece } from '../../foundation/layout/pieces';
import { openPopup } from '../../foundation/loader/openPopup';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { slideIn } from '../../foundation/ui/slideIn';
import itemIcon from '../../home/items/itemIconPrefab';
import type { HeroRecord } from '../../units/power/HeroCalculator';
import type { ChipRecord } from '../chips/chipData';
import type { EquipRecord } from '../equipData';
import { followBag } from '../pieces/followBag';
import { WornGear } from '../slots/WornGear';
import cardWearChipListItem from './cardWearChipListItem';
import type { GearRow } from './GearRow';
import torvikEquipItem from './torvikEquipItem';

/** The place on the unit that is being filled. */
interface GearPlace {
  kind: 'equip' | 'chip';
  /**
   * Equipment places count from 1 to 6, chip places from 0 to 1, so chip place 0 belongs to the
   * nodes _selectChip1 and _btn_chip1.
   */
  pos: number;
}

/** Something to wear in that place, with how much more it is worth to the unit than what is worn there. */
export interface Offer<Gear> {
  gear: Gear;
  hero: HeroRecord;
  pos: number;
  /**
   * Without a worn piece this is the full worth; it is negative for a weaker piece.
   */
  gain: number;
  isWorn: boolean;
  /** Nothing else on the list gains more. */
  isBest: boolean;
}

const panelWidth = 632;
const rowHeight = 112;
const stepBackSeconds = 0.3;
const flySeconds = 0.25;
const smallScale = 0.77;
/** Where the unit stands on its growth page, from which this one opens. */
const growthRoom = { left: 114, right: 418, feet: 98 };

/** Everything that fits one place of a unit, beside the unit itself. */
export class GearPicker extends WornGear {
  private place: GearPlace = { kind: 'equip', pos: 1 };

  protected begin(hero: HeroRecord, place: GearPlace): void {
    // The page keeps the record from heroData, not the object handed in, which may carry extra
    // fields such as selectIndex.
    this.selectHeroInfo = AppMain.Invoke.heroData.getDataByIdAlias(hero.idAlias);
    this.place = place;
    this.updateUI();
  }

  override start(): void {
    followBag(this.readAgain, this);
    Event.on(EventKeyEnum.TORVIKUPDATEUPDATEEQUIP, this.readAgain, this);
    this.stepBack();
    this.updateUI();
  }

  private readAgain(): void {
    const { idAlias = '' } = this.selectHeroInfo ?? {};
    const hero = AppMain.Invoke.heroData.getDataByIdAlias(idAlias);
    // A unit that can no longer be found leaves nothing to fill, so the page closes.
    if (!hero) return this.close();
    this.selectHeroInfo = hero;
    this.updateUI();
    // Another row may have come under the finger.
    game.touch.rest(this.$ui._list);
  }

  /** The unit makes room for the list. */
  private stepBack(): void {
    const { left, right, feet } = growthRoom;
    const { height } = this.node;
    const { _stand } = this.$ui;
    // x and y count from the middle of the page. At a height of 720 the unit starts at x (114 -
    // 418) / 2 = -152, y 98 - 360 = -262 and scale 1, then moves to x -324, y -230 and scale 0.77.
    Object.assign(_stand, { x: (left - right) / 2, y: feet - height / 2, scale: this.growthScale });
    tween(_stand).to(stepBackSeconds, this.standPlace, 'cubicInOut').start();
    // Both y and the scale depend on the page's height, so a new size needs the place worked out
    // again; it is set without a tween.
    this.node.on(NodeEvent.sizeChanged, () => Object.assign(_stand, this.standPlace), this);
  }

  private get growthScale(): number {
    // A height of 720 gives 1, and from 900 upwards the scale stays at 1.25.
    return Math.min(1.25, this.node.height / 720);
  }

  private get standPlace() {
    return { x: -(panelWidth + 16) / 2, y: 130 - this.node.height / 2, scale: this.growthScale * smallScale };
  }

  @isComponentValid
  updateUI(): void {
    const hero = this.selectHeroInfo;
    // A call before start can be dropped without loss, since start calls this method itself.
    if (!hero || !this.started) return;
    const { $ui, place } = this;
    $ui._stand.$unitStand.showUnit(hero.id);
    this.showGear();
    // Both loops run for either kind, so that turning from equipment to chips also clears the old
    // mark.
    for (const pos of [1, 2, 3, 4, 5, 6]) $ui[`_select${pos}`].active = place.kind === 'equip' && place.pos === pos;
    for (const pos of [0, 1]) $ui[`_selectChip${pos + 1}`].active = place.kind === 'chip' && place.pos === pos;
    $ui._title.$i18nLabel.init(place.kind === 'equip' ? '2_10109' : '1_cardChipCompound_10057');
    $ui._unit.$i18nLabel.init(AppMain.Invoke.Card.GetNameById(hero.id));
    const power = $ui._power.$UpdateLabelValue;
    // A label still at 0 jumps to the first number; later numbers go through its value instead.
    if (power.value) power.value = hero.combat ?? 0;
    else power.jumpTo(hero.combat ?? 0);
    if (place.kind === 'equip') this.showEquips(hero, place.pos);
    else this.showChips(hero, place.pos);
  }

  // ---- the list

  private showEquips(hero: HeroRecord, pos: number): void {
    const { Bag, Card, equipData, heroData } = AppMain.Invoke;
    const role = Card.GetJobById(hero.id);
    const worn = heroData.getHeroWearEquipInfo(hero, pos)?.idAlias ?? '';
    const fitting = equipData.getDatas(true).filter(({ id, idAlias, toHeroIdAlias }) => {
      if (Bag.GetEquipPosById(id) !== pos || Bag.GetEquipJobById(id) !== role) return false;
      // Pieces on other units are left out, but the one worn here stays, both to be taken off and
      // to serve as the measure for the gains.
      return idAlias === worn || !toHeroIdAlias;
    });
    const power = (equip: EquipRecord) => equipData.getDataByEquipData(equip, equip.attr, hero);
    this.fill(offers(Bag.SortItemList(fitting), power, hero, pos, worn), torvikEquipItem);
  }

  private showChips(hero: HeroRecord, pos: number): void {
    const { chipData, heroData } = AppMain.Invoke;
    const worn = heroData.getHeroWearChipInfo(hero, pos)?.idAlias ?? '';
    const current = chipData.getDataByIdAlias(worn);
    // The worn chip is put first by hand, after getChipComBat, because the gains are worked out
    // from the combat field of the records.
    const chips = [...(current ? chipData.getChipComBat([current], hero) : []), ...chipData.getUnUseChipData(hero)];
    const power = ({ combat = 0 }: ChipRecord) => combat;
    this.fill(offers(chips, power, hero, pos, worn), cardWearChipListItem);
  }

  private fill<Gear>(entries: Offer<Gear>[], layout: Piece): void {
    const list = this.$ui._list.$ScrollViewE;
    const cellAt = (index: number) => {
      // A cell that has left the view is used again before a new one is made, so the row has to be
      // given its callback and data each time.
      const cell = list.dequeueCell(layout) ?? list.newCell(layout);
      const [row] = cell?.getComponentsInChildren<GearRow<Gear>>('GearRow') ?? [];
      if (row) {
        row.onWorn = (id, from) => this.land(id, from);
        row.setData(entries[index]);
      }
      return cell;
    };
    list.setScrollview(
      () => entries.length,
      () => rowHeight,
      cellAt,
      this,
    );
  }

  // ---- feedback

  /** The icon flies from its row to its place. */
  @isComponentValid
  private land(id: number, from: Point): void {
    const { kind, pos } = this.place;
    // Chip place 0 flies to _btn_chip1, while equipment numbers are used as they are.
    const slot: Node = this.$ui[kind === 'equip' ? `_btn_equip${pos}` : `_btn_chip${pos + 1}`];
    const icon = itemIcon();
    icon.$itemIconPrefab.setItemId(id);
    this.node.addChild(icon);
    // The icon is added to the page first, because its world position has to be turned into one
    // within its parent.
    icon.setWorldPosition(from);
    tween(icon)
      .to(flySeconds, this.node.fromWorld(slot.toWorld()), 'cubicIn')
      .call(() => {
        icon.destroy();
        // A pulse left from an earlier landing would go on changing the scale, so it is stopped
        // before the new one starts.
        tweens.stop(slot);
        slot.scale = 1.3;
        tween(slot).to(0.2, { scale: 1 }, 'cubicOut').start();
      })
      .start();
  }

  // ---- touches

  protected openEquip(_: HeroRecord, pos: number): void {
    // The unit passed in goes unused: the page keeps its own and changes only the place.
    this.turnTo({ kind: 'equip', pos });
  }

  protected openChip(_: HeroRecord, pos: number): void {
    this.turnTo({ kind: 'chip', pos });
  }

  private turnTo(place: GearPlace): void {
    // Touching the place already shown keeps the list where it was scrolled.
    if (place.kind === this.place.kind && place.pos === this.place.pos) return;
    this.place = place;
    this.updateUI();
    this.$ui._list.$ScrollView.scrollToTop();
    slideIn(this.$ui._list, { y: -20 });
  }

  _onBtn_eqResTouchEnd(): void {
    if (!this.selectHeroInfo) return;
    openPopup('mainScene/prefabs/CardDetails/cardEquip/equip_resonate', { info: this.selectHeroInfo });
  }
}

/** `power`: what a piece is worth to the unit. */
function offers<Gear extends { idAlias: string }>(
  list: Gear[],
  power: (gear: Gear) => number,
  hero: HeroRecord,
  pos: number,
  worn: string,
): Offer<Gear>[] {
  const present = list.find(({ idAlias }) => idAlias === worn);
  // If the worn piece is worth 300, pieces worth 300, 450 and 280 gain 0, 150 and -20, and only
  // the second is best.
  const gains = list.map((gear) => power(gear) - (present ? power(present) : 0));
  // indexOf takes the first of equal gains, so at most one row is lit; for an empty list it gives
  // -1 and no entries follow.
  const best = gains.indexOf(Math.max(...gains));
  return list.map((gear, index) => ({
    gear,
    hero,
    pos,
    gain: gains[index],
    isWorn: gear.idAlias === worn,
    isBest: index === best && gains[index] > 0,
  }));
}
