/*
 * Fills free slots one after another from a single popup. A tab sets `role` and a cell sets
 * `chosen`, and both then call updateUI, so that show filters and sorts the units anew and drops a
 * choice that is no longer among them. The OK button sends the choice with the position from the
 * data, and done either moves on to the next free slot or closes.
 */
import { orderBy } from 'es-toolkit';
import { AppMain } from '../../../foundation/AppMain';
import { TooltipText } from '../../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../../foundation/EventKeyEnum';
import { Event } from '../../../foundation/EventManager';
import { amberButton, button, lightAmber, list, popup } from '../../../foundation/layout/controls';
import { color } from '../../../foundation/layout/look';
import { picture, placed, row, screen, text } from '../../../foundation/layout/pieces';
import { DataThor } from '../../../foundation/ui/DataThor';
import { isComponentValid } from '../../../foundation/ui/GameDecorator';
import { roleTabs, typeChosen } from '../../../units/roster/unitTypes';
import { netSyncDataHelper } from '../netSyncDataHelper';
import syncTargetSelectItem, { type SyncChoice } from './syncTargetSelectItem';

/** Which unit a free slot shall lift, and then the next one: those below the sync level, the strongest first. */
export class syncTargetSelect extends DataThor<{ pos: number }> {
  /**
   * 0 stands for all roles: the filter then skips its job test.
   */
  private role = 0;
  private chosen = '';

  /**
   * An arrow function keeps `this` on the popup. Cells call it as a member of their entry, and a
   * plain method would get that entry as `this`.
   */
  private readonly choose = (idAlias: string) => {
    this.chosen = idAlias;
    this.updateUI();
  };

  override start(): void {
    Event.on(EventKeyEnum.syncTarget_updateUI, this.updateUI, this);
    Event.on(EventKeyEnum.change_bag_heroList, this.updateUI, this);
    const { _roles, _list } = this.$ui;
    // Comes before the listener, so an event sent during this call isn't handled; `role` is 0
    // already.
    _roles.$unitTypes.check(0);
    _roles.on(typeChosen, (role: number) => {
      this.role = role;
      this.updateUI();
      // Only after the new entries are in, because the old scroll position belongs to another
      // list.
      _list.$ScrollViewE.scrollToIndex(0, 0, false);
    });
    super.start();
  }

  protected override show(): void {
    const { _list, _levels, _txtBefore, _txtAfter, _btnOk } = this.$ui;
    const { Card, heroData, syncData } = AppMain.Invoke;
    const syncLevel = syncData.getSyncMinLevel();
    // `own` is the lifted level, so units already in a slot drop out. At sync level 7 a unit of
    // level 6 stays, while one of level 7 has nothing to gain.
    const units = heroData
      .getDatas(true)
      .filter(
        ({ id, level, syncLevel: own }) =>
          !own && level < syncLevel && (!this.role || Card.GetJobById(id) === this.role),
      );
    // Stars come first and combat only breaks ties: 6 stars with 100 stand before 5 stars with
    // 900.
    const ranked = orderBy(units, ['star', 'combat'], ['desc', 'desc']);
    const entries = ranked.map(({ id, idAlias }): SyncChoice => {
      return { id, idAlias, isChosen: idAlias === this.chosen, choose: this.choose };
    });
    _list.$ScrollViewE.initScrollview(entries, 'syncTargetSelectItem');
    const unit = units.find(({ idAlias }) => idAlias === this.chosen);
    // Another tab or a finished placement can take the chosen unit out of the list. Forgetting it
    // here keeps the OK button from sending a unit that the player no longer sees.
    if (!unit) this.chosen = '';
    _levels.active = unit !== undefined;
    // The row is hidden without a unit, so its texts matter only when there is one.
    _txtBefore.$Label.string = `Lv.${unit?.level}`;
    _txtAfter.$Label.string = `Lv.${syncLevel}`;
    lightAmber(_btnOk, unit !== undefined);
  }

  _onBtnOkTouchEnd(): void {
    // With nothing chosen a touch still gets here and is answered by a hint instead of a request.
    if (!this.chosen) return TooltipText.i18nShow('3_syncTargetSelectTitle');
    netSyncDataHelper.addSyncHero(this.chosen, this.content.pos, () => this.done());
  }

  @isComponentValid
  private done(): void {
    AppMain.Invoke.AudioMgr.playSound('heroUpgrade');
    Event.emit(EventKeyEnum.syncTarget_updateUI);
    // Slots at rest don't count as free. With slot 1 just filled, 2 at rest and 3 empty this gives
    // 3; 0 means none and closes the popup.
    const pos = AppMain.Invoke.syncData.freeSlot();
    if (!pos) return this.close();
    this.setData({ pos });
  }
}

export default screen(syncTargetSelect, [
  popup('3_syncTargetSelectTitle', { width: 880, height: 600 }, [
    placed('_roles', roleTabs, { left: 0, right: 0, top: 0 }),
    list('_list', {
      left: 0,
      right: 0,
      top: 60,
      bottom: 66,
      cell: syncTargetSelectItem,
      columns: 7,
      gap: 9,
      empty: 'ui_syncNobody',
      emptyIcon: 'ui/icon/sync',
    }),
    row('_levels', { left: 4, bottom: 3, width: 330, height: 44, gap: 16, justify: 'start', active: false }, [
      text('_txtBefore', { size: 26, weight: 600 }),
      picture('arrow', 'ui/next', { width: 14, height: 22, color: color.cyan }),
      text('_txtAfter', { size: 26, bold: true, color: color.synced }),
    ]),
    button('_btnCancel', '3_common1', { right: 212, bottom: 0, width: 196 }),
    amberButton('_btnOk', '3_common2', { right: 0, bottom: 0, width: 196 }),
  ]),
]);
