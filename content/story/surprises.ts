import { foe } from '../enemies';
import * as id from '../itemIds';
import { items } from '../rows';
import { Camp, Kind, type StoryEvent } from './Chapter';

/** What a gauge that has reached its top puts in the place of other events. */
export const timeHole: StoryEvent = {
  kind: Kind.unknown,
  name: ['日历上的洞', 'A Hole in the Calendar', 'Lỗ thủng trên lịch'],
  text: ['今天是星期四。昨天也是。', 'It is Thursday. So was yesterday.', 'Hôm nay thứ Năm. Hôm qua cũng thế.'],
  wave: -20,
};

export const lostLuggage: StoryEvent = {
  kind: Kind.supplies,
  name: ['无人认领', 'Lost Luggage', 'Hành lý thất lạc'],
  text: ['箱子在转盘上转了九年。', 'It has circled the belt for nine years.', 'Nó chạy vòng băng chuyền chín năm rồi.'],
  gift: items([id.EQUIP_CRATE, 2], [id.GOLD_POUCH, 1]),
};

export const noodleStand: StoryEvent = {
  kind: Kind.camp,
  name: ['流动面摊', 'A Noodle Stand', 'Xe mì lưu động'],
  text: [
    '这里不谈生意，只谈加不加葱。',
    'No politics here. Only spring onions.',
    'Ở đây không bàn chính sự, chỉ bàn hành.',
  ],
  renown: [Camp.carbon, 20],
  gift: items([id.RATION, 5]),
};

export const peddler: StoryEvent = {
  kind: Kind.market,
  name: ['来路不明', 'Fell off a Freighter', 'Hàng rơi khỏi tàu'],
  text: ['他不问你是谁，你也别问。', 'He asks no questions. Return the favor.', 'Hắn không hỏi gì. Bạn cũng đừng hỏi.'],
  cost: items([id.GOLD, 3000]),
  gift: items([id.FRAGMENT_CRATE, 1]),
  renown: [Camp.beam, 15],
};

export const wrongAddress: StoryEvent = {
  kind: Kind.battle,
  name: ['找错人了', 'Wrong Address', 'Nhầm địa chỉ'],
  text: [
    '他们要找隔壁。隔壁是真空。',
    'They want next door. Next door is vacuum.',
    'Chúng tìm nhà bên. Nhà bên là chân không.',
  ],
  enemies: [foe.bumperCar, foe.rockingHorse, foe.jackInTheBox],
  renown: [Camp.carbon, 15],
  gift: items([id.DATA_PACK, 2]),
};

/** Events that only ever take the place of others. Players' files know them by their order: add new ones at the end. */
export const surprises = [timeHole, lostLuggage, noodleStand, peddler, wrongAddress];
