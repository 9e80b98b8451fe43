import { AppMain } from '../../foundation/AppMain';
import { rowsOf } from '../../foundation/config/Tables';
import { doneToday } from '../GuildWork';
import { ownWork } from '../ownWork';

/** The next donation of the day; none when all are made. */
export const nextDonation = () => rowsOf(AppMain.Invoke.Config, 'guildDonation')[doneToday(ownWork, 'donations')];

export interface ActiveBox {
  id: number;
  /** The activity of all members that opens it. */
  goal: number;
  state: 'open' | 'ready' | 'taken';
}

export function activeBoxes(): ActiveBox[] {
  const guild = AppMain.Invoke.guildData.getData();
  return rowsOf(AppMain.Invoke.Config, 'guildActiveBox').map((row) => {
    const id = row.id;
    const goal = row.active * (guild?.morningMembers ?? 0);
    const isReached = guild !== null && guild.todayActive >= goal;
    return { id, goal, state: ownWork.boxes?.includes(id) ? 'taken' : isReached ? 'ready' : 'open' };
  });
}
