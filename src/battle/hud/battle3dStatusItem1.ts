import { AppMain } from '../../foundation/AppMain';
import { DataThor } from '../../foundation/ui/DataThor';
import { buffAttr, type ShownBuff } from '../stage/unit/shownBuffs';

/** A buff's icon with how many of its kind there are. */
export class battle3dStatusItem1 extends DataThor<ShownBuff> {
  static override readonly className: string = 'battle3dStatusItem1';

  protected override show({ buffId, buffNum }: ShownBuff): void {
    const { _icon, _imgDisClear, _labBuffNum } = this.$ui;
    AppMain.Invoke.Loader.loadSpriteFrame(`$bundleBattle/buff/${buffAttr(buffId, 'icon')}`, _icon.$Sprite);
    _imgDisClear.active = buffAttr(buffId, 'isClear') === 0;
    _labBuffNum.$i18nLabel.showPlain(buffNum > 1 ? String(buffNum) : '');
  }
}

declare module '../../engine/node/Component' {
  interface ComponentNames {
    battle3dStatusItem1: battle3dStatusItem1;
  }
}
