import { texts } from './texts';

/** The bag, and what one can do with an item. */
export const bag = texts({
  // The bag
  // The tabs
  '3_10001': ['装 备', 'Equipment', 'Trang bị'],
  '3_10002': ['道 具', 'Materials', 'Vật phẩm'],
  '3_10003': ['碎 片', 'Fragments', 'Mảnh'],
  '3_10004': ['配 件', 'Parts', 'Phụ kiện'],
  '3_10007': ['芯 片', 'Chips', 'Chip'],
  '3_20001': ['出售获得', 'You’ll earn', 'Bán được'],
  '3_20002': ['可从以下物品中任选其一', 'Choose one of these', 'Chọn một trong các vật phẩm sau'],
  '3_20004': ['使 用', 'Use', 'Dùng'],
  '3_20006': ['已选物品', 'Selected', 'Đã chọn'],
  '3_20007': ['使用后获得', 'What’s inside', 'Bên trong có'],
  '3_20009': ['合成数量', 'Units', 'Số cơ giáp'],
  '3_200010': ['碎片不足', 'Not enough fragments', 'Không đủ mảnh'],
  '6_bag_10001': ['芯片合成', 'Merge chips', 'Ghép chip'],
  ui_min: ['最 小', 'Min', 'Ít nhất'],
  ui_max: ['最 大', 'Max', 'Tối đa'],
  ui_amount: ['数 量', 'Amount', 'Số lượng'],
  ui_sell: ['出 售', 'Sell', 'Bán'],
  ui_details: ['详 情', 'Details', 'Chi tiết'],
  ui_choose: ['选 择', 'Choose', 'Chọn'],
  ui_chooseFirst: ['请先选择一件物品', 'Choose one of them first', 'Hãy chọn một vật phẩm trước'],
  ui_itemCount: ['共 {0} 件', 'Items: {0}', 'Vật phẩm: {0}'],
  ui_bagEmpty: ['这里还没有物品', 'Nothing here yet', 'Chưa có gì ở đây'],
  ui_sellSeveral: ['批量出售', 'Sell several', 'Bán nhiều'],
  ui_sellTap: ['点击物品加入出售', 'Tap things to sell them', 'Chạm vật phẩm để bán'],
  ui_sellNeeded: [
    '出售 {0}，获得 {1}。以后可能还会用到，确定出售吗？',
    'Sell {0} for {1}? You may still need it.',
    'Bán {0} lấy {1}? Có thể bạn còn cần đến.',
  ],
  // What an item is, and what comes in
  // Kinds of item, by bag type
  '3_10011': ['装备', 'Equipment', 'Trang bị'],
  '3_10012': ['道具', 'Material', 'Vật phẩm'],
  '3_10013': ['碎片', 'Fragment', 'Mảnh'],
  '3_10014': ['配件', 'Part', 'Phụ kiện'],
  '3_10015': ['礼物', 'Gift', 'Quà'],
  '3_10016': ['机体', 'Unit', 'Cơ giáp'],
  '3_10017': ['芯片', 'Chip', 'Chip'],
  '3_20000': ['拥有：', 'Owned:', 'Sở hữu:'],
  '3_20005': ['获得物品', 'Rewards', 'Nhận vật phẩm'],
  '3_20008': ['获取途径', 'Where to get', 'Nơi nhận'],
  '3_200011': ['奖励预览', 'Reward preview', 'Xem phần thưởng'],
  ui_itemFrom: ['{0}，获取途径：{1}', '{0}. Get more: {1}', '{0}. Nhận từ: {1}'],
  ui_itemOnly: ['{0}', '{0}', '{0}'],
});
