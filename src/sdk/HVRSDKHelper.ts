/*
 * Passes login, role reports and payments on to an SDK object that the page may carry. Login keeps
 * its answer in sdkInfo and then calls back, where true means failure. Reports and orders take
 * their role data from describeRole at the moment of the call, and they are skipped silently when
 * the object is absent.
 */
import { AppConst } from '../foundation/settings/AppConst';
import { logger } from '../foundation/tools/logger';
import { type LoginCallback, platform, type SecondChannelLogin } from './platformObjects';
import { centsToText, describeRole, productColumn } from './player';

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
      // An empty answer keeps an earlier sdkInfo and still counts as a failure, since the flag is
      // !login.
      if (login) HVRSDKHelper.sdkInfo = login;
      cb.call(owner, !login);
    });
  }

  static createRole({ roleCreateTime }: { roleCreateTime: number }): void {
    platform.HVRWebSDK?.reportRole('createRole', { ...describeRole(), roleCreateTime });
  }

  static changeRole(): void {
    platform.HVRWebSDK?.reportRole('changeRole', describeRole());
  }

  static slectServe(): void {
    platform.HVRWebSDK?.reportRole('selectServer', describeRole());
  }

  /**
   * The amount counts hundredths: 600 goes out as the text 6.00.
   */
  static recharge(payId: number, order: string, amount: number): void {
    platform.HVRWebSDK?.pay({
      ...describeRole(),
      orderId: order,
      payId,
      productName: productColumn(payId, 'info'),
      amount: centsToText(amount),
      callbackUrl: AppConst.HVR_PAY_CALLBACK_URL,
    });
  }
}
