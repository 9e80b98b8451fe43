import { GuildMembers } from './GuildMembers';

/** The members of the guild in a popup of their own. */
export class guildManagePrefab extends GuildMembers {
  static override readonly className: string = 'guildManagePrefab';
}
