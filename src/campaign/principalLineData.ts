import { once } from 'es-toolkit';
import { AppMain } from '../foundation/AppMain';
import { CampaignState } from './CampaignState';

/** The campaign's state behind its card-stack screens. */
export class principalLineData extends CampaignState {
  static readonly getInstance = once(() => new principalLineData());
  /** How the campaign battle ended from which the player comes back; whoever shows it clears it. */
  static _settlementInfo: Record<string, unknown> | null = null;

  /** The stage of the story that the player has reached. */
  getPrinciPalLineChapterInfo(): number {
    const [chapter] = this.getMainLineInfo().threadPro ?? [0];
    return AppMain.Invoke.PrincipalLineMgr.stageOf(chapter);
  }
}
