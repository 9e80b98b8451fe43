/*
 * Lets the player put together the crew of one facility, whose number is the popup's content. The
 * choice is a draft of unit aliases: show takes it from the present crew, touches on units and the
 * fill button change it, and showUnits draws the list, stars and bonus from it after each change.
 * Only the OK button hands the draft to workshopHelper.
 */
import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { amberButton, button, list, popup } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { picture, row, screen, text } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import { workshopHelper } from '../workshop/workshopHelper';
import { bestCrew, candidatesFor, crewOf } from './crewOf';
import heroItem, { type Candidate } from './workshopAddHeroItem';

/** Who is to help in a facility. */
export class workshopAddHero extends DataThor<number> {
  /**
   * Holds at most as many aliases as the facility has places. Changes put a new array here, so
   * showUnits has to run after them.
   */
  private chosen: string[] = [];

  protected override show(facility: number): void {
    this.$ui._popupTitle.$i18nLabel.init(workshopHelper.rules.facility(facility)!.name);
    // An empty place turns into an empty array, which flatMap drops: a crew of A, nobody, B
    // becomes A, B. The draft thus has no gaps, and its length is the number of places taken.
    this.chosen = crewOf(facility).flatMap((hero) => hero?.idAlias ?? []);
    this.showUnits();
  }

  private showUnits(): void {
    const facility = this.content;
    const { rules, station } = workshopHelper;
    const wanted = rules.wantedUnit(facility, station);
    const units = candidatesFor(facility).map(
      (hero): Candidate => ({
        hero,
        isWanted: hero.id === wanted,
        isChosen: this.chosen.includes(hero.idAlias),
        // Passes the alias and not the id, as the alias is what `chosen` and the crew are kept by.
        choose: () => this.toggle(hero.idAlias),
      }),
    );
    const { _units, _stars, _bonus } = this.$ui;
    _units.$ScrollViewE.initScrollview(units, 'workshopAddHeroItem');
    // Given the draft, so that the figures follow the choice before it is saved.
    const { stars, bonus } = rules.crewBonus(facility, station, this.chosen);
    _stars.$Label.string = stars;
    _bonus.$Label.string = `+${bonus}%`;
  }

  /**
   * Takes a chosen unit out, or adds another at the end while a place is free. With 3 places and 3
   * chosen, touching a fourth unit only shows the message; one has to be taken out first.
   */
  private toggle(idAlias: string): void {
    const places = crewOf(this.content).length;
    if (this.chosen.includes(idAlias)) this.chosen = this.chosen.filter((one) => one !== idAlias);
    else if (this.chosen.length < places) this.chosen = [...this.chosen, idAlias];
    else return TooltipText.i18nShow('workshop_crewFull', [places]);
    this.showUnits();
  }

  _onBtnFillTouchEnd(): void {
    // Replaces the draft instead of topping it up, so units picked by hand may drop out.
    this.chosen = bestCrew(this.content).map(({ idAlias }) => idAlias);
    this.showUnits();
  }

  _onBtnOkTouchEnd(): void {
    // The sound and the closing wait for the callback, so the popup stays open until setHeroes
    // calls it.
    workshopHelper.setHeroes(this.content, this.chosen, () => {
      AppMain.Invoke.AudioMgr.playSound('heroUpgrade');
      this.close();
    });
  }
}

export default screen(
  workshopAddHero,
  [
    popup('3_workShop3', { width: 940, height: 600, noCross: true }, [
      row('stars', { left: 0, top: 0, width: 300, height: 40, gap: 8, justify: 'start' }, [
        text('starsName', { key: '3_workshopAddHero1', size: 19, color: color.dim }),
        text('_stars', { size: 24, bold: true }),
        picture('star', 'ui/icon/star', { width: 22, height: 22, color: color.amber }),
      ]),
      row('bonus', { left: 310, top: 0, width: 300, height: 40, gap: 8, justify: 'start' }, [
        text('bonusName', { key: '3_workshopAddHero2', size: 19, color: color.dim }),
        text('_bonus', { size: 24, bold: true, color: '#7df08a' }),
      ]),
      button('_btnFill', '3_workshopFacilities7', { right: 0, top: 0, width: 180, height: 40, size: 19 }),
      list('_units', {
        left: 0,
        right: 0,
        top: 54,
        bottom: 72,
        cell: heroItem,
        columns: 8,
        gap: 9,
        empty: 'ui_noUnits',
      }),
      button('_btnClose', '3_common1', { left: 200, bottom: 0, width: 220, height: 54 }),
      amberButton('_btnOk', '3_common2', { right: 200, bottom: 0, width: 220, height: 54, size: 23 }),
    ]),
  ],
  { blocks: true },
);
