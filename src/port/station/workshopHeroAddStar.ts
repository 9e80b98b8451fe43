/*
 * Tells the player which unit a facility wants and how its production would change with that unit
 * in the crew. The facility's number comes in as data; show works out the station's speeds twice,
 * for the present crew and for one with the unit added, and lists the rates that differ. Both sums
 * run on copies, so trying out a crew leaves the real station as it is.
 */
import { maxBy } from 'es-toolkit';
import { AppMain } from '../../foundation/AppMain';
import { popup } from '../../foundation/layout/controls';
import { headingLook } from '../../foundation/layout/figures';
import { color } from '../../foundation/layout/look';
import { column, placed, richText, screen, text } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import { fillRows } from '../../foundation/widgets/lists/fillRows';
import itemIcon from '../../home/items/itemIconPrefab';
import { workshopHelper } from '../workshop/workshopHelper';
import { crewOf } from './crewOf';
import speedToItem, { risesOf } from './workshopSpeedToItem';

/**
 * Stands in for the idAlias of the wanted unit in the trial crew, as a unit that isn't owned has
 * none.
 */
const newcomer = 'newcomer';

/** The unit that is in demand in a facility this week, and what it would add. */
export class workshopHeroAddStar extends DataThor<number> {
  protected override show(facility: number): void {
    const { _unit, _name, _missing, _text, _risesTitle, _rises } = this.$ui;
    const { rules, station } = workshopHelper;
    const wanted = rules.wantedUnit(facility, station);
    // Of several copies the one with the most stars counts; maxBy gives undefined for an empty
    // list, which means not owned.
    const owned = maxBy(AppMain.Invoke.heroData.getDatasById(wanted), ({ star }) => star);
    _unit.$itemIconPrefab.setData({ id: wanted, idAlias: owned?.idAlias });
    _name.$i18nLabel.init(AppMain.Invoke.Card.GetNameById(wanted));
    _missing.active = !owned;
    _text.$i18nLabel.init('sys_star_tips', [`${rules.setting('up_speed')}%`]);
    const { facilities = {} } = station.info;
    // Empty places drop out, and so does the wanted unit if it already works here; otherwise the
    // comparison would count it on both sides.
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
    // The newcomer needs a place, so the last of a full crew gives way: with three places, A B C
    // is compared with A B newcomer. A crew with a free place keeps everyone.
    const rises = risesOf(withIt(crew), withIt([...crew.slice(0, crewOf(facility).length - 1), newcomer]));
    // A slow facility may gain less than its rate shows.
    _risesTitle.active = rises.length > 0;
    fillRows(_rises, speedToItem, rises);
  }
}

export default screen(
  workshopHeroAddStar,
  [
    popup('3_workshopHeroAddStar1', { width: 560, height: 336 }, [
      placed('_unit', itemIcon, { left: 0, top: 0 }),
      text('_name', { size: 23, bold: true, left: 124, top: 4, right: 0 }),
      text('_missing', { key: '3_workshopHeroAddStar2', size: 18, color: color.amber, left: 124, top: 40, width: 200 }),
      richText('_text', { size: 19, left: 124, right: 0, top: 68 }),
      text('_risesTitle', { key: '3_workShopUpgradeSucc2', ...headingLook, left: 0, right: 0, top: 140 }),
      column('_rises', { top: 168, width: 400, height: 90, gap: 4 }),
    ]),
  ],
  { blocks: true },
);
