import { device } from '../engine/device';
import { Wait } from '../foundation/dialogs/Wait';
import { AppConst } from '../foundation/settings/AppConst';
import { ZELWChatSDKHelper } from './ZELWChatSDKHelper';

/** Starts the application anew. A page waits for its server first: the mask shows that, and stays to the end. */
export function restart(): void {
  if (AppConst.isWxGame()) return ZELWChatSDKHelper.restartMiniProgram();
  Wait.show('restart', 1);
  device.restart();
}
