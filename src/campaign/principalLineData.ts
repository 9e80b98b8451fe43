import { CampaignState } from './CampaignState';

/** The campaign's state behind its card-stack screens. */
export class principalLineData extends CampaignState {
  private static instance?: principalLineData;

  static getInstance(): principalLineData {
    principalLineData.instance ??= new principalLineData();
    return principalLineData.instance;
  }
}
