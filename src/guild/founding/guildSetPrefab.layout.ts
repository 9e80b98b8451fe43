/*
 * Lays out the guild's settings: the two notices on top of the shared form, and the save button at
 * the lower right, under the names that the class reads.
 */
import { amberButton, popup } from '../../foundation/layout/controls';
import { screen } from '../../foundation/layout/pieces';
import { guildSetPrefab } from './guildSetPrefab';
import { formInput, formPieces } from './pieces';

export default screen(guildSetPrefab, [
  popup('4_guild52', { width: 900, height: 640 }, [
    ...formPieces([
      ...formInput('_editNotice', '4_guild24', '4_guild30', 0, 82, 120),
      ...formInput('_editRecruit', '4_guild72', '4_guild98', 120, 82, 120),
    ]),
    amberButton('_btnSave', 'guild_save', { right: 0, bottom: 0, width: 280, height: 62, size: 26 }),
  ]),
]);
