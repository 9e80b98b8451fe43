/*
 * Builds the names and descriptions of skills, buffs, traits and halos in Chinese, English and
 * Vietnamese. Names are written by hand; descriptions are mostly put together from the data of
 * each strike, passive or buff, so their numbers follow that data. Small builders return a Text
 * with the three languages side by side, and larger ones glue these together: effects into a
 * strike, attributes and talents into a passive. The constants near the end run all this at
 * import, so the tables and arrow functions they use have to be defined above them.
 */
import { type BuffPlan, buffId, buffs } from '../buffs';
import type { Buff, Effect, Strike, Target } from '../effects';
import { type Halo, halos, JOINERS_NOTE } from '../halos';
import type { AttrMap } from '../rows';
import { levelsOf, shipSkills, skillGroups } from '../skillIds';
import { sorted, type Talent } from '../talents';
import { traits } from '../traits';
import { attributes } from './attributes';
import { type Text, texts } from './texts';
import { units } from './units';

/**
 * The buff_ names are read back by buffName, so each Buff needs its entry here. The two halo
 * entries follow the key scheme of haloTexts, one with and one without _text.
 */
const fixed = texts({
  skill_normal: ['普通攻击', 'Basic Attack', 'Đòn Thường'],
  skill_robot_entry2: ['第2回合开始时，此后每2回合', 'Round 2, then every 2 rounds', 'Hiệp 2, sau đó mỗi 2 hiệp'],
  skill_robot_entry3: ['第2回合开始时，此后每3回合', 'Round 2, then every 3 rounds', 'Hiệp 2, sau đó mỗi 3 hiệp'],
  skill_robot_entry4: ['第2回合开始时，此后每4回合', 'Round 2, then every 4 rounds', 'Hiệp 2, sau đó mỗi 4 hiệp'],

  buff_burn: ['灼烧', 'Burn', 'Thiêu Đốt'],
  buff_stun: ['眩晕', 'Stun', 'Choáng'],
  buff_freeze: ['停机', 'Shutdown', 'Tắt Máy'],
  buff_silence: ['沉默', 'Silence', 'Câm Lặng'],
  buff_taunt: ['嘲讽', 'Taunt', 'Khiêu Khích'],
  buff_seal: ['封锁', 'Seal', 'Phong Tỏa'],
  buff_cloak: ['隐形', 'Cloak', 'Tàng Hình'],
  buff_shield: ['护盾', 'Shield', 'Lá Chắn'],
  buff_repair: ['持续修复', 'Repair', 'Sửa Chữa'],
  buff_atkUp: ['攻击提升', 'Attack Up', 'Tăng Tấn Công'],
  buff_atkDown: ['攻击降低', 'Attack Down', 'Giảm Tấn Công'],
  buff_defUp: ['装甲提升', 'Armor Up', 'Tăng Giáp'],
  buff_defDown: ['装甲降低', 'Armor Down', 'Giảm Giáp'],
  buff_speedUp: ['加速', 'Haste', 'Tăng Tốc'],
  buff_speedDown: ['减速', 'Slow', 'Làm Chậm'],
  buff_charge: ['蓄能', 'Charge', 'Tích Năng'],
  buff_screen: ['偏转幕', 'Deflector', 'Màn Lệch Đạn'],

  [`halo_${JOINERS_NOTE}`]: [
    '轻构与黑擎机体可计入其他机型',
    'Light Frame and Black Engine units count toward other camps',
    'Cơ giáp Khung Nhẹ và Hắc Động Cơ được tính vào phe khác',
  ],
  [`halo_${JOINERS_NOTE}_text`]: ['轻构与黑擎机体可计入其他机型', 'They join other camps', 'Được tính vào phe khác'],

  trait_8001: ['稳定准星', 'Steady Sight', 'Ống Ngắm Vững'],
  trait_8002: ['泄压阀', 'Relief Valve', 'Van Xả'],
  trait_8003: ['改装枪管', 'Bored Barrel', 'Nòng Doa Lại'],
  trait_8004: ['双层内衬', 'Double Lining', 'Lót Hai Lớp'],
  trait_8005: ['轻量齿轮', 'Light Gears', 'Bánh Răng Nhẹ'],
  trait_8006: ['致命瞄准', 'Lethal Aim', 'Ngắm Hiểm'],
  trait_8007: ['堡垒', 'Bulwark', 'Thành Lũy'],
  trait_8008: ['自愈电路', 'Mending Circuit', 'Mạch Tự Lành'],
  trait_8009: ['铜网', 'Copper Mesh', 'Lưới Đồng'],
  trait_8010: ['干扰天线', 'Jammer Antenna', 'Ăng-ten Gây Nhiễu'],
  trait_8011: ['备用装甲板', 'Spare Plates', 'Tấm Giáp Dự Phòng'],
  trait_8012: ['倒刺外壳', 'Barbed Shell', 'Vỏ Gai'],
  trait_8013: ['废料回收器', 'Scrap Feeder', 'Máy Nuốt Phế Liệu'],
  trait_8014: ['双联扳机', 'Twin Trigger', 'Cò Đôi'],
  trait_7001: ['初生牛犊', 'Beginner’s Nerve', 'Nghé Con Không Sợ Hổ'],
  trait_7002: ['老当益壮', 'One Last Tour', 'Gừng Càng Già Càng Cay'],
  trait_7003: ['油门到底', 'Flat Out', 'Đạp Lút Ga'],
  trait_7004: ['遵医嘱', 'Doctor’s Orders', 'Nghe Lời Bác Sĩ'],
  trait_7005: ['黑咖啡', 'Black Coffee', 'Cà Phê Đen'],
  trait_7006: ['寸步不让', 'Not One Step', 'Không Lùi Một Bước'],
  trait_7007: ['王牌直觉', 'Ace’s Instinct', 'Trực Giác Át Chủ Bài'],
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
  trait_8110: ['预读指令', 'Read-Ahead', 'Đọc Trước Lệnh'],
  trait_8111: ['弱点索引', 'Weak-Spot Index', 'Chỉ Mục Điểm Yếu'],
  trait_8112: ['频谱扫描', 'Spectrum Sweep', 'Quét Phổ'],
  trait_8113: ['致命推演', 'Lethal Forecast', 'Suy Diễn Chí Mạng'],
  trait_8114: ['应急装甲', 'Crash Plating', 'Giáp Khẩn Cấp'],
  trait_8115: ['自检循环', 'Self-Test Loop', 'Vòng Tự Kiểm'],
  trait_8116: ['回声指令', 'Echo Command', 'Lệnh Vọng'],
  trait_8117: ['黑匣重启', 'Black Box Reboot', 'Hộp Đen Khởi Động Lại'],
  trait_8118: ['能量虹吸', 'Power Siphon', 'Hút Năng Lượng'],
});

