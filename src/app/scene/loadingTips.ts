/*
 * Registers the texts that setTip shows on the loading screen, under the same keys that the steps
 * of loadingChain carry as their tip. LOAD_SW and HOT belong to native builds, and LOAD_SUCC
 * closes a good run. The other tips that end in _SUCC are logged but not shown, so they need no
 * entry here.
 */
import { compileTexts } from '../../foundation/i18n/LanguageTable';

/** What the loading screen says of each step while it runs. */
const tips: Record<string, [chinese: string, english: string, vietnamese: string]> = {
  LOAD_SW: ['确认出航许可', 'Checking the sailing orders', 'Kiểm tra lệnh xuất phát'],
  HOT: ['下载新版本', 'Fetching the new version', 'Đang tải phiên bản mới'],
  LOAD_BUNDLE_CFG: ['核对货单', 'Checking the cargo list', 'Kiểm tra danh sách hàng'],
  LOAD_BUNDLEAUDIO: ['测试舰内广播', 'Testing the ship’s speakers', 'Thử loa trên tàu'],
  LOAD_CFG: ['翻开技术手册', 'Opening the manuals', 'Mở sổ tay kỹ thuật'],
  LOAD_BUNDLERES: ['点亮机库灯光', 'Turning on the hangar lights', 'Bật đèn nhà chứa'],
  LOAD_BUNDLEHERO3D: ['推出机体', 'Rolling out the machines', 'Đưa cơ giáp ra'],
  LOAD_BUNDLEBATTLE: ['装填弹药', 'Loading the ammunition', 'Nạp đạn dược'],
  LOAD_GNK: ['启动展示转台', 'Starting the turntable', 'Khởi động bàn xoay'],
  LOAD_IMG: ['擦亮徽章', 'Polishing the badges', 'Đánh bóng huy hiệu'],
  LOAD_TTF: ['粉刷舷号', 'Painting the hull numbers', 'Sơn số hiệu thân tàu'],
  LOAD_SFL: ['通知通讯室', 'Briefing the radio room', 'Thông báo phòng liên lạc'],
  LOAD_GUIDE: ['叫醒教官', 'Waking the instructor', 'Đánh thức huấn luyện viên'],
  LOAD_MAINDLG: ['打开机库大门', 'Opening the hangar doors', 'Mở cửa nhà chứa'],
  LOAD_CREATE_ROLE: ['准备新制服', 'Laying out a fresh uniform', 'Chuẩn bị quân phục mới'],
  LOAD_BATTLELOAD: ['清空弹射轨道', 'Clearing the launch rail', 'Dọn đường ray phóng'],
  LOAD_LOGIN: ['呼叫值班军官', 'Calling the watch officer', 'Gọi sĩ quan trực'],
  LOAD_SUCC: ['准备完毕', 'Ready', 'Sẵn sàng'],
};

// This runs on import, which is why loadGamePrefab imports the module without taking a name from
// it.
compileTexts('loadingTips', tips);
