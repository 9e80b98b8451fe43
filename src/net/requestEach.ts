import type { Message, RouteName } from './protocol';
import { requestOnce } from './requestOnce';

/**
 * A request that the player may send again at once, such as one more level: quick taps count each, in their order, and no
 * mask is in their way. By the answer the screen may show something else.
 */
export function requestEach<R extends RouteName>(
  route: R,
  message: Message<R>,
  done?: Parameters<typeof requestOnce<R>>[2],
  refused?: Parameters<typeof requestOnce<R>>[3],
): void {
  requestOnce(route, message, done, refused, { isQuiet: true, isEachSent: true });
}
