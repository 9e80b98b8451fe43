import { Thor } from '../../foundation/ui/Thor';

/** Nothing is left beyond the gate until the map resets. */
export class DimensionWarPass extends Thor {
  static override readonly className: string = 'DimensionWarPass';
}
