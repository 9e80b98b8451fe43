import { AppMain } from '../../foundation/AppMain';
import { DataThor } from '../../foundation/ui/DataThor';

const signs = '$bundleRes/public/preload/';

/** A unit type of a ready-made team; the core ones are marked. */
export class recommendedLineupHero extends DataThor<number> {
  static override readonly className: string = 'recommendedLineupHero';

  private core: number[] = [];

  override setData(hero: number, _index?: number, _all?: number[], core: number[] = []): void {
    this.core = core;
    super.setData(hero);
  }

  protected override show(hero: number): void {
    const { $ui } = this;
    const { Card, Loader } = AppMain.Invoke;
    const star = Card.GetStarById(hero);
    Loader.loadSpriteFrame(`${signs}cardMin/img_color_min_${Card.GetHeroColoreByStar(star)}`, $ui._imgColor.$Sprite);
    Loader.loadSpriteFrame(`$bundleRes/public/heroBustMin/${Card.GetHeroResourceById(hero)}`, $ui._imgBust.$Sprite);
    Loader.loadSpriteFrame(`${signs}race/${Card.GetRaceById(hero)}`, $ui._imgRace.$Sprite);
    $ui._labName.$i18nLabel.init(Card.GetNameById(hero));
    $ui._core.active = this.core.includes(hero);
  }
}
