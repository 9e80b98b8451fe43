/*
 * Plays a skeleton's animation and, while the edit tool is on for that animation, swaps its camera
 * and shake events for edited ones. Switch, animation name and frame list come from BattleData,
 * under the unit's or the ship's keys. The caller's handler is wrapped in a filter, and a poll on
 * the view hands it the edited events as the track's time reaches them. An instance holds one
 * poll, dropped at the end callback or the next play.
 */
import type { Component } from '../../../engine/node/Component';
import type { Skeleton } from '../../../engine/skeleton/Skeleton';
import type { SkeletonEvent, TrackEntry } from '../../../engine/skeleton/TrackEntry';
import { EventKeyEnum } from '../../../foundation/EventKeyEnum';
import { Event } from '../../../foundation/EventManager';
import { logger } from '../../../foundation/tools/logger';
import { BattleData } from '../../BattleData';
import { type OnEvent, playAnimation } from '../skeletons/playAnimation';

const pollSeconds = 0.02;
const framesASecond = 30;

/** Where the editor keeps what it edits, and who is told of the frame. */
const edited = {
  unit: {
    use: 'useCameraEditTool',
    animation: 'import3dCameraAnimName',
    frames: 'cameraFrameCfg',
    told: EventKeyEnum.GM_battle_skill_frame,
  },
  ship: {
    use: 'useCameraShipEditTool',
    animation: 'importCameraShipAni',
    frames: 'cameraShipFrameCfg',
    told: EventKeyEnum.GM_battle_ship_skill_frame,
  },
} as const;

/** Fires the camera and shake events that a developer edits in place of the animation's own. */
export class CameraFrames {
  private readonly fired = new Set<string>();
  private poll: (() => void) | null = null;

  constructor(
    private readonly view: Component,
    private readonly of: keyof typeof edited,
  ) {}

  /** Plays an animation; while it is being edited its own camera and shake events are left out. */
  play(
    skeleton: Skeleton,
    animName: string,
    loop: boolean,
    cbEvent: OnEvent | null | undefined,
    cbEnd: () => void,
  ): void {
    this.unscheduleCameraFrameCfg();
    const tell: OnEvent = (entry, event) => {
      if (!this.isUseCameraEditTool(animName, event.name)) cbEvent?.(entry, event);
    };
    const entry = playAnimation(skeleton, animName, loop, tell, () => {
      this.unscheduleCameraFrameCfg();
      cbEnd();
    });
    // 'camera' merely satisfies the name test, so this asks whether the animation is being edited.
    if (entry && cbEvent && this.isUseCameraEditTool(animName, 'camera')) this.scheduleCameraFrameCfg(cbEvent, entry);
  }

  private isUseCameraEditTool(animName: string, eventName: string): boolean {
    const { use, animation } = edited[this.of];
    return BattleData[use] && BattleData[animation] === animName && /^(camera|shake)/.test(eventName);
  }

  private scheduleCameraFrameCfg(cbEvent: OnEvent, entry: TrackEntry): void {
    this.fired.clear();
    // Kept in a field because unscheduling needs the same function.
    this.poll = () => this.fire(cbEvent, entry);
    this.view.schedule(this.poll, pollSeconds);
  }

  private unscheduleCameraFrameCfg(): void {
    if (this.poll) this.view.unschedule(this.poll);
    this.poll = null;
  }

  private fire(cbEvent: OnEvent, entry: TrackEntry): void {
    // Rounded to the nearest frame: 0.49 s gives 14.7, so frame 15 is already due.
    const now = Math.round(entry.trackTime * framesASecond);
    const { frames, told } = edited[this.of];
    Event.emit(told, now);
    for (const { frame, eventName, stringValue } of BattleData[frames]) {
      const key = `${frame} ${eventName}`;
      // Earlier frames count as due too, so a slow tick skips none; entries with equal frame and
      // name fire once.
      if (frame > now || this.fired.has(key)) continue;
      this.fired.add(key);
      logger.log(`edited event: ${key} ${stringValue}`);
      // Carries the edited frame's own time, not the poll's: frame 15 gives 0.5 s.
      const event: SkeletonEvent = { time: frame / framesASecond, name: eventName, text: stringValue };
      cbEvent(entry, event);
    }
  }
}
