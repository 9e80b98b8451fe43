import { texts } from './texts';

/** Camps, the shops that take items, the space-time gauge. */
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
});
