import { ThreadTable } from './ThreadTable';

/** What the campaign's card-stack screens ask of its tables. */
export class principalLineManager extends ThreadTable {
  private static instance?: principalLineManager;

  static getInstance(): principalLineManager {
    principalLineManager.instance ??= new principalLineManager();
    return principalLineManager.instance;
  }
}
