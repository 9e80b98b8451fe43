import { ThreadTable } from './ThreadTable';

/** What the campaign's map screens ask of its tables. */
export class MainLineManager extends ThreadTable {
  private static instance?: MainLineManager;

  static getInstance(): MainLineManager {
    MainLineManager.instance ??= new MainLineManager();
    return MainLineManager.instance;
  }
}
