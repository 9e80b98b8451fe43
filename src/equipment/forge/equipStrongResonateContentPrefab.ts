/*
 * Runs the forge screen: it keeps the current unit, piece, slot and tab, and loads the page of a
 * tab when that tab is first shown. A touch on a tab doesn't change this state directly but emits
 * the select event, which comes back to onSelect and also reaches equipStrongPrefab. Bag changes
 * read the records again by idAlias. Both ways end in updateUI, which shows the right page and
 * refreshes slots, tabs and lock. Prefabs arrive later than they are asked for, so take hands them
 * the data current at that moment.
 */
import { Currency } from '../../data/bag/itemKinds';
import type { Node } from '../../engine/node/Node';
import { ToggleGroup } from '../../engine/ui/Toggle';
import { AppMain } from '../../foundation/AppMain';
import { Help } from '../../foundation/dialogs/Help';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { iconButton, tab, touchArea } from '../../foundation/layout/controls';
import { heading } from '../../foundation/layout/figures';
import { box, column, has, picture, placed, row, text } from '../../foundation/layout/pieces';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { Thor } from '../../foundation/ui/Thor';
import { fullScreen } from '../../home/fullScreen';
import type { HeroRecord } from '../../units/power/HeroCalculator';
import type { EquipRecord } from '../equipData';
import { followBag } from '../pieces/followBag';
import { wall } from '../pieces/wall';
import { EQUIPSTRONGVIEW, type ForgeTab } from './EQUIPSTRONGVIEW';
import equipBtnItem from './equipBtnItemPrefab';
import { levelCapOf } from './strengthening';

interface ForgeData {
  info: HeroRecord;
  equipdata: EquipRecord;
  pos: number;
  type: ForgeTab;
}

/**
 * What take expects of a loaded prefab: a component with the prefab's own name that has this
 * setData.
 */
type Page = Thor & { setData(equip: EquipRecord, hero: HeroRecord): void };

const folder = 'mainScene/prefabs/CardDetails/cardEquip/';
/**
 * Indexed by the value of the tab, so the order has to agree with EQUIPSTRONGVIEW.
 */
const pages = ['equipStrongPrefab', 'equipRecastPrefab'];

/**
 * The forge: what a unit wears, piece by piece, is strengthened or recast here. The piece and the tab change by one
 * event, which every part of the screen hears.
 */
export class equipStrongResonateContentPrefab extends Thor {
  private data: ForgeData | null = null;
  /** Pages that were opened or are on their way. */
  private readonly pages = new Map<string, Node | null>();

  setData(data: ForgeData): void {
    // A shallow copy, because onSelect and readAgain overwrite its fields and the caller's object
    // mustn't change with them.
    this.data = { ...data };
    // Before start nothing is shown yet; start calls begin itself when it finds data.
    if (this.started) this.begin();
  }

  override start(): void {
    Event.on(EventKeyEnum.TORVIK_EQUIP_STRONG_EQUIP_SELECT, this.onSelect, this);
    followBag(this.readAgain, this);
    if (this.data) this.begin();
  }

  private begin(): void {
    this.load('equipPropertyPrefab', this.$ui._nodePreperty);
    this.updateUI();
  }

  /**
   * What value holds depends on change: a tab for 'typechange', an idAlias for 'equiplistclick'.
   * Other changes only redraw.
   */
  private onSelect(change: string, value: string | ForgeTab): void {
    const { data } = this;
    if (!data) return;
    if (change === 'typechange') data.type = value as ForgeTab;
    const equip = change === 'equiplistclick' ? AppMain.Invoke.equipData.getDataByIdAlias(String(value)) : null;
    if (equip) {
      data.equipdata = equip;
      // A piece the unit doesn't wear has no entry in the map, and the slot then stays as it was.
      data.pos = data.info.wearEquipMap[equip.idAlias]?.pos ?? data.pos;
    }
    this.updateUI();
  }

  private readAgain(): void {
    const { data } = this;
    const { equipData, heroData } = AppMain.Invoke;
    if (!data) return;
    // If a record can't be found any more, the last known one stays, so the screen always has
    // something to draw from.
    data.info = heroData.getDataByIdAlias(data.info.idAlias) ?? data.info;
    data.equipdata = equipData.getDataByIdAlias(data.equipdata.idAlias) ?? data.equipdata;
    this.updateUI();
  }

