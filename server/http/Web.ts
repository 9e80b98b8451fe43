/*
 * Answers each HTTP request either with the JSON of a service or with a Content that is found by
 * its path. A Web comes from open, which reads the site first; after that answer is the way in for
 * requests. It checks who asks, parses the address, and then calls the service or lets find look
 * through bundles, site, config files and replays. Whatever goes wrong on the way is thrown and
 * turned into a JSON error in one place, so the helpers just throw an HttpError with the fitting
 * status.
 */
import { readFile } from 'node:fs/promises';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { join } from 'node:path';
import { buildOf } from '../../src/foundation/page/pageBuild';
import type { Game } from '../Game';
import { Bundles } from './Bundles';
import { Content, keep } from './Content';
import { packConfig } from './configFiles';
import { HttpError } from './HttpError';
import type { OwnAddress } from './ownAddress';
import { logLines, services } from './services';
import { readSite } from './site';
import { bundleVersions, releaseMark } from './versions';
import { isThisComputer, visitorOf } from './visitorOf';

/**
 * Tested against the decoded path, where %2F is already a slash. Neither a slash nor a further dot
 * fits, so the name can't lead out of the replay folder: "/battle/../players/somebody.bin" doesn't
 * match.
 */
const replayName = /^\/battle\/([\w-]{1,80}\.bin)$/;

/** Everything that goes over HTTP: the page, bundles, config files, replays and the services. */
export class Web {
  private readonly bundles: Bundles;
  /**
   * The promise is kept, not its result, so requests that come while the files are being packed
   * wait for the same work.
   */
  private config: Promise<Map<string, Content>> | undefined;

  private constructor(
    private readonly game: Game,
    private readonly site: Map<string, Content>,
    private readonly replayFolder: string,
    private readonly isOwn: OwnAddress,
  ) {
    // Handed over as a function because the number of players changes: it is asked anew before
    // each drawing.
    this.bundles = new Bundles(() => game.playersOnline().length > 1);
  }

  static async open(
    game: Game,
    page: { folder: string; language?: string },
    replayFolder: string,
    isOwn: OwnAddress,
  ): Promise<Web> {
    return new Web(game, await readSite(page.folder, page.language), replayFolder, isOwn);
  }

  /** The build of the page that is served, if there is one. */
  get pageBuild(): string {
    return buildOf(this.site.get('/')?.body.toString() ?? '');
  }

  async answer(request: IncomingMessage, response: ServerResponse): Promise<void> {
    // Set before anything can fail, so errors carry it too. Other websites can't show the page in
    // a frame.
    response.setHeader('Content-Security-Policy', "frame-ancestors 'self'");
    try {
      if (!this.isOwn(request)) throw new HttpError(403, 'only the page of this server may ask; PUBLIC_NAME names it');
      const { path, query } = addressOf(request);
      const service = Object.hasOwn(services, path) ? services[path] : undefined;
      // A service takes its own method alone, so GET for a POST service gives 405, and so does
      // HEAD for a GET service. Without a service the left side is always true, and GET or HEAD is
      // needed.
      if (request.method !== service?.method && (service || !['GET', 'HEAD'].includes(request.method ?? ''))) {
        throw new HttpError(405, 'this address takes no such request');
      }
      if (service) sendJson(response, 200, await service.answer({ request, response, query, game: this.game }));
      else {
        const content = await this.find(path, query, visitorOf(request));
        // With undefined, send falls back to the cache rule that the content was made with.
        await content.send(request, response, (await isVersioned(path, query)) ? keep : undefined);
      }
    } catch (error) {
      // Any other error is told to the client only in general words; its details go to the log.
      // The status is tested before logLines.take(), so ordinary refusals use up none of the log's
      // lines.
      const { status, message } = error instanceof HttpError ? error : new HttpError(500, 'the server failed');
      // What is asked may name an account.
      if (status === 500 && logLines.take())
        console.error(`${request.method} ${request.url?.split('?')[0]} failed:`, error);
      // What is left of an oversized message isn't worth reading.
      if (status === 413) response.setHeader('Connection', 'close');
      sendJson(response, status, { code: status, message });
    }
  }

  /**
   * The order matters: a bundle path ends here, found or not, while a path that the site or the
   * config files don't know falls through to the next place and at last to 404.
   */
  private async find(path: string, query: URLSearchParams, visitor: string): Promise<Content> {
    if (path.startsWith('/bundles/')) {
      return this.bundles.find(path.slice('/bundles/'.length), visitor, query.get('of') ?? '');
    }
    const page = this.site.get(path);
    // The source is for whoever works on it here.
    if (page && (!path.endsWith('.map') || isThisComputer(visitor))) return page;
    if (path.startsWith('/cliCfg/')) {
      this.config ??= packConfig();
      // Only what follows the last slash counts, whatever folders stand before it.
      const file = (await this.config).get(path.slice(path.lastIndexOf('/') + 1));
      if (file) return file;
    }
    // Made anew for each request; its ETag still spares sending it when nothing has changed.
    if (path === '/bundle/bundleHash.json') return new Content(path, JSON.stringify(await bundleVersions()));
    const replay = replayName.exec(path)?.[1];
    // A replay that can't be read counts as not there and ends in 404, not 500.
    const battle = replay && (await readFile(join(this.replayFolder, replay)).catch(() => undefined));
    if (battle) return new Content(path, battle, keep);
    throw new HttpError(404, 'nothing is here');
  }
}

/** An asset asked for by its bundle's version never changes under that address. */
async function isVersioned(path: string, query: URLSearchParams): Promise<boolean> {
  // An old version in the address must not get the long cache time, or the browser would hold
  // today's content under it for a year.
  return path.startsWith('/bundles/') && query.get('V') === (await releaseMark());
}

function addressOf({ url = '/' }: IncomingMessage): { path: string; query: URLSearchParams } {
  try {
    // The base only completes the path; its host is never used. Dots are resolved before decoding,
    // so the decoded path can still hold "/../" where %2F was sent, and whoever uses it as a file
    // name has to check it.
    const { pathname, searchParams } = new URL(url, 'http://localhost');
    return { path: decodeURIComponent(pathname), query: searchParams };
  } catch {
    throw new HttpError(400, 'the address is badly written');
  }
}

function sendJson(response: ServerResponse, status: number, body: object): void {
  // These headers win over a Cache-Control or Content-Type set earlier, so an error is never kept
  // in place of the content.
  response.writeHead(status, { 'Content-Type': 'application/json; charset=utf-8', 'Cache-Control': 'no-store' });
  response.end(JSON.stringify(body));
}
