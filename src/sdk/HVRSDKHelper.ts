import { AppConst } from '../foundation/AppConst';
import { logger } from '../foundation/tools/logger';
import { type LoginCallback, platform, type SecondChannelLogin } from './platformObjects';
import { centsToText, describePlayer, productColumn } from './player';

/** The second channel's web build. */
export class HVRSDKHelper {
  static sdkInfo: SecondChannelLogin | undefined;

  static init(cb: LoginCallback, owner?: unknown): void {
    const sdk = platform.HVRWebSDK;
    if (!sdk) {
      logger.error('second channel login: the page has no SDK object');
      return cb.call(owner, true);
    }
    sdk.login((login) => {
      if (login) HVRSDKHelper.sdkInfo = login;
      cb.call(owner, !login);
    });
  }

  static createRole({ roleCreateTime }: { roleCreateTime: number }): void {
    platform.HVRWebSDK?.reportRole('createRole', { ...role(), roleCreateTime });
  }

  static changeRole(): void {
    platform.HVRWebSDK?.reportRole('changeRole', role());
  }

  static slectServe(): void {
    platform.HVRWebSDK?.reportRole('selectServer', role());
  }

  static recharge(payId: number, order: string, amount: number): void {
    platform.HVRWebSDK?.pay({
      ...role(),
      orderId: order,
      payId,
      productName: productColumn(payId, 'info'),
      amount: centsToText(amount),
      callbackUrl: AppConst.HVR_PAY_CALLBACK_URL,
    });
  }
}

function role() {
  const { gameId, serverName, userId, nickname, level, vip } = describePlayer();
  return { serverId: gameId, serverName, roleId: userId, roleName: nickname, roleLevel: level, vipLevel: vip };
}
