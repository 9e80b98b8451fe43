/*
 * Draws one reform in the list to choose from and makes it the selected one when tapped. What it
 * shows comes from three places: the table row it was given, the account's level of the group, and
 * the slot of the unit concerned. The selection is a single index in cardHelper, shared by all
 * cells, so a tap only stores the index and emits an event for others to redraw.
 */
import { AppMain } from '../../foundation/AppMain';
import type { TableRow } from '../../foundation/config/Tables';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { color } from '../../foundation/layout/look';
import { fill, framed, picture, text, whole, widget } from '../../foundation/layout/pieces';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { Thor } from '../../foundation/ui/Thor';
import { cardHelper } from '../cardHelper';
import { accountGroups } from './reforms';

/** A reform to choose; dark while the account hasn't raised it that far. */
export class torvikReformSkillItem extends Thor {
  private row: TableRow<'reform'> | null = null;
  /**
   * The place in the list; a cell is the selected one when this equals the index in cardHelper.
   */
  private index = 0;
  private heroIdAlias = '';
  private type = 0;

  /**
   * Takes the row and its index, then the whole list, which isn't read, and last the unit and slot
   * type that are the same for the full list.
   */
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
    const group = row.group;
    const owned = accountGroups()[group];
    // The test for undefined is needed because a level left out counts as 0: without it a row of
    // level 0 would look open for a group the account doesn't have. With the account at level 15,
    // a row of level 11 is open and one of level 21 is dark.
    const isOpen = owned !== undefined && (owned.level ?? 0) >= row.lev;
    AppMain.Invoke.Loader.loadSpriteFrame(`$bundleRes/public/heroReformIcon/${row.icon}`, $ui._icon.$Sprite);
    $ui._name.$i18nLabel.init(row.name);
    $ui._level.active = isOpen;
    // This is the account's level, not the row's, so in the example above the open cell reads 15.
    $ui._level.$i18nLabel.init('6_reform_10016', [owned?.level ?? 0]);
    $ui._img_skillMask.active = !isOpen;
    const slot = AppMain.Invoke.heroData.getMap(true)[this.heroIdAlias]?.reformMap[this.type];
    // Compares groups, not levels, so when a group is listed once for each tier, every open row of
    // the carried group gets the check.
    $ui._img_dressing.active = isOpen && slot?.groupId === group;
    $ui._img_greenLock.active = this.index === cardHelper.getTorvikReformSelect();
  }

  /**
   * The index is stored before the event goes out, so that listeners already find the new
   * selection.
   */
  _onTouchEnd(): void {
    cardHelper.setTorvikReformSelect(this.index);
    Event.emit(EventKeyEnum.TORVIKREFORMUPDATE, 'updateReformSkill');
  }
}

export default widget(torvikReformSkillItem, 128, 136, [
  framed('ground', 'ui/panel', whole),
  framed('_img_greenLock', 'ui/panelOn', whole),
  picture('_icon', '', { top: 10, width: 72, height: 72 }),
  fill('_img_skillMask', color.shade, { top: 10, width: 72, height: 72, opacity: 160 }, [
    picture('lock', 'ui/lock', { width: 26, height: 26 }),
  ]),
  picture('_img_dressing', 'ui/check', { right: 8, top: 8, width: 22, height: 22 }),
  text('_name', { size: 17, left: 6, right: 6, bottom: 28, align: 'center' }),
  text('_level', { size: 16, bottom: 6, width: 100, color: color.cyan }),
]);
