/*
 * Holds the choice of a survey's target while its window is open, and sends it once confirmed.
 * `show` starts from the row that is set now, each candidate's `choose` marks another one, and
 * every change goes through the same method, which lights the button and has the subclass redraw.
 * Nothing reaches the server before the button is touched.
 */
import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { lightAmber } from '../../foundation/layout/controls';
import { DataThor } from '../../foundation/ui/DataThor';
import { throttle } from '../../foundation/ui/GameDecorator';
import type { Candidate } from '../wishlist/wishCandidate';
import { targetPlace, targetsOf } from './finds';
import { type SurveyType, wishHelper } from './wishHelper';

/** Chooses what a survey looks for; `target` is the row that is set now, 0 for none. */
export abstract class TargetPicker extends DataThor<{ target: number }> {
  protected abstract readonly type: SurveyType;
  protected chosen = 0;

  protected abstract redraw(): void;

  protected override show({ target }: { target: number }): void {
    this.choose(target);
  }

  /** The unit that is marked now. */
  protected get chosenUnit(): number | undefined {
    // Undefined while nothing is chosen, as no row matches 0.
    return targetsOf(this.type).find(({ row }) => row === this.chosen)?.item.id;
  }

  /**
   * With camp 0 all are listed. `isChosen` is fixed when the list is made, so `redraw` has to ask
   * for a new one.
   */
  protected candidates(camp = 0): Candidate[] {
    return targetsOf(this.type)
      .filter(({ item }) => !camp || AppMain.Invoke.Card.GetRaceById(item.id) === camp)
      .map(({ row, item }) => ({ heroId: item.id, isChosen: row === this.chosen, choose: () => this.choose(row) }));
  }

  private choose(row: number): void {
    this.chosen = row;
    lightAmber(this.$ui._qure, row > 0);
    this.redraw();
  }

  @throttle(300)
  _onQureTouchEnd(): void {
    const { type, chosen } = this;
    if (!chosen) return TooltipText.i18nShow('4_wish58');
    // Only in field 1 is the target that is already set refused; field 2 sends it again.
    if (type === 1 && chosen === this.data?.target) return TooltipText.i18nShow('4_wish21');
    wishHelper.setChoicesRequest({ type, pos: targetPlace(type), choicesId: chosen }, ({ result }) => {
      Event.emit(EventKeyEnum.WISH_SELECT, type, result.wishingInfo);
      this.close();
      TooltipText.i18nShow('4_wish22');
    });
  }
}
