/*
 * Shows what one more star would bring a unit. show makes a copy of the record with the star
 * raised, has its attributes worked out anew, and writes the differences in power, main attributes
 * and level cap next to the present values. Nothing is upgraded here: the record passed in stays
 * as it is.
 */
import { mainAttributes, toCamelCase } from '../../data/attributes/attrKeys';
import { inThousands } from '../../engine/text/inThousands';
import { AppMain } from '../../foundation/AppMain';
import { figure } from '../../foundation/layout/figures';
import { color } from '../../foundation/layout/look';
import { box, framed, type Piece, picture, placed, row, text, whole, widget } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import { starsOf } from '../../home/items/starsPrefab';
import { starRow } from '../pieces/starRow';
import { effectiveSteps, type HeroRecord } from '../power/HeroCalculator';

/** What the next star does for a unit: its power, its main attributes, and how far its levels may go. */
export class starForecast extends DataThor<HeroRecord> {
  protected override show(hero: HeroRecord): void {
    const { Card, Loader, PropertyMgr, heroData } = AppMain.Invoke;
    const { $ui } = this;
    const { star, combat = 0 } = hero;
    const risen: HeroRecord = { ...hero, star: star + 1 };
    // The copy still carries the attributes of the old star, so they must be replaced before the
    // power and the gains below are taken from it.
    risen.attr = heroData.getHeroAllAttrAdded(risen);
    $ui._name.$i18nLabel.init(Card.GetNameById(hero.id));
    $ui._power.$UpdateLabelValue.jumpTo(combat);
    // A unit without a combat value counts as 0, so the whole power of the raised copy would then
    // appear as the gain.
    $ui._gain.$Label.string = `+${inThousands(heroData.getHeroAttrCombat(risen) - combat)}`;
    this.showStars('_starsBefore', star);
    this.showStars('_starsAfter', star + 1);
    // The index ties an attribute to its pieces; the layout makes them for 0 to 3, so a fifth
    // attribute would need another.
    mainAttributes.forEach((attr, index) => {
      const key = toCamelCase(attr);
      // Each side is rounded before subtracting, so that the gain matches whole values: 100.4 and
      // 101.6 give 102 - 100 = 2, where rounding the difference would give 1.
      const gain = Math.round(risen.attr?.[key] ?? 0) - Math.round(hero.attr?.[key] ?? 0);
      Loader.loadSpriteFrame(PropertyMgr.getPropertyIcon(attr), $ui[`_sign${index}`].$Sprite);
      $ui[`_value${index}`].$Label.string = `+${inThousands(gain)}`;
    });
    // The steps are those of the unit as it is for both calls, so a difference in the cap comes
    // from the star alone.
    const capOf = (one: number) => Card.GetHeroLevMaxByStepAdStar(effectiveSteps(hero), one)[1];
    $ui._capBefore.$Label.string = capOf(star);
    $ui._capAfter.$Label.string = capOf(star + 1);
    // The line is hidden when the star does not raise the cap: 100 to 120 is shown, 100 to 100 is
    // not.
    $ui._cap.active = capOf(star + 1) > capOf(star);
  }

  /** As wide as its stars, so that both rows stand close to the arrow. */
  private showStars(name: '_starsBefore' | '_starsAfter', star: number): void {
    const row = this.$ui[name];
    row.$starsPrefab.setStar(star);
    // Gives each star a square as high as the row: a count of 3 at a height of 22 makes it 66
    // wide.
    row.width = starsOf(star).count * row.height;
  }
}

const green = '#7df08a';

const gain = (index: number): Piece =>
  row(`gain${index}`, { width: 82, height: 28, gap: 5, justify: 'end' }, [
    picture(`_sign${index}`, '', { width: 24, height: 24 }),
    text(`_value${index}`, { size: 18, bold: true, color: green }),
  ]);

export default widget(starForecast, 608, 106, [
  framed('ground', 'ui/panel', whole),
  text('_name', { size: 22, bold: true, left: 18, width: 220, top: 8 }),
  row('power', { left: 18, top: 34, width: 270, height: 44, gap: 10 }, [
    figure('_power', { size: 40 }),
    text('_gain', { size: 26, bold: true, color: green }),
  ]),
  text('word', { key: '6_torvik_10038', size: 16, weight: 600, left: 18, width: 160, bottom: 8, color: color.dim }),
  row('stars', { right: 16, top: 10, width: 290, height: 26, gap: 10, justify: 'end' }, [
    placed('_starsBefore', starRow(22, 'end')),
    picture('arrow', 'ui/next', { width: 9, height: 15 }),
    placed('_starsAfter', starRow(26, 'end')),
  ]),
  row('gains', { right: 16, top: 42, width: 360, height: 28, gap: 4, justify: 'end' }, [0, 1, 2, 3].map(gain)),
  box('_cap', { right: 16, bottom: 8, width: 300, height: 22 }, [
    row('line', { ...whole, gap: 8, justify: 'end' }, [
      text('name', { key: '5_card_step_up_2', size: 17, weight: 600, color: color.dim }),
      text('_capBefore', { size: 18, weight: 600, color: color.dim }),
      picture('arrow', 'ui/next', { width: 8, height: 13 }),
      text('_capAfter', { size: 22, bold: true, color: color.amber }),
    ]),
  ]),
]);

/**
 * Adds the class to the known component names for the type checker; it has no effect at run time.
 */
declare module '../../engine/node/Component' {
  interface ComponentNames {
    starForecast: starForecast;
  }
}
