import { texts } from './texts';

/** What the loading screen tells. */
export const tips = texts({
  tip_1: [
    '克制机型能造成更多伤害。',
    'Some camps hit others harder. Check before you sortie.',
    'Khắc phe sẽ gây nhiều sát thương hơn.',
  ],
  tip_2: [
    '前排挨打，后排输出。反过来也行，就是短一点。',
    'Shields in front, guns behind. The other way around works too, briefly.',
    'Hàng trước đỡ đòn, hàng sau gây sát thương. Ngược lại cũng được, chỉ là nhanh thua.',
  ],
  tip_3: ['车间在你睡觉时也在干活。', 'The workshop works while you sleep.', 'Xưởng vẫn làm việc khi bạn ngủ.'],
  tip_4: ['按住按钮可以连续升级。', 'Hold the button to level up faster.', 'Giữ nút để nâng cấp liên tục.'],
  tip_5: [
    '同机型越多，光环越强。',
    'The more units of one camp, the stronger the halo.',
    'Càng nhiều cơ giáp cùng phe, hào quang càng mạnh.',
  ],
  tip_6: [
    '碎片够了就去组装，它们不会自己站起来。',
    'Enough fragments? Assemble them. They won’t stand up by themselves.',
    'Đủ mảnh thì ráp đi, chúng không tự đứng dậy đâu.',
  ],
  tip_7: ['速度决定谁先出手。', 'Speed decides who acts first.', 'Tốc độ quyết định ai ra đòn trước.'],
  tip_8: [
    '打不过首领？先打随从。',
    'Can’t beat the boss? Start with the escort.',
    'Không hạ được thủ lĩnh? Xử tùy tùng trước.',
  ],
  tip_9: [
    '装备可以重铸，人生不行。',
    'Equipment can be recast. Not much else can.',
    'Trang bị có thể đúc lại, đời người thì không.',
  ],
  tip_10: [
    '派遣里藏着机师的推荐信。',
    'Missions bring letters of recommendation for pilots.',
    'Phái cử có thể mang về thư giới thiệu phi công.',
  ],
  tip_11: ['芯片五合一必定成功。', 'Five chips always merge.', 'Ghép năm chip chắc chắn thành công.'],
  tip_12: [
    '机师不上机也会强化全队。',
    'Pilots help the whole roster, even on their day off.',
    'Phi công không lên máy vẫn cường hóa cả đội.',
  ],
  tip_13: ['每个首领都有怕的机型。', 'Every boss is afraid of some camp.', 'Thủ lĩnh nào cũng sợ một phe.'],
  tip_14: ['请勿在机库内投喂机体。', 'Please do not feed the units.', 'Xin đừng cho cơ giáp ăn trong nhà chứa.'],
  tip_15: [
    '机体最强的技能要睡到第3回合才起床。',
    'A unit’s strongest skill sleeps in until round 3.',
    'Kỹ năng mạnh nhất của cơ giáp ngủ nướng tới hiệp 3.',
  ],
});
