/*
 * Draws one rung of the ladder of ranks, whose look depends only on how its step compares with the
 * reached one.
 */
import { AppMain } from '../../../foundation/AppMain';
import { color } from '../../../foundation/layout/look';
import { fill, picture, widget } from '../../../foundation/layout/pieces';
import { DataThor } from '../../../foundation/ui/DataThor';

/** A rank on the captain's way up. */
export class rankStep extends DataThor<{ step: number; reached: number }> {
  protected override show({ step, reached }: { step: number; reached: number }): void {
    const { _badge, _here } = this.$ui;
    AppMain.Invoke.Loader.loadSpriteFrame(AppMain.Invoke.Carrier.GetDatasByStepIcon(step), _badge.$Sprite);
    // With 3 reached, the badges 1 to 3 have full colour, the bar lies under 3, and from 4 on they
    // are gray and faint.
    _badge.$Sprite.gray = step > reached;
    _badge.opacity = step > reached ? 110 : 255;
    _here.active = step === reached;
  }
}

export default widget(rankStep, 46, 72, [
  picture('_badge', '', { width: 46, height: 46 }),
  fill('_here', color.cyan, { bottom: 2, width: 34, height: 4 }),
]);
