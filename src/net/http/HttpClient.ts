import { device } from '../../engine/device';
import { Wait } from '../../foundation/dialogs/Wait';
import { EnumLanguage, i18nMgr } from '../../foundation/i18n/i18nMgr';
import { AppConst } from '../../foundation/settings/AppConst';
import { logger } from '../../foundation/tools/logger';
import { hideSecrets } from '../../foundation/tools/secrets';
import { EmojTool } from '../EmojTool';

export const RequestMethod = { Get: 'GET', Post: 'POST', Put: 'PUT', Patch: 'PATCH', Delete: 'DELETE' } as const;
export type RequestMethod = (typeof RequestMethod)[keyof typeof RequestMethod];

export type HttpHeaders = Record<string, string | undefined>;
/** Nothing after a network error or a time-out; callers decide by the answer's own `code`. */
// biome-ignore lint/suspicious/noExplicitAny: every address answers a form of its own
export type HttpAnswer = any;

const timeout = 30_000;

/** Asynchronous HTTP requests with JSON bodies. Failures are answers too: nothing is thrown. */
export class HttpClient {
  /** Addresses of the requests in flight. */
  static readonly requestUrl: string[] = [];

  static async httpRequest(
    url: string,
    method: RequestMethod,
    headers?: HttpHeaders,
    body?: unknown,
    cb?: (answer?: HttpAnswer) => void,
    bNotShowWait = false,
  ): Promise<void> {
    if (!url) return logger.log(' http request err: url is empty');
    if (AppConst.IS_REQUEST_OFTEN_INTERCEPT && HttpClient.requestUrl.includes(url)) return;

    const message = EmojTool.encodeJson(body);
    const mask = bNotShowWait
      ? 0
      : Wait.show(`httpRequest url:${url} method:${method} args:${JSON.stringify(hideSecrets(message))}`);
    HttpClient.requestUrl.push(url);
    logger.performance(url, false);
    const answer = await HttpClient.fetchAnswer(url, method, headers, message);
    HttpClient.requestUrl.splice(HttpClient.requestUrl.indexOf(url), 1);
    logger.performance(url);
    Wait.hide(mask);
    cb?.(answer);
  }

  private static async fetchAnswer(
    url: string,
    method: RequestMethod,
    headers: HttpHeaders = {},
    message: unknown,
  ): Promise<HttpAnswer> {
    // A client log that can't be delivered must not produce the next client log.
    const report = url.includes('add_client_log') ? logger.warn : logger.error;
    const abort = new AbortController();
    const timer = setTimeout(() => abort.abort(new Error('time-out')), timeout);
    let text = '';
    try {
      const response = await device.fetch(url, {
        method,
        headers: Object.entries({ 'Accept-Language': languageTag(), ...headers }).filter(
          (header): header is [string, string] => !!header[1],
        ),
        body: method === RequestMethod.Get ? undefined : message === undefined ? '' : JSON.stringify(message),
        signal: abort.signal,
      });
      text = await response.text();
    } catch (error) {
      report(`http error, url:${url} err:${error}`);
      return undefined;
    } finally {
      clearTimeout(timer);
    }
    try {
      return text && EmojTool.decodeJson(JSON.parse(text));
    } catch (error) {
      report(`http response err:${error}`);
      return '';
    }
  }
}

/** Answers for the player's eyes, such as notices, come in the game's language, not in the browser's. */
function languageTag(): string | undefined {
  const language = i18nMgr.getLanguage();
  return language === EnumLanguage.CN ? 'zh' : language;
}
