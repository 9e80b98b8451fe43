import { Button } from '../../../engine/ui/Button';
import { AppMain } from '../../../foundation/AppMain';
import { color } from '../../../foundation/layout/look';
import { dressFrame, framed, has, picture, text, whole, widget } from '../../../foundation/layout/pieces';
import { DataThor } from '../../../foundation/ui/DataThor';
import { roleName } from '../../../units/pieces/typeNames';
import type { CommandListEntry } from './commanderHelper';

interface CommandCell {
  one: CommandListEntry;
  isChosen: boolean;
  choose: (type: number) => void;
}

/** The command over one role. */
export class commanderItemPrefab extends DataThor<CommandCell> {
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

export default widget(
  commanderItemPrefab,
  230,
  84,
  [
    framed('_face', 'ui/panel', whole, [
      picture('_role', '', { left: 14, width: 54, height: 54 }),
      text('_name', { size: 20, weight: 600, left: 82, right: 10, top: 16 }),
      text('_level', { size: 18, weight: 600, color: color.cyan, left: 82, bottom: 14, width: 100 }),
    ]),
  ],
  { with: has(Button) },
);
