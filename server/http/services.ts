import type { IncomingMessage, ServerResponse } from 'node:http';
import type { AccountAnswer, EntryAnswer, NoticeBoard, ServerData } from '../../src/net/protocol';
import type { Game } from '../Game';
import { isCross } from '../rules/serverAge';
import { Allowance } from '../socket/Allowance';
import { accountFor, captainsOf } from './account';
import { HttpError } from './HttpError';
import { type Language, languages, noticesIn } from './notices';
import { addressOfPage } from './ownAddress';

const mostBytes = 64 * 1024;
const longestLog = 2000;
/** Whoever knows the name of an account can play it: it stands in no log. A record has it in quotes, which may be escaped. */
const accountNames = /(uid=)[^&"\\\s]+|(uid(\\*)":\3").*?(?<!\\)(?=\3?"|$)/g;
/** Of all clients: whoever writes more can't fill the disk. */
export const logLines = new Allowance(100, 1);

export interface Call {
  request: IncomingMessage;
  /** Takes headers; the answer itself is what the service returns. */
  response: ServerResponse;
  query: URLSearchParams;
  game: Game;
}

type Service = { method: 'GET' | 'POST'; answer(call: Call): Promise<object> | object };

/** The HTTP services of the client, by path. */
export const services: Record<string, Service> = {
  '/api/get_server_data': { method: 'GET', answer: serverData },
  '/api/query_account': { method: 'POST', answer: account },
  '/api/query_entry': { method: 'POST', answer: entry },
  '/api/get_notice_board': { method: 'GET', answer: noticeBoard },
  '/api/add_client_log': { method: 'POST', answer: clientLog },
};

function serverData(call: Call): ServerData {
  const { query, game } = call;
  const now = { game, calendar: game.calendar, now: game.now() };
  return {
    code: 200,
    utcOffset: game.calendar.utcOffset,
    nowServerTime: now.now,
    // Once it plays with the others, a server isn't new any more.
    serverList: game.servers.map((one) => ({ ...one, newServerTag: isCross(now, one.gameId) ? 0 : one.newServerTag })),
    accountList: captainsOf(call, query.get('uid') ?? '').map(({ gameId, lastLogin }) => ({
      gameId,
      lastLoginTime: lastLogin,
    })),
  };
}

async function account(call: Call): Promise<AccountAnswer> {
  return { code: 200, ...accountFor(call, await readJson(call.request)) };
}

/** The socket is where the page is: the client reaches it under the name that it already uses. */
async function entry({ request, game }: Call): Promise<EntryAnswer> {
  const { gameId } = (await readJson(request)) as { gameId?: unknown };
  if (!game.servers.some((server) => server.gameId === Number(gameId))) return { code: 404 };
  const { protocol, hostname, port } = addressOfPage(request);
  const isSecure = protocol === 'https:';
  return { code: 200, result: { host: hostname, port: Number(port) || (isSecure ? 443 : 80), bWSS: isSecure } };
}

function noticeBoard({ request }: Call): NoticeBoard {
  return { code: 200, message: noticesIn(languageOf(request)) };
}

async function clientLog({ request }: Call): Promise<object> {
  const { log } = (await readJson(request)) as { log?: unknown };
  if (logLines.take())
    console.warn('client:', JSON.stringify(log)?.replace(accountNames, '$1$2***').slice(0, longestLog));
  return { code: 200 };
}

function languageOf({ headers }: IncomingMessage): Language {
  const wanted = (headers['accept-language'] ?? '').split(',').map((part) => part.trim().slice(0, 2).toLowerCase());
  return (
    languages.find((language) => language === wanted.find((one) => languages.some((known) => known === one))) ?? 'en'
  );
}

async function readJson(request: IncomingMessage): Promise<object> {
  const parts: Buffer[] = [];
  let bytes = 0;
  for await (const part of request as AsyncIterable<Buffer>) {
    bytes += part.length;
    if (bytes > mostBytes) throw new HttpError(413, 'the message is too big');
    parts.push(part);
  }
  try {
    const body = JSON.parse(Buffer.concat(parts).toString());
    if (typeof body === 'object' && body !== null) return body;
  } catch {}
  throw new HttpError(400, 'the message is no JSON object');
}
