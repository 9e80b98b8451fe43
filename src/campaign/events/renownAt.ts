import { AppMain } from '../../foundation/AppMain';
import { settingsOf } from '../../foundation/config/Tables';
import { renownWhile } from '../tables/renown';

/** What an event's renown comes to at this height of the space-time gauge. */
export function renownAt(waveValue: number, changes: number[]): number[] {
  const [top] = settingsOf(AppMain.Invoke.Config, 'principal_config').wave_max;
  return renownWhile(waveValue >= top, changes);
}
