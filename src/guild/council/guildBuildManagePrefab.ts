/*
 * Shows the guild's members as a page, using GuildMembers for the list and adding a button for
 * applications that depends on the player's right.
 */
import { AppMain } from '../../foundation/AppMain';
import { button } from '../../foundation/layout/controls';
import { fill, widget } from '../../foundation/layout/pieces';
import { GuildMembers, openApplications } from '../members/GuildMembers';
import { membersPanel } from '../members/membersPanel';
import { GuildRight } from '../rights';

/** The members of the guild, as a page of the council. */
export class guildBuildManagePrefab extends GuildMembers {
  /**
   * The right is asked again at each update, so the button follows when it is given or withdrawn.
   */
  override updateUI(): void {
    super.updateUI();
    this.$ui._btnApplications.active = AppMain.Invoke.guildData.may(GuildRight.applications);
  }

  _onBtnApplicationsTouchEnd(): void {
    openApplications();
  }
}

/**
 * Only _btnApplications has its handler in this class; the rest of the page rests on GuildMembers
 * and membersPanel.
 */
export default widget(guildBuildManagePrefab, 1112, 563, [
  fill('cover', '#0f1824', { left: -23, right: -23, top: -16, bottom: -8 }),
  ...membersPanel([
    button('_btnFind', '7_guild16', { width: 160, height: 50, size: 18 }),
    button('_btnApplications', '4_guild38', { width: 160, height: 50, size: 18 }),
  ]),
]);
