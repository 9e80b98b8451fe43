import { texts } from './texts';

/** The sync centre, beside what the tables 3 and 5 have of it. */
export const sync = texts({
  ui_syncLevel: ['同步等级', 'Sync level', 'Cấp đồng bộ'],
  ui_syncSlots: ['同步槽位', 'Sync slots', 'Ô đồng bộ'],
  ui_syncAdd: ['放入机体', 'Add unit', 'Thêm'],
  ui_syncRest: ['槽位冷却中', 'Slot cooling down', 'Ô đang hồi'],
  ui_syncNobody: ['没有低于同步等级的机体', 'No unit is below the sync level', 'Không có cơ giáp nào dưới cấp đồng bộ'],
  ui_syncBreachNeed: [
    '{0}台机体全部达到{1}级后可突破极限',
    'All {0} units at level {1} break the limit',
    'Cả {0} cơ giáp đạt cấp {1} để đột phá',
  ],
  ui_syncBreached: ['极限已突破！', 'The limit is broken!', 'Đã đột phá giới hạn!'],
  ui_syncLinkClosed: ['同步等级达到{0}级后开启', 'Opens at sync level {0}', 'Mở khi cấp đồng bộ đạt {0}'],
  ui_syncLifted: ['自身等级{0}，同步提升{1}级', 'Own level {0}, lifted by {1}', 'Cấp riêng {0}, đồng bộ tăng {1} cấp'],
  ui_syncNow: ['当前', 'Now', 'Hiện tại'],
  ui_syncAtTop: ['满级', 'At max level', 'Cấp tối đa'],
});
