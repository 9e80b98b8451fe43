import { CampaignState } from './CampaignState';

/** The campaign's state behind its map screens. */
export class mainLineData extends CampaignState {
  private static instance?: mainLineData;

  static getInstance(): mainLineData {
    mainLineData.instance ??= new mainLineData();
    return mainLineData.instance;
  }
}
