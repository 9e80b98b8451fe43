import { Thor } from '../../foundation/ui/Thor';

/** For whom the game is made, and how minors may play and pay. */
export class ageTipPrefab extends Thor {
  static override readonly className: string = 'ageTipPrefab';
}
