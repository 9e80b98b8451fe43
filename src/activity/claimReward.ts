import { features } from '../net/features';
import type { ItemEntry, Message, Result, RouteName } from '../net/protocol';
import { requestOnce } from '../net/requestOnce';

type Rewarding = { [R in RouteName]: Result<R> extends { rewards: ItemEntry[] } ? R : never }[RouteName];

/** Asks for a reward, once however hasty the taps, and shows it. */
export function claimReward<R extends Rewarding>(
  route: R,
  message: Message<R>,
  done?: (result: Result<R>) => void,
): void {
  requestOnce(route, message, (result) => {
    features.showItems({ getItemList: result.rewards });
    done?.(result);
  });
}
