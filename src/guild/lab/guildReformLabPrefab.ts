/*
 * Shows the lab's groups one type at a time, beside totals that cover all types. A tab sets the
 * type and redraws; updateUI then takes fresh groups from labGroups, filters them for the list and
 * sums them for the figures. Changes from elsewhere arrive as events that lead to the same
 * updateUI, so type is the only state kept here. The groups themselves are raised in popups, not
 * on this screen.
 */
import { sumBy } from 'es-toolkit';
import { Currency } from '../../data/bag/itemKinds';
import { ReminderProfessionType as Kind } from '../../data/reminders/ReminderProfessionType';
import { inThousands } from '../../engine/text/inThousands';
import { ToggleGroup, toggled } from '../../engine/ui/Toggle';
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { button, list, panel, tab } from '../../foundation/layout/controls';
import { figure } from '../../foundation/layout/figures';
import { color } from '../../foundation/layout/look';
import { box, column, has, type Piece, picture, row, text, whole } from '../../foundation/layout/pieces';
import { openPopup } from '../../foundation/loader/openPopup';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { slideIn } from '../../foundation/ui/slideIn';
import { Thor } from '../../foundation/ui/Thor';
import { fullScreen } from '../../home/fullScreen';
import { attributes, gainOf } from './effects';
import { addedLevels, type GroupType, groupTypes, labGroups } from './groups';
import guildReformLabAttrItem from './guildReformLabAttrItem';

const folder = 'mainScene/prefabs/guildPrefab/';
/**
 * Text keys by group type. Types 2 and 3 run against the numbers in their keys, in step with the
 * tabs below.
 */
const titles: Record<GroupType, string> = { 1: '6_reform_10005', 2: '6_reform_10007', 3: '6_reform_10006' };
const lines: Record<GroupType, string> = { 1: '6_reform_10031', 2: 'guild_labLine2', 3: 'guild_labLine3' };

/** What the lab raises strengthens every unit of the player. */
export class guildReformLabPrefab extends Thor {
  /**
   * Starts at 1 to match the tab that start checks; openTab is the one place that changes it.
   */
  private type: GroupType = 1;

  override start(): void {
    for (const type of groupTypes) {
      const tab = this.$ui[`_tab${type}`];
      tab.on(toggled, () => this.openTab(type));
      // The attribute check turns down type 3 whatever its groups are like, so that tab needs a
      // kind of its own to get a dot.
      tab.$Reminder.refreshReminder(
        type === 3 ? Kind.GUILDLABREFORMBYTYPESKILLUP : Kind.GUILDLABREFORMBYTYPEATTR,
        type,
      );
    }
    Event.on(EventKeyEnum.TORVIKREFORMUPDATE, this.updateUI, this);
    // A card's dot depends on whether the bag covers the price, so a change in the bag calls for a
    // redraw as well.
    Event.on(EventKeyEnum.change_bag, this.updateUI, this);
    // The power follows once all units are worked out.
    Event.on(EventKeyEnum.UPDATEALLHEROATTR, this.updateUI, this);
    // Comes after the listeners are in place. The updateUI that follows draws the first tab
    // without relying on the toggle to report this change.
    this.$ui._tab1.$Toggle.isChecked = true;
    this.updateUI();
  }

  /**
   * The type must be set before updateUI, which reads it to choose title, line and cards. The list
   * slides in here only, so redraws caused by events stay still.
   */
  private openTab(type: GroupType): void {
    this.type = type;
    this.updateUI();
    slideIn(this.$ui._groups, { y: -16 });
  }

