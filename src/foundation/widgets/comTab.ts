import { Toggle, ToggleGroup, toggled } from '../../engine/ui/Toggle';
import { i18nLabel } from '../i18n/i18nLabel';
import { Thor } from '../ui/Thor';

interface ComTabOptions {
  i18nString: string;
  i18nParams?: (string | number)[];
  isChecked?: boolean;
  /** The player has chosen this tab. */
  cbClick?: () => void;
}

/** A tab that a screen makes for each entry of a list. Of those on one bar a single one is lit. */
export class comTab extends Thor {
  private cbClick: (() => void) | undefined;

  override onLoad(): void {
    const { node } = this;
    const bar = node.parent!;
    this.getComponent(Toggle)!.group ??= bar.getComponent(ToggleGroup) ?? bar.addComponent(ToggleGroup);
    node.on(toggled, () => this.cbClick?.());
  }

  setData({ i18nString, i18nParams, isChecked = false, cbClick }: ComTabOptions): void {
    for (const label of this.node.getComponentsInChildren(i18nLabel)) label.init(i18nString, i18nParams);
    this.cbClick = cbClick;
    this.getComponent(Toggle)!.isChecked = isChecked;
  }
}

declare module '../../engine/node/Component' {
  interface ComponentNames {
    comTab: comTab;
  }
}
