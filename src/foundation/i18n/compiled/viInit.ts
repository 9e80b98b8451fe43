/*
 * Adds the Vietnamese texts to CodeLanguageCfg when it is imported, under the keys of the other
 * two languages. The table isn't exported, so that record is the only way to it.
 */
import { CodeLanguageCfg, type LanguageTable } from '../LanguageTable';

/** The loading screen in Vietnamese. */
const viInt: LanguageTable = {
  topName: 'Y-语言配置表',
  twoName: '机体',
  head: ['id', 'VI'],
  data: [
    ['cnInt_retryLogin', 'Tải thất bại, thử lại sau 3 giây'],
    ['cnInt_hotUpdating', 'Đang cập nhật...'],
    ['cnInt_hotFailRetry', 'Cập nhật thất bại, hãy thử lại'],
    ['cnInt_gameInfo1', 'Khuyến cáo chơi game lành mạnh'],
    ['cnInt_gameInfo2', 'Nói không với game xấu và game lậu.'],
    ['cnInt_gameInfo3', 'Chú ý bảo vệ bản thân, cẩn thận bị lừa.'],
    ['cnInt_gameInfo4', 'Chơi vừa phải thì khỏe trí, chơi quá độ hại thân.'],
    ['cnInt_gameInfo5', 'Sắp xếp thời gian hợp lý, tận hưởng cuộc sống khỏe mạnh.'],
    ['cnInt_gameInfo6', ''],
    ['cnInt_gameInfo7', ''],
    ['cnInt_gameInfo8', ''],
    ['cnInt_gameInfo9', ''],
    ['cnInt_gameInfo10', ''],
    ['cnInt_gameLoad1', 'Khởi tạo'],
    ['cnInt_gameLoad2', 'Khởi tạo dữ liệu'],
    ['cnInt_gameLoad3', '{0}%'],
    ['cnInt_gameLoad4', 'Tiến độ cập nhật'],
  ],
};

// Without this assignment the import in index.ts would run the module and leave nothing behind.
CodeLanguageCfg['viInt'] = viInt;