  @isComponentValid
  updateUI(): void {
    const { $ui, type } = this;
    // Kept unfiltered, because the attribute totals below need the groups of all types while the
    // list takes just the open one.
    const all = labGroups();
    $ui._labTitle.$i18nLabel.init(titles[type]);
    $ui._labLine.$i18nLabel.init(lines[type]);
    const shown = all.filter((one) => one.type === type);
    $ui._groups.$ScrollViewE.initScrollview(shown, 'guildReformLabAttrItem');
    // Sums the levels of all the account's groups, the same number that labGroup holds against a
    // group's unlock level.
    $ui._labLevels.$UpdateLabelValue.value = addedLevels();
    $ui._labPower.$UpdateLabelValue.value = AppMain.Invoke.userData.getPlayerTotalCombat();
    for (const [column] of attributes) {
      // Only the row of a group's present level counts, and lower rows are not added. Two groups
      // whose present rows give 100 and 50 atk show +150.
      $ui[`_lab_${column}`].$UpdateLabelValue.value = sumBy(all, ({ now }) => gainOf(now, column));
    }
  }

  /**
   * Types 1 and 2 share one popup and type 3 has its own; either receives the type as its data.
   */
  _onBtnAllTouchEnd(): void {
    openPopup(
      `${folder}${this.type === 3 ? 'guildReformLabSkillUpPrefab' : 'guildReformLabSkillAddPrefab'}`,
      this.type,
    );
  }
}

/**
 * An item number for the currencies at the top of the screen.
 */
const serum = 1085;

/**
 * The figure's name is built from the column, just as updateUI builds it, so a new entry in
 * attributes gets both its piece and its value. The format puts a plus before the number.
 */
const attribute = ([column, icon]: (typeof attributes)[number]): Piece =>
  row(column, { width: 150, height: 30, gap: 8 }, [
    picture('icon', `$bundleRes/public/preload/property/${icon}`, { width: 26, height: 26 }),
    figure(`_lab_${column}`, { size: 21 }, (value) => `+${inThousands(value)}`),
  ]);

/**
 * The two slices split the attributes into hp_max and atk above, def and speed below. The second
 * takes all that is left, so a fifth attribute would land in a row with room for two.
 */
export default fullScreen(
  guildReformLabPrefab,
  {
    title: '6_reform_10027',
    home: true,
    currencies: [serum, Currency.diamond],
    background: picture('background', 'ui/guild/laboratory', { width: 1740, height: 980 }),
  },
  [
    column(
      '_tabs',
      { left: 16, top: 84, width: 190, height: 180, align: 'start', safe: true, with: has(ToggleGroup) },
      [
        tab('_tab1', { key: '6_reform_10005', width: 190 }),
        tab('_tab2', { key: '6_reform_10007', width: 190 }),
        tab('_tab3', { key: '6_reform_10006', width: 190 }),
      ],
    ),
    box('_sum', { left: 16, bottom: 20, width: 350, height: 170, safe: true }, [
      panel(whole),
      text('caption', { key: '6_reform_10029', left: 20, top: 16, size: 17, color: color.dim }),
      figure('_labLevels', { left: 20, top: 38, width: 130, size: 38, align: 'left' }),
      text('power', { key: '6_reform_10028', left: 170, top: 16, size: 17, color: color.dim }),
      figure('_labPower', { left: 170, top: 42, width: 170, size: 28, align: 'left' }),
      row('first', { left: 20, bottom: 50, width: 320, height: 30 }, attributes.slice(0, 2).map(attribute)),
      row('second', { left: 20, bottom: 14, width: 320, height: 30 }, attributes.slice(2).map(attribute)),
    ]),
    box('_side', { right: 16, top: 80, bottom: 16, width: 402, safe: true }, [
      panel(whole),
      text('_labTitle', { left: 24, top: 18, width: 350, size: 26, bold: true }),
      text('_labLine', { left: 24, top: 52, width: 354, size: 17, color: color.dim }),
      list('_groups', { left: 24, right: 24, top: 88, bottom: 92, cell: guildReformLabAttrItem, gap: 10 }),
      button('_btnAll', 'guild_labSteps', { left: 24, right: 24, bottom: 24, height: 54 }),
    ]),
  ],
);
