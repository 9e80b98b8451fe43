import type {
  AnimationData,
  BoneData,
  KeyCurve as Curve,
  SkeletonData,
  SlotData,
} from '../../src/engine/skeleton/SkeletonData';
import { packAtlas } from '../draw/atlas';
import { type Glow, glowDefs, type SpriteName, sprites } from './sprites';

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
  /** Covers what lies behind it, as smoke and splinters do; the others add their light. */
  solid?: boolean;
}

export interface EffectPlan {
  glow: Glow;
  /** Animation name -> its layers. */
  animations: Record<string, { duration: number; layers: readonly Layer[]; events?: AnimationData['events'] }>;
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

  for (const [name, { duration, layers, events }] of Object.entries(animations)) {
    let animation = done.get(layers);
    if (!animation) {
      animation = { duration, bones: {}, slots: {}, ...(events && { events }) };
      for (const { sprite, keys, solid } of layers) {
        const bone = `${sprite}${slots.length}`;
        bones.push({ name: bone, parent: 'root' });
        slots.push({ name: bone, bone, attachment: sprite, alpha: 0, ...(!solid && { blend: 'add' as const }) });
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
  animation.bones![bone] = {
    rotate: whole.map(({ t, turn, curve }) => [t, turn, curve]),
    move: whole.map(({ t, x, y, curve }) => [t, x, y, curve]),
    scale: whole.map(({ t, size, long, curve }) => [t, size * long, size, curve]),
  };
  animation.slots![bone] = { alpha: whole.map(({ t, alpha, curve }) => [t, alpha, curve]) };
}
