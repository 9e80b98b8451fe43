import { letterOf } from '../../content/letters';
import { openWeekGift, serverSignGift } from '../../content/tables/events';
import { day } from '../../src/foundation/tools/Calendar';
import { Code, feature, refuse } from '../feature';
import { give } from '../rules/inventory';
import { sells } from '../shop/purchases';
import { letter, receiveLetter } from '../social/letters';

/** What a player's first weeks bring. */
export const launchWeeks = feature({
  /** A gift for each of the first eight days; whoever comes later finds them all. */
  'game.activityHandler.getServerSignReward': (player, { day: number }) => {
    const { user, calendar, now } = player;
    const gift = serverSignGift.find((row) => row.day === number);
    if (!gift) throw refuse(Code.noSuchThing);
    if (user.openServerSignData?.[number]) throw refuse(Code.alreadyTaken);
    if (Math.floor(calendar.daysBetween(user.createTime ?? now, now)) + 1 < number) throw refuse(Code.notActive);
    user.openServerSignData = { ...user.openServerSignData, [number]: true };
    return { rewards: give(player, gift.reward) };
  },
});

const [{ pay, days, reward }] = openWeekGift;

/** The first letter comes at once, the others with the days that follow. */
sells([pay], (player) => {
  const { user, calendar, now } = player;
  if (user.openWeekGiftData) throw refuse(Code.alreadyTaken);
  const format = letterOf('weekly_card');
  const today = calendar.startOf('day', now);
  receiveLetter(player, { format, params: [1], reward });
  for (let number = 2; number <= days; number++) {
    player.send(user.userId, letter, { format, params: [number], reward }, today + (number - 1) * day);
  }
  user.openWeekGiftData = { endTime: today + days * day };
  return [];
});
