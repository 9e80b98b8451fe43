/*
 * Shows one unit of a ready-made team from nothing but its number: star, colour, bust, camp and
 * name are looked up through Card. The list of core units comes along in setData and decides about
 * the tag.
 */
import { AppMain } from '../../foundation/AppMain';
import { tag } from '../../foundation/layout/controls';
import { picture, text, widget } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';

const signs = '$bundleRes/public/preload/';

/** A unit type of a ready-made team; the core ones are marked. */
export class recommendedLineupHero extends DataThor<number> {
  private core: number[] = [];

  /**
   * The core units are stored before the unit is passed on, because show compares the two. Without
   * a list no unit is marked.
   */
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

/**
 * The tag lies across the foot of the bust: 88 + 24 ends at 112, just as 2 + 110 does.
 */
export default widget(recommendedLineupHero, 98, 142, [
  picture('_imgColor', '', { top: 0, width: 92, height: 116 }),
  picture('_imgBust', '', { top: 2, width: 88, height: 110 }),
  picture('_imgRace', '', { left: 6, top: 6, width: 24, height: 24 }),
  tag('_core', '5_recommendedLineup4', { top: 88, width: 84, height: 24, active: false }),
  text('_labName', { size: 16, left: 0, right: 0, bottom: 2, align: 'center' }),
]);
