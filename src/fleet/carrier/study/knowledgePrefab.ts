import { toggled } from '../../../engine/ui/Toggle';
import { AppMain } from '../../../foundation/AppMain';
import { TooltipText } from '../../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../../foundation/EventKeyEnum';
import { Event } from '../../../foundation/EventManager';
import { lightAmber } from '../../../foundation/layout/controls';
import { openPopup } from '../../../foundation/loader/openPopup';
import { isComponentValid } from '../../../foundation/ui/GameDecorator';
import { Thor } from '../../../foundation/ui/Thor';
import { fillRows } from '../../../foundation/widgets/fillRows';
import { checkCosts, markCosts, showCosts } from '../../../home/prices/costs';
import { roleName } from '../../../units/pieces/typeNames';
import attributeLine from '../attributeLine.layout';
import { type CommandListEntry, commanderHelper, type KnowledgeListEntry } from './commanderHelper';
import knowledgeItemPrefab from './knowledgeItemPrefab.layout';
import { isCommandOpen } from './studies';

const folder = 'mainScene/prefabs/carrierPrefab/commander/';

/** The captain's studies: knowledge for all units, then command over each role. */
export class knowledgePrefab extends Thor {
  static override readonly className: string = 'knowledgePrefab';

  private isCommand = false;
  /** By page: what the player looks at, where it isn't what comes next. */
  private chosen = { knowledge: 0, command: 0 };

  override start(): void {
    commanderHelper.buildLists();
    this.isCommand = this.isOpen;
    Event.on(EventKeyEnum.CARRIERTEAMDETAIL, this.draw, this);
    Event.on(EventKeyEnum.change_bag_propertyList, this.draw, this);
    Event.on(EventKeyEnum.login_succ, this.fetch, this);
    const { _tab1, _tab2 } = this.$ui;
    (this.isCommand ? _tab2 : _tab1).$Toggle.isChecked = true;
    _tab1.on(toggled, () => this.turn(false));
    _tab2.on(toggled, () => this.turn(true));
    this.draw();
    this.fetch();
  }

  private fetch(): void {
    commanderHelper.commandKnowledgeHandler(() => this.draw());
  }

  private get isOpen(): boolean {
    return isCommandOpen(AppMain.Invoke.Config, commanderHelper.getKnowledgeSerDatas());
  }

  private turn(isCommand: boolean): void {
    this.isCommand = isCommand;
    this.draw();
  }

  private get entry(): KnowledgeListEntry | CommandListEntry | undefined {
    const { chosen, isCommand } = this;
    const list = isCommand ? commanderHelper.getCommanderListData() : commanderHelper.getKnowledgeListData();
    const type = isCommand ? chosen.command : chosen.knowledge;
    return list.find((one) => one.type === type) ?? list.find(({ select }) => select) ?? list[0];
  }

  @isComponentValid
  private draw(): void {
    const { $ui, isCommand, entry } = this;
    if (!entry) return;
    $ui._types.active = !isCommand;
    $ui._commands.active = isCommand;
    const choose = (type: number) => {
      this.chosen[isCommand ? 'command' : 'knowledge'] = type;
      this.draw();
    };
    if (isCommand) $ui._commands.$commanderPrefab.setData({ type: entry.type, choose });
    else {
      fillRows(
        $ui._types,
        knowledgeItemPrefab,
        commanderHelper.getKnowledgeListData().map((one) => ({ one, isChosen: one === entry, choose })),
      );
    }
    this.showEntry(entry);
  }

  private showEntry(entry: KnowledgeListEntry | CommandListEntry): void {
    const { $ui, isCommand } = this;
    const { element, element1, type, lev } = entry;
    const [now = {}] = element.getValFromColName('atr');
    const [next = now] = element1?.getValFromColName('atr') ?? [];
    $ui._name.$i18nLabel.init(isCommand ? roleName(type) : Object.keys(next)[0]);
    $ui._level.$Label.string = `Lv.${lev}`;
    $ui._text.$i18nLabel.init(isCommand ? 'ui_fleetCommandText' : '4_knowledge3');
    fillRows(
      $ui._attributes,
      attributeLine,
      Object.keys(next).map((attr) => ({ attr, value: now[attr] ?? 0, next: next[attr] })),
    );
    const shared = 'element2' in entry ? (entry.element2 ?? []) : [];
    $ui._step.active = shared.length > 0;
    const done = shared.filter((row) => row.getValFromColName('lev') <= lev).length;
    $ui._step.$ProgressBar.progress = shared.length ? done / shared.length : 0;
    const cost = markCosts(element1 ? element.getValFromColName('cost') : []);
    showCosts($ui._cost, cost);
    const isClosed = isCommand && !this.isOpen;
    $ui._costName.active = $ui._btnStudy.active = Boolean(element1);
    $ui._top.active = !element1;
    $ui._closed.active = isClosed;
    $ui._btnReset.active = isCommand && lev > 0;
    lightAmber($ui._btnStudy, !isClosed && cost.every(({ red }) => !red));
  }

  _onBtnStudyTouchEnd(): void {
    const { entry, isCommand } = this;
    if (!entry) return;
    if (isCommand && !this.isOpen) return TooltipText.i18nShow('4_knowledge2');
    if (!checkCosts(entry.element.getValFromColName('cost'))) return;
    const done = () => AppMain.Invoke.Loader.loadPrefab(`${folder}commanderToastPrefab`, 'Canvas');
    if (isCommand) commanderHelper.upgradeCommand({ type: entry.type }, done);
    else commanderHelper.upgradeKnowledge({ type: entry.type }, done);
  }

  _onBtnResetTouchEnd(): void {
    openPopup(`${folder}commanderResetPrefab`, this.entry!.type);
  }

  _onBtnAttributesTouchEnd(): void {
    AppMain.Invoke.Loader.loadPrefab(`${folder}commanderAttributePrefab`, 'Canvas');
  }
}
