import { Thor } from '../../foundation/ui/Thor';

/** A speed-up without the way through the workshop. */
export class workshopSpeedUp extends Thor {
  static override readonly className: string = 'workshopSpeedUp';

  override start(): void {
    this.$ui._offer.$speedUpOffer.onDone = () => this.close();
  }
}
