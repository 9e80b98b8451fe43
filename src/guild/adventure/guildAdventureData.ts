import { once } from 'es-toolkit';
import { AppMain } from '../../foundation/AppMain';

/** Settings of the guild adventure. */
export class guildAdventureData {
  static readonly getInstance = once(() => new guildAdventureData());

  /** The guild level that opens the adventure. */
  getAdventureUnlockLv(): number {
    const { Config } = AppMain.Invoke;
    return Config.getRowAttr('guildConfig', 'id', 'adventure_unlock_lv', 'value')?.[0] ?? 0;
  }
}
