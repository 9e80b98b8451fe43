import type { Node } from '../../engine/node/Node';
import { AppMain } from '../../foundation/AppMain';
import { Help } from '../../foundation/dialogs/Help';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { Thor } from '../../foundation/ui/Thor';
import type { HeroRecord } from '../../units/HeroCalculator';
import type { EquipRecord } from '../equipData';
import { followBag } from '../pieces/followBag';
import { EQUIPSTRONGVIEW, type ForgeTab } from './EQUIPSTRONGVIEW';
import { equipBtnItemPrefab } from './equipBtnItemPrefab';
import { levelCapOf } from './strengthening';

interface ForgeData {
  info: HeroRecord;
  equipdata: EquipRecord;
  pos: number;
  type: ForgeTab;
}

type Page = Thor & { setData(equip: EquipRecord, hero: HeroRecord): void };

const folder = 'mainScene/prefabs/CardDetails/cardEquip/';
const pages = ['equipStrongPrefab', 'equipRecastPrefab'];

/**
 * The forge: what a unit wears, piece by piece, is strengthened or recast here. The piece and the tab change by one
 * event, which every part of the screen hears.
 */
export class equipStrongResonateContentPrefab extends Thor {
  static override readonly className: string = 'equipStrongResonateContentPrefab';

  private data: ForgeData | null = null;
  /** Pages that were opened or are on their way. */
  private readonly pages = new Map<string, Node | null>();

  setData(data: ForgeData): void {
    this.data = { ...data };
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

  private onSelect(change: string, value: string | ForgeTab): void {
    const { data } = this;
    if (!data) return;
    if (change === 'typechange') data.type = value as ForgeTab;
    const equip = change === 'equiplistclick' ? AppMain.Invoke.equipData.getDataByIdAlias(String(value)) : null;
    if (equip) {
      data.equipdata = equip;
      data.pos = data.info.wearEquipMap[equip.idAlias]?.pos ?? data.pos;
    }
    this.updateUI();
  }

  private readAgain(): void {
    const { data } = this;
    const { equipData, heroData } = AppMain.Invoke;
    if (!data) return;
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
    for (const [index, slot] of $ui._equipNode.children.entries()) {
      slot.getComponent(equipBtnItemPrefab)!.setData({ herodata: info, pos: index + 1, selectPos: pos, type });
    }
    $ui[type === EQUIPSTRONGVIEW.strong ? '_Toggle1' : '_Toggle2'].$Toggle.isChecked = true;
    $ui._txtTitle.$i18nLabel.init(type === EQUIPSTRONGVIEW.strong ? '9_equip_1' : '9_equip_2');
    $ui._Toggle3.active = $ui._tabLock.active = equipdata.strong < this.recastLevel;
  }

  private get recastLevel(): number {
    return AppMain.Invoke.Config.getRowAttr('equip_config', 'id', 1, 'recast_openlev') ?? 0;
  }

  /** Each page is made once and keeps its state while another one shows. */
  private showPage(name: string): void {
    for (const [other, page] of this.pages) if (page && other !== 'equipPropertyPrefab') page.active = other === name;
    if (!this.pages.has(name)) this.load(name, this.$ui._childLayer);
  }

  private load(name: string, holder: Node): void {
    if (this.pages.has(name)) return;
    this.pages.set(name, null);
    AppMain.Invoke.Loader.loadPrefab(folder + name, holder, (node) => this.take(name, node));
  }

  @isComponentValid
  private take(name: string, node: Node): void {
    const { equipdata, info, type } = this.data!;
    this.pages.set(name, node);
    node.getComponent<Page>(name)!.setData(equipdata, info);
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
    const canReach = levelCapOf(AppMain.Invoke.Config, this.data!.equipdata.id) >= recastLevel;
    TooltipText.i18nShow(canReach ? '2_10125' : '2_10119', [recastLevel]);
  }

  _onBtn_helpTouchEnd(): void {
    Help.show({ strTitle: '2_10126', isI18nTitle: true, strText: 'equip_recast_tips', isI18nText: true });
  }
}