  @isComponentValid
  updateUI(): void {
    const { data, $ui } = this;
    if (!data) return;
    const { info, pos, type, equipdata } = data;
    this.showPage(pages[type]);
    // Slots count from 1 and children from 0: the first child, place1, becomes pos 1.
    for (const [index, slot] of $ui._equipNode.children.entries()) {
      slot.$equipBtnItemPrefab.setData({ herodata: info, pos: index + 1, selectPos: pos, type });
    }
    $ui[type === EQUIPSTRONGVIEW.strong ? '_Toggle1' : '_Toggle2'].$Toggle.isChecked = true;
    $ui._txtTitle.$i18nLabel.init(type === EQUIPSTRONGVIEW.strong ? '9_equip_1' : '9_equip_2');
    // With a recastLevel of 12, a piece at +11 has the recast tab covered and locked, and one at
    // +12 has it open.
    $ui._Toggle3.active = $ui._tabLock.active = equipdata.strong < this.recastLevel;
  }

  private get recastLevel(): number {
    return AppMain.Invoke.Config.getRowAttr('equip_config', 'id', 1, 'recast_openlev') ?? 0;
  }

  /** Each page is made once and keeps its state while another one shows. */
  private showPage(name: string): void {
    // A page still loading is null here and is skipped; take sets its visibility on arrival.
    // equipPropertyPrefab has a holder of its own and stays visible on both tabs.
    for (const [other, page] of this.pages) if (page && other !== 'equipPropertyPrefab') page.active = other === name;
    if (!this.pages.has(name)) this.load(name, this.$ui._childLayer);
  }

  private load(name: string, holder: Node): void {
    if (this.pages.has(name)) return;
    // Marks the name before loading begins, so updates in the meantime don't load the same prefab
    // twice.
    this.pages.set(name, null);
    AppMain.Invoke.Loader.loadPrefab(folder + name, holder, (node) => this.take(name, node));
  }

  @isComponentValid
  private take(name: string, node: Node): void {
    // Loading starts only once data is set, and data never goes back to null.
    const { equipdata, info, type } = this.data!;
    this.pages.set(name, node);
    node.getComponent<Page>(name)!.setData(equipdata, info);
    // The tab may have changed during loading, so the current one decides and not the one that
    // asked for the page.
    if (pages.includes(name)) node.active = pages[type] === name;
  }

  // ---- touches

  _onToggle1TouchEnd(): void {
    this.turnTo(EQUIPSTRONGVIEW.strong);
  }

  _onToggle2TouchEnd(): void {
    this.turnTo(EQUIPSTRONGVIEW.recast);
  }

  private turnTo(tab: ForgeTab): void {
    if (tab !== this.data?.type) Event.emit(EventKeyEnum.TORVIK_EQUIP_STRONG_EQUIP_SELECT, 'typechange', tab);
  }

  /** Lies over the recast tab while the piece can't be recast. */
  _onToggle3TouchEnd(): void {
    const { recastLevel } = this;
    // With a recastLevel of 12, a piece capped at 20 can still get there and one capped at 10
    // never will; each case has its own message.
    const canReach = levelCapOf(AppMain.Invoke.Config, this.data!.equipdata.id) >= recastLevel;
    TooltipText.i18nShow(canReach ? '2_10125' : '2_10119', [recastLevel]);
  }

  _onBtn_helpTouchEnd(): void {
    Help.i18nShow('2_10126', 'equip_recast_tips');
  }
}

const slotWidth = 92;
const cardWidth = 402;
const pageLeft = 16 + slotWidth + 16 + cardWidth + 12;

/**
 * _equipNode must hold nothing but the six slots in order, since updateUI numbers its children.
 */
export default fullScreen(
  equipStrongResonateContentPrefab,
  { title: '', currencies: [Currency.gold], background: wall },
  [
    text('_txtTitle', { size: 28, bold: true, left: 92, top: 14, width: 420, safe: true }),
    heading('2_10109', { left: 16, top: 77, width: slotWidth, align: 'center', safe: true }),
    column(
      '_equipNode',
      { left: 16, top: 106, bottom: 30, width: slotWidth, gap: 6, justify: 'start', safe: true },
      [1, 2, 3, 4, 5, 6].map((pos) => placed(`place${pos}`, equipBtnItem)),
    ),
    box('_nodePreperty', { left: 16 + slotWidth + 16, top: 84, bottom: 30, width: cardWidth, safe: true }),
    box('page', { left: pageLeft, right: 16, top: 84, bottom: 30, safe: true }, [
      row('tabs', { left: 0, right: 60, top: 0, height: 50, gap: 8, with: has(ToggleGroup) }, [
        tab('_Toggle1', { key: '2_10060', align: 'center', width: 190, height: 50 }),
        tab('_Toggle2', { key: '2_10110', align: 'center', width: 190, height: 50 }),
      ]),
      touchArea('_Toggle3', { left: 198, top: 0, width: 190, height: 50 }),
      picture('_tabLock', 'ui/icon/lock', { left: 210, top: 13, width: 24, height: 24, color: '#5b7790' }),
      iconButton('_btn_help', 'ui/icon/help', { right: 0, top: 3 }),
      box('_childLayer', { left: 0, right: 0, top: 60, bottom: 0 }),
    ]),
  ],
);
