import type { CameraFrame } from '../../battle/BattleData';
import type { SkeletonData } from '../../engine/skeleton/SkeletonData';

const framesASecond = 30;

/** The camera and shake events of an animation. */
export function framesOf(skeleton: SkeletonData, animation: string): CameraFrame[] {
  return (skeleton.animations[animation]?.events ?? [])
    .filter(({ name }) => /^(camera|shake)/.test(name))
    .map(({ time, name, text = '' }) => frameOf(Math.round(time * framesASecond), name, text));
}

export function frameOf(frame: number, eventName: string, stringValue: string): CameraFrame {
  return { bEditFrame: true, frame, eventName, stringValue };
}

export function hasFrame(frames: CameraFrame[], frame: number, eventName: string): boolean {
  return frames.some((one) => one.frame === frame && one.eventName === eventName);
}

/** A list that was copied out of the editor; null when the text is none, or an empty one. */
export function parseFrames(text: string): CameraFrame[] | null {
  try {
    const list: unknown = JSON.parse(text);
    return Array.isArray(list) && list.length > 0 && list.every(isFrame) ? list : null;
  } catch {
    return null;
  }
}

function isFrame(one: unknown): one is CameraFrame {
  const { frame, eventName, stringValue } = (one ?? {}) as Partial<CameraFrame>;
  return Number.isInteger(frame) && typeof eventName === 'string' && typeof stringValue === 'string';
}
