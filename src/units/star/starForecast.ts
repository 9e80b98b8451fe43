import { toCamelCase } from '../../data/attrKeys';
import { AppMain } from '../../foundation/AppMain';
import { DataThor } from '../../foundation/ui/DataThor';
import { starsOf } from '../../home/items/starsPrefab';
import { effectiveSteps, type HeroRecord } from '../HeroCalculator';

const attributes = ['hp_max', 'atk', 'def', 'speed'];

/** What the next star does for a unit: its power, its main attributes, and how far its levels may go. */
export class starForecast extends DataThor<HeroRecord> {
  static override readonly className: string = 'starForecast';

  protected override show(hero: HeroRecord): void {
    const { Card, Loader, PropertyMgr, heroData } = AppMain.Invoke;
    const { $ui } = this;
    const { star, combat = 0 } = hero;
    const risen: HeroRecord = { ...hero, star: star + 1 };
    risen.attr = heroData.getHeroAllAttrAdded(risen);
    $ui._name.$i18nLabel.init(Card.GetNameById(hero.id));
    $ui._power.$UpdateLabelValue.jumpTo(combat);
    $ui._gain.$Label.string = `+${heroData.getHeroAttrCombat(risen) - combat}`;
    this.showStars('_starsBefore', star);
    this.showStars('_starsAfter', star + 1);
    attributes.forEach((attr, index) => {
      const key = toCamelCase(attr);
      const gain = Math.round(risen.attr?.[key] ?? 0) - Math.round(hero.attr?.[key] ?? 0);
      Loader.loadSpriteFrame(PropertyMgr.getPropertyIcon(attr), $ui[`_sign${index}`].$Sprite);
      $ui[`_value${index}`].$Label.string = `+${gain}`;
    });
    const capOf = (one: number) => Card.GetHeroLevMaxByStepAdStar(effectiveSteps(hero), one)[1];
    $ui._capBefore.$Label.string = String(capOf(star));
    $ui._capAfter.$Label.string = String(capOf(star + 1));
    $ui._cap.active = capOf(star + 1) > capOf(star);
  }

  /** As wide as its stars, so that both rows stand close to the arrow. */
  private showStars(name: '_starsBefore' | '_starsAfter', star: number): void {
    const row = this.$ui[name];
    row.$starsPrefab.setStar(star);
    row.width = starsOf(star).count * row.height;
  }
}

declare module '../../engine/node/Component' {
  interface ComponentNames {
    starForecast: starForecast;
  }
}
