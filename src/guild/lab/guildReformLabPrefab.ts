import { sumBy } from 'es-toolkit';
import { ReminderProfessionType as Kind } from '../../data/ReminderProfessionType';
import { toggled } from '../../engine/ui/Toggle';
import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { openPopup } from '../../foundation/loader/openPopup';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { slideIn } from '../../foundation/ui/slideIn';
import { Thor } from '../../foundation/ui/Thor';
import { attributes, gainOf } from './effects';
import { addedLevels, type GroupType, groupTypes, labGroups } from './groups';

const folder = 'mainScene/prefabs/guildPrefab/';
const titles: Record<GroupType, string> = { 1: '6_reform_10005', 2: '6_reform_10007', 3: '6_reform_10006' };

/** What the lab raises strengthens every unit of the player. */
export class guildReformLabPrefab extends Thor {
  static override readonly className: string = 'guildReformLabPrefab';

  private type: GroupType = 1;

  override start(): void {
    for (const type of groupTypes) {
      const tab = this.$ui[`_tab${type}`];
      tab.on(toggled, () => this.openTab(type));
      tab.$Reminder.refreshReminder(
        type === 3 ? Kind.GUILDLABREFORMBYTYPESKILLUP : Kind.GUILDLABREFORMBYTYPEATTR,
        type,
      );
    }
    Event.on(EventKeyEnum.TORVIKREFORMUPDATE, this.updateUI, this);
    Event.on(EventKeyEnum.change_bag, this.updateUI, this);
    this.$ui._tab1.$Toggle.isChecked = true;
    this.updateUI();
  }

  private openTab(type: GroupType): void {
    this.type = type;
    this.updateUI();
    slideIn(this.$ui._groups, { y: -16 });
  }

  @isComponentValid
  updateUI(): void {
    const { $ui, type } = this;
    const all = labGroups();
    $ui._labTitle.$i18nLabel.init(titles[type]);
    $ui._labLine.$i18nLabel.init(`guild_labLine${type}`);
    const shown = all.filter((one) => one.type === type);
    // Skills are raised one by one, as units wear them.
    $ui._groups.$ScrollViewE.initScrollview(shown, 'guildReformLabAttrItem');
    $ui._labLevels.$UpdateLabelValue.value = addedLevels();
    $ui._labPower.$UpdateLabelValue.value = AppMain.Invoke.userData.getPlayerTotalCombat();
    for (const [column] of attributes) {
      $ui[`_lab_${column}`].$UpdateLabelValue.value = sumBy(all, ({ now }) => gainOf(now, column));
    }
  }

  _onBtnAllTouchEnd(): void {
    openPopup(
      `${folder}${this.type === 3 ? 'guildReformLabSkillUpPrefab' : 'guildReformLabSkillAddPrefab'}`,
      this.type,
    );
  }

  _onBtnResetTouchEnd(): void {
    if (!addedLevels()) return TooltipText.i18nShow('guild_labNothing');
    AppMain.Invoke.Loader.loadPrefab(`${folder}guildReformLabResetPrefab`, 'Canvas');
  }
}
