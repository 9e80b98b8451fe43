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
  audio: AudioClip;
  raw: RawAsset;
}

export type AssetKind = keyof AssetKinds;

/** Decodes a picture; the view puts the browser's way here. Without one only the size is read. */
export const pictures = {
  async decode(response: Response): Promise<{ width: number; height: number; image: unknown }> {
    const text = await response.text();
    const size = (name: string) => Number(new RegExp(`<svg[^>]*\\s${name}="([\\d.]+)`).exec(text)?.[1] ?? 0);
    return { width: size('width'), height: size('height'), image: undefined };
  },
};

/** Loads one of the files of an asset, told by its ending. */
type LoadFile = <T>(ending: string, read: (response: Response) => Promise<T>) => Promise<T>;

export const readers: { [K in AssetKind]: (bundle: string, path: string, load: LoadFile) => Promise<AssetKinds[K]> } = {
  async picture(bundle, path, load) {
    const { width, height, image } = await load('.svg', (response) => pictures.decode(response));
    return new SpriteFrame(bundle, path, width, height, image);
  },
  async skeleton(bundle, path, load) {
    const [data, atlas] = await Promise.all([
      load('.json', (response) => response.json() as Promise<SkeletonData>),
      readers.picture(bundle, path, load),
    ]);
    const asset = new SkeletonAsset(bundle, path, data, atlas.addRef());
    asset.onFree.push(() => atlas.decRef());
    return asset;
  },
  async model(bundle, path, load) {
    return new ModelAsset(bundle, path, await load('.model.json', (response) => response.json() as Promise<ModelData>));
  },
  async audio(bundle, path, load) {
    return new AudioClip(bundle, path, await load('.wav', (response) => response.arrayBuffer()));
  },
  async raw(bundle, path, load) {
    return new RawAsset(bundle, path, new Uint8Array(await load('', (response) => response.arrayBuffer())));
  },
};
