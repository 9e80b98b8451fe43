/*
 * Shows one place of a facility's crew, either the unit in it or a plus, and opens the popup for
 * adding a unit when touched. The data goes through show, which switches the nodes of the widget
 * below; the touch handler reads the facility from the same content.
 */
import { Reminder } from '../../data/reminders/Reminder';
import { ReminderProfessionType as Kind } from '../../data/reminders/ReminderProfessionType';
import { Button } from '../../engine/ui/Button';
import { redDot } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { framed, has, picture, placed, whole, widget } from '../../foundation/layout/pieces';
import { openPopup } from '../../foundation/loader/openPopup';
import { DataThor } from '../../foundation/ui/DataThor';
import itemIcon from '../../home/items/itemIconPrefab';
import type { HeroRecord } from '../../units/power/HeroCalculator';
import { workshopHelper } from '../workshop/workshopHelper';
import { upMark } from './upMark';

interface CrewPlace {
  facility: number;
  place: number;
  hero: HeroRecord | undefined;
}

/** A place for a unit in a facility. */
export class workshopFacilitiesHero extends DataThor<CrewPlace> {
  protected override show({ facility, place, hero }: CrewPlace): void {
    const { _unit, _add, _up } = this.$ui;
    _add.active = !hero;
    _unit.active = Boolean(hero);
    // The mark shows when the unit here is the one wanted in this facility; the optional chain
    // lets an empty place be compared without throwing.
    _up.active = hero?.id === workshopHelper.rules.wantedUnit(facility, workshopHelper.station);
    if (hero) _unit.$itemIconPrefab.setData({ id: hero.id, idAlias: hero.idAlias });
    // Facility and place make up the key together, so that places of different facilities stay
    // apart: facility 2, place 1 gives 2_1.
    this.$ui._place.$Reminder.refreshReminder(Kind.WorkshopFacilitiesIdPosAddHero, `${facility}_${place}`);
  }

  _onPlaceTouchEnd(): void {
    openPopup('mainScene/prefabs/workshop/workshopAddHero', this.content.facility);
  }
}

export default widget(workshopFacilitiesHero, 100, 100, [
  framed(
    '_place',
    'ui/panel',
    {
      ...whole,
      with: (node) => {
        has(Button)(node);
        has(Reminder)(node);
      },
    },
    [
      picture('_add', 'ui/icon/plus', { width: 38, height: 38, color: color.cyan }),
      placed('_unit', itemIcon, { active: false }),
      upMark,
      redDot({ right: -5, top: -5 }),
    ],
  ),
]);
