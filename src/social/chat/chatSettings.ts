import { AppMain } from '../../foundation/AppMain';

/** A number of the table "chatConfig". */
export const chatSetting = (id: string): number =>
  AppMain.Invoke.Config.getRowAttr('chatConfig', 'id', id as never, 'value')?.[0] ?? 0;
