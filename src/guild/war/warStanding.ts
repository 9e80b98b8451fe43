import { color } from '../../foundation/layout/look';
import { DataThor } from '../../foundation/ui/DataThor';
import { colorOf, ownSide, type Standing } from './warState';

/** A guild on the map, with its points and what they grow by. */
export class warStanding extends DataThor<Standing> {
  static override readonly className: string = 'warStanding';

  protected override show({ name, points, income, side }: Standing): void {
    const { $ui } = this;
    const tint = colorOf(side);
    $ui._edge.$Sprite.color = tint;
    $ui._labName.$i18nLabel.showPlain(name);
    $ui._labName.$Label.color = side === ownSide() ? color.cyan : '#b9c8d4';
    $ui._labSum.$Label.string = points.toLocaleString('en-US');
    $ui._labIncome.$i18nLabel.init('guild_warAnHour', [income]);
    $ui._labIncome.$Label.color = tint;
  }
}