/**
 * Glues the parts together within each language, without a separator. The cast is needed because
 * map returns a string[] and not a tuple of three.
 */
const join = (...parts: Text[]): Text => [0, 1, 2].map((index) => parts.map((part) => part[index]).join('')) as Text;
const fullStop: Text = ['。', '.', '.'];
/**
 * Index 0 is Chinese, so a falsy index picks the wide comma. The builders below choose their full
 * stops by the same test.
 */
const listed = (parts: Text[]): Text =>
  [0, 1, 2].map((index) => parts.map((part) => part[index]).join(index ? ', ' : '，')) as Text;

/**
 * These phrases land in the middle of sentences, hence the lower case. The Record type makes the
 * compiler ask for a phrase as soon as Target grows.
 */
const targets: Record<Target, Text> = {
  front: ['前方一名敌人', 'the enemy in front', 'kẻ địch phía trước'],
  back: ['后排一名敌人', 'an enemy in the back', 'một kẻ địch hàng sau'],
  weakest: ['耐久最低的敌人', 'the enemy with the least HP', 'kẻ địch có độ bền thấp nhất'],
  strongest: ['攻击最高的敌人', 'the enemy with the highest attack', 'kẻ địch có tấn công cao nhất'],
  random: ['随机三名敌人', 'three random enemies', 'ba kẻ địch ngẫu nhiên'],
  row: ['一排敌人', 'a row of enemies', 'một hàng kẻ địch'],
  column: ['一列敌人', 'a column of enemies', 'một cột kẻ địch'],
  enemies: ['所有敌人', 'all enemies', 'toàn bộ kẻ địch'],
  self: ['自身', 'itself', 'bản thân'],
  weakestAlly: ['受损最重的友军', 'the most damaged ally', 'đồng đội hư hại nặng nhất'],
  team: ['全体友军', 'the whole team', 'cả đội'],
  fallen: ['一名被击毁的友军', 'a fallen ally', 'một đồng đội đã gục'],
  same: ['目标', 'the target', 'mục tiêu'],
};

