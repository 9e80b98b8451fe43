/*
 * Fills a card with what the tables tell of a unit, and animates how it is dealt. The screen
 * creates the card, sets its data and then calls deal, which puts it into its starting pose and
 * brings it in after its wait.
 */
import type { Node } from '../../engine/node/Node';
import { tween } from '../../engine/time/Tween';
import { AppMain } from '../../foundation/AppMain';
import { tag } from '../../foundation/layout/controls';
import { picture, placed, text, widget } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import { starRow } from '../../units/pieces/starRow';

interface DrawnUnit {
  id: number;
  isNew: boolean;
}

const preload = '$bundleRes/public/preload/';
/**
 * Larger than the plain card of 184 x 264 by 20 each way.
 */
const bestSize = { width: 204, height: 284 };
const seconds = 0.2;

/** A unit as a draw deals it. */
export class drawnCard extends DataThor<DrawnUnit> {
  protected override show({ id, isNew }: DrawnUnit): void {
    const { Card, Config, Loader } = AppMain.Invoke;
    const { $ui } = this;
    const star = Card.GetStarById(id);
    // The size is never set back for fewer stars, which works because the screen creates a new
    // card for each reward.
    if (star >= 5) this.node.setSize(bestSize.width, bestSize.height);
    Loader.loadSpriteFrame(`ui/draw/card/${Card.GetHeroResourceById(id)}`, $ui._face.$Sprite);
    Loader.loadSpriteFrame(`${preload}race/${Card.GetRaceById(id)}`, $ui._race.$Sprite);
    Loader.loadSpriteFrame(`${preload}job/${Card.GetJobById(id)}`, $ui._role.$Sprite);
    // A unit without a rarity keeps the rank hidden, and no picture is loaded for it.
    const rarity = Config.getRowAttr('hero', 'id', id, 'rarity', true);
    $ui._rank.active = Boolean(rarity);
    if (rarity) Loader.loadSpriteFrame(`$bundleRes/public/heroRarity/${rarity}`, $ui._rank.$Sprite);
    $ui._name.$i18nLabel.init(Card.GetNameById(id));
    $ui._stars.$starsPrefab.setStar(star);
    $ui._new.active = isNew;
  }
}

/** The rarer it is, the harder it lands. */
export function deal(card: Node, quality: number, wait: number): void {
  const entry = tween(card).delay(wait);
  // Quality is the unit's colour, not its stars, which decide the size above.
  if (quality >= 4) {
    // The starting pose is set at once, outside the tween, or the card would be visible during its
    // wait.
    Object.assign(card, { opacity: 0, scale: 1.8 });
    // The card appears at 1.8 times its size and speeds up as it shrinks to 1, like something
    // dropped.
    entry.set({ opacity: 255 }).to(seconds, { scale: 1 }, 'cubicIn');
  } else if (quality === 3) {
    // A width of zero hides the card too; it then unfolds sideways at full height.
    Object.assign(card, { scaleX: 0 });
    entry.to(seconds, { scaleX: 1 }, 'cubicIn');
  } else {
    Object.assign(card, { opacity: 0 });
    entry.to(seconds, { opacity: 255 }, 'cubicIn');
  }
  entry.start();
}

/**
 * The two signs differ only in their top edge.
 */
const sign = { width: 30, height: 30, right: 10 };

export default widget(drawnCard, 184, 264, [
  picture('_face', '', { natural: true }),
  picture('_rank', '', { left: 12, top: 10, width: 52, height: 24, active: false }),
  picture('_race', '', { ...sign, top: 10 }),
  picture('_role', '', { ...sign, top: 44 }),
  text('_name', { size: 21, bold: true, left: 8, right: 8, bottom: 35, align: 'center' }),
  placed('_stars', starRow(22, 'center'), { bottom: 12 }),
  tag('_new', 'ui_newUnit', { right: 6, bottom: 92, width: 64, height: 26, active: false }),
]);
