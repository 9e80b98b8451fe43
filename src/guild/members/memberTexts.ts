/*
 * Holds colours for positions and presence, and turns times into date texts through the user
 * data's server moment.
 */
import { AppMain } from '../../foundation/AppMain';
import type { GuildPosition } from '../GuildRecord';

export const positionColors: Record<GuildPosition, string> = {
  1: '#ff5310',
  2: '#ff5310',
  3: '#aa64ff',
  4: '#00a2ff',
};

export const presenceColors = { online: '#73bb34', offline: '#959595' };

export const dateOf = (time: number): string => momentOf(time).format('YYYY/MM/DD');
export const dateAndTimeOf = (time: number): string => momentOf(time).format('YYYY/MM/DD HH:mm');

/**
 * May stand below its users as long as they are not called while the module loads.
 */
const momentOf = (time: number) => AppMain.Invoke.userData.getServerMomentBy(time);
