import type { Buff, Strike, Target } from '../cast';
import { skillGroups, skillLevels } from '../skillIds';
import { type Trait, traits } from '../traits';
import { attributes } from './attributes';
import { type Text, texts } from './texts';

const fixed = texts({
  skill_normal: ['普通攻击', 'Basic Attack', 'Đòn Thường'],
  skill_robot_entry: [
    '入场后每隔几回合发动一次',
    'Acts every few rounds after entering',
    'Vào trận xong, cứ vài hiệp lại hành động một lần',
  ],

  buff_burn: ['灼烧', 'Burn', 'Thiêu Đốt'],
  buff_burn_text: ['每回合受到伤害', 'Takes damage every round', 'Chịu sát thương mỗi hiệp'],
  buff_stun: ['眩晕', 'Stun', 'Choáng'],
  buff_stun_text: ['无法行动', 'Can’t act', 'Không thể hành động'],
  buff_silence: ['沉默', 'Silence', 'Câm Lặng'],
  buff_silence_text: ['只能普通攻击', 'Can only use basic attacks', 'Chỉ dùng được đòn thường'],
  buff_taunt: ['嘲讽', 'Taunt', 'Khiêu Khích'],
  buff_taunt_text: ['敌人优先攻击该机体', 'Enemies attack this unit first', 'Kẻ địch ưu tiên tấn công cơ giáp này'],
  buff_shield: ['护盾', 'Shield', 'Lá Chắn'],
  buff_shield_text: ['先于耐久承受伤害', 'Takes damage before HP does', 'Chịu sát thương thay độ bền'],
  buff_repair: ['持续维修', 'Repair', 'Sửa Chữa'],
  buff_repair_text: ['每回合恢复耐久', 'Restores HP every round', 'Hồi độ bền mỗi hiệp'],
  buff_atkUp: ['攻击提升', 'Attack Up', 'Tăng Tấn Công'],
  buff_atkUp_text: ['攻击提高20%', 'Attack +20%', 'Tấn công +20%'],
  buff_atkDown: ['攻击降低', 'Attack Down', 'Giảm Tấn Công'],
  buff_atkDown_text: ['攻击降低20%', 'Attack −20%', 'Tấn công −20%'],
  buff_defUp: ['装甲提升', 'Armor Up', 'Tăng Giáp'],
  buff_defUp_text: ['装甲提高30%', 'Armor +30%', 'Giáp +30%'],
  buff_defDown: ['装甲降低', 'Armor Down', 'Giảm Giáp'],
  buff_defDown_text: ['装甲降低30%', 'Armor −30%', 'Giáp −30%'],
  buff_speedUp: ['加速', 'Haste', 'Tăng Tốc'],
  buff_speedUp_text: ['速度提高15%', 'Speed +15%', 'Tốc độ +15%'],
  buff_speedDown: ['减速', 'Slow', 'Làm Chậm'],
  buff_speedDown_text: ['速度降低20%', 'Speed −20%', 'Tốc độ −20%'],

  trait_8001: ['稳定准星', 'Steady Sight', 'Ống Ngắm Vững'],
  trait_8002: ['泄压阀', 'Relief Valve', 'Van Xả'],
  trait_8003: ['改装枪管', 'Bored Barrel', 'Nòng Doa Lại'],
  trait_8004: ['双层内衬', 'Double Lining', 'Lót Hai Lớp'],
  trait_8005: ['轻量齿轮', 'Light Gears', 'Bánh Răng Nhẹ'],
  trait_8006: ['致命瞄准', 'Lethal Aim', 'Ngắm Hiểm'],
  trait_8007: ['堡垒', 'Bulwark', 'Thành Lũy'],
  trait_8008: ['自愈电路', 'Mending Circuit', 'Mạch Tự Lành'],
  trait_7001: ['初生牛犊', 'Beginner’s Nerve', 'Nghé Con Không Sợ Hổ'],
  trait_7002: ['老当益壮', 'One Last Tour', 'Gừng Càng Già Càng Cay'],
  trait_7003: ['油门到底', 'Flat Out', 'Đạp Lút Ga'],
  trait_7004: ['遵医嘱', 'Doctor’s Orders', 'Nghe Lời Bác Sĩ'],
  trait_7005: ['黑咖啡', 'Black Coffee', 'Cà Phê Đen'],
  trait_7006: ['寸步不让', 'Not One Step', 'Không Lùi Một Bước'],
  trait_7007: ['王牌直觉', 'Ace’s Instinct', 'Trực Giác Át Chủ'],
  trait_7008: ['反应堆之歌', 'Reactor Song', 'Bài Ca Lò Phản Ứng'],
  trait_8101: ['超频', 'Overclock', 'Ép Xung'],
  trait_8102: ['冗余备份', 'Redundancy', 'Dự Phòng'],
  trait_8103: ['硬化外壳', 'Hardened Casing', 'Vỏ Tôi Cứng'],
  trait_8104: ['弹道演算', 'Ballistics', 'Tính Đường Đạn'],
  trait_8105: ['光束校准', 'Beam Tuning', 'Chỉnh Chùm Tia'],
  trait_8106: ['预判格挡', 'Anticipation', 'Đón Đòn'],
  trait_8107: ['战术大师', 'Grand Tactician', 'Bậc Thầy Chiến Thuật'],
  trait_8108: ['幽灵程序', 'Ghost Routine', 'Trình Bóng Ma'],
  trait_8109: ['真理模块', 'Truth Module', 'Mô-đun Chân Lý'],
});

