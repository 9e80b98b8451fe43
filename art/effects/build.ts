import type {
  AnimationData,
  BoneData,
  BoneTimelines,
  KeyCurve as Curve,
  SkeletonData,
  SlotData,
} from '../../src/engine/skeleton/SkeletonData';
import { packAtlas } from '../draw/atlas';
import { covering, type Glow, glowDefs, type SpriteName, sprites } from './sprites';

/** One moment of a layer. What a key leaves out stays as in the key before; the first starts from rest. */
export interface Key {
  t: number;
  alpha?: number;
  size?: number;
  /** Stretch along its own length, on top of `size`. */
  long?: number;
  turn?: number;
  x?: number;
  y?: number;
  /** How it goes on to the next key; 'out' when absent. */
  curve?: Curve | 'linear';
}

export interface Layer {
  sprite: SpriteName;
  keys: readonly Key[];
}

export interface EffectPlan {
  glow: Glow;
  /** Animation name -> its layers. */
  animations: Record<string, Recipe>;
}

/** One animation of an effect. */
export interface Recipe {
  duration: number;
  layers: Layer[];
  /** How high above the skeleton's own place its middle lies. */
  lift?: number;
}

/** Turns a plan into a skeleton: each layer of each animation is a bone with one slot, hidden in all others. */
export function buildEffect({ glow, animations }: EffectPlan): { data: SkeletonData; picture: string } {
  const used = new Set(Object.values(animations).flatMap(({ layers }) => layers.map(({ sprite }) => sprite)));
  const { picture, regions } = packAtlas(
    [...used].map((name) => sprites[name](glow)),
    1.25,
    glowDefs(glow),
  );
  const bones: BoneData[] = [{ name: 'root' }];
  const slots: SlotData[] = [];
  const attachments: SkeletonData['attachments'] = {};
  const done = new Map<readonly Layer[], AnimationData>();
  const built: SkeletonData['animations'] = {};

  for (const [name, { duration, layers, lift }] of Object.entries(animations)) {
    let animation = done.get(layers);
    if (!animation) {
      animation = { duration: round(duration), bones: {}, slots: {} };
      for (const { sprite, keys } of layers) {
        const bone = `${sprite}${slots.length}`;
        bones.push({ name: bone, parent: 'root', ...(lift && { y: lift }) });
        slots.push({
          name: bone,
          bone,
          attachment: sprite,
          alpha: 0,
          ...(!covering.has(sprite) && { blend: 'add' as const }),
        });
        attachments[bone] = { [sprite]: regions[sprite] };
        writeKeys(animation, bone, keys);
      }
      done.set(layers, animation);
    }
    built[name] = animation;
  }
  return { data: { bones, slots, attachments, animations: built }, picture };
}

function writeKeys(animation: AnimationData, bone: string, keys: readonly Key[]) {
  let last: Required<Omit<Key, 't' | 'curve'>> = { alpha: 1, size: 1, long: 1, turn: 0, x: 0, y: 0 };
  const whole = keys.map(({ t, curve = 'out', ...key }) => {
    last = { ...last, ...key };
    return { t, curve: curve === 'linear' ? undefined : curve, ...last };
  });
  const lines: BoneTimelines = {};
  if (whole.some(({ turn }) => turn)) lines.rotate = whole.map(({ t, turn, curve }) => [round(t), round(turn), curve]);
  if (whole.some(({ x, y }) => x || y))
    lines.move = whole.map(({ t, x, y, curve }) => [round(t), round(x), round(y), curve]);
  if (whole.some(({ size, long }) => size !== 1 || long !== 1))
    lines.scale = whole.map(({ t, size, long, curve }) => [round(t), round(size * long), round(size), curve]);
  animation.bones![bone] = lines;
  animation.slots![bone] = { alpha: whole.map(({ t, alpha, curve }) => [round(t), round(alpha), curve]) };
}

const round = (value: number) => Math.round(value * 1000) / 1000;
