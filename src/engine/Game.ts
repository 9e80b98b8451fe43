import { application } from './device';
import { frame } from './node/frame';
import { Node } from './node/Node';
import { Screen } from './Screen';
import { tweens } from './time/Tween';
import { timers } from './time/timers';
import { TouchInput } from './touch/TouchInput';

/**
 * The running tree and its clock. A frame runs timers, starts, updates and tweens, and then whoever draws. Nothing here
 * needs a browser: tests call `tick` themselves.
 */
export class Game {
  readonly root = new Node('scene');
  readonly screen = new Screen(this.root);
  readonly touch = new TouchInput(this.root);

  /** Frames a second that the drawing loop aims at. */
  frameRate = 60;
  /** Called at the end of each frame; the view draws here. */
  onFrame: ((dt: number) => void)[] = [];

  /** The application is in the background, and the tree at rest. */
  isHidden = false;

  constructor() {
    this.root.run();
    application.on('hide', () => {
      this.isHidden = true;
      this.touch.cancelAll();
    });
    application.on('show', () => {
      this.isHidden = false;
    });
  }

  /** `now`: the time by the clock of the fingers, where they have one. */
  tick(dt: number, now?: number): void {
    if (this.isHidden) return;
    this.touch.tick(dt, now);
    timers.tick(dt);
    frame.startAll();
    frame.updateAll(dt);
    tweens.tick(dt);
    // What came into the tree during this frame starts before it is drawn.
    frame.startAll();
    frame.followAll(dt);
    for (const draw of this.onFrame) draw(dt);
  }

  /** Lets `seconds` pass in steps of a usual frame; for tests. */
  run(seconds: number, step = 1 / 60): void {
    for (let left = seconds; left > 1e-9; left -= step) this.tick(Math.min(step, left));
  }
}

export const game = new Game();