const buffName = (buff: Buff): Text => fixed[`buff_${buff}`];
/** A tap on the name tells what the buff does. */
const tappableName = (buff: Buff): Text =>
  buffName(buff).map(
    (name) => `<on click="handler" param="${buffId(buff)}"><color=#4fd1e8>${name}</color></on>`,
  ) as Text;

/** What one effect does; a buff for those who were just reached goes on with the sentence before it. */
function effectText(
  { does, to, power, times, buff, chance, monster }: Effect,
  amount: number,
  nameOf = buffName,
): Text {
  // The sentences for summon, push, pull and purge have no place for this phrase, nor has a buff
  // on 'same'.
  const [cn, en, vi] = targets[to];
  // There is no default, so under strict null checks a new kind of effect fails to compile until
  // it has a sentence here. The sentences lack their full stop, which strikeText adds.
  switch (does) {
    case 'damage':
      // The amount counts per hit: 80 with 3 times reads “3 times for 80% damage each”, which
      // makes 240% in all.
      return times > 1
        ? [
            `对${cn}攻击${times}次，每次造成${amount}%伤害`,
            `Hits ${en} ${times} times for ${amount}% damage each`,
            `Đánh ${vi} ${times} lần, mỗi lần ${amount}% sát thương`,
          ]
        : [`对${cn}造成${amount}%伤害`, `Deals ${amount}% damage to ${en}`, `Gây ${amount}% sát thương lên ${vi}`];
    case 'repair':
      return [
        `为${cn}恢复相当于攻击${amount}%的耐久`,
        `Restores HP worth ${amount}% of attack to ${en}`,
        `Hồi độ bền bằng ${amount}% tấn công cho ${vi}`,
      ];
    case 'shield':
      return [
        `为${cn}附加相当于攻击${amount}%的护盾`,
        `Shields ${en} for ${amount}% of attack`,
        `Tạo lá chắn bằng ${amount}% tấn công cho ${vi}`,
      ];
    case 'plating':
      return [
        `为${cn}加装相当于攻击${amount}%的附甲`,
        `Adds plating worth ${amount}% of attack to ${en}`,
        `Gắn giáp phụ bằng ${amount}% tấn công cho ${vi}`,
      ];
    case 'summon': {
      // Each monster that a skill can summon needs a monster_ entry in units. The cast hides a
      // missing one from the compiler, and the destructuring would throw at import.
      const [nameCn, nameEn, nameVi] = units[`monster_${monster}` as keyof typeof units];
      // Takes power and not amount, so the share of a level leaves this figure alone: power 40 at
      // a share of 150 still reads 40%. The same holds for revive.
      return [
        `召唤拥有自身${power}%属性的${nameCn}`,
        `Calls a ${nameEn} with ${power}% of its own attributes`,
        `Gọi ${nameVi} với ${power}% thuộc tính của bản thân`,
      ];
    }
    case 'revive':
      return [
        `使${cn}以${power}%耐久重返战场`,
        `Brings ${en} back with ${power}% HP`,
        `Đưa ${vi} trở lại với ${power}% độ bền`,
      ];
    case 'push':
      return ['将目标推后一排', 'Pushes the target back a row', 'Đẩy mục tiêu lùi một hàng'];
    case 'pull':
      return ['将目标拉前一排', 'Pulls the target forward a row', 'Kéo mục tiêu lên một hàng'];
    case 'cleanse':
      return [`清除${cn}的负面效果`, `Removes harmful effects from ${en}`, `Xóa hiệu ứng xấu của ${vi}`];
    case 'purge':
      return ['清除目标的增益效果', 'Strips the target of helpful effects', 'Xóa hiệu ứng tốt của mục tiêu'];
    case 'buff': {
      const [nameCn, nameEn, nameVi] = nameOf(buff as Buff);
      // Chinese and Vietnamese use another verb for a buff put on all enemies than for one given
      // to other targets; the English is the same in both branches.
      if (to === 'enemies')
        return [`对${cn}附加${nameCn}`, `Applies ${nameEn} to ${en}`, `Gây hiệu ứng ${nameVi} lên ${vi}`];
      if (to !== 'same')
        return [`为${cn}附加${nameCn}`, `Applies ${nameEn} to ${en}`, `Tạo hiệu ứng ${nameVi} cho ${vi}`];
      // Returns a fragment that opens with its own comma, semicolon or space, so it only reads
      // well after the sentence of an earlier effect in the same strike. A chance of 100 is left
      // unsaid; 60 becomes “; 60% chance of Stun”.
      return chance === 100
        ? [`，并附加${nameCn}`, ` and applies ${nameEn}`, ` kèm hiệu ứng ${nameVi}`]
        : [`，${chance}%几率附加${nameCn}`, `; ${chance}% chance of ${nameEn}`, `; ${chance}% cơ hội gây ${nameVi}`];
    }
  }
}

