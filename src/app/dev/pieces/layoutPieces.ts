/*
 * Runs a screen where a unit is chosen from a list and shown in a bay, with sheets of controls
 * beside it. On start it hands the bay to controlsSheet, builds the language tabs, the sheet tabs
 * and the unit list, and then shows the first unit. unitId is the one record of the choice: a tap
 * on a row changes it, and the rows ask it whether they are chosen. The layout at the end supplies
 * the nodes that start looks up by name.
 */
import { Currency } from '../../../data/bag/itemKinds';
import { ToggleGroup, toggled } from '../../../engine/ui/Toggle';
import { AppMain } from '../../../foundation/AppMain';
import { EnumLanguage, i18nMgr } from '../../../foundation/i18n/i18nMgr';
import { list, panel, tab, titleBar } from '../../../foundation/layout/controls';
import { color } from '../../../foundation/layout/look';
import { box, fill, has, picture, row, screen } from '../../../foundation/layout/pieces';
import { Thor } from '../../../foundation/ui/Thor';
import { comTab } from '../../../foundation/widgets/comTab';
import comTab2 from '../../../foundation/widgets/comTab2';
import { DragBar } from '../../../foundation/widgets/lists/DragBar';
import balance, { itemNum } from '../../../home/items/itemNum';
import { controls, controlsSheet } from './controlsSheet';
import { dialogs } from './dialogsSheet';
import { pictures } from './picturesSheet';
import { bay, unitBay } from './unitBay';
import unitRow, { type UnitEntry } from './unitRow';
import { widgets } from './widgetsSheet';

/**
 * The keys are the names of the tab nodes in the layout.
 */
const languages = { _cn: EnumLanguage.CN, _en: EnumLanguage.EN, _vi: EnumLanguage.VI };
/**
 * From the node name of a sheet to the text key of its tab, in the order the tabs appear. A new
 * sheet needs an entry here and a node of that name in the layout.
 */
const sheets = {
  _controls: 'dev_controls',
  _pictures: 'dev_pictures',
  _dialogs: 'dev_dialogs',
  _widgets: 'dev_widgets',
};
const firstUnit = 23401;

/** Every piece that layouts are made of, in use: a hangar bay whose controls all act on the unit in it. */
export class layoutPieces extends Thor {
  private unitId = firstUnit;

  override start(): void {
    const bay = this.$ui._bay.getComponent(unitBay)!;
    // The sheet cannot find the bay by itself, and its controls fail without it.
    this.$ui._controls.getComponent(controlsSheet)!.bay = bay;
    // The itemNum component belongs to the widget inside the _gold box, hence the search through
    // the children.
    this.$ui._gold.getComponentsInChildren(itemNum)[0].setData({ id: Currency.gold });
    this.listLanguages();
    this.listSheets();
    this.listUnits(bay);
    bay.show(this.unitId);
    AppMain.Invoke.AudioMgr.playSound('common_enter');
  }

  private listLanguages(): void {
    for (const [name, language] of Object.entries(languages)) {
      const tab = this.$ui[name];
      // Marked before the listener is added, so that showing the current language does not set it
      // again.
      tab.$Toggle.isChecked = i18nMgr.getLanguage() === language;
      tab.on(toggled, () => i18nMgr.setLanguage(language));
    }
  }

  private listSheets(): void {
    for (const [name, i18nString] of Object.entries(sheets)) {
      const tab = comTab2();
      this.$ui._tabs.addChild(tab);
      // Goes through the sheets and sets each one on or off, so the sheet shown before is hidden
      // without being remembered.
      const cbClick = () => {
        for (const other of Object.keys(sheets)) this.$ui[other].active = other === name;
      };
      // The tab checked at first has to agree with the layout, where the controls are shown while
      // the pictures and dialogs start inactive.
      tab.getComponent(comTab)!.setData({ i18nString, isChecked: name === '_controls', cbClick });
    }
  }

  /**
   * Gives each row its own choose and isChosen, so a row needs to know nothing of this screen.
   * isChosen compares when it is called, not when the list is built.
   */
  private listUnits(bay: unitBay): void {
    const { $ScrollViewE } = this.$ui._units;
    const entries: UnitEntry[] = [];
    AppMain.Invoke.Config.forEachTable('heroIndex', (row) => {
      const id = row.id;
      const choose = () => {
        // Changed before the refresh, or the rows would still mark the unit chosen before.
        this.unitId = id;
        bay.show(id);
        $ScrollViewE.refresh();
      };
      entries.push({ id, choose, isChosen: () => id === this.unitId });
    });
    $ScrollViewE.initScrollview(entries, 'unitRow');
    // Aims two rows above the chosen unit, so that some of its neighbours before it are in view:
    // index 10 scrolls to 8.
    $ScrollViewE.scrollToIndex(entries.findIndex(({ id }) => id === this.unitId) - 2);
  }
}

const language = { width: 100, height: 44, size: 17, align: 'center' } as const;

/**
 * The drag bar finds its list by the name _units, which start uses as well.
 */
export default screen(layoutPieces, [
  picture('backdrop', 'ui/bg/space', { width: 1700, height: 960 }),
  bay({ left: 268, right: 456, top: 64, bottom: 0 }),
  titleBar('dev_pieces', [
    row('languages', { right: 16, width: 316, height: 44, safe: true, with: has(ToggleGroup) }, [
      tab('_cn', { ...language, key: 'dev_cn' }),
      tab('_en', { ...language, key: 'dev_en' }),
      tab('_vi', { ...language, key: 'dev_vi' }),
    ]),
    box('_gold', { right: 344, width: 148, height: 36, safe: true }, [balance]),
  ]),
  list('_units', { left: 16, top: 80, bottom: 16, width: 220, safe: true, cell: unitRow }),
  fill(
    'bar',
    color.ink,
    { left: 242, top: 80, bottom: 16, width: 6, safe: true, with: has(DragBar, { list: '_units' }) },
    [fill('handle', color.line, { width: 6, height: 60 })],
  ),
  panel({ right: 16, top: 80, bottom: 16, width: 432, safe: true, blocks: true }, [
    row('_tabs', { left: 16, right: 16, top: 16, height: 44, share: true }),
    box('sheet', { left: 20, right: 20, top: 80, bottom: 20 }, [controls, pictures, dialogs, widgets]),
  ]),
]);
