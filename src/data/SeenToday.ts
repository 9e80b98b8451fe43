import { AppMain } from '../foundation/AppMain';
import { StorageEx } from '../foundation/tools/StorageEx';
import { TimeTool } from '../foundation/tools/TimeTool';

interface Note {
  day: number;
  count: number;
}

/** How much of an offer the player has looked at; the device remembers it until the game day ends. */
export class SeenToday {
  private key = '';
  private note: Note = { day: 0, count: 0 };
  /** After a login the counts come one by one. Only when all are there does a smaller one mean that something was taken. */
  private isWhole = false;

  constructor(private readonly name: string) {}

  look(count: number): void {
    this.read();
    this.isWhole = true;
    this.write(count);
  }

  covers(count: number): boolean {
    this.read();
    if (count >= this.note.count) this.isWhole = true;
    else if (this.isWhole) this.write(count);
    return count <= this.note.count;
  }

  private read(): void {
    const key = `${AppMain.Invoke.userData.getUserInfo().userId}_seen_${this.name}`;
    const day = TimeTool.getLastDayServerRefreshTime();
    if (key === this.key && day === this.note.day) return;
    const kept = StorageEx.getObject<Note>(key);
    this.key = key;
    this.note = { day, count: (kept?.day === day && kept.count) || 0 };
    this.isWhole = false;
  }

  private write(count: number): void {
    this.note.count = count;
    StorageEx.set(this.key, JSON.stringify(this.note));
  }
}
