import { addedUp } from '../../data/bag/addedUp';
import { getItems } from '../../home/items/rewards/getItems';
import { netTaskHelper } from './netTaskHelper';
import { rewardOf } from './taskLists';

interface Look {
  /** Title of the reward popup. */
  i18nTitleString?: string;
  /** Called when the player closes it. */
  cbClick?: () => void;
  /** What isn't worth a popup. */
  without?: number[];
}

/** Claims the rewards of tasks that were reached, and shows them together. */
export function claimTasks(taskIds: number[], { without = [], ...look }: Look = {}): void {
  const rewards = taskIds.flatMap(rewardOf).filter(({ id }) => !without.includes(id));
  netTaskHelper.receive({ taskIds }, ({ result: { levelUpRewards = [] } }) =>
    getItems.show({ getItemList: addedUp([...rewards, ...levelUpRewards]), ...look }),
  );
}
