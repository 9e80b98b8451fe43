import { texts } from './texts';

/** The settings. */
export const settings = texts({
  '1_setting_100001': ['输入兑换码', 'Enter gift code', 'Nhập mã quà'],
  '1_setting_100002': ['使用', 'Redeem', 'Đổi'],
  '1_setting_100003': ['设置', 'Settings', 'Cài đặt'],
  '1_setting_100004': ['声音', 'Sound', 'Âm thanh'],
  '1_setting_100005': ['音乐', 'Music', 'Nhạc'],
  '1_setting_100006': ['音效', 'Effects', 'Hiệu ứng'],
  '1_setting_100007': ['配音', 'Voices', 'Lồng tiếng'],
  '1_setting_100008': ['画面', 'Graphics', 'Hình ảnh'],
  '1_setting_100009': ['低画质', 'Low', 'Thấp'],
  '1_setting_100010': ['中画质', 'Medium', 'Vừa'],
  '1_setting_100011': ['高画质', 'High', 'Cao'],
  '1_setting_100012': ['推送', 'Notifications', 'Thông báo'],
  '1_setting_100013': ['空间站资源可收取', 'Station income ready', 'Trạm có tài nguyên'],
  '1_setting_100014': ['点此输入兑换码', 'Tap to enter a gift code', 'Chạm để nhập mã quà'],
  '1_setting_100015': ['当前账号', 'Account', 'Tài khoản'],
  '1_setting_100016': ['切换账号', 'Switch account', 'Đổi tài khoản'],
  '6_aihelp_10001': ['客服', 'Support', 'Hỗ trợ'],
  ui_giftCode: ['兑换码', 'Gift code', 'Mã quà'],
  ui_bindUser: ['绑定账号', 'bind user', 'Liên kết'],
});
