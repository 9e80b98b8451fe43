import { assets } from '../../engine/assets/assets';
import type { SpriteFrame } from '../../engine/assets/SpriteFrame';
import { frameInsets, pictureNames } from './look';

const loaded = new Map<string, SpriteFrame>();

/** Loads the pictures that every layout uses and keeps them, so that a screen stands complete when it opens. */
export async function loadKit(): Promise<void> {
  const bundle = await assets.loadBundle('resources');
  const names = [...Object.keys(frameInsets), ...pictureNames];
  await Promise.all(
    names.map(async (name) => {
      const frame = await bundle.load('picture', name);
      loaded.set(name, frame.addRef());
    }),
  );
}

export function kitPicture(name: string): SpriteFrame | undefined {
  return loaded.get(name);
}
