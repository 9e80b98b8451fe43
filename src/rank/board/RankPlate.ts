import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { RankPlace } from '../rows/RankPlace';
import { liked } from './Podium';

/** One of the best three, or a place that is still open. */
export class RankPlate extends RankPlace {
  @isComponentValid
  override updateUI(): void {
    this.$ui._full.active = Boolean(this.entry);
    this.$ui._empty.active = !this.entry;
    super.updateUI();
  }

  /** Without likes the whole plate is free. */
  protected override roomForWorth(): number {
    const { _btnZan } = this.$ui;
    return super.roomForWorth() + (_btnZan.active ? 0 : _btnZan.width - 16);
  }

  protected override cheer(): void {
    super.cheer();
    this.node.emit(liked);
  }
}
