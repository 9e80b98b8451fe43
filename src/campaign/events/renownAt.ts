import { AppMain } from '../../foundation/AppMain';
import { renownWhile } from '../tables/renown';

/** What an event's renown comes to at this height of the space-time gauge. */
export function renownAt(waveValue: number, changes: number[]): number[] {
  const top = AppMain.Invoke.Config.getRowAttr('principal_config', 'name', 'wave_max', 'value', true)?.[0];
  return renownWhile(waveValue >= Number(top ?? Number.POSITIVE_INFINITY), changes);
}
