import { AppMain } from '../../foundation/AppMain';
import { GuildMembers, openApplications } from '../members/GuildMembers';
import { GuildRight } from '../rights';

/** The members of the guild, as a page of the council. */
export class guildBuildManagePrefab extends GuildMembers {
  static override readonly className: string = 'guildBuildManagePrefab';

  override updateUI(): void {
    super.updateUI();
    this.$ui._btnApplications.active = AppMain.Invoke.guildData.may(GuildRight.applications);
  }

  _onBtnApplicationsTouchEnd(): void {
    openApplications();
  }
}
