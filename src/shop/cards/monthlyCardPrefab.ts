import { Thor } from '../../foundation/ui/Thor';

/** Both monthly cards on their hooks. */
export class monthlyCardPrefab extends Thor {
  static override readonly className: string = 'monthlyCardPrefab';
}
