import { texts, withCompiledChinese } from './texts';

/** The home screen, and what leads there. */
export const home = texts({
  // The home screen
  '1_user_100001': ['升级奖励', 'Level-up rewards', 'Thưởng lên cấp'],
  '3_buySysShop3': ['{0}不足，需要{1}', 'Not enough {0}, you need {1}', 'Không đủ {0}, cần {1}'],
  '6_chatBase_10001': ['{0}{1}：{2}', '{0}{1}: {2}', '{0}{1}: {2}'],
  '6_chatBase_10002': ['【本服】', '[Server] ', '[Máy chủ] '],
  '6_chatBase_10003': ['【议会】', '[Guild] ', '[Liên minh] '],
  '6_chatBase_10004': ['【私聊】', '[Private] ', '[Riêng] '],
  '6_chatBase_10005': ['【跨服】', '[Cross] ', '[Liên MC] '],
  ui_gameName: ['夜航机库', 'NIGHT HANGAR', 'NIGHT HANGAR'],
  ui_codex: ['图 鉴', 'Codex', 'Bách khoa'],
  ui_bag: ['仓 库', 'Bag', 'Kho đồ'],
  ui_chat: ['聊 天', 'Chat', 'Chat'],
  ui_friends: ['好 友', 'Friends', 'Bạn bè'],
  ui_wishes: ['勘 探', 'Survey', 'Thăm dò'],
  ui_sevenDays: ['七日活动', 'Seven days', 'Bảy ngày'],
  ui_limitedUnit: ['限时机体', 'Limited unit', 'Mẫu giới hạn'],
  ui_specialOffer: ['特惠礼包', 'Special offer', 'Ưu đãi'],
  ui_openingOffer: ['开服礼包', 'Launch offer', 'Gói khai mở'],
  ui_units: ['机 体', 'Units', 'Cơ giáp'],
  ui_home: ['大 厅', 'Home', 'Sảnh'],
  ui_chapter: ['第{0}章 - {1}', 'Chapter {0} – {1}', 'Chương {0} – {1}'],
  ui_storyTold: ['已通关，可再次挑战', 'Complete: replay it', 'Đã xong, có thể chơi lại'],
  ui_chapterFromLevel: ['第{0}章 - {1}，{2}级开启', 'Chapter {0} – {1} from level {2}', 'Chương {0} – {1}, từ cấp {2}'],
  // Who takes command
  ui_chooseCommander: ['今晚由谁指挥？', 'Who takes the watch tonight?', 'Đêm nay ai chỉ huy?'],
  ui_commanderName: ['舰长名字', 'Captain’s name', 'Tên hạm trưởng'],
  ui_takeCommand: ['接管机库', 'Take command', 'Nhận chỉ huy'],
  // What opens
  ui_newFeature: ['新功能开启', 'New feature', 'Tính năng mới'],
  // News that come in
  '7_notice2': ['前往查看', 'Have a look', 'Xem ngay'],
  ...withCompiledChinese({
    // The home screen
    '5_basePrefab1': ['Combat power', 'Lực chiến'],
    '5_jumpFailLimitTimeActivity': ['No limited-time event is running', 'Hiện không có sự kiện giới hạn'],
    // Who takes command
    '5_selectServer': ['Servers', 'Chọn máy chủ'],
    // What opens
    '5_unlock_1': ['Unlocks at captain level {0}', 'Hạm trưởng đạt cấp {0} để mở'],
  }),
});
