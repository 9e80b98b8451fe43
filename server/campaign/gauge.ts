/*
 * Lowers the gauge for a price: the limit is checked first, then the cost is taken, then the new
 * value is stored and returned.
 */
import { clamp } from 'es-toolkit';
import { Code, feature, refuse } from '../feature';
import { take, times } from '../rules/inventory';
import { settings } from './story';

/** Space-time can be calmed, before it turns events into others. */
export const gauge = feature({
  'game.threadHandler.addWave': (player, { num }) => {
    const campaign = player.own.campaign;
    const [most, change] = [settings.wave_max[0], settings.wave_repair[0]];
    // At 25 with a change of -10, up to 3 pass, as a last partial step is allowed; at 0 not even
    // one does.
    if (num > Math.ceil(campaign.waveValue / -change)) throw refuse(Code.atItsLimit);
    take(player, times(settings.wave_repair_cost, num));
    campaign.waveValue = clamp(campaign.waveValue + change * num, 0, most);
    return { waveValue: campaign.waveValue };
  },
});
