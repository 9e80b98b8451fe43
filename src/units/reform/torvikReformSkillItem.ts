import { AppMain } from '../../foundation/AppMain';
import type { TableRow } from '../../foundation/config/Tables';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { Thor } from '../../foundation/ui/Thor';
import { cardHelper } from '../cardHelper';
import { accountGroups } from '../reforms';

/** A reform to choose; dark while the account hasn't raised it that far. */
export class torvikReformSkillItem extends Thor {
  static override readonly className: string = 'torvikReformSkillItem';

  private row: TableRow<'reform'> | null = null;
  private index = 0;
  private heroIdAlias = '';
  private type = 0;

  setData(
    row: TableRow<'reform'>,
    index: number,
    _all: unknown[],
    { heroIdAlias, type }: { heroIdAlias: string; type: number },
  ): void {
    Object.assign(this, { row, index, heroIdAlias, type });
    this.updateUI();
  }

  @isComponentValid
  updateUI(): void {
    const { row } = this;
    if (!row) return;
    const { $ui } = this;
    const group = row.getValFromColName('group');
    const owned = accountGroups()[group];
    const isOpen = owned !== undefined && (owned.level ?? 0) >= row.getValFromColName('lev');
    AppMain.Invoke.Loader.loadSpriteFrame(
      `$bundleRes/public/heroReformIcon/${row.getValFromColName('icon')}`,
      $ui._icon.$Sprite,
    );
    $ui._name.$i18nLabel.init(row.getValFromColName('name'));
    $ui._level.active = isOpen;
    $ui._level.$i18nLabel.init('6_reform_10016', [owned?.level ?? 0]);
    $ui._img_skillMask.active = !isOpen;
    const slot = AppMain.Invoke.heroData.getMap(true)[this.heroIdAlias]?.reformMap[this.type];
    $ui._img_dressing.active = isOpen && slot?.groupId === group;
    $ui._img_greenLock.active = this.index === cardHelper.getTorvikReformSelect();
  }

  _onTouchEnd(): void {
    cardHelper.setTorvikReformSelect(this.index);
    Event.emit(EventKeyEnum.TORVIKREFORMUPDATE, 'updateReformSkill');
  }
}
