/*
 * Lays out the emblem picker: the flag on the left and the grid that the class fills with emblems
 * on the right.
 */
import { popup } from '../../foundation/layout/controls';
import { grid, screen } from '../../foundation/layout/pieces';
import { flag } from '../flag/guildFlag';
import { guildCreateFlagPrefab } from './guildCreateFlagPrefab';

export default screen(guildCreateFlagPrefab, [
  popup('guild_emblem', { width: 740, height: 440 }, [
    flag('_flag', 300, { left: 0 }),
    grid('_emblems', { right: 0, width: 440, height: 330, gap: 8 }),
  ]),
]);
