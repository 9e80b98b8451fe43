import { clamp } from 'es-toolkit';
import { principal_renown } from '../../content/tables/campaign';
import { Code, feature, refuse } from '../feature';
import { take, times } from '../rules/inventory';
import { settings } from './story';

/** Camps think better of those who bring them something. */
export const camps = feature({
  'game.threadHandler.addCamp': (player, { id, num }) => {
    if (!principal_renown.some(({ camp_id }) => camp_id === id)) throw refuse(Code.noSuchThing);
    const { campMap } = player.own.campaign;
    const [renown, most, gain] = [campMap[id] ?? 0, settings.camp_renown_max[0], settings.camp_donate_renown[0]];
    // Nothing is taken for renown that has no room.
    if (num > Math.ceil((most - renown) / gain)) throw refuse(Code.atItsLimit);
    take(player, times(settings.camp_donate_cost, num));
    campMap[id] = clamp(renown + gain * num, 0, most);
    return { campMap: { [id]: campMap[id] } };
  },
});
