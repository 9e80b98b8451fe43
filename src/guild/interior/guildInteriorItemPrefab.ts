import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { dressFrame, picture } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import { isBack, isWaiting, unitsFor } from '../council';
import type { Errand } from '../GuildWork';
import { guildHelper } from '../guildHelper';
import { ownWork } from '../ownWork';

const merit = 6;

/** An errand: how many units it takes, for how long, and what it brings. */
export class guildInteriorItemPrefab extends DataThor<Errand> {
  static override readonly className: string = 'guildInteriorItemPrefab';

  protected override show(errand: Errand): void {
    const { $ui } = this;
    const row = AppMain.Invoke.Config.get('guildInteriorTask')?.getRowFromColName('id', errand.id);
    if (!row) return;
    const units = row.getValFromColName('units');
    $ui._labText.$i18nLabel.init(row.getValFromColName('text'));
    $ui._labUnits.$i18nLabel.init('guild_unitsNeeded', [units]);
    $ui._labHours.$i18nLabel.init('guild_hours', [row.getValFromColName('hours')]);
    const num = Math.round(row.getValFromColName('merit') * (1 + (ownWork.interior?.level ?? 1) / 10));
    $ui._rewards.$rewardRow.setData([{ id: merit, num }]);
    const [waits, back] = [isWaiting(errand), isBack(errand)];
    const canGo = waits && unitsFor(units) !== null;
    $ui._btnGo.active = canGo;
    $ui._labMissing.active = waits && !canGo;
    $ui._away.active = !waits && !back;
    $ui._labBack.active = back;
    dressFrame($ui._ground, back ? 'ui/panelOn' : 'ui/row');
    $ui._time.$Countdown.until(errand.endTime, { done: () => Event.emit(EventKeyEnum.GUILD_INTERIOR) });
    this.showSent(errand.heroIds);
  }

  private showSent(heroIds: string[]): void {
    const { _sent } = this.$ui;
    _sent.destroyAllChildren();
    const owned = AppMain.Invoke.heroData.getMap(true);
    for (const unit of heroIds.flatMap((heroId) => owned[heroId] ?? [])) {
      _sent.addChild(picture('unit', `$bundleRes/public/heroHead/${unit.id}`, { width: 36, height: 36 })());
    }
  }

  _onBtnGoTouchEnd(): void {
    const { key, id } = this.data!;
    const units = AppMain.Invoke.Config.getRowAttr('guildInteriorTask', 'id', id, 'units') ?? 1;
    const chosen = unitsFor(units);
    if (chosen) guildHelper.dispatch(key, chosen, () => Event.emit(EventKeyEnum.GUILD_INTERIOR));
  }
}
