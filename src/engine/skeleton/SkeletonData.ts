/**
 * A skeletal animation: bones carry slots, a slot shows one attachment, animations move bones and slots over time.
 * Angles are degrees counter-clockwise, y points up, times are seconds. The atlas picture stands beside the data
 * under the same path.
 */
export interface SkeletonData {
  /** Parents stand before their children. The first bone is the root. */
  bones: BoneData[];
  /** In draw order, back to front. */
  slots: SlotData[];
  /** slot name -> attachment name -> region of the atlas picture. */
  attachments: Record<string, Record<string, RegionData>>;
  animations: Record<string, AnimationData>;
}

export interface BoneData {
  name: string;
  parent?: string;
  x?: number;
  y?: number;
  rotation?: number;
  scaleX?: number;
  scaleY?: number;
}

export interface SlotData {
  name: string;
  bone: string;
  /** Attachment shown in the setup pose; none: the slot starts empty. */
  attachment?: string;
  blend?: 'normal' | 'add';
  /** Opacity of the setup pose, 0 to 1. */
  alpha?: number;
}

/** A rectangle of the atlas picture, placed by its centre in the space of the slot's bone. */
export interface RegionData {
  /** x, y (from the picture's upper left corner), width and height in the picture's own units. */
  region: [number, number, number, number];
  x?: number;
  y?: number;
  rotation?: number;
  /** Size in skeleton units; the region's own size when absent. */
  width?: number;
  height?: number;
}

export interface AnimationData {
  duration: number;
  bones?: Record<string, BoneTimelines>;
  slots?: Record<string, SlotTimelines>;
  events?: EventKey[];
}

/** How a value goes on to the next key; linear when absent. */
export type KeyCurve = 'step' | 'smooth' | 'in' | 'out';

/** [time, value, curve?]: rotation and move are added to the setup pose, scale multiplies it. */
export type NumberKey = [time: number, value: number, curve?: KeyCurve];
/** [time, x, y, curve?] */
export type PairKey = [time: number, x: number, y: number, curve?: KeyCurve];

export interface BoneTimelines {
  rotate?: NumberKey[];
  move?: PairKey[];
  scale?: PairKey[];
}

export interface SlotTimelines {
  alpha?: NumberKey[];
  /** [time, attachment name or null] */
  attachment?: [time: number, name: string | null][];
}

export interface EventKey {
  time: number;
  name: string;
  text?: string;
}
