import { AppMain } from '../../../foundation/AppMain';
import { dressFrame } from '../../../foundation/layout/pieces';
import { DataThor } from '../../../foundation/ui/DataThor';
import { roleName } from '../../../units/pieces/typeNames';
import type { CommandListEntry } from './commanderHelper';

export interface CommandCell {
  one: CommandListEntry;
  isChosen: boolean;
  choose: (type: number) => void;
}

/** The command over one role. */
export class commanderItemPrefab extends DataThor<CommandCell> {
  static override readonly className: string = 'commanderItemPrefab';

  protected override show({ one: { type, lev }, isChosen }: CommandCell): void {
    const { _face, _role, _name, _level } = this.$ui;
    dressFrame(_face, isChosen ? 'ui/panelOn' : 'ui/panel');
    AppMain.Invoke.Loader.loadSpriteFrame(`$bundleRes/public/preload/job/${type}`, _role.$Sprite);
    _name.$i18nLabel.init(roleName(type));
    _level.$Label.string = `Lv.${lev}`;
  }

  _onTouchEnd(): void {
    this.data?.choose(this.data.one.type);
  }
}
