/*
 * Names one tab of the server dialog after its group, shows the face that fits the choice and
 * passes a tap on to the tab's `choose`.
 */
import { color } from '../../foundation/layout/look';
import { framed, text, whole, widget } from '../../foundation/layout/pieces';
import { Thor } from '../../foundation/ui/Thor';
import type { ServerTab } from './serverListPrefab';

/**
 * Text keys for the groups whose area is a word.
 */
const names = { role: 'ui_myServers', recommend: '3_login13' };

export class serverTabItem extends Thor {
  private tab!: ServerTab;

  setData(tab: ServerTab): void {
    this.tab = tab;
    const { _off, _on, _labOff, _labOn } = this.$ui;
    const { area } = tab.group;
    _off.active = !tab.isChosen;
    _on.active = tab.isChosen;
    for (const label of [_labOff, _labOn]) {
      // Area 3 fills 'ui_area' with [3]; 'role' takes 'ui_myServers'.
      if (typeof area === 'number') label.$i18nLabel.init('ui_area', [area]);
      else label.$i18nLabel.init(names[area]);
    }
  }

  _onTouchEnd(): void {
    this.tab.choose();
  }
}

export default widget(serverTabItem, 176, 50, [
  framed('_off', 'ui/panel', whole, [text('_labOff', { size: 19, weight: 600, left: 16, right: 12 })]),
  framed('_on', 'ui/panelOn', whole, [
    text('_labOn', { size: 19, weight: 600, color: color.cyan, left: 16, right: 12 }),
  ]),
]);
