/*
 * Draws the industry's level, its progress and the bonus it gives, all read anew from
 * `reinforceHelper` at each `updateUI`. Experience is a running total that isn't reset at a new
 * level, so the panel works out the part that belongs to the current one. The bar glides while the
 * level stays the same and jumps when it changes.
 */
import { inThousands } from '../../../engine/text/inThousands';
import { tween, tweens } from '../../../engine/time/Tween';
import { numberIn } from '../../../foundation/config/Tables';
import { progressBar } from '../../../foundation/layout/controls';
import { color } from '../../../foundation/layout/look';
import { fill, framed, text, whole, widget } from '../../../foundation/layout/pieces';
import { isComponentValid } from '../../../foundation/ui/GameDecorator';
import { Thor } from '../../../foundation/ui/Thor';
import { reinforceHelper } from '../reinforceHelper';

/**
 * Table values count in ten-thousandths, and fractions of a percent are cut off: 1250 gives 12.
 */
const percent = (tenThousandths: number) => Math.floor(tenThousandths / 100);

/** The industry that stands behind the robots: its level, how far the next one is, and what it gives to all of them. */
export class reinforceFactoryPrefab extends Thor {
  /**
   * The level last drawn, which tells `updateUI` whether the bar may glide.
   */
  private level = 0;

  override start(): void {
    this.updateUI();
  }

  @isComponentValid
  updateUI(): void {
    const { industryLevel, industryExp } = reinforceHelper.getReinforceData();
    const { _industryLev, _progressBar, _progressLb, _decripLb } = this.$ui;
    const { nowData, nextData } = reinforceHelper.getWreinforce_levData(industryLevel);
    const { nowData: before } = reinforceHelper.getWreinforce_levData(industryLevel - 1);
    // What was gained since the level before was filled, and how much this level takes. With a
    // total of 450, a `maxexp` of 300 before and a `maxexp_c` of 200 now, that is 150 of 200, and
    // the bar stands at 0.75.
    const [gained, span] = [industryExp - numberIn(before, 'maxexp'), numberIn(nowData, 'maxexp_c')];
    // A span of 0 shows a full bar instead of dividing by zero. Experience beyond the span stops
    // at 1.
    const progress = span ? Math.min(1, gained / span) : 1;
    _industryLev.$Label.string = industryLevel;
    _progressLb.$Label.string = `${inThousands(gained)} / ${inThousands(span)}`;
    const bonus = percent(numberIn(nowData, 'dam_up_per'));
    if (nextData) _decripLb.$i18nLabel.init('4_reinforce10', [bonus, percent(numberIn(nextData, 'dam_up_per'))]);
    else _decripLb.$i18nLabel.init('4_reinforce11', [bonus]);
    // A glide still under way would go on writing its own progress over the new one.
    tweens.stop(_progressBar);
    // A new level begins at its left end.
    if (this.level === industryLevel) tween(_progressBar.$ProgressBar).bind(_progressBar).to(0.4, { progress }).start();
    else _progressBar.$ProgressBar.progress = progress;
    // Set only after the comparison above, which needs the former level.
    this.level = industryLevel;
  }
}

export default widget(reinforceFactoryPrefab, 578, 84, [
  framed('ground', 'ui/panelBig', { ...whole, blocks: true }, [
    text('word', { key: '4_reinforce1', size: 16, weight: 600, color: color.dim, left: 20, top: 12, width: 124 }),
    text('_industryLev', { size: 34, bold: true, left: 20, top: 34, width: 48 }),
    text('_progressLb', { size: 17, weight: 600, color: color.dim, left: 70, top: 46, width: 74 }),
    fill('line', color.line, { left: 156, top: 14, bottom: 14, width: 1 }),
    // In a narrow place it breaks into two lines.
    text('_decripLb', { size: 18, weight: 600, flow: 'fit', left: 174, right: 18, top: 10, height: 46 }),
    progressBar('_progressBar', { left: 174, right: 20, bottom: 16, height: 10 }),
  ]),
]);

/**
 * Adds this class to the `ComponentNames` interface. It concerns types alone and does nothing at
 * run time.
 */
declare module '../../../engine/node/Component' {
  interface ComponentNames {
    reinforceFactoryPrefab: reinforceFactoryPrefab;
  }
}
