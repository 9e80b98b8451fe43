/*
 * Shows what an annihilation dropped and lets the player turn cards for it. A tap calls turn,
 * which asks the server; take then opens the cards named in the answer and updates the shared
 * count and the flips left. Once an answer carries others, the remaining cards follow after a
 * short look at the last reward. The result screen can drive the same steps through two events
 * when the player leaves early.
 */
import { AppMain } from '../../../foundation/AppMain';
import { EventKeyEnum } from '../../../foundation/EventKeyEnum';
import { Event } from '../../../foundation/EventManager';
import { color } from '../../../foundation/layout/look';
import { box, grid, picture, placed, row, text, widget } from '../../../foundation/layout/pieces';
import { DataThor } from '../../../foundation/ui/DataThor';
import { getItems } from '../../../home/items/rewards/getItems';
import { rewards } from '../../../home/items/rewards/rewardRow';
import type { Result } from '../../../net/protocol';
import { requestOnce } from '../../../net/requestOnce';
import { blockWidth } from '../EndScreen';
import card, { annihilationCard, cardHeight } from './annihilationCard';

type HuntResult = Result<'game.annihilationHandler.battleEnd'>;
type Turned = Result<'game.annihilationHandler.turnCard'>;

/** Time for the last reward before the other cards are turned. */
const lookAtLast = 0.7;

/** What an annihilation has dropped lies under cards; the player may turn some of them. */
export class annihilationWin extends DataThor<HuntResult> {
  /**
   * Unset until an answer brings the contents of the cards not won; once set, it also marks the
   * turning as finished.
   */
  private others: Turned['others'];

  override onLoad(): void {
    Event.on(EventKeyEnum.annihilationWin_openCards, this.openCards, this);
    Event.on(EventKeyEnum.annihilationWin_openOtherCards, this.openOtherCards, this);
  }

  protected override show({ rounds, grade, flips, rewards }: HuntResult): void {
    const { _grade, _labRounds, _sure } = this.$ui;
    annihilationCard.setOpenCount(0);
    // A card's index here is the place sent to the server, and answers are read with the same
    // index, so the order of cards() matters.
    for (const [place, card] of this.cards().entries()) card.setData({ turn: () => this.turn(place) });
    AppMain.Invoke.Loader.loadSpriteFrame(`battleScene/img/battleScore/score_${grade}`, _grade.$Sprite);
    _labRounds.$i18nLabel.init('3_battleEnd18', [rounds]);
    _sure.$rewardRow.setData(rewards);
    this.showLeft(flips);
  }

  private cards(): annihilationCard[] {
    return this.$ui._cards.getComponentsInChildren(annihilationCard);
  }

  /**
   * A tap names its place; openCards leaves it out, and the answer says which cards were turned.
   */
  private turn(place?: number): void {
    requestOnce('game.annihilationHandler.turnCard', { place }, (result) => this.take(result));
  }

  private take({ turned, flips, others }: Turned): void {
    // One more tap in haste: all of them are known.
    if (this.others) return;
    this.others = others;
    // A slow line: the result has closed meanwhile.
    if (!this.isValid) return getItems.show({ getItemList: turned });
    const cards = this.cards();
    for (const { place, ...reward } of turned) cards[place].open(reward, true);
    // With 2 flips at the start and 1 left, the count becomes 1.
    annihilationCard.setOpenCount(this.content.flips - flips);
    this.showLeft(flips);
    if (others) this.scheduleOnce(() => this.openOtherCards(), lookAtLast);
  }

  private showLeft(flips: number): void {
    this.$ui._labLeft.$i18nLabel.init('3_battleEnd17', [flips]);
  }

  /** The flips that the player hasn't made. */
  private openCards(): void {
    this.turn();
  }

  private openOtherCards(): void {
    const cards = this.cards();
    // Before others is known this does nothing, and cards already open ignore the call, so it may
    // run from both the timer and the event.
    for (const { place, ...reward } of this.others ?? []) cards[place].open(reward, false);
  }
}

const headHeight = 44;
/** Nobody hangs them up straight. */
const leans = [-3, 2, -1.5, 3, 2, -2.5, 1.5, -2];

/**
 * The position of an angle in leans becomes the card's number, and with it the place that turn and
 * take refer to.
 */
export default widget(annihilationWin, blockWidth, headHeight + 2 * cardHeight + 14, [
  row('head', { top: 0, left: 24, right: 24, height: headHeight, gap: 16 }, [
    picture('_grade', '', { width: 44, height: 44 }),
    text('_labRounds', { size: 20, weight: 600, color: color.dim }),
    rewards('_sure', { width: 44, size: 44, most: 1 }),
  ]),
  text('_labLeft', { right: 24, top: 8, width: 260, size: 22, weight: 600, color: color.amber }),
  grid('_cards', { left: 16, right: 16, top: headHeight + 6, height: 2 * cardHeight + 8, gap: 8, justify: 'center' }, [
    ...leans.map((angle, place) =>
      box('place', { width: 152, height: cardHeight }, [placed(`_card${place}`, card, { angle })]),
    ),
  ]),
]);
