import { createHash } from 'node:crypto';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { extname } from 'node:path';
import { promisify } from 'node:util';
import { type BrotliOptions, brotliCompress, constants, gzip as gzipLater } from 'node:zlib';
import { FairLine } from './FairLine';
import { visitorOf } from './visitorOf';

const types: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.json': 'application/json; charset=utf-8',
  '.svg': 'image/svg+xml; charset=utf-8',
  '.txt': 'text/plain; charset=utf-8',
  '.png': 'image/png',
  '.ico': 'image/x-icon',
  '.wav': 'audio/wav',
  '.mp3': 'audio/mpeg',
  '.ttf': 'font/ttf',
  '.woff2': 'font/woff2',
  '.zip': 'application/zip',
  '.wasm': 'application/wasm',
};
const typeOf = (name: string) => types[extname(name)] ?? 'application/octet-stream';
const packable = /^(text|image\/svg|application\/json|font\/ttf)/;
const worthPacking = 512;

/** Asked for again each time, sent again only when it has changed. */
export const checkAgain = 'no-cache';
/** For names that change with their content. */
export const keep = 'public, max-age=31536000, immutable';

type Encoding = 'br' | 'gzip';
const quickly = { [constants.BROTLI_PARAM_QUALITY]: 6 };

/** A file as it goes over HTTP; its packed forms are made once, when first asked for. */
export class Content {
  /** One after the other: the threads that pack also write the players' files. */
  private static readonly packing = new FairLine();
  private static readonly packingBetter = new FairLine();

  readonly type: string;
  readonly body: Buffer;
  readonly etag: string;
  readonly packed = new Map<Encoding, Buffer>();

  constructor(
    name: string,
    body: string | Uint8Array,
    private readonly cacheControl = checkAgain,
    /** Whether many will ask for it: what was put together for one client isn't worth much work. */
    private readonly isLasting = true,
    private readonly isPackable = packable.test(typeOf(name)),
  ) {
    this.type = typeOf(name);
    this.body = Buffer.from(body);
    this.etag = `"${createHash('sha1').update(this.body).digest('base64url')}"`;
  }

  async send(request: IncomingMessage, response: ServerResponse, cacheControl = this.cacheControl): Promise<void> {
    response.setHeader('Cache-Control', cacheControl);
    response.setHeader('ETag', this.etag);
    if (request.headers['if-none-match'] === this.etag) {
      response.writeHead(304).end();
      return;
    }
    const encoding = this.encodingFor(request);
    const body = encoding ? await this.pack(encoding, visitorOf(request)) : this.body;
    if (encoding) response.setHeader('Content-Encoding', encoding);
    response.setHeader('Vary', 'Accept-Encoding');
    response.writeHead(200, { 'Content-Type': this.type, 'Content-Length': body.length });
    response.end(request.method === 'HEAD' ? undefined : body);
  }

  private encodingFor({ headers }: IncomingMessage): Encoding | undefined {
    if (this.body.length < worthPacking || !this.isPackable) return undefined;
    const accepted = String(headers['accept-encoding'] ?? '');
    return (['br', 'gzip'] as const).find((encoding) => new RegExp(`\\b${encoding}\\b`).test(accepted));
  }

  private async pack(encoding: Encoding, visitor: string): Promise<Buffer> {
    const pack = async () => {
      // Another visitor's turn may have brought it.
      const known = this.packed.get(encoding);
      if (known) return known;
      const packed = await (encoding === 'gzip' ? gzip(this.body) : brotli(this.body, { params: quickly }));
      this.packed.set(encoding, packed);
      if (encoding === 'br' && this.isLasting) this.packBetter();
      return packed;
    };
    return this.packed.get(encoding) ?? Content.packing.do(visitor, pack);
  }

  /** A sixth less for everybody who comes later; it takes too long while somebody waits. */
  private packBetter(): void {
    const pack = async () => this.packed.set('br', await brotli(this.body, {}));
    Content.packingBetter.do('', pack).catch(() => {});
  }
}

const gzip = promisify(gzipLater);
const brotli = promisify<Buffer, BrotliOptions, Buffer>(brotliCompress);
