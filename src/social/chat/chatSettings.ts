/*
 * Reads the first number of a chatConfig row, with the ids typed from the table itself.
 */
import { AppMain } from '../../foundation/AppMain';
import { settingsOf, type TableRow } from '../../foundation/config/Tables';

export type ChatSetting = TableRow<'chatConfig'>['id'];

/** A number of the table "chatConfig". */
export const chatSetting = (id: ChatSetting): number => settingsOf(AppMain.Invoke.Config, 'chatConfig')[id][0];
