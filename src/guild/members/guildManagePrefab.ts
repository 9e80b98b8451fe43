import { button, popup } from '../../foundation/layout/controls';
import { screen } from '../../foundation/layout/pieces';
import { GuildMembers } from './GuildMembers';
import { membersPanel } from './membersPanel';

/** The members of the guild in a popup of their own. */
export class guildManagePrefab extends GuildMembers {}

export default screen(guildManagePrefab, [
  popup(
    '4_guild37',
    { width: 1060, height: 640 },
    membersPanel([button('_btnFind', '4_guild51', { width: 160, height: 50, size: 18 })]),
  ),
]);
