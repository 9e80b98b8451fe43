import { ReminderProfessionType as Kind } from '../../data/ReminderProfessionType';
import { openPopup } from '../../foundation/loader/openPopup';
import { DataThor } from '../../foundation/ui/DataThor';
import type { HeroRecord } from '../../units/HeroCalculator';
import { workshopHelper } from '../workshop/workshopHelper';

export interface CrewPlace {
  facility: number;
  place: number;
  hero: HeroRecord | undefined;
}

/** A place for a unit in a facility. */
export class workshopFacilitiesHero extends DataThor<CrewPlace> {
  static override readonly className: string = 'workshopFacilitiesHero';

  protected override show({ facility, place, hero }: CrewPlace): void {
    const { _unit, _add, _up } = this.$ui;
    _add.active = !hero;
    _unit.active = Boolean(hero);
    _up.active = hero?.id === workshopHelper.rules.wantedUnit(facility, workshopHelper.station);
    if (hero) _unit.$itemIconPrefab.setData({ id: hero.id, idAlias: hero.idAlias });
    this.$ui._place.$Reminder.refreshReminder(Kind.WorkshopFacilitiesIdPosAddHero, `${facility}_${place}`);
  }

  _onPlaceTouchEnd(): void {
    openPopup('mainScene/prefabs/workshop/workshopAddHero', this.data!.facility);
  }
}
