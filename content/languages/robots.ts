/*
 * Provides the words for the backup robots and their factory, in the order Chinese, English,
 * Vietnamese. Most of them are written by hand; the milestone lines are worked out at import from
 * the cast, one for each quality that occurs there, and merged with the rest into one flat record.
 * Since the cast is read as soon as this module loads, it has to be ready by then: an import cycle
 * from the cast back to here could break the start.
 */
import { uniq } from 'es-toolkit';
import { robots as cast, milestoneAttack } from '../cast';
import { type Text, texts } from './texts';

/**
 * Robots of one quality share a milestone text, so uniq reduces the list of qualities first: 3, 4,
 * 4, 5 becomes 3, 4, 5 and gives three entries. The key is made from the quality alone, and a
 * robot with a new quality gets its line without any change here.
 */
const milestones = uniq(cast.map(({ quality }) => quality)).map((quality): [string, Text] => {
  // The figure is asked for once and put into all three languages, so they can't disagree. If
  // milestoneAttack(4) were 500, the entry robot_milestone4 would read “Extra attack +500”. The
  // number is inserted as it comes, without rounding.
  const attack = milestoneAttack(quality);
  return [`robot_milestone${quality}`, [`额外攻击+${attack}`, `Extra attack +${attack}`, `Tấn công thêm +${attack}`]];
});

/** Backup robots and their factory. */
export const robots: Record<string, Text> = {
  ...Object.fromEntries(milestones),
  ...texts({
    ui_robotLevel: ['强化{0}级', 'Level {0}', 'Cấp {0}'],
    ui_robotStar: ['{0}星', 'Stars: {0}', '{0} sao'],
    ui_robotExp: ['工业经验', 'Industry EXP', 'KN công nghiệp'],
    ui_robotGain: ['攻击+{0}', 'Attack +{0}', 'Tấn công +{0}'],
    // Their factory
    '4_reinforce1': ['工业等级', 'Industry level', 'Cấp công nghiệp'],
    '4_reinforce2': ['战斗力', 'Power', 'Lực chiến'],
    '4_reinforce3': ['强化{0}级', '+{0}', '+{0}'],
    '4_reinforce4': ['攻击', 'Attack', 'Tấn công'],
    '4_reinforce5': ['冷却', 'Cooldown', 'Hồi chiêu'],
    '4_reinforce6': ['进场时机', 'Arrives', 'Thời điểm vào trận'],
    '4_reinforce7': ['进场效果', 'On arrival', 'Hiệu quả vào trận'],
    '4_reinforce8': ['合成工厂', 'Factory', 'Nhà máy'],
    '4_reinforce9': ['增援机体', 'Backup robots', 'Robot chi viện'],
    '4_reinforce10': [
      '全体增援机体攻击 +{0}%，下一级 +{1}%',
      'All backup attack +{0}%, next level +{1}%',
      'Tấn công robot chi viện +{0}%, cấp tiếp +{1}%',
    ],
    '4_reinforce11': ['全体增援机体攻击 +{0}%', 'All backup attack +{0}%', 'Tấn công robot chi viện +{0}%'],
    '4_reinforce12': ['{0}回合', '{0} rounds', '{0} hiệp'],
    '4_reinforce13': ['制造消耗', 'Build cost', 'Chi phí chế tạo'],
    '4_reinforce14': ['制造', 'Build', 'Chế tạo'],
    '4_reinforce15': ['强 化', 'Enhance', 'Cường hóa'],
    '4_reinforce16': ['增援升星', 'Star up', 'Tăng sao chi viện'],
    '4_reinforce17': ['升星消耗', 'Cost', 'Chi phí tăng sao'],
    '4_reinforce18': ['升 星', 'Star up', 'Tăng sao'],
    '4_reinforce19': ['升星成功', 'Star up', 'Tăng sao thành công'],
    '4_reinforce20': ['已达最高等级', 'Already at max level', 'Đã đạt cấp tối đa'],
    '4_reinforce21': ['已达最高星级', 'Already at max stars', 'Đã đạt sao tối đa'],
    '4_reinforce22': ['工业等级不足', 'Your industry level is too low', 'Cấp công nghiệp không đủ'],
    '4_reinforce23': ['工业等级提升', 'Industry level up', 'Tăng cấp công nghiệp'],
    '4_reinforce24': ['全体增援机体攻击：', 'All backup attack:', 'Tấn công mọi robot chi viện:'],
    '4_reinforce25': ['你现在可以制造新的增援机体：', 'You can now build:', 'Có thể chế tạo robot mới:'],
    '4_reinforce26': ['增援强化', 'Enhance', 'Cường hóa chi viện'],
    '4_reinforce27': ['增援冷却：{0} 回合', 'Cooldown: {0} rounds', 'Hồi chi viện: {0} hiệp'],
    '4_reinforce28': ['强化等级', 'Enhancement', 'Cấp cường hóa'],
    '4_reinforce29': ['攻击加成', 'Attack bonus', 'Tăng tấn công'],
    '4_reinforce30': ['当前星级最高可升至{0}级', 'Level cap at these stars: {0}', 'Cấp tối đa ở sao hiện tại: {0}'],
    '4_reinforce31': ['效果加成', 'Effect bonus', 'Tăng hiệu quả'],
    '4_reinforce32': ['强化消耗', 'Cost', 'Chi phí cường hóa'],
    '4_reinforce33': ['强化', 'Enhance', 'Cường hóa'],
    '4_reinforce34': ['强化成功', 'Enhanced', 'Cường hóa thành công'],
    '4_reinforce35': [
      '已达当前星级的等级上限，请先升星',
      'Level cap reached. Raise the stars first',
      'Đã đạt giới hạn cấp, hãy tăng sao trước',
    ],
    '4_reinforce36': ['合成工厂', 'Factory', 'Nhà máy'],
    '4_reinforce37': ['合 成', 'Merge', 'Ghép'],
    '4_reinforce48': ['MAX', 'MAX', 'MAX'],
    '4_reinforce49': ['工业等级达到{0}级解锁', 'Unlocks at industry level {0}', 'Mở khi công nghiệp đạt cấp {0}'],
    '7_reinforce1': ['请输入合成数量', 'Enter an amount', 'Hãy nhập số lượng'],
    '7_reinforce2': ['制造成功', 'Build complete', 'Chế tạo thành công'],
    '7_reinforce3': ['获取材料', 'Get materials', 'Nhận nguyên liệu'],
  }),
};
