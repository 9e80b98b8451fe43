/** What captains call their guilds, and what they write to recruit members: each guild speaks the language of its name. */
export const guildNames = {
  en: [
    ...['NightShift', 'LooseBolts', 'FifthGear', 'TeaAtFour', 'FarLanterns', 'RustAndRoses'],
    ...['IronChoir', 'DryDock', 'PaperTigers', 'SlowComets', 'SpareParts', 'PlanB'],
    ...['NorthPier', 'QuietEngines', 'LostLuggage', 'RedAlert', 'SundayCrew', 'LastOrders'],
  ],
  cn: ['夜班车队', '松动的螺丝', '备用方案', '远方灯火', '星期天船员', '慢彗星俱乐部'],
};

/** Short enough for one line of the list. */
export const recruitLines = {
  en: [
    'No meetings. We tried one once.',
    'Tea at four, sorties at five.',
    'We lose politely and win by accident.',
    'Bring your own wrench.',
    'Good company, average aim.',
    'Late is fine. Missing is not.',
    'Three rules. Nobody recalls the third.',
    'Seats free. Some have cushions.',
    'Somebody has to hold the ladder.',
    'Beginners welcome. So are snacks.',
    'Broken? We fix it in the morning.',
    'The best guild was full. Try us.',
    'Quiet chat, loud engines.',
    'Donate daily, complain weekly.',
    'Our boss hits back. Come anyway.',
    'You had us at "spare fuel".',
  ],
  cn: [
    '不开会。开过一次，够了。',
    '四点喝茶，五点出击。',
    '输得体面，赢得意外。',
    '扳手请自备。',
    '人都很好，准头一般。',
    '可以迟到，不可以失踪。',
    '规矩三条，第三条没人记得。',
    '还有空位，部分带靠垫。',
    '总得有人扶着梯子。',
    '欢迎新人，也欢迎零食。',
    '坏了？明早再修。',
    '最强的议会满员了，来我们这儿吧。',
    '聊天安静，引擎很吵。',
    '每日捐献，每周抱怨。',
  ],
};
