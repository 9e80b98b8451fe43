import { AppMain } from '../../foundation/AppMain';
import { StorageEx } from '../../foundation/tools/StorageEx';
import { TimeTool } from '../../foundation/tools/TimeTool';

interface Note {
  day: number;
  count: number;
}

/** How much of something the player has looked at; the device remembers it, until the game day ends or for good. */
export class Seen {
  private key = '';
  /** After a login the counts come one by one. Only when all are there does a smaller one mean that something was taken. */
  private isWhole = false;

  constructor(
    private readonly name: string,
    private readonly until: 'tomorrow' | 'more',
  ) {}

  look(count: number): void {
    this.read();
    this.isWhole = true;
    this.write(count);
  }

  covers(count: number): boolean {
    const seen = this.read();
    if (count >= seen) this.isWhole = true;
    else if (this.isWhole) this.write(count);
    return count <= seen;
  }

  /** Another bar may have noted more since. */
  private read(): number {
    const key = `${AppMain.Invoke.userData.getUserInfo().userId}_seen_${this.name}`;
    if (key !== this.key) this.isWhole = false;
    this.key = key;
    const kept = StorageEx.getObject<Note>(key);
    return kept?.day === this.day ? kept.count : 0;
  }

  private get day(): number {
    return this.until === 'tomorrow' ? TimeTool.getLastDayServerRefreshTime() : 0;
  }

  private write(count: number): void {
    StorageEx.set(this.key, JSON.stringify({ day: this.day, count } satisfies Note));
  }
}
