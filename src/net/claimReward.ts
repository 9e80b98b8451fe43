import { features } from './features';
import type { ItemEntry, Message, Result, RouteName } from './protocol';
import { requestOnce } from './requestOnce';

type Rewarding = { [R in RouteName]: Result<R> extends { rewards: ItemEntry[] } ? R : never }[RouteName];

/** Asks for a reward, once however hasty the taps, and shows it. */
export function claimReward<R extends Rewarding>(
  route: R,
  message: Message<R>,
  done?: (result: Result<R>) => void,
): void {
  claimAll(route, [message], done);
}

/** The same for several, one after the other: a single tap empties a list, and all that came shows together. */
export function claimAll<R extends Rewarding>(
  route: R,
  messages: Message<R>[],
  done?: (result: Result<R>) => void,
): void {
  const got: ItemEntry[] = [];
  const ask = ([message, ...others]: Message<R>[]): void => {
    const show = () => features.showItems({ getItemList: got });
    const take = (result: Result<R>) => {
      got.push(...result.rewards);
      if (others.length) ask(others);
      else show();
      done?.(result);
    };
    requestOnce(route, message, take, show);
  };
  ask(messages);
}
