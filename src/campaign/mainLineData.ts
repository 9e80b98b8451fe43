import { once } from 'es-toolkit';
import { CampaignState } from './CampaignState';

/** The campaign's state behind its map screens. */
export class mainLineData extends CampaignState {
  static readonly getInstance = once(() => new mainLineData());
}
