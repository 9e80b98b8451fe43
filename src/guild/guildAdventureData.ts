import { AppMain } from '../foundation/AppMain';

/** Settings of the guild adventure. */
export class guildAdventureData {
  private static instance?: guildAdventureData;

  static getInstance(): guildAdventureData {
    guildAdventureData.instance ??= new guildAdventureData();
    return guildAdventureData.instance;
  }

  /** The guild level that opens the adventure. */
  getAdventureUnlockLv(): number {
    const { Config } = AppMain.Invoke;
    return Config.getRowAttr<number[] | null>('guildConfig', 'id', 'adventure_unlock_lv', 'value')?.[0] ?? 0;
  }
}
