/*
 * Builds ActivityInfo records in the client for events with fixed dates. One helper fills in what
 * they share, a span from 2000 to 2060 and an empty dataList, and the table below passes what
 * differs. The flag isFixedActivity marks the records made here.
 */
import type { ActivityInfo } from '../net/protocol';
import { ActivityTag, ActivityType } from './activities';

/**
 * The member name does four jobs: it looks up the id and the type, which are therefore equal,
 * names the poster and makes the default text key. For buildActivity the member is
 * limitTimeBuildHero, so the key is event_limitTimeBuildHero_text; openWeekGift passes its own key
 * instead.
 */
const fixed = (
  member: keyof typeof ActivityType,
  tag: ActivityTag,
  btnSort: number,
  name: string,
  i18nTab: string,
  i18nText = `event_${member}_text`,
): ActivityInfo => ({
  activityId: ActivityType[member],
  type: ActivityType[member],
  tag,
  name,
  i18nTab,
  i18nText,
  poster: member,
  startTime: [2000, 1, 1, 0, 0],
  endTime: [2060, 1, 1, 0, 0],
  limitTime: 0,
  btnSort,
  createTime: 0,
  dataList: {},
  isFixedActivity: true,
});

const { wonderfulActivity, limitTimeOpenServerActivity } = ActivityTag;

/** What runs for every player at any time, beside what the server announces. */
export const Fixed_activityData = {
  monthSign: fixed('monthSign', wonderfulActivity, 9, '每月签到', '7_activity27'),
  pilotgift: fixed('pilotgift', wonderfulActivity, 8, '机师赠礼', '8_activityTab_pilotgift'),
  royalSupply: fixed('royalSupply', wonderfulActivity, 3, '皇家补给', '7_activity21'),
  dailySavings: fixed('dailySavings', wonderfulActivity, 4, '每日储蓄', '7_activityName2'),
  upStarGift: fixed('upStarGift', wonderfulActivity, 5, '升星礼包', '7_activity23'),
  openServerSign: fixed('openServerSign', limitTimeOpenServerActivity, 1, '开服签到', '7_activity19'),
  openWeekGift: fixed(
    'openWeekGift',
    limitTimeOpenServerActivity,
    1.1,
    '超值周卡',
    '7_activityName1',
    '5_openWeekGift1',
  ),
  spaceChallenge: fixed('spaceChallenge', wonderfulActivity, 6, '时空挑战', '7_activity24'),
  buildActivity: fixed('limitTimeBuildHero', wonderfulActivity, 7, '机体招募', '7_activityName3'),
};
