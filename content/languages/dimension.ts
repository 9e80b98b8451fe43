import { texts } from './texts';

/** The dimension war: its stops, its supplies and who waits there. */
export const dimension = texts({
  plane_supply_1: ['晶核抛光蜡', 'Crystal polish', 'Sáp đánh bóng tinh hạch'],
  plane_supply_2: ['炉边热茶', 'Reactor tea', 'Trà lò phụ'],
  plane_supply_3: ['碳氢果酱', 'Hydrocarbon jam', 'Mứt hydrocarbon'],
  plane_supply_4: ['更轻的螺丝', 'Lighter screws', 'Ốc vít nhẹ hơn'],
  plane_supply_5: ['更黑的油漆', 'Blacker paint', 'Sơn đen hơn'],
  plane_supply_6: ['一团光束', 'A ball of beam', 'Cuộn chùm sáng'],
  plane_supply_7: ['更长的缰绳', 'Longer reins', 'Dây cương dài hơn'],
  plane_supply_8: ['跑鞋', 'Running shoes', 'Giày chạy bộ'],
  plane_supply_9: ['更大的锤子', 'Bigger hammers', 'Búa to hơn'],
  plane_supply_10: ['第二扇门', 'A second door', 'Cánh cửa thứ hai'],
  plane_supply_11: ['很多绷带', 'More bandages', 'Thêm băng gạc'],
});
