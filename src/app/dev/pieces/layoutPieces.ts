import { Currency } from '../../../data/itemKinds';
import { toggled } from '../../../engine/ui/Toggle';
import { AppMain } from '../../../foundation/AppMain';
import { EnumLanguage, i18nMgr } from '../../../foundation/i18n/i18nMgr';
import { Thor } from '../../../foundation/ui/Thor';
import { comTab } from '../../../foundation/widgets/comTab';
import comTab2 from '../../../foundation/widgets/comTab2.layout';
import { itemNum } from '../../../home/items/itemNum';
import { controlsSheet } from './controlsSheet';
import { unitBay } from './unitBay';
import type { UnitEntry } from './unitRow';

const languages = { _cn: EnumLanguage.CN, _en: EnumLanguage.EN, _vi: EnumLanguage.VI };
const sheets = {
  _controls: 'dev_controls',
  _pictures: 'dev_pictures',
  _dialogs: 'dev_dialogs',
  _widgets: 'dev_widgets',
};
const firstUnit = 23401;

/** Every piece that layouts are made of, in use: a hangar bay whose controls all act on the unit in it. */
export class layoutPieces extends Thor {
  static override readonly className: string = 'layoutPieces';

  private unitId = firstUnit;

  override start(): void {
    const bay = this.$ui._bay.getComponent(unitBay)!;
    this.$ui._controls.getComponent(controlsSheet)!.bay = bay;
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
      tab.$Toggle.isChecked = i18nMgr.getLanguage() === language;
      tab.on(toggled, async () => {
        await AppMain.Invoke.Config.loadTexts(language);
        i18nMgr.setLanguage(language);
      });
    }
  }

  private listSheets(): void {
    for (const [name, i18nString] of Object.entries(sheets)) {
      const tab = comTab2();
      this.$ui._tabs.addChild(tab);
      const cbClick = () => {
        for (const other of Object.keys(sheets)) this.$ui[other].active = other === name;
      };
      tab.getComponent(comTab)!.setData({ i18nString, isChecked: name === '_controls', cbClick });
    }
  }

  private listUnits(bay: unitBay): void {
    const { $ScrollViewE } = this.$ui._units;
    const entries: UnitEntry[] = [];
    AppMain.Invoke.Config.forEachTable('heroIndex', (row) => {
      const id = row.getValFromColName('id');
      const choose = () => {
        this.unitId = id;
        bay.show(id);
        $ScrollViewE.refresh();
      };
      entries.push({ id, choose, isChosen: () => id === this.unitId });
    });
    $ScrollViewE.initScrollview(entries, 'unitRow');
    $ScrollViewE.scrollToIndex(entries.findIndex(({ id }) => id === this.unitId) - 2);
  }
}