/** "Deals 210% damage to a row of enemies; 60% chance of Armor Down." */
function strikeText({ effects }: Strike, share = 100, nameOf = buffName): Text {
  const sentences: Text = ['', '', ''];
  for (const effect of effects) {
    const goesOn = effect.does === 'buff' && effect.to === 'same';
    // Scales by the share of the level and rounds to a whole percent: power 140 at a share of 150
    // gives 210.
    const part = effectText(effect, Math.round((effect.power * share) / 100), nameOf);
    for (const index of [0, 1, 2]) {
      // The stop belongs to the sentence before, so it is added only when another sentence
      // follows. The first part has nothing before it, and a buff that goes on must not be cut off
      // from its sentence.
      const stop = goesOn || !sentences[index] ? '' : index ? '. ' : '。';
      sentences[index] += stop + part[index];
    }
  }
  return join(sentences, fullStop);
}

/**
 * These four are flat amounts. Other attributes count in hundredths of a percent, so inPercent
 * turns 1000 into 10 and 825 into 8.25.
 */
const wholeNumbers = ['hp_max', 'atk', 'def', 'speed'];
const inPercent = (amount: number) => Math.round(amount) / 100;

/** "Attack +10%, Crit rate +8%" */
function attributesText(value: AttrMap): Text {
  return listed(
    Object.entries(value).map(([name, amount]): Text => {
      // Tested with the full name, before _per is cut off: atk 50 reads “+50”, while atk_per 1000
      // reads “+10%”.
      const figure = wholeNumbers.includes(name) ? `${amount}` : `${inPercent(amount)}%`;
      // A negative amount brings its own minus; zero gets a plus.
      const signed = amount < 0 ? figure : `+${figure}`;
      // atk and atk_per share one label, as the percent sign already tells them apart. A name
      // without a label in attributes makes the next line throw.
      const label = (attributes as Record<string, Text>)[name.replace(/^(hp_max|atk|def|speed)_per$/, '$1')];
      return label.map((one) => `${one} ${signed}`) as Text;
    }),
  );
}

/**
 * The functions expect a percentage already converted by inPercent, and leave the full stop to
 * passiveText.
 */
const talentTexts: Record<Talent, (percent: number) => Text> = {
  double_hit: (percent) => [
    `普通攻击后有${percent}%几率再攻击一次`,
    `${percent}% chance to strike again after a basic attack`,
    `${percent}% cơ hội đánh thêm một lần sau đòn thường`,
  ],
  chase: (percent) => [
    `击毁敌人后有${percent}%几率追击另一名敌人`,
    `${percent}% chance to chase another enemy after destroying one`,
    `${percent}% cơ hội truy kích kẻ địch khác sau khi hạ một tên`,
  ],
  cover: (percent) => [
    `单个友军受到攻击时，替其承受${percent}%的伤害`,
    `Takes ${percent}% of the damage when a single ally is attacked`,
    `Chịu thay ${percent}% sát thương khi đòn đánh chỉ nhắm một đồng đội`,
  ],
  thorns: (percent) => [
    `反弹所受攻击伤害的${percent}%`,
    `Returns ${percent}% of the damage that attacks deal to it`,
    `Phản lại ${percent}% sát thương đòn đánh phải chịu`,
  ],
  leech: (percent) => [
    `恢复相当于所造成伤害${percent}%的耐久`,
    `Restores HP worth ${percent}% of the damage it deals`,
    `Hồi độ bền bằng ${percent}% sát thương gây ra`,
  ],
  rebirth: (percent) => [
    `每场战斗一次，被击毁后以${percent}%耐久重启`,
    `Once a fight, restarts with ${percent}% HP after being destroyed`,
    `Mỗi trận một lần, khởi động lại với ${percent}% độ bền sau khi bị hạ`,
  ],
  plating: (percent) => [
    `开战时带有相当于耐久${percent}%的附甲`,
    `Starts with plating worth ${percent}% of its HP`,
    `Vào trận có giáp phụ bằng ${percent}% độ bền`,
  ],
  mend: (percent) => [
    `受到攻击后恢复${percent}%耐久`,
    `Restores ${percent}% HP after being attacked`,
    `Hồi ${percent}% độ bền sau khi bị tấn công`,
  ],
};

