import { texts } from './texts';

/** The assembly: recycling, resetting and building units out of others. */
export const assembly = texts({
  '4_guild127': [
    '该部队正参与时空争夺战，无法调整',
    'That team is busy in the guild war and can’t be changed',
    'Đội này đang bận chiến tranh liên minh, không thể thay đổi',
  ],
  '4_wish71': ['一键升星', 'Quick star-up', 'Tăng sao nhanh'],
  '4_wish73': ['请先选择机体', 'Choose a unit first', 'Hãy chọn cơ giáp trước'],
  '4_wish75': ['没有可升星的四星机体', 'No 4-star unit can star up', 'Không có cơ giáp 4 sao để tăng sao'],
  '4_wish76': ['拆解奖励', 'You’ll receive', 'Thưởng phân rã'],
  '4_wish77': [
    '◆ 拆解3星及以上的机体可获得道具 ◆ 自动拆解会拆解图鉴里已解锁的3星机体',
    '◆ Dismantled units yield items\n◆ Auto-dismantle takes 3-star units already in your codex',
    '◆ Phân rã cơ giáp để nhận vật phẩm\n◆ Tự động phân rã cơ giáp 3 sao đã có trong bách khoa',
  ],
  '4_wish78': ['获得3星机体时自动拆解', 'Dismantle new 3-star units', 'Tự phân rã cơ giáp 3 sao mới'],
  '4_wish79': ['已选中：{0}', 'Selected: {0}', 'Đã chọn: {0}'],
  '4_wish80': ['拆 解', 'Dismantle', 'Phân rã'],
  '4_wish81': ['一键选中', 'Select all', 'Chọn nhanh'],
  '4_wish82': ['最多选择{0}台机体', 'You can select {0} units at most', 'Chỉ chọn được tối đa {0} cơ giáp'],
  '4_wish83': [
    '今日可免费还原{0}级以下机体次数：{1}',
    'Free resets today below level {0}: {1}',
    'Đặt lại miễn phí hôm nay dưới cấp {0}: {1}',
  ],
  '4_wish85': ['还原预览', 'Reset preview', 'Xem trước đặt lại'],
  '4_wish86': [
    '重置等级并返还全部升级、进阶材料',
    'Resets the level and returns every level-up and breakthrough material',
    'Đặt lại cấp và hoàn trả mọi nguyên liệu nâng cấp, đột phá',
  ],
  '4_wish87': ['返还材料:', 'Returned materials:', 'Nguyên liệu hoàn trả:'],
  '4_wish89': ['初始化预览', 'Restore preview', 'Xem trước khôi phục'],
  '4_wish90': [
    '初始化星级并返还全部进阶消耗的机体和材料',
    'Resets the stars and returns every unit and material spent',
    'Đặt lại sao và hoàn trả mọi cơ giáp, nguyên liệu đã dùng',
  ],
  '4_wish91': ['返还机体:', 'Returned units:', 'Cơ giáp hoàn trả:'],
  '4_wish92': ['没有可拆解的机体', 'No unit to dismantle', 'Không có cơ giáp để phân rã'],
  '4_wish130': [
    '没有可{0}的机体：机体已锁定',
    'No unit left to {0}: they’re locked',
    'Không có cơ giáp để {0}: đã bị khóa',
  ],
  '4_wish131': [
    '没有可{0}的机体：机体已上阵',
    'No unit left to {0}: they’re deployed',
    'Không có cơ giáp để {0}: đang ra trận',
  ],
  '4_wish132': [
    '没有可{0}的机体：机体正在同步',
    'No unit left to {0}: they’re synced',
    'Không có cơ giáp để {0}: đang đồng bộ',
  ],
  '4_wish133': ['升星', 'star up', 'tăng sao'],
  '4_wish134': ['拆解', 'dismantle', 'phân rã'],
  '7_torvik_1': ['回 收', 'Recycle', 'Thu hồi'],
});
