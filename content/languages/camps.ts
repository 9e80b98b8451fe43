import { texts } from './texts';

/** Camps, their renown, the shops that take items, the space-time gauge. */
export const camps = texts({
  renown_tier_0: ['冷淡', 'Cold', 'Lạnh nhạt'],
  renown_tier_1: ['中立', 'Neutral', 'Trung lập'],
  renown_tier_2: ['尊敬', 'Respected', 'Tôn trọng'],
  renown_tier_3: ['崇敬', 'Revered', 'Kính phục'],
  renown_add: ['增进声望', 'Raise renown', 'Tăng danh vọng'],
  renown_price: ['需要：', 'You bring:', 'Mang theo:'],
  shop_afterPrologue: [
    '序章结束后开张。店主还在找钥匙。',
    'Opens after the prologue. The owner is still looking for the key.',
    'Mở cửa sau phần mở đầu. Chủ tiệm còn đang tìm chìa khóa.',
  ],
  shop_buy: ['购买', 'Buy', 'Mua'],
  // Their screens
  '1_reversi_10042': ['当前声望：', 'Renown now:', 'Danh vọng hiện tại:'],
  '1_reversi_10043': ['{0}声望 +{1}', '{0} renown +{1}', 'Danh vọng {0} +{1}'],
  // The gauge
  '1_reversi_10044': [
    '时空波动达到{0}时，下述事件会被替 换，声望的获取速度会大大降低',
    'When the flux reaches {0}, the events below are replaced and renown comes in much more slowly',
    'Khi dao động đạt {0}, các sự kiện dưới đây sẽ bị thay thế và danh vọng tăng chậm đi nhiều',
  ],
  '1_reversi_10045': ['危险', 'Danger', 'Nguy hiểm'],
  '1_reversi_10046': ['稳定', 'Stable', 'Ổn định'],
  '1_reversi_10047': ['时空稳定，无需修复', 'All stable, nothing to repair', 'Thời không ổn định, không cần sửa'],
  '1_reversi_event_100003': ['战争前线', 'War front', 'Tiền tuyến'],
  '1_reversi_event_100006': ['时空中枢', 'Chrono hub', 'Trung tâm thời không'],
  '1_reversi_event_100007': ['次元镜像', 'Mirror battle', 'Ảnh gương thứ nguyên'],
  '1_user_100003': ['修复成功', 'Repaired', 'Sửa chữa thành công'],
  // Their names, and who beats whom
  '2_10103': ['亚炉', 'Sub-Reactor', 'Lò Phụ'],
  '2_10104': ['碳氢', 'Hydrocarbon', 'Hydrocarbon'],
  '2_10105': ['晶核', 'Crystal Core', 'Tinh Hạch'],
  '2_10106': ['束网', 'Beam Net', 'Lưới Quang'],
  '2_10107': ['轻构', 'Light Frame', 'Khung Nhẹ'],
  '2_10108': ['黑擎', 'Black Engine', 'Hắc Động Cơ'],
  '3_nodeRestraint1': ['机型克制', 'Camp advantage', 'Khắc chế phe'],
  '3_nodeRestraint2': [
    '晶核克制亚炉，亚炉克制碳氢，碳氢克制束网，束网克制晶核。克制对方时伤害提升。',
    'Crystal Core beats Sub-Reactor, Sub-Reactor beats Hydrocarbon, Hydrocarbon beats Beam Net and Beam Net beats Crystal Core. The stronger side deals more damage.',
    'Tinh Hạch khắc Lò Phụ, Lò Phụ khắc Hydrocarbon, Hydrocarbon khắc Lưới Quang, Lưới Quang khắc Tinh Hạch. Bên khắc chế gây thêm sát thương.',
  ],
  '3_nodeRestraint3': ['特殊机型', 'Special camps', 'Phe đặc biệt'],
  '3_nodeRestraint4': [
    '轻构与黑擎互相克制。',
    'Light Frame and Black Engine beat each other.',
    'Khung Nhẹ và Hắc Động Cơ khắc chế lẫn nhau.',
  ],
  '4_wish15': ['亚炉', 'Sub-Reactor', 'Lò Phụ'],
  '4_wish16': ['碳氢', 'Hydrocarbon', 'Hydrocarbon'],
  '4_wish17': ['晶核', 'Crystal Core', 'Tinh Hạch'],
  '4_wish18': ['束网', 'Beam Net', 'Lưới Quang'],
  '4_wish19': ['轻构', 'Light Frame', 'Khung Nhẹ'],
  '4_wish20': ['黑擎', 'Black Engine', 'Hắc Động Cơ'],
});