/** Attributes first, then what the skill does in battle. */
function passiveText(passive: AttrMap, share = 100): Text {
  // Scaling comes before the conversion to percent, so the rounding is to a hundredth of a
  // percent: 825 at a share of 150 becomes 1238, shown as 12.38%. Talents grow with the share just
  // as attributes do.
  const scaled = Object.fromEntries(
    Object.entries(passive).map(([name, amount]) => [name, Math.round((amount * share) / 100)]),
  );
  const { value, talent } = sorted(scaled);
  const parts = Object.entries(talent).map(([name, amount]) => talentTexts[name as Talent](inPercent(amount)));
  // An empty attribute list is left out altogether, or the text would open with a stray full stop.
  const all = [...(Object.keys(value).length ? [attributesText(value)] : []), ...parts];
  const text = [0, 1, 2].map((index) => all.map((part) => part[index]).join(index ? '. ' : '。')) as Text;
  // Attributes alone stay a bare list without a full stop. With a talent the text turns into
  // sentences: atk_per 1000 and thorns 2000 give “Attack +10%. Returns 20% of the damage that
  // attacks deal to it.” An empty passive gives three empty strings.
  return parts.length ? join(text, fullStop) : text;
}

/** What a buff does, and for how long. */
function buffText({ name, turn, value }: BuffPlan): Text {
  // Whatever isn't taken out by name here counts as an attribute. A new special key has to join
  // this list, or attributesText will look for its label and fail.
  const { dot, hot, stop, silence, taunt, seal, cloak, ...changes } = value;
  const deeds: Text[] = [];
  if (dot)
    deeds.push([
      `每次行动前受到相当于施放者攻击${inPercent(dot)}%的伤害`,
      `Before each of its turns takes damage worth ${inPercent(dot)}% of the caster’s attack`,
      `Trước mỗi lượt chịu sát thương bằng ${inPercent(dot)}% tấn công của kẻ gây ra`,
    ]);
  if (hot)
    deeds.push([
      `每次行动前恢复相当于施放者攻击${inPercent(hot)}%的耐久`,
      `Before each of its turns restores HP worth ${inPercent(hot)}% of the caster’s attack`,
      `Trước mỗi lượt hồi độ bền bằng ${inPercent(hot)}% tấn công của bên thi triển`,
    ]);
  // A shield is recognized by the name of the buff, not by a key in its value.
  if (name === 'shield') deeds.push(['先于耐久承受伤害', 'Takes damage before HP does', 'Chịu sát thương thay độ bền']);
  if (silence) deeds.push(['只能普通攻击', 'Can only use basic attacks', 'Chỉ dùng được đòn thường']);
  if (taunt)
    deeds.push(['敌人的单体攻击以其为目标', 'Draws all attacks on a single unit', 'Thu hút mọi đòn đánh đơn mục tiêu']);
  if (seal) deeds.push(['无法恢复耐久', 'Can’t regain HP', 'Không thể hồi độ bền']);
  if (cloak)
    deeds.push([
      '不会成为单体攻击的目标',
      'Can’t be picked by attacks on a single unit',
      'Không bị đòn đánh đơn mục tiêu nhắm tới',
    ]);
  if (Object.keys(changes).length) deeds.push(attributesText(changes));
  // A buff that stops its bearer speaks of the missed turn in place of a number of rounds. This
  // part comes last and is always there, so a buff without any deeds still gets a sentence.
  const time: Text = stop
    ? ['无法行动，错过下一次行动', 'Can’t act and misses its next turn', 'Không thể hành động, mất lượt kế tiếp']
    : [`持续${turn}回合`, `Lasts ${turn} rounds`, `Kéo dài ${turn} hiệp`];
  const text = [0, 1, 2].map((index) => [...deeds, time].map((part) => part[index]).join(index ? '. ' : '。')) as Text;
  return join(text, fullStop);
}

