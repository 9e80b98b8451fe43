/*
 * Offers GET and POST in callback form on top of HttpClient.httpRequest; no promise is returned,
 * so the outcome arrives only through `cb`.
 */
import { EmojTool } from '../EmojTool';
import { type HttpAnswer, HttpClient, type HttpHeaders, RequestMethod } from './HttpClient';

export class HttpHelper {
  getRequest(url: string, params: Record<string, string | number>, cb?: (answer?: HttpAnswer) => void): void {
    // Coded like every message: an account's name must reach all services in one form.
    const query = new URLSearchParams(
      Object.entries(EmojTool.encodeJson(params)).map(([name, value]) => [name, String(value)]),
    ).toString();
    // An address with a query is extended: `/a?x=1` and uid 5 give `/a?x=1&uid=5`. Without
    // parameters it stays as it is.
    const address = query ? `${url}${url.includes('?') ? '&' : '?'}${query}` : url;
    HttpClient.httpRequest(address, RequestMethod.Get, undefined, undefined, cb);
  }

  postRequest(
    url: string,
    body: unknown,
    cb?: (answer?: HttpAnswer) => void,
    headers?: HttpHeaders,
    _flag = false,
    bNotShowWait = false,
  ): void {
    HttpClient.httpRequest(url, RequestMethod.Post, headers, body, cb, bNotShowWait);
  }
}
