import { compact, dropWhile, takeWhile } from 'es-toolkit';
import type { GuideStep } from './GuideStep';

/** The steps that the player still has before him, and the one he is at. */
export class GuideRun {
  private at = 0;
  private steps: GuideStep[];

  /** Goes on behind the step `done`. No screen is open then: one is closed already, another has to be opened again. */
  constructor(all: GuideStep[], done = 0) {
    const left = dropWhile(
      all.filter(({ id }) => id > done),
      ({ screen, end }) => end === `closeUI://${screen}`,
    );
    const way = all.find(({ id, end }) => id <= done && end === `openUIComplete://${left[0]?.screen}`);
    this.steps = compact([way, ...left]);
  }

  /** Passes over what the story has left behind. What it has yet to reach waits, and with it all that follows. */
  get current(): GuideStep | undefined {
    const { reached } = this;
    while (reached[this.at]?.isDue === false) this.at++;
    return reached[this.at];
  }

  private get reached(): GuideStep[] {
    return takeWhile(this.steps, ({ isAhead }) => !isAhead);
  }

  get last(): GuideStep {
    return this.steps[this.steps.length - 1];
  }

  /** The current step is done. */
  next(): void {
    const isKept = this.current?.isKept;
    this.at++;
    if (!isKept) return;
    this.steps = this.steps.slice(this.at);
    this.at = 0;
  }

  /** The current step can't be played, so nor can what was to follow on its screen; nor is the player led there again. */
  drop(): void {
    const { at, steps, current } = this;
    const next = steps.findIndex((step, index) => index > at && step.screen !== current?.screen);
    this.steps = next < 0 ? [] : steps.slice(next);
    this.at = 0;
  }

  /** The player went elsewhere: the guide goes on with what there is to do on that screen. */
  follow(screen: string): boolean {
    const index = this.reached.findIndex((step) => step.screen === screen && step.isDue);
    if (index < 0) return false;
    this.at = index;
    return true;
  }
}