/**
 * The index is the number itself, so lineups can ask for at most six units of a camp; seven would
 * find nothing and throw. Lower case, because lineupText raises the first letter of the finished
 * line.
 */
const counts: Text[] = [
  ['零', 'no', 'không'],
  ['一', 'one', 'một'],
  ['两', 'two', 'hai'],
  ['三', 'three', 'ba'],
  ['四', 'four', 'bốn'],
  ['五', 'five', 'năm'],
  ['六', 'six', 'sáu'],
];

/** "Three units of one camp", "Three Crystal Core and three Beam Net units". */
function lineupText({ ways: [way, ...others] }: Halo): Text {
  // Any halo with more than one way gets this one sentence, whatever its ways contain. A different
  // kind of halo with several ways would need words of its own.
  if (others.length) return ['三种机型各两台', 'Two units each of three camps', 'Ba phe, mỗi phe hai cơ giáp'];
  const parts = way.map(([camp, count]): Text => {
    const [cn, en, vi] = counts[count];
    // A camp of 0 stands for any camp, as long as the units share it.
    if (!camp) return [`${cn}台同机型的机体`, `${en} units of one camp`, `${vi} cơ giáp cùng phe`];
    const [campCn, campEn, campVi] = units[`camp_${camp}` as keyof typeof units];
    // English names the units once, after the last camp: with two camps the first part drops the
    // word, as in “Three Crystal Core and three Beam Net units”.
    const unitsOf = way.length > 1 && way[0][0] === camp ? '' : ' units';
    return [`${cn}台${campCn}机体`, `${en} ${campEn}${unitsOf}`, `${vi} cơ giáp ${campVi}`];
  });
  const joined: Text = [0, 1, 2].map((index) =>
    parts.map((part) => part[index]).join(['与', ' and ', ' và '][index]),
  ) as Text;
  return joined.map((text) => text[0].toUpperCase() + text.slice(1)) as Text;
}

/**
 * Each halo gets two entries: the lineup with its bonus, and under _text the bonus alone.
 */
const haloTexts = halos.flatMap((halo): [string, Text][] => [
  [`halo_${halo.id}`, join(lineupText(halo), ['：', ': ', ': '], attributesText(halo.value))],
  [`halo_${halo.id}_text`, attributesText(halo.value)],
]);

const described = skillGroups.flatMap((group) => {
  const { id, kind, strike, value } = group;
  // An empty array makes flatMap drop the group. Ship skills get their texts from shipTexts, which
  // adds the price.
  if (kind === 'chase' || kind === 'ship') return [];
  // Level 1 has the plain key skill_ID_text, higher levels end in _lev2 and so on. Only robots get
  // buff names that can be tapped. A group with neither strike nor value ends up with empty texts.
  return levelsOf(group).map(({ lev, share }): [string, Text] => [
    lev === 1 ? `skill_${id}_text` : `skill_${id}_lev${lev}`,
    strike ? strikeText(strike, share, kind === 'robot' ? tappableName : buffName) : passiveText(value ?? {}, share),
  ]);
});
/**
 * The price follows a finished sentence, so English and Vietnamese begin it with a space and
 * Chinese doesn't.
 */
const shipTexts = shipSkills.map(({ id, energy, strike }): [string, Text] => {
  const price: Text = [
    `消耗${energy}能量，冷却${strike.cd}回合。`,
    ` ${energy} energy, cooldown ${strike.cd} rounds.`,
    ` ${energy} năng lượng, hồi chiêu ${strike.cd} hiệp.`,
  ];
  return [`ship_skill_${id}_text`, join(strikeText(strike), price)];
});
const buffTexts = buffs.map((buff): [string, Text] => [`buff_${buff.name}_text`, buffText(buff)]);
const traitTexts = traits.map(({ id, value }): [string, Text] => [`trait_${id}_text`, passiveText(value)]);

/** Names of effects, and descriptions of all skills, made from what the skills do. */
export const skills: Record<string, Text> = {
  ...fixed,
  ...Object.fromEntries([...described, ...shipTexts, ...buffTexts, ...traitTexts, ...haloTexts]),
};
