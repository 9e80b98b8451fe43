import type { Node } from '../node/Node';
import { Bundle } from './Bundle';
import { bringCode, fetchCode } from './code';
import { Prefab } from './kinds';

type Progress = (finished: number, total: number) => void;

/** What a prefab's module exports by default: a function that builds its nodes. */
export type PrefabModule = { default: () => Node };

/** The bundles and the prefabs of the client. */
class Assets {
  /** Where bundles lie; empty: beside the page. */
  root = '';

  private readonly bundles = new Map<string, Bundle>();
  private readonly opening = new Map<string, Promise<Bundle>>();
  private readonly prefabs = new Map<string, () => Promise<PrefabModule>>();
  private readonly loaded = new Map<string, Prefab>();

  /** Makes a bundle ready to load from, once however many ask for it. */
  async loadBundle(name: string, version = ''): Promise<Bundle> {
    const known = this.bundles.get(name) ?? this.opening.get(name);
    if (known) return known;
    const opening = this.openBundle(name, version).finally(() => this.opening.delete(name));
    this.opening.set(name, opening);
    return opening;
  }

  getBundle(name: string): Bundle | null {
    return this.bundles.get(name) ?? null;
  }

  /** A feature lists its screens here, each with the import that brings its code. */
  addPrefabs(list: Record<string, () => Promise<PrefabModule>>): void {
    for (const [path, load] of Object.entries(list)) this.prefabs.set(path, load);
  }

  hasPrefab(path: string): boolean {
    return this.prefabs.has(path);
  }

  async loadPrefab(path: string, onProgress?: Progress): Promise<Prefab> {
    const known = this.loaded.get(path);
    if (known && !known.isFreed) return known;
    const load = this.prefabs.get(path);
    if (!load) throw new Error(`no prefab ${path}`);
    onProgress?.(0, 1);
    const prefab = new Prefab('resources', path, (await bringCode(load)).default);
    this.loaded.set(path, prefab);
    onProgress?.(1, 1);
    return prefab;
  }

  /** Fetches the code of all prefabs, one file after the other, so that nobody waits for it later. */
  async fetchCode(): Promise<void> {
    for (const load of this.prefabs.values()) await fetchCode(load).catch(() => {});
  }

  private async openBundle(name: string, version: string): Promise<Bundle> {
    const bundle = new Bundle(name, `${this.root}/bundles/${name}`, version);
    await bundle.open();
    this.bundles.set(name, bundle);
    return bundle;
  }

  /** Forgets everything, as a restart of the application does. */
  releaseAll(): void {
    this.bundles.clear();
    this.loaded.clear();
  }
}

export const assets = new Assets();
