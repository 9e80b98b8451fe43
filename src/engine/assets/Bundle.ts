import type { Asset } from './Asset';
import { type AssetKind, type AssetKinds, fetchFile, readers } from './kinds';

/** How often a failed download is tried again, and after how long. */
export const retries = { times: 1, waitMs: 300 };

/** One downloadable set of assets. An asset is loaded once however many ask for it, and again after it was freed. */
export class Bundle {
  private readonly assets = new Map<string, Promise<Asset>>();

  constructor(
    readonly name: string,
    private readonly base: string,
    readonly version: string,
  ) {}

  load<K extends AssetKind>(kind: K, path: string): Promise<AssetKinds[K]> {
    const key = `${kind}:${path}`;
    const known = this.assets.get(key);
    if (known) return known as Promise<AssetKinds[K]>;
    const loading = this.read(kind, path);
    this.assets.set(key, loading);
    loading.then(
      (asset) => asset.onFree.push(() => this.assets.delete(key)),
      () => this.assets.delete(key),
    );
    return loading;
  }

  /** The paths of a folder's pictures, as the server lists them. */
  async list(folder: string): Promise<string[]> {
    const response = await fetchFile(this.address(`${folder}/index.json`));
    return (await response.json()) as string[];
  }

  get assetCount(): number {
    return this.assets.size;
  }

  private async read<K extends AssetKind>(kind: K, path: string): Promise<AssetKinds[K]> {
    const url = this.address(path);
    for (let tries = 0; ; tries++) {
      try {
        return await readers[kind](this.name, path, url);
      } catch (error) {
        if (tries >= retries.times) throw error;
        await new Promise((resolve) => setTimeout(resolve, retries.waitMs));
      }
    }
  }

  private address(path: string): string {
    return `${this.base}/${path.split('/').map(encodeURIComponent).join('/')}`;
  }
}
