/*
 * Shows one guild's standing as a small card: show() takes a Standing, as standings() in warState
 * builds it, and combines it with the own side and the war's status read at that moment. The
 * points and income arrive already worked out.
 */
import { color } from '../../foundation/layout/look';
import { fill, text, whole, widget } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import { WarStatus } from './season';
import { colorOf, ownSide, type Standing, warState } from './warState';

/** A guild on the map, with its points and what they grow by. */
export class warStanding extends DataThor<Standing> {
  protected override show({ name, points, income, side }: Standing): void {
    const { $ui } = this;
    // The strip and the income share this colour, while the name only tells the own guild from the
    // others.
    const tint = colorOf(side);
    $ui._edge.$Sprite.color = tint;
    $ui._labName.$i18nLabel.showPlain(name);
    $ui._labName.$Label.color = side === ownSide() ? color.cyan : '#b9c8d4';
    $ui._labSum.$Label.string = points;
    // When the war is over nothing grows any more.
    $ui._labIncome.active = warState()?.status !== WarStatus.results;
    $ui._labIncome.$i18nLabel.init('guild_warAnHour', [income]);
    $ui._labIncome.$Label.color = tint;
  }
}

/**
 * The sum ends at 112 and the income starts at 114, so neither can be widened without overlapping.
 */
export default widget(warStanding, 198, 50, [
  fill('ground', color.ink, { ...whole, opacity: 224 }),
  fill('_edge', color.text, { left: 0, top: 0, bottom: 0, width: 6 }),
  text('_labName', { left: 16, right: 8, top: 4, size: 16, weight: 600 }),
  text('_labSum', { left: 16, width: 96, bottom: 3, size: 21, bold: true }),
  text('_labIncome', { right: 8, width: 76, bottom: 5, size: 17, weight: 600, align: 'right' }),
]);
