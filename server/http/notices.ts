/*
 * Keeps the notices in three languages and hands them out in one. The texts of an entry are tuples
 * in the order of `languages`, so one index picks both title and content. The remaining fields go
 * out as they stand.
 */
import type { Notice } from '../../src/net/protocol';

/**
 * The compiler checks that there are three strings, but not their order: swapped texts would reach
 * players in the wrong language.
 */
type Texts = [Chinese: string, English: string, Vietnamese: string];
/**
 * The place of a code here is its index into Texts, so 'vi' is 2; both have to change together.
 */
export const languages = ['zh', 'en', 'vi'] as const;
export type Language = (typeof languages)[number];

interface Entry extends Omit<Notice, 'title' | 'content'> {
  title: Texts;
  content: Texts;
}

const entries: Entry[] = [
  {
    imgTab: '1',
    sort: 1,
    time: Date.parse('2025-06-01T02:00:00Z'),
    title: ['欢迎登舰', 'Welcome aboard', 'Chào mừng lên tàu'],
    content: [
      '机库的灯已经亮了，舰长。\n新兵补给箱在仓库里，打开它，再用碎片拼出一台新机体。\n每天早上五点，充值里会有新的免费礼包。',
      'The hangar lights are on, Captain.\nYour recruit’s crate waits in the bag: open it, then put a new unit together from fragments.\nA new free pack is ready every morning at five.',
      'Đèn nhà chứa đã sáng, thưa hạm trưởng.\nThùng tân binh đang ở trong kho: hãy mở nó rồi ghép một cơ giáp mới từ các mảnh.\nMỗi ngày lúc năm giờ sáng sẽ có một gói miễn phí mới.',
    ],
  },
  {
    imgTab: '2',
    sort: 2,
    time: Date.parse('2025-06-01T02:00:00Z'),
    title: ['兑换码', 'Gift codes', 'Mã quà'],
    content: [
      '在设置中输入：\nHANGAR\nFIRSTLIGHT\nSPARESCREWS\n每个兑换码每位舰长可用一次。军需官说这已经够大方了。',
      'Enter them in the settings:\nHANGAR\nFIRSTLIGHT\nSPARESCREWS\nEach works once a captain. The quartermaster calls that generous.',
      'Nhập trong phần cài đặt:\nHANGAR\nFIRSTLIGHT\nSPARESCREWS\nMỗi mã dùng được một lần cho mỗi hạm trưởng. Sĩ quan hậu cần bảo thế là hào phóng rồi.',
    ],
  },
  {
    imgTab: '3',
    sort: 3,
    time: Date.parse('2025-06-01T02:00:00Z'),
    title: ['测试服说明', 'About this server', 'Về máy chủ này'],
    content: [
      '这是一台本地服务器。\n所有订单都免费，立即到账。\n进度保存在这台电脑上。\n每个服务器上都有三百位舰长由服务器自己扮演，与真实玩家同列各种名单。',
      'This is a local server.\nEvery order is free and arrives at once.\nYour progress stays on this computer.\nThree hundred captains on every server are played by the server itself. They share all lists with real players.',
      'Đây là máy chủ cục bộ.\nMọi đơn hàng đều miễn phí và đến ngay.\nTiến trình được lưu trên máy tính này.\nMỗi máy chủ có ba trăm hạm trưởng do chính máy chủ điều khiển. Họ có mặt trong mọi danh sách cùng người chơi thật.',
    ],
  },
];

export function noticesIn(language: Language): Notice[] {
  const index = languages.indexOf(language);
  // `rest` leaves out the tuples, so that only the chosen strings go out. Texts hold bare \n:
  // "HANGAR\nFIRSTLIGHT" leaves as "HANGAR\r\nFIRSTLIGHT", and a \r\n written above would come out
  // with two \r.
  return entries.map(({ title, content, ...rest }) => ({
    ...rest,
    title: title[index],
    content: content[index].replaceAll('\n', '\r\n'),
  }));
}