const targets: Record<Target, Text> = {
  front: ['前方一名敌人', 'the enemy in front', 'kẻ địch phía trước'],
  weakest: ['耐久最低的敌人', 'the weakest enemy', 'kẻ địch yếu nhất'],
  random: ['随机三名敌人', 'three random enemies', 'ba kẻ địch ngẫu nhiên'],
  row: ['一排敌人', 'a row of enemies', 'một hàng kẻ địch'],
  column: ['一列敌人', 'a column of enemies', 'một cột kẻ địch'],
  enemies: ['所有敌人', 'all enemies', 'toàn bộ kẻ địch'],
  self: ['自身', 'itself', 'bản thân'],
  weakestAlly: ['耐久最低的友军', 'the weakest ally', 'đồng đội yếu nhất'],
  team: ['全体友军', 'the whole team', 'cả đội'],
};

const buffName = (buff: Buff): Text => fixed[`buff_${buff}`];
const join = (...parts: Text[]): Text => [0, 1, 2].map((index) => parts.map((part) => part[index]).join('')) as Text;

/** "Deals 210% damage to a row of enemies; 60% chance of Armor Down." */
function strikeText({ target, power, buff }: Strike, share: number): Text {
  const amount = Math.round((power * share) / 100);
  const [cn, en, vi] = targets[target];
  const helps = target === 'self' || target === 'weakestAlly' || target === 'team';
  const main: Text = helps
    ? [
        `为${cn}恢复攻击${amount}%的耐久`,
        `Restores HP worth ${amount}% of attack to ${en}`,
        `Hồi độ bền bằng ${amount}% tấn công cho ${vi}`,
      ]
    : [`对${cn}造成${amount}%伤害`, `Deals ${amount}% damage to ${en}`, `Gây ${amount}% sát thương lên ${vi}`];
  if (!buff) return join(main, ['。', '.', '.']);
  const [name, chance] = buff;
  const [buffCn, buffEn, buffVi] = buffName(name);
  return join(
    main,
    chance === 100
      ? [`，并附加${buffCn}。`, ` and applies ${buffEn}.`, ` kèm hiệu ứng ${buffVi}.`]
      : [`，${chance}%几率附加${buffCn}。`, `; ${chance}% chance of ${buffEn}.`, `; ${chance}% cơ hội gây ${buffVi}.`],
  );
}

const wholeNumbers = ['hp_max', 'atk', 'def', 'speed'];

/** "Attack +10%, crit rate +8%" */
function attributesText(value: Trait['value'], share = 100): Text {
  const parts = Object.entries(value).map(([name, amount]): Text => {
    const scaled = Math.round((amount * share) / 100);
    const figure = wholeNumbers.includes(name) ? `+${scaled}` : `+${scaled / 100}%`;
    const label = (attributes as Record<string, Text>)[name.replace(/^(hp_max|atk|def|speed)_per$/, '$1')];
    return label.map((one) => `${one} ${figure}`) as Text;
  });
  return [0, 1, 2].map((index) => parts.map((part) => part[index]).join(index ? ', ' : '，')) as Text;
}

const described = skillGroups.flatMap(({ id, strike, value }) =>
  skillLevels.map(({ lev, share }): [string, Text] => [
    lev === 1 ? `skill_${id}_text` : `skill_${id}_lev${lev}`,
    strike ? strikeText(strike, share) : attributesText(value ?? {}, share),
  ]),
);

const traitTexts = traits.map(({ id, value }): [string, Text] => [`trait_${id}_text`, attributesText(value)]);

/** Names of effects, and descriptions of all skills, made from what the skills do. */
export const skills: Record<string, Text> = { ...fixed, ...Object.fromEntries([...described, ...traitTexts]) };
