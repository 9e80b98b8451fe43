/*
 * Hands the numbers it is shown straight to a scroll view, with DimensionWarItem as the cell.
 */
import { DataThor } from '../../foundation/ui/DataThor';

/** The supplies of the run. */
export class DimensionWarMaterial extends DataThor<number[]> {
  static override readonly className: string = 'DimensionWarMaterial';

  protected override show(supplies: number[]): void {
    this.$ui._supplies.$ScrollViewE.initScrollview(supplies, 'DimensionWarItem');
  }
}
