import { Currency } from '../../../data/bag/itemKinds';
import { ToggleGroup, toggled } from '../../../engine/ui/Toggle';
import { AppMain } from '../../../foundation/AppMain';
import { TooltipText } from '../../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../../foundation/EventKeyEnum';
import { Event } from '../../../foundation/EventManager';
import { amberButton, button, lightAmber, progressBar, tab } from '../../../foundation/layout/controls';
import { headingLook } from '../../../foundation/layout/figures';
import { color } from '../../../foundation/layout/look';
import { box, column, framed, has, picture, placed, row, text } from '../../../foundation/layout/pieces';
import { openPopup } from '../../../foundation/loader/openPopup';
import { isComponentValid } from '../../../foundation/ui/GameDecorator';
import { Thor } from '../../../foundation/ui/Thor';
import { fillRows } from '../../../foundation/widgets/lists/fillRows';
import { fullScreen } from '../../../home/fullScreen';
import { checkCosts, markCosts, showCosts } from '../../../home/prices/costs';
import { roleName } from '../../../units/pieces/typeNames';
import attributeLine from '../attributeLine';
import captainFigure from '../captainFigure';
import { COMMAND_MANUAL } from '../materials';
import { type CommandListEntry, commanderHelper, type KnowledgeListEntry } from './commanderHelper';
import commanderPrefab from './commanderPrefab';
import knowledgeItemPrefab from './knowledgeItemPrefab';
import { isCommandOpen } from './studies';

const folder = 'mainScene/prefabs/carrierPrefab/commander/';

/** The captain's studies: knowledge for all units, then command over each role. */
export class knowledgePrefab extends Thor {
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
    commanderHelper.commandKnowledgeHandler({}, () => this.draw());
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
    if (isCommand) {
      const commands = commanderHelper.getCommanderListData();
      return commands.find(({ type }) => type === chosen.command) ?? commands.find(({ select }) => select);
    }
    const next = commanderHelper.getKnowledgeListDataByType(commanderHelper.getKnowledgeListDataById());
    return commanderHelper.getKnowledgeListData().find(({ type }) => type === chosen.knowledge) ?? next;
  }

  @isComponentValid
  private draw(): void {
    const { $ui, isCommand, entry } = this;
    if (!entry) return;
    $ui._knowledge.active = !isCommand;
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
    const [now = {}] = element.atr;
    const [next = now] = element1?.atr ?? [];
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
    const done = shared.filter((row) => row.lev <= lev).length;
    $ui._step.$ProgressBar.progress = shared.length ? done / shared.length : 0;
    const cost = markCosts(element1 ? element.cost : []);
    showCosts($ui._cost, cost);
    const isClosed = !this.isOpen;
    $ui._next.active = $ui._costName.active = $ui._btnStudy.active = Boolean(element1);
    $ui._top.active = !element1;
    $ui._closed.active = isClosed;
    $ui._btnReset.active = isCommand && lev > 0;
    lightAmber($ui._btnStudy, !(isCommand && isClosed) && cost.every(({ red }) => !red));
  }

  _onBtnStudyTouchEnd(): void {
    const { entry, isCommand } = this;
    if (!entry) return;
    if (isCommand && !this.isOpen) return TooltipText.i18nShow('4_knowledge2');
    if (!checkCosts(entry.element.cost)) return;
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

const sides = { left: 24, right: 24 };
const middle = { centerX: 0, width: 400 };

export default fullScreen(
  knowledgePrefab,
  { title: 'ui_fleetStudies', currencies: [COMMAND_MANUAL, Currency.gold], home: true, background: 'ui/bg/bay' },
  [
    picture('shadow', 'ui/carrier/shadow', { left: 0, width: 420, top: 64, bottom: 0 }),
    captainFigure,
    row('tabs', { left: 16, bottom: 82, width: 336, height: 54, gap: 8, safe: true, with: has(ToggleGroup) }, [
      tab('_tab1', { key: '4_knowledge11', width: 164, align: 'center' }),
      tab('_tab2', { key: '4_knowledge12', width: 164, align: 'center' }),
    ]),
    button('_btnAttributes', '4_knowledge5', { left: 16, bottom: 24, width: 336, safe: true }),
    box('pages', { left: 360, right: 434, top: 64, bottom: 0 }, [
      box('_knowledge', { ...middle, height: 520 }, [
        text('title', { key: '4_knowledge1', size: 22, bold: true, top: 0, align: 'center' }),
        column('_types', { left: 0, right: 0, top: 40, bottom: 0, gap: 16, justify: 'start' }),
      ]),
      placed('_commands', commanderPrefab, { centerX: 0 }),
    ]),
    framed('panel', 'ui/panelBig', { right: 16, top: 84, bottom: 24, width: 402, safe: true }, [
      text('_name', { size: 28, bold: true, left: 24, width: 240, top: 18 }),
      text('_level', { size: 26, weight: 600, color: color.cyan, right: 24, width: 100, align: 'right', top: 20 }),
      text('_text', { size: 17, color: color.dim, ...sides, top: 60, height: 46, flow: 'fit', valign: 'top' }),
      text('_next', { key: '4_knowledge4', ...headingLook, ...sides, top: 118 }),
      column('_attributes', { ...sides, top: 142, height: 122, gap: 4 }),
      progressBar('_step', { ...sides, top: 276, height: 10 }),
      text('_costName', { key: '4_knowledge7', size: 16, weight: 600, color: color.dim, ...sides, top: 306 }),
      row('_cost', { ...sides, top: 330, height: 100, gap: 12, justify: 'center' }),
      text('_closed', { key: '4_knowledge2', size: 18, color: color.amber, ...sides, bottom: 126, align: 'center' }),
      text('_top', {
        key: '4_knowledge10',
        size: 21,
        weight: 600,
        color: color.amber,
        ...sides,
        bottom: 92,
        align: 'center',
      }),
      row('buttons', { ...sides, bottom: 22, height: 54, gap: 10, justify: 'center' }, [
        button('_btnReset', '4_knowledge13', { width: 120, height: 54 }),
        amberButton('_btnStudy', '4_knowledge6', { width: 224, height: 54, size: 24 }),
      ]),
    ]),
  ],
);
