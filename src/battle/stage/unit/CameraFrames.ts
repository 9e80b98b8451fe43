import type { SkeletonEvent, TrackEntry } from '../../../engine/skeleton/TrackEntry';
import { EventKeyEnum } from '../../../foundation/EventKeyEnum';
import { Event } from '../../../foundation/EventManager';
import { logger } from '../../../foundation/tools/logger';
import { BattleData } from '../../BattleData';
import type { OnEvent } from '../skeletons/playAnimation';
import type { hero3dPfb } from './hero3dPfb';

const pollSeconds = 0.02;
const framesASecond = 30;

/** Fires the camera and shake events that a developer edits in place of the animation's own. */
export class CameraFrames {
  private readonly fired = new Set<string>();
  private poll: (() => void) | null = null;

  constructor(private readonly unit: hero3dPfb) {}

  isUseCameraEditTool(animName: string, eventName: string): boolean {
    const { useCameraEditTool, import3dCameraAnimName } = BattleData;
    return (
      useCameraEditTool &&
      import3dCameraAnimName !== '' &&
      import3dCameraAnimName === animName &&
      /^(camera|shake)/.test(eventName)
    );
  }

  scheduleCameraFrameCfg(cbEvent: OnEvent, entry: TrackEntry): void {
    this.unscheduleCameraFrameCfg();
    this.fired.clear();
    this.poll = () => this.fire(cbEvent, entry);
    this.unit.schedule(this.poll, pollSeconds);
  }

  unscheduleCameraFrameCfg(): void {
    if (this.poll) this.unit.unschedule(this.poll);
    this.poll = null;
  }

  private fire(cbEvent: OnEvent, entry: TrackEntry): void {
    const now = Math.round(entry.trackTime * framesASecond);
    Event.emit(EventKeyEnum.GM_battle_skill_frame, now);
    for (const { frame, eventName, stringValue } of BattleData.cameraFrameCfg) {
      const key = `${frame} ${eventName}`;
      if (frame > now || this.fired.has(key)) continue;
      this.fired.add(key);
      logger.log(`edited event: ${key} ${stringValue}`);
      const event: SkeletonEvent = { time: frame / framesASecond, name: eventName, text: stringValue };
      cbEvent(entry, event);
    }
  }
}
