import { expect, test, vi } from 'vitest';
import { useStores } from '../../data/testStores';
import { serverListHelper } from '../../net/serverListHelper';
import { pvpEliteHelper } from './pvpEliteHelper';

const { userData } = useStores({
  unlock: [{ id: 50, level: 0, chapter: [], day: 0, vip: 0, text: '' }],
  pveEliteConfig: Object.entries({
    pveElite_serverDay: [7],
    pveElite_serverDay_cross: [30],
    pveElite_dayTime: [[6, 20, 0, 0]],
    pveElite_dayTime_cross: [[7, 20, 0, 0]],
    pveElite_data1_2: [5],
    pveElite_data2_2: [4],
    pveElite_data3_2: [3],
    pveElite_readyTime: [10],
    pveElite_battleTime: [20],
  }).map(([id, value]) => ({ id, value })),
});

test('the match goes through its stages on the day of the server', () => {
  const day = vi.spyOn(serverListHelper, 'getOpenServerDay').mockReturnValue(8);
  userData.setServerUtcOffset(480);
  // Saturday, 20:00 in the server's time.
  const start = Date.UTC(2030, 0, 5, 12);
  const stageAfter = (seconds: number) => {
    vi.spyOn(userData, 'getServerTime').mockReturnValue(start + seconds * 1000);
    return pvpEliteHelper.getMatchProgressByCfg();
  };
  const stages = [-1, 1, 150, 151, 271, 301, 331, 362, 363].map(stageAfter);
  expect(stages).toEqual([0, 256, 256, 64, 8, 4, 2, 2, 0]);
  day.mockReturnValue(31);
  expect([stageAfter(1), stageAfter(86_401)]).toEqual([0, 256]);
  day.mockReturnValue(7);
  expect(stageAfter(1)).toBe(0);
});
