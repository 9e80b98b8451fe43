import { texts } from './texts';

/** The codex, and the bonds between units. */
export const codex = texts({
  // The codex
  '1_handbook_100003': ['点击领取', 'Tap to claim', 'Chạm để nhận'],
  '1_handbook_100005': ['简介', 'Profile', 'Giới thiệu'],
  '1_handbook_100006': ['所属', 'Affiliation', 'Trực thuộc'],
  '1_handbook_100007': ['高度', 'Height', 'Chiều cao'],
  '1_handbook_100008': ['重量', 'Weight', 'Trọng lượng'],
  '1_handbook_100009': ['最大输出', 'Max output', 'Công suất tối đa'],
  '1_handbook_100010': ['武装', 'Armament', 'Vũ trang'],
  '1_handbook_100021': ['已领取', 'Claimed', 'Đã nhận'],
  '1_handbook_100022': ['全局数据进度', 'Global data progress', 'Tiến độ dữ liệu chung'],
  '1_handbook_100023': [
    '培养任意机体都会提升全局数据进度，进度达到指定数值后全局数据等级提升。等级越高，全体机体的属性加成越高，每5级还有额外的百分比加成。',
    'Training any unit adds to the global data progress, which raises the global data level. Higher levels strengthen every unit, and every fifth level adds a percentage bonus.',
    'Huấn luyện bất kỳ cơ giáp nào cũng tăng tiến độ dữ liệu chung và nâng cấp dữ liệu chung. Cấp càng cao, mọi cơ giáp càng mạnh; mỗi 5 cấp còn được cộng thêm phần trăm.',
  ],
  '1_handbook_100024': ['等级加成', 'Level bonus', 'Cộng theo cấp'],
  '1_handbook_100025': ['额外加成', 'Extra bonus', 'Cộng thêm'],
  '1_handbook_100026': [
    '该道具已无法提升此机体的属性，仅能增加数据收集进度，是否继续？',
    'This item can’t strengthen this unit any further, it only adds data progress. Continue?',
    'Vật phẩm này không còn tăng thuộc tính cho cơ giáp, chỉ tăng tiến độ dữ liệu. Tiếp tục?',
  ],
  '1_handbook_100027': [
    '今日不再提示此机体',
    'Don’t ask again today for this unit',
    'Hôm nay không nhắc lại với cơ giáp này',
  ],
  '3_20003': ['使用数量', 'Amount', 'Số lượng'],
  '6_fetter_10006': ['筛 选', 'Filter', 'Lọc'],
  '6_fetter_10007': ['羁 绊', 'Bonds', 'Liên kết'],
  '6_fetter_10008': ['资 料', 'Info', 'Thông tin'],
  '6_fetter_10009': ['数 据', 'Data', 'Dữ liệu'],
  '6_fetter_10010': ['全局数据', 'Global data', 'Dữ liệu chung'],
  '6_fetter_10011': ['机体数据', 'Unit data', 'Dữ liệu cơ giáp'],
  '6_fetter_10012': ['Lv.{0}可获得', 'At Lv.{0}', 'Nhận ở Lv.{0}'],
  '6_handbook_10001': ['实弹', 'Kinetic', 'Đạn thực'],
  '6_handbook_10002': ['能量', 'Energy', 'Năng lượng'],
  '6_handbook_10003': ['只显示已拥有', 'Owned only', 'Chỉ hiện đã có'],
  '9_handbook_1': ['筛 选', 'Filter', 'Lọc'],
  ui_knownTypes: ['已收录 {0}/{1}', '{0} of {1} known', 'Đã biết {0}/{1}'],
  ui_ownOnce: ['拥有过一次即可领取', 'Own one to claim this', 'Sở hữu một lần để nhận'],
  ui_powerAtTop: [
    '满级满星战斗力（未装备）',
    'Power at max level and stars, unequipped',
    'Lực chiến ở cấp và sao tối đa, chưa trang bị',
  ],
  ui_damageType: ['伤害类型', 'Damage type', 'Loại sát thương'],
  ui_clearFilter: ['清 空', 'Clear', 'Xóa lọc'],
  // Bonds
  ui_bondsAbout: [
    '集齐同一羁绊的机体，全体机体都会变强。',
    'Once all units of a bond have joined, every unit grows stronger.',
    'Gom đủ cơ giáp của một liên kết, mọi cơ giáp đều mạnh lên.',
  ],
  ui_bondFirst: ['集齐后生效', 'Active once all have joined', 'Có hiệu lực khi đủ thành viên'],
  ui_bondNext: [
    '全员{0}星或满星后提升',
    'Grows when all reach {0} stars or their limit',
    'Tăng khi tất cả đạt {0} sao hoặc tối đa',
  ],
});
