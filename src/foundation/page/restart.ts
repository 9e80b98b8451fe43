import { device } from '../../engine/device';
import { Wait } from '../dialogs/Wait';

/** Starts the application anew. A page waits for its server first: the mask shows that, and stays to the end. */
export function restart(): void {
  Wait.show('restart', 1);
  device.restart();
}
