import type { Prefab } from '../../engine/assets/kinds';
import type { Node } from '../../engine/node/Node';
import { AppMain } from '../AppMain';
import { rowsOf } from '../config/Tables';
import { GuideRun } from './GuideRun';
import { GuideStep } from './GuideStep';

/** The name under which the server keeps the last step that is done for good. */
const note = 'guide';

/** The tutorial: which step the player is at, and how far he has come, as the server remembers it. */
export class GuideManager {
  /** Told of each step that is done; the analytics put themselves here. */
  static onStepDone: (id: number) => void = () => {};

  private static layer: Node | undefined;
  private static prefab: Prefab | undefined;
  private static overlay: Node | undefined;
  private static run: GuideRun | undefined;
  private static isAsking = false;
  /** The last step done for good. */
  private static progress = 0;

  static setGuideUI(layer: Node, prefab: Prefab): void {
    GuideManager.layer = layer;
    GuideManager.prefab = prefab;
  }

  /**
   * Starts or resumes the guide. Every login, role creation and new stop of the story call it; a guide that runs goes on as
   * it is.
   */
  static startServerGuide(): void {
    GuideManager.endWhenDone();
    if (GuideManager.run || GuideManager.isAsking) return;
    GuideManager.isAsking = true;
    const answered = (reply: { code: number; result?: { data: Record<string, unknown> } }) => {
      GuideManager.isAsking = false;
      if (reply.code === 200) GuideManager.resume(Number(reply.result?.data[note]) || 0);
    };
    AppMain.Invoke.Net.request('game.userHandler.getClientData', { key: [note] }, answered, true);
  }

  static isGuideColse(): boolean {
    return !GuideManager.run;
  }

  static getCurGuide(): GuideStep | undefined {
    return GuideManager.run?.current;
  }

  /** The current step is done. */
  static next(): void {
    const { run } = GuideManager;
    const step = run?.current;
    if (!run || !step) return;
    run.next();
    GuideManager.onStepDone(step.id);
    if (step.isKept) GuideManager.save(step.id);
    GuideManager.endWhenDone();
  }

  /** The current step can't be played: the guide goes on without it. */
  static drop(): void {
    GuideManager.run?.drop();
    GuideManager.endWhenDone();
  }

  static follow(screen: string): boolean {
    return GuideManager.run?.follow(screen) ?? false;
  }

  static skip(): void {
    const { run } = GuideManager;
    if (!run) return;
    GuideManager.save(run.last.id);
    GuideManager.end();
  }

  private static resume(saved: number): void {
    // What was done while the connection was gone didn't reach the server.
    if (saved < GuideManager.progress) GuideManager.save(GuideManager.progress);
    else GuideManager.progress = saved;
    const steps = rowsOf(AppMain.Invoke.Config, 'guide').map((row) => new GuideStep(row));
    const run = new GuideRun(steps, GuideManager.progress);
    // What is left may wait for a later stop.
    if (!run.current || !GuideManager.layer) return;
    GuideManager.run = run;
    GuideManager.overlay = AppMain.Invoke.Loader.instantiatePrefab(GuideManager.prefab, GuideManager.layer);
  }

  private static endWhenDone(): void {
    if (GuideManager.run && !GuideManager.run.current) GuideManager.end();
  }

  private static end(): void {
    GuideManager.run = undefined;
    GuideManager.overlay?.destroy();
    GuideManager.overlay = undefined;
  }

  private static save(id: number): void {
    GuideManager.progress = id;
    AppMain.Invoke.Net.request('game.userHandler.setClientData', { data: { [note]: id } }, undefined, true);
  }
}
