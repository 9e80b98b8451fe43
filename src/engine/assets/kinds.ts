import { device } from '../device';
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
  async decode(url: string): Promise<{ width: number; height: number; image: unknown }> {
    const text = await (await fetchFile(url)).text();
    const size = (name: string) => Number(new RegExp(`<svg[^>]*\\s${name}="([\\d.]+)`).exec(text)?.[1] ?? 0);
    return { width: size('width'), height: size('height'), image: undefined };
  },
};

export async function fetchFile(url: string): Promise<Response> {
  const response = await device.fetch(url);
  if (!response.ok) throw new Error(`${response.status} ${url}`);
  return response;
}

/** Bundle name, path and the address without its ending -> the asset. */
export const readers: { [K in AssetKind]: (bundle: string, path: string, url: string) => Promise<AssetKinds[K]> } = {
  async picture(bundle, path, url) {
    const { width, height, image } = await pictures.decode(`${url}.svg`);
    return new SpriteFrame(bundle, path, width, height, image);
  },
  async skeleton(bundle, path, url) {
    const [data, atlas] = await Promise.all([
      fetchFile(`${url}.json`).then((response) => response.json() as Promise<SkeletonData>),
      readers.picture(bundle, path, url),
    ]);
    const asset = new SkeletonAsset(bundle, path, data, atlas.addRef());
    asset.onFree.push(() => atlas.decRef());
    return asset;
  },
  async model(bundle, path, url) {
    return new ModelAsset(bundle, path, (await (await fetchFile(`${url}.model.json`)).json()) as ModelData);
  },
  async audio(bundle, path, url) {
    return new AudioClip(bundle, path, await (await fetchFile(`${url}.wav`)).arrayBuffer());
  },
  async raw(bundle, path, url) {
    return new RawAsset(bundle, path, new Uint8Array(await (await fetchFile(url)).arrayBuffer()));
  },
};
