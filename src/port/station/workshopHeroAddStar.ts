import { AppMain } from '../../foundation/AppMain';
import { DataThor } from '../../foundation/ui/DataThor';
import { fillRows } from '../../foundation/widgets/fillRows';
import { workshopHelper } from '../workshop/workshopHelper';
import { crewOf } from './crewOf';
import { risesOf } from './workshopSpeedToItem';
import speedToItem from './workshopSpeedToItem.layout';

/** The unit that is in demand in a facility this week, and what it would add. */
export class workshopHeroAddStar extends DataThor<number> {
  static override readonly className: string = 'workshopHeroAddStar';

  protected override show(facility: number): void {
    const { _unit, _name, _missing, _text, _rises } = this.$ui;
    const { rules, station } = workshopHelper;
    const wanted = rules.wantedUnit(facility, station);
    const owned = AppMain.Invoke.heroData.getDataById(wanted);
    _unit.$itemIconPrefab.setData({ id: wanted, idAlias: owned?.idAlias });
    _name.$i18nLabel.init(AppMain.Invoke.Card.GetNameById(wanted));
    _missing.active = !owned;
    _text.$i18nLabel.init('sys_star_tips', [`${rules.setting('up_speed')}%`]);
    const { facilities = {} } = station.info;
    const crew = crewOf(facility).flatMap((hero) => (hero && hero.id !== wanted ? hero.idAlias : []));
    const withIt = (heroIds: string[]) =>
      rules.speeds({
        ...station,
        info: { ...station.info, facilities: { ...facilities, [facility]: { ...facilities[facility], heroIds } } },
        // One that the player doesn't own counts as it would arrive.
        unitOf: (idAlias) =>
          idAlias === newcomer
            ? { id: wanted, star: owned?.star ?? AppMain.Invoke.Card.GetStarById(wanted) }
            : station.unitOf(idAlias),
      });
    fillRows(
      _rises,
      speedToItem,
      risesOf(withIt(crew), withIt([...crew.slice(0, crewOf(facility).length - 1), newcomer])),
    );
  }
}

const newcomer = 'newcomer';
