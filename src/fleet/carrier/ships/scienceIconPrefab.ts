import { ReminderProfessionType as Kind } from '../../../data/reminders/ReminderProfessionType';
import { AppMain } from '../../../foundation/AppMain';
import { dottedButton, redDot } from '../../../foundation/layout/controls';
import { color } from '../../../foundation/layout/look';
import { framed, picture, text, whole, widget } from '../../../foundation/layout/pieces';
import { openPopup } from '../../../foundation/loader/openPopup';
import { DataThor } from '../../../foundation/ui/DataThor';
import { activeSkills } from '../FleetRules';
import { folder } from './shipDeeds';

/** A skill of the shown ship: grey until it is active, with a plus while it isn't in use. */
export class scienceIconPrefab extends DataThor<{ ship: number; skill: number }> {
  protected override show({ ship, skill }: { ship: number; skill: number }): void {
    const { _icon, _name, _add, _state } = this.$ui;
    const tech = AppMain.Invoke.carrierData.getCarrierInfo().techMap?.[ship];
    const row = AppMain.Invoke.Carrier.rules.skill(skill);
    const isActive = activeSkills(tech).includes(skill);
    const isUsed = Object.values(tech?.useSkillMap ?? {}).some(({ id }) => id === skill);
    AppMain.Invoke.Loader.loadSpriteFrame(`ui/iconBig/${row?.icon}`, _icon.$Sprite);
    _icon.$Sprite.color = isUsed ? '#4fd1e8' : '#6f8294';
    _name.$i18nLabel.init(row?.name ?? '');
    _add.active = isActive && !isUsed;
    _state.$i18nLabel.init(isUsed ? '1_carrier_10016' : isActive ? '1_carrier_10020' : 'ui_fleetClosed');
    this.node.$Reminder.refreshReminder(Kind.CarrierActiveOrSetingSkillSingle, skill);
  }

  _onTouchEnd(): void {
    openPopup(`${folder}carrierTeamDetailSkillPrefab`, this.content.ship);
  }
}

export default widget(
  scienceIconPrefab,
  172,
  134,
  [
    framed('ground', 'ui/well', whole, [
      picture('_icon', '', { top: 10, width: 60, height: 60 }),
      picture('_add', 'ui/icon/plus', { right: 36, top: 8, width: 24, height: 24, color: color.amber }),
      text('_name', { size: 17, weight: 600, left: 8, right: 8, bottom: 32, align: 'center' }),
      text('_state', { size: 16, left: 8, right: 8, bottom: 10, align: 'center', color: color.dim }),
    ]),
    redDot({ right: -3, top: -5 }),
  ],
  {
    with: dottedButton,
  },
);
