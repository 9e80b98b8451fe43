import type { Node } from '../node/Node';
import type { SkeletonData } from '../skeleton/SkeletonData';
import type { ModelData } from '../space/ModelData';
import { Asset } from './Asset';
import { SpriteFrame } from './SpriteFrame';

/** A screen or widget as code: each call builds the same nodes anew. */
export class Prefab extends Asset {
  constructor(
    bundle: string,
    path: string,
    readonly create: () => Node,
  ) {
    super(bundle, path);
  }
}

export class SkeletonAsset extends Asset {
  constructor(
    bundle: string,
    path: string,
    readonly data: SkeletonData,
    readonly atlas: SpriteFrame,
  ) {
    super(bundle, path);
  }
}

export class ModelAsset extends Asset {
  constructor(
    bundle: string,
    path: string,
    readonly data: ModelData,
  ) {
    super(bundle, path);
  }
}

export class AudioClip extends Asset {
  constructor(
    bundle: string,
    path: string,
    readonly bytes: ArrayBuffer,
    /** Music, which may loop. */
    readonly isTrack = false,
  ) {
    super(bundle, path);
  }
}

export class RawAsset extends Asset {
  constructor(
    bundle: string,
    path: string,
    readonly bytes: Uint8Array,
  ) {
    super(bundle, path);
  }
}

/** What can be loaded, by kind. Prefabs are code and come from the prefab list instead. */
export interface AssetKinds {
  picture: SpriteFrame;
  skeleton: SkeletonAsset;
  model: ModelAsset;
  sound: AudioClip;
  music: AudioClip;
  raw: RawAsset;
}

export type AssetKind = keyof AssetKinds;

export const pictures = {
  /** Pictures may come before the view that shows them, and wait for it. */
  ready: Promise.resolve(),
  /** The view puts the browser's way here. Without one only the size is read. */
  async decode(svg: string): Promise<{ width: number; height: number; image: unknown }> {
    const size = (name: string) => Number(new RegExp(`<svg[^>]*\\s${name}="([\\d.]+)`).exec(svg)?.[1] ?? 0);
    return { width: size('width'), height: size('height'), image: undefined };
  },
};

async function frameOf(bundle: string, path: string, svg: string): Promise<SpriteFrame> {
  await pictures.ready;
  const { width, height, image } = await pictures.decode(svg);
  return new SpriteFrame(bundle, path, width, height, image);
}

/** Brings what an asset is made of. */
interface Source {
  /** One of its files, told by its ending. */
  file<T>(ending: string, read: (response: Response) => Promise<T>): Promise<T>;
  /** Its picture, which comes together with others. */
  picture(): Promise<string>;
}

export const readers: { [K in AssetKind]: (bundle: string, path: string, source: Source) => Promise<AssetKinds[K]> } = {
  async picture(bundle, path, source) {
    return frameOf(bundle, path, await source.picture());
  },
  async skeleton(bundle, path, source) {
    const read = (response: Response) => response.json() as Promise<{ data: SkeletonData; picture: string }>;
    const { data, picture } = await source.file('.json', read);
    const atlas = await frameOf(bundle, path, picture);
    const asset = new SkeletonAsset(bundle, path, data, atlas.addRef());
    asset.onFree.push(() => atlas.decRef());
    return asset;
  },
  async model(bundle, path, source) {
    const read = (response: Response) => response.json() as Promise<ModelData>;
    return new ModelAsset(bundle, path, await source.file('.model.json', read));
  },
  async sound(bundle, path, source) {
    return new AudioClip(bundle, path, await source.file('.wav', (response) => response.arrayBuffer()));
  },
  async music(bundle, path, source) {
    return new AudioClip(bundle, path, await source.file('.mp3', (response) => response.arrayBuffer()), true);
  },
  async raw(bundle, path, source) {
    return new RawAsset(bundle, path, new Uint8Array(await source.file('', (response) => response.arrayBuffer())));
  },
};
