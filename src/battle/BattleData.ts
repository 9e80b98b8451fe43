import { EventKeyEnum } from '../foundation/EventKeyEnum';
import { Event } from '../foundation/EventManager';

/** What a skill animation tells the camera at a frame (30 a second). */
export interface CameraFrame {
  /** Made or imported in the editor. */
  bEditFrame: boolean;
  frame: number;
  eventName: string;
  stringValue: string;
}

/** The clock of the battle on the stage, and what the developers' camera editor sets for it. */
export class BattleData {
  /** The speed levels; the first is the normal speed. */
  static readonly timeScale1: number = 1;
  static readonly timeScale2: number = 2;
  static readonly timeScale3: number = 3;
  static timeScale = BattleData.timeScale1;
  static bPause = false;

  /** The unit and the animation whose camera events are edited; none: the battle opens without the editor. */
  static import3dCameraHeroId = '';
  static import3dCameraAnimName = '';
  /** The carrier's tech and animation. */
  static import3dCameraTechId = '';
  static importCameraShipAni = '';
  /** As the skeletons tell them, and whether they have been read. */
  static import3dCameraEvents: CameraFrame[] = [];
  static importShipCameraEvents: CameraFrame[] = [];
  static import3dCameraEventsSucc = false;
  static importShipCameraEventsSucc = false;
  /** The edited lists, by rising frame, and whether they play instead of the skeletons' own events. */
  static cameraFrameCfg: CameraFrame[] = [];
  static cameraShipFrameCfg: CameraFrame[] = [];
  static useCameraEditTool = false;
  static useCameraShipEditTool = false;
  /** Flying speed of every missile; 0: their own. */
  static replaceMissileFlySpeed = 0;

  static setTimeScale(factor: number): void {
    BattleData.timeScale = factor;
    Event.emit(EventKeyEnum.battle_timeScale, factor);
  }

  static pause(): void {
    BattleData.bPause = true;
    Event.emit(EventKeyEnum.battle_pause);
  }

  static resume(): void {
    BattleData.bPause = false;
    Event.emit(EventKeyEnum.battle_resume);
  }

  /** Each stage begins running, at the normal speed. */
  static reset(): void {
    BattleData.resume();
    BattleData.setTimeScale(BattleData.timeScale1);
  }
}
