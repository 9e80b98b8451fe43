/*
 * Shows one candidate pilot in the list and acts on the row's button. The entry describes the
 * pilot, while the unit to be manned is kept beside it, since all rows serve the same one. A tap
 * either leads to the pilot screen or asks pilotHelper to seat the pilot; once that is done, an
 * event carries the unit's key to the open popup, which refreshes everything.
 */
import { JumpManager } from '../../data/jumps/JumpManager';
import * as to from '../../data/jumps/jumpIds';
import { Button } from '../../engine/ui/Button';
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { color } from '../../foundation/layout/look';
import { dressed, framed, has, picture, placed, text, whole, widget } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import itemIcon from '../../home/items/itemIconPrefab';
import type { HeroRecord } from '../../units/power/HeroCalculator';
import { type PilotChoiceEntry, PilotStatus, pilotHelper } from './pilotHelper';

/** One who could fly a unit. Who flies another one changes over; who isn't recruited is found on the pilot screen. */
export class pilotListItemPrefab extends DataThor<PilotChoiceEntry> {
  /**
   * The unit that gets the pilot, not the one the pilot flies now; that one is found through the
   * entry's heroIdAlias.
   */
  private hero: HeroRecord | null = null;

  /** As a cell of a list it finds its unit in what all rows share. */
  override setData(entry: PilotChoiceEntry, hero?: unknown, _all?: unknown, shared?: HeroRecord): void {
    // The shared unit wins over the second argument. The cast hides that both may be missing,
    // which is why the tap handler checks for a unit.
    this.hero = shared ?? (hero as HeroRecord);
    super.setData(entry);
  }

  protected override show({ id, name, skill, heroIdAlias, status }: PilotChoiceEntry): void {
    const { Config, Loader, heroData } = AppMain.Invoke;
    const { _icon, _lock, _txtName, _txtSkill, _unit, _txtGo } = this.$ui;
    _icon.$itemIconPrefab.setData({ id });
    _lock.active = status === PilotStatus.unknown;
    _txtName.$i18nLabel.init(name);
    _txtSkill.$i18nLabel.init(Config.getRowAttr('skill_desc', 'id', skill, 'base_desc') ?? '');
    const flown = heroData.getMap(true)[heroIdAlias];
    // A pilot whose key leads to no owned unit has the picture hidden, so an image left from an
    // earlier entry of a reused row doesn't show.
    _unit.active = Boolean(flown);
    if (flown) Loader.loadSpriteFrame(`$bundleRes/public/heroHead/${flown.id}`, _unit.$Sprite);
    _txtGo.$i18nLabel.init(status === PilotStatus.unknown ? '4_guild109' : 'ui_board');
  }

  _onBtnGoTouchEnd(): void {
    const { data, hero } = this;
    if (!data || !hero) return;
    if (data.status === PilotStatus.unknown) {
      // The pilot is noted before the jump, so that the choice is already in the helper when the
      // other screen opens.
      pilotHelper.setPilotById(data.id);
      return JumpManager.jump(to.PILOTS);
    }
    // Free pilots and those of other units take the same path. The event waits for the callback,
    // so the popup doesn't read the unit before the change is reported done.
    pilotHelper.entryHero({ heroIdAlias: hero.idAlias, pilotIdAlias: data.idAlias }, () =>
      Event.emit(EventKeyEnum.PILOT_LIST_SELECT, hero.idAlias),
    );
  }
}

/** The columns of the list, from the left edge of a row. */
export const columns = { skill: 92, unit: 466, action: 572 };
const actionWidth = 126;

export default widget(pilotListItemPrefab, 710, 84, [
  framed('ground', 'ui/row', whole),
  placed('_icon', itemIcon, { left: 10, width: 70, height: 70 }),
  picture('_lock', 'ui/lock', { left: 58, bottom: 10, width: 20, height: 20 }),
  text('_txtName', { size: 19, bold: true, left: columns.skill, width: 360, top: 8 }),
  text('_txtSkill', {
    size: 16,
    color: color.dim,
    flow: 'fit',
    valign: 'top',
    left: columns.skill,
    width: 360,
    top: 34,
    height: 42,
  }),
  picture('_unit', '', { left: columns.unit, width: 64, height: 64 }),
  framed('_btnGo', 'ui/button', dressed({ left: columns.action, width: actionWidth, height: 48 }, has(Button)), [
    text('_txtGo', { size: 19, bold: true, left: 8, right: 8, align: 'center' }),
  ]),
]);
