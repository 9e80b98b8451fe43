import { AppMain } from '../AppMain';
import type { TableRow } from '../config/Tables';
import type { EventKey } from '../EventKeyEnum';

const storyStop = () => AppMain.Invoke.userData.getUserInfo().threadData?.threadId ?? 0;

/** One row of the table "guide". */
export class GuideStep {
  constructor(private readonly row: TableRow<'guide'>) {}

  get id(): number {
    return this.row.id;
  }

  /** Class name of the screen on which it plays. */
  get screen(): string {
    return this.row.screen;
  }

  /** What it points at: a node of the screen, or a name of GuideNodeMgr. */
  get node(): string {
    return this.row.node;
  }

  /** The item that tells one of several such nodes from the others. */
  get item(): number {
    return this.row.item;
  }

  /** What it points at wants to be carried elsewhere, not tapped. */
  get isDrag(): boolean {
    return this.row.end === 'guide_embattle_move';
  }

  get text(): string {
    return this.row.text;
  }

  /** What ends it on the bus; empty: a tap on the node. */
  get end(): EventKey | '' {
    return this.row.end;
  }

  /** Done for good: the next login goes on behind it. */
  get isKept(): boolean {
    return Boolean(this.row.keep);
  }

  /** The story has to be where the step belongs. */
  get isDue(): boolean {
    return !this.row.thread || this.row.thread === storyStop();
  }

  /** The story will come there. */
  get isAhead(): boolean {
    return Boolean(this.row.thread) && this.row.thread > storyStop();
  }

  /** Help pages that open instead of a pointing hand: icon and text key of each. */
  get pages(): [icon: string, text: string][] {
    return this.row.pages ?? [];
  }

  /** Nothing else may open meanwhile, such as the end of a battle in the background. */
  isEventGuide(): boolean {
    return Boolean(this.row.event);
  }
}
