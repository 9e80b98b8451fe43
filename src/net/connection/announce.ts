import { Event } from '../../foundation/EventManager';
import { errorStack } from '../../foundation/errorLog';
import { AppConst } from '../../foundation/settings/AppConst';
import { logger } from '../../foundation/tools/logger';

/** Tells the bus what has come from the server, once those who asked have it. */
export function announce(channel: `netMsg://${string}` | `netResponse://${string}`): void {
  trace('guideCfg', `${'<'.repeat(40)}\n${channel}\n${'>'.repeat(40)}`);
  Event.emit(channel);
}

/** What developers of a web test build switch on in the page's address. */
export function trace(parameter: 'msgLog' | 'guideCfg', ...values: unknown[]): void {
  if (AppConst.getUrlParamValue(parameter) === '1' && AppConst.isWebTest()) logger.log(...values);
}

/** A handler that throws must not take the answer or the push from the next one. */
export function run(handler: (msg: never) => void, msg: unknown, target?: unknown): void {
  try {
    handler.call(target, msg as never);
  } catch (error) {
    logger.error(errorStack(error));
  }
}
