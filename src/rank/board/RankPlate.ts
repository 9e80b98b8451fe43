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

  protected override cheer(): void {
    super.cheer();
    this.node.emit(liked);
  }
}
