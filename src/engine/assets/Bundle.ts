import type { Asset } from './Asset';
import { download } from './download';
import { type AssetKind, type AssetKinds, readers } from './kinds';
import { encodePath, PictureOrders } from './PictureOrders';

/** The file "bundle.json" of a bundle. */
interface BundleHead {
  version?: string;
}

/** One downloadable set of assets. An asset is loaded once however many ask for it, and again after it was freed. */
export class Bundle {
  private readonly assets = new Map<string, Promise<Asset>>();
  private readonly loaded = new Map<string, Asset>();
  private readonly pictures = new PictureOrders((file, question) => this.address(file, question));

  constructor(
    readonly name: string,
    /** The address of its folder. */
    private readonly base: string,
    /** Stands in every address, so that caches may keep the files; without one the server's answer names it. */
    private version: string,
  ) {}

  /** Settles when the server has the bundle. */
  async open(): Promise<void> {
    const head = await download(this.address('bundle.json'), (response) => response.json() as Promise<BundleHead>);
    this.version ||= head.version ?? '';
  }

  load<K extends AssetKind>(kind: K, path: string): Promise<AssetKinds[K]> {
    const key = `${kind}:${path}`;
    const known = this.assets.get(key);
    if (known) return known as Promise<AssetKinds[K]>;
    const loading = readers[kind](this.name, path, {
      file: (ending, read) => download(this.address(path + ending), read),
      picture: () => this.pictures.load(path),
    });
    this.assets.set(key, loading);
    const forget = () => {
      this.assets.delete(key);
      this.loaded.delete(key);
    };
    loading.then((asset) => {
      this.loaded.set(key, asset);
      asset.onFree.push(forget);
    }, forget);
    return loading;
  }

  /** The asset if it is there already. */
  get<K extends AssetKind>(kind: K, path: string): AssetKinds[K] | undefined {
    return this.loaded.get(`${kind}:${path}`) as AssetKinds[K] | undefined;
  }

  /** The paths of a folder's pictures, as the server lists them. */
  list(folder: string): Promise<string[]> {
    return download(this.address(`${folder}/index.json`), (response) => response.json() as Promise<string[]>);
  }

  /** Where one of its files lies; a question is part of the address. */
  address(path: string, question = ''): string {
    const version = this.version && `V=${encodeURIComponent(this.version)}`;
    const query = [question, version].filter(Boolean).join('&');
    return `${this.base}/${encodePath(path)}${query && `?${query}`}`;
  }
}
