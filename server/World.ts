import { join } from 'node:path';
import { Replays } from './battle/Replays';
import type { Hand } from './Hand';
import { Deeds } from './players/deeds';
import { PlayerFiles } from './players/PlayerFiles';
import type { PlayerRecord } from './players/PlayerRecord';
import { SharedRecords } from './store/SharedRecords';
import { type Change, Vault } from './store/Vault';

/** Everything that is kept: players, what they did to each other, the records of nobody, and battles. */
export class World {
  private constructor(
    readonly players: PlayerFiles,
    readonly deeds: Deeds,
    readonly shared: SharedRecords,
    readonly replays: Replays,
  ) {}

  static async open(folder: string): Promise<World> {
    const vault = await Vault.open(folder);
    return new World(
      await PlayerFiles.open(vault),
      await Deeds.open(vault),
      await SharedRecords.open(vault),
      await Replays.open(join(folder, 'battle')),
    );
  }

  /** The player's file goes, and what others still had for them. */
  forget(userId: number): Promise<void> {
    const deeds = this.deeds.waitingFor(userId, Number.POSITIVE_INFINITY).map((file) => this.deeds.done(file));
    return this.shared.save([], [this.players.forgotten(userId), ...deeds]);
  }

  /** What one hand changed, all of it or nothing; `record` is its player's new state, when that has changed. */
  save({ shared, deeds }: Hand, record?: PlayerRecord, also: Change[] = []): Promise<void> {
    return shared.save([
      ...(record ? [this.players.change(record)] : []),
      ...deeds.map((deed) => this.deeds.sent(deed)),
      ...also,
    ]);
  }
}
