/*
 * Lists the war's commanders followed by the applicants, shows how many seats are free, and lets a
 * member apply. Ids come from the guild's part in the war, while faces and rights come from the
 * guild data, so updateUI joins the two on every call. The popup follows the guild and redraws as
 * a whole.
 */
import { AppMain } from '../../../foundation/AppMain';
import { button, list, popup } from '../../../foundation/layout/controls';
import { color } from '../../../foundation/layout/look';
import { screen, text } from '../../../foundation/layout/pieces';
import { isComponentValid } from '../../../foundation/ui/GameDecorator';
import { Thor } from '../../../foundation/ui/Thor';
import { followGuild } from '../../followGuild';
import { GuildRight } from '../../rights';
import { guildWarHelper } from '../guildWarHelper';
import { mostCommanders } from '../season';
import { type Candidate, candidate } from '../warRows';
import { warPart } from '../warState';

/** Whom the leader has named to command, and who would like to. */
export class guildWarRequstCommanderPrefab extends Thor {
  override start(): void {
    followGuild(this);
    this.updateUI();
  }

  @isComponentValid
  updateUI(): void {
    const { $ui } = this;
    // With no war data yet, both lists are empty and the button below stays hidden.
    const { commanders = [], asking = [] } = warPart() ?? {};
    const { guildData, userData } = AppMain.Invoke;
    const members = guildData.getData()?.userMap ?? {};
    const mayDecide = guildData.may(GuildRight.war);
    // An id without a known member yields no row instead of a broken one.
    const of = (ids: number[], role: Candidate['role']) =>
      ids.flatMap((id): Candidate[] => {
        const face = members[id]?.userData;
        return face ? [{ face, role, mayDecide }] : [];
      });
    const leader = guildData.getLeader()?.userId ?? 0;
    // Commanders go first, so the order of the rows shows who already has a seat.
    const all = [...of(commanders, 'commander'), ...of(asking, 'applicant')];
    $ui._list.$ScrollViewE.initScrollview(all, 'warCandidate');
    // Seats are counted from the ids, not from the rows drawn: one commander gives 1 free of 2,
    // even if that member's face is unknown.
    $ui._labSeats.$i18nLabel.init('guild_warSeats', [mostCommanders - commanders.length, mostCommanders]);
    const ownId = userData.getUserInfo().userId ?? 0;
    // The leader, commanders and applicants don't see the button. An unknown own id and an unknown
    // leader both become 0, so they match and the button stays hidden too.
    $ui._btnApply.active = Boolean(warPart()?.bUnlock) && ![leader, ...commanders, ...asking].includes(ownId);
  }

  _onBtnApplyTouchEnd(): void {
    guildWarHelper.askCommander();
  }
}

export default screen(guildWarRequstCommanderPrefab, [
  popup('7_guild69', { width: 660, height: 550 }, [
    text('caption', { key: '7_guild79', left: 0, top: 0, width: 440, size: 18, weight: 600 }),
    text('reward', { key: 'guild_warCommanderPay', left: 0, top: 26, width: 450, size: 17, color: color.dim }),
    button('_btnApply', '7_guild80', { right: 0, top: 0, width: 148, height: 48 }),
    text('applicants', { key: '7_guild78', left: 0, top: 62, width: 300, size: 18, weight: 600 }),
    text('_labSeats', { right: 0, top: 62, width: 300, size: 18, weight: 600, align: 'right', color: '#b9df1b' }),
    list('_list', { left: 0, right: 0, top: 92, bottom: -8, cell: candidate, gap: 6, empty: '7_guild84' }),
  ]),
]);
