import { once } from 'es-toolkit';
import { CampaignState } from './CampaignState';

/** The campaign's state behind its card-stack screens. */
export class principalLineData extends CampaignState {
  static readonly getInstance = once(() => new principalLineData());
}
