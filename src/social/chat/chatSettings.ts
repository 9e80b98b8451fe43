import { AppMain } from '../../foundation/AppMain';
import type { TableRow } from '../../foundation/config/Tables';

export type ChatSetting = TableRow<'chatConfig'>['id'];

/** A number of the table "chatConfig". */
export const chatSetting = (id: ChatSetting): number =>
  AppMain.Invoke.Config.getRowAttr('chatConfig', 'id', id, 'value')?.[0] ?? 0;
