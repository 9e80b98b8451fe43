import { once } from 'es-toolkit';
import { AppMain } from '../../foundation/AppMain';
import { settingsOf } from '../../foundation/config/Tables';

/** Settings of the guild adventure. */
export class guildAdventureData {
  static readonly getInstance = once(() => new guildAdventureData());

  /** The guild level that opens the adventure. */
  getAdventureUnlockLv(): number {
    return settingsOf(AppMain.Invoke.Config, 'guildConfig').adventure_unlock_lv[0];
  }
}
