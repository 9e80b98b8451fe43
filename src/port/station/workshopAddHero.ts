import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { DataThor } from '../../foundation/ui/DataThor';
import { workshopHelper } from '../workshop/workshopHelper';
import { bestCrew, candidatesFor, crewOf } from './crewOf';
import type { Candidate } from './workshopAddHeroItem';

/** Who is to help in a facility. */
export class workshopAddHero extends DataThor<number> {
  static override readonly className: string = 'workshopAddHero';

  private chosen: string[] = [];

  protected override show(facility: number): void {
    this.$ui._popupTitle.$i18nLabel.init(workshopHelper.rules.facility(facility)!.getValFromColName('name'));
    this.chosen = crewOf(facility).flatMap((hero) => hero?.idAlias ?? []);
    this.showUnits();
  }

  private showUnits(): void {
    const facility = this.data!;
    const { rules, station } = workshopHelper;
    const wanted = rules.wantedUnit(facility, station);
    const units = candidatesFor(facility).map(
      (hero): Candidate => ({
        hero,
        isWanted: hero.id === wanted,
        isChosen: this.chosen.includes(hero.idAlias),
        choose: () => this.toggle(hero.idAlias),
      }),
    );
    const { _units, _stars, _bonus } = this.$ui;
    _units.$ScrollViewE.initScrollview(units, 'workshopAddHeroItem');
    const { stars, bonus } = rules.crewBonus(facility, station, this.chosen);
    _stars.$Label.string = String(stars);
    _bonus.$Label.string = `+${bonus}%`;
  }

  private toggle(idAlias: string): void {
    const places = crewOf(this.data!).length;
    if (this.chosen.includes(idAlias)) this.chosen = this.chosen.filter((one) => one !== idAlias);
    else if (this.chosen.length < places) this.chosen = [...this.chosen, idAlias];
    else return TooltipText.i18nShow('workshop_crewFull', [places]);
    this.showUnits();
  }

  _onBtnFillTouchEnd(): void {
    this.chosen = bestCrew(this.data!).map(({ idAlias }) => idAlias);
    this.showUnits();
  }

  _onBtnOkTouchEnd(): void {
    workshopHelper.setHeroes(this.data!, this.chosen, () => {
      AppMain.Invoke.AudioMgr.playSound('heroUpgrade');
      this.close();
    });
  }
}
