import { texts } from './texts';

/** Rules and notes whose keys carry no table number. */
export const help = texts({
  // Build and wish pool
  summon_help_title: ['玩法说明', 'How it works', 'Cách chơi'],
  summon_help_1_desc: [
    '1. 高级建造可获得3-5星机体。\n2. 累计达到标示次数时，必得一台5星机体，获得后重新计算。\n3. 设置3台心愿机体后，5星结果更可能是它们。\n4. 设置3台心愿机体后，每次高级建造积累1点祝福值，祝福值满后下次必得祝福机体。\n5. 前14个登录日内，获得任意一台心愿机体，祝福值都会重新计算。',
    '1. Advanced builds yield units of 3 to 5 stars.\n2. A 5-star unit is guaranteed within the number of builds shown. The count starts over once you get it.\n3. With three wished units set, 5-star results favor them.\n4. With them set, every advanced build also adds 1 blessing point. When the blessing is full, the next build gives your blessing unit.\n5. In your first 14 login days, getting any wished unit resets the blessing points.',
    '1. Chế tạo cao cấp ra cơ giáp 3-5 sao.\n2. Chắc chắn nhận cơ giáp 5 sao trong số lần hiển thị, sau đó tính lại.\n3. Khi đặt đủ 3 mong muốn, kết quả 5 sao ưu tiên chúng.\n4. Khi đó, mỗi lần chế tạo cao cấp cũng tăng 1 điểm chúc phúc. Khi đầy, lần sau chắc chắn nhận cơ giáp chúc phúc.\n5. Trong 14 ngày đăng nhập đầu, nhận bất kỳ cơ giáp mong muốn nào cũng đặt lại điểm chúc phúc.',
  ],
  summon_help_3_desc: [
    '1. 机型建造只会获得当前机型的机体。\n2. 点击机型图标可切换卡池。\n3. 机型商店以裂痕碎晶出售机型建造令。',
    '1. A camp build only yields units of the chosen camp.\n2. Tap a camp to switch pools.\n3. The camp shop sells camp build orders for rift shards.',
    '1. Chế tạo theo phe chỉ ra cơ giáp của phe đã chọn.\n2. Chạm vào phe để đổi bể.\n3. Cửa hàng phe bán lệnh chế tạo theo phe bằng mảnh vết nứt.',
  ],
  summon_help_4_desc: [
    '1. 活动期间，限定机体的建造概率提升。\n2. 30次建造内必得一台5星机体。\n3. 累计建造次数可领取建造奖励。',
    '1. The featured unit’s rate is up during the event.\n2. A 5-star unit is guaranteed within 30 builds.\n3. Builds add up to extra rewards.',
    '1. Trong sự kiện, tỷ lệ cơ giáp giới hạn tăng.\n2. Chắc chắn nhận cơ giáp 5 sao trong 30 lần.\n3. Số lần chế tạo tích lũy đổi phần thưởng.',
  ],
  summon_help_7_desc: [
    '1. 先选择一台心愿机体，再开始建造。\n2. 达到所示次数时，必得所选机体。\n3. 更换机体不会清空已累计的次数。',
    '1. Choose the unit you wish for, then build.\n2. It’s guaranteed at the number of builds shown.\n3. Switching units keeps your count.',
    '1. Chọn cơ giáp mong muốn rồi chế tạo.\n2. Chắc chắn nhận khi đủ số lần hiển thị.\n3. Đổi cơ giáp không mất số lần đã tích lũy.',
  ],
  summon_ui_text_2: [
    '再进行{0}次高级建造后开启心愿功能',
    'Advanced builds until wishes open: {0}',
    'Thêm {0} lần chế tạo cao cấp để mở mong muốn',
  ],
  summon_bless_remain: ['剩余祝福次数：{0}', 'Blessings left: {0}', 'Lượt chúc phúc còn: {0}'],
  wishpool_help_title: ['玩法说明', 'How to play', 'Cách chơi'],
  wishpool_rate_title: ['概率公示', 'Rates', 'Tỷ lệ'],
  wishpool_help_1_desc: [
    '1. 每次勘探都会提升线索进度。\n2. 线索进度满后，下次勘探必得所选目标，最多需要150次。\n3. 提前获得目标时，线索进度清零。',
    '1. Every survey adds to the clue progress.\n2. When it’s full, the next survey finds your target, in 150 surveys at most.\n3. Finding the target early clears the progress.',
    '1. Mỗi lần thăm dò tăng tiến độ manh mối.\n2. Khi đầy, lần sau chắc chắn nhận mục tiêu, tối đa 150 lần.\n3. Nhận mục tiêu sớm sẽ xóa tiến độ.',
  ],
  wishpool_help_2_desc: [
    '1. 先选择一台机体作为秘境目标。\n2. 每次勘探都会提升线索进度，进度满后下次必得目标。\n3. 不同机体所需的线索进度不同。',
    '1. Choose a unit as your secret target.\n2. Every survey adds clue progress. When it’s full, the next one finds the target.\n3. Some units take more clues than others.',
    '1. Chọn một cơ giáp làm mục tiêu bí cảnh.\n2. Mỗi lần thăm dò tăng manh mối, khi đầy lần sau chắc chắn nhận mục tiêu.\n3. Mỗi cơ giáp cần lượng manh mối khác nhau.',
  ],
  massproduce_initial_tips: [
    '需要拥有两台6星及以上的同型机体',
    'You need two units of this type with 6 stars or more',
    'Cần có hai cơ giáp cùng loại từ 6 sao trở lên',
  ],
  massproduce_help_sale: [
    '1. 拆解2星、3星机体可获得道具。\n2. 已锁定、同步中，以及在主线、竞技、时空争夺战阵容中的机体不会被选中。\n3. 开启自动拆解后，图鉴中已解锁的3星机体会在获得时直接拆解。',
    '1. Dismantle 2- and 3-star units for items.\n2. Locked and synced units are left alone, and so are your campaign, arena and guild war teams.\n3. With auto-dismantle on, new 3-star units already in your codex are taken apart at once.',
    '1. Phân rã cơ giáp 2-3 sao để nhận vật phẩm.\n2. Cơ giáp đã khóa, đang đồng bộ hoặc thuộc đội chiến dịch, đấu trường, chiến tranh liên minh sẽ không bị chọn.\n3. Khi bật tự động, cơ giáp 3 sao đã có trong bách khoa sẽ bị phân rã ngay.',
  ],
  massproduce_quickstar_tips: [
    '一键升星可以快速升星所有4星机体',
    'Quick star-up raises all your 4-star units at once',
    'Tăng sao nhanh cho mọi cơ giáp 4 sao',
  ],
  // Units, chips and equipment
  chip_com_tips: [
    '放入更多芯片可提高合成成功率',
    'More chips mean a better chance',
    'Thêm nhiều chip hơn để tăng tỷ lệ',
  ],
  scorerewardtips2: [
    '再获得{0}点研究点数即可领取奖励',
    'Research points to the reward: {0}',
    'Còn {0} điểm nghiên cứu nữa để nhận thưởng',
  ],
  com_tips3: ['请至少放入两枚芯片', 'Add at least two chips', 'Hãy thêm ít nhất hai chip'],
  com_tips_int: [
    '1. 放入2-5枚芯片，有机会合成更高品质的芯片。\n2. 放入的芯片越多，成功率越高。\n3. 合成失败会积累研究点数，达到要求后可领取研究奖励。',
    '1. Put in 2 to 5 chips for a chance of a better one.\n2. More chips mean a better chance.\n3. Failed merges earn research points, which turn into a reward.',
    '1. Thêm 2-5 chip để có cơ hội nhận chip tốt hơn.\n2. Càng nhiều chip, tỷ lệ càng cao.\n3. Ghép thất bại nhận điểm nghiên cứu để đổi thưởng.',
  ],
  chip_recast_tips: [
    '1. 重铸会随机生成新的属性与特性，保存后才会生效。\n2. 重铸达到一定次数后可进行幸运重铸：自选三个特性，随机获得其一。\n3. 同一机体上的相同特性只生效一次。',
    '1. A recast rolls new attributes and traits. They count once you save them.\n2. After enough recasts comes a lucky one: pick three traits and get one of them.\n3. The same trait counts only once on a unit.',
    '1. Đúc lại tạo thuộc tính và đặc tính mới, có hiệu lực sau khi lưu.\n2. Đủ số lần sẽ được đúc may mắn: chọn 3 đặc tính và nhận ngẫu nhiên 1.\n3. Đặc tính giống nhau chỉ tính một lần trên một cơ giáp.',
  ],
  equip_recast_tips: [
    '1. 重铸会随机生成新的副属性与特性，保存后才会生效。\n2. 锁定特性后，重铸时特性保持不变，但消耗增加。\n3. 同一机体上的相同特性只生效一次。',
    '1. A recast rolls new sub attributes and a new trait. They count once you save them.\n2. Lock the trait to keep it, at a higher cost.\n3. The same trait counts only once on a unit.',
    '1. Đúc lại tạo thuộc tính phụ và đặc tính mới, có hiệu lực sau khi lưu.\n2. Khóa đặc tính để giữ nguyên, nhưng chi phí tăng.\n3. Đặc tính giống nhau chỉ tính một lần trên một cơ giáp.',
  ],
  reinforce_tips: [
    '1. 增援机体会在战斗中按回合进场支援。\n2. 每支队伍最多配置两台增援机体。\n3. 制造增援机体可提升工业等级，工业等级会提升全体增援机体的攻击。',
    '1. Backup robots join the battle every few rounds.\n2. A team takes two of them.\n3. Building them raises your industry level, which adds attack to them all.',
    '1. Cứ vài hiệp, robot chi viện lại vào trận.\n2. Mỗi đội tối đa hai robot.\n3. Chế tạo giúp tăng cấp công nghiệp, tăng tấn công cho mọi robot.',
  ],
  pilot_tips: [
    '1. 机师上阵后，可为机体提供属性与独有技能。\n2. 升星可提高机师的等级上限。\n3. 拥有指定机师可激活机师羁绊。',
    '1. A pilot aboard adds attributes and a skill of their own.\n2. More stars raise the pilot’s level cap.\n3. Certain pilots together open bonds.',
    '1. Phi công mang lại thuộc tính và kỹ năng riêng cho cơ giáp.\n2. Tăng sao giúp nâng giới hạn cấp.\n3. Sở hữu phi công chỉ định để kích hoạt liên kết.',
  ],
  sync_desc: [
    '1. 等级最高的五台机体中，最低的等级即为同步等级。\n2. 放入槽位的机体会立即升至同步等级。\n3. 移出后机体恢复原有等级，槽位进入冷却。\n4. 突破极限后可直接提升同步等级。\n5. 此后始终需有五台机体保持突破时的等级，不可重置或消耗。',
    '1. The lowest level among your five highest units is the sync level.\n2. Units in a slot rise to it at once.\n3. Taken out, they return to their own level and the slot cools down.\n4. Once the limit is broken, you raise the sync level itself.\n5. From then on five units keep the level that it took: they aren’t reset or used up.',
    '1. Cấp thấp nhất trong năm cơ giáp cao cấp nhất là cấp đồng bộ.\n2. Cơ giáp trong ô lên ngay cấp đó.\n3. Khi rút ra, cơ giáp về cấp cũ và ô bắt đầu hồi.\n4. Sau đột phá giới hạn có thể nâng trực tiếp cấp đồng bộ.\n5. Từ đó luôn phải có năm cơ giáp giữ cấp đã đạt, không thể đặt lại hay tiêu hao.',
  ],
  sync_connect_desc: [
    '同步链接增强全体机体。每10级，链接自身提供的耐久与攻击再提升5%，所示数值已包含在内。链接材料在机体升星时获得。',
    'The sync link strengthens all your units. Every tenth level adds 5% to its own HP and attack; the amounts shown include that. Star-ups bring link materials.',
    'Liên kết đồng bộ tăng sức mạnh cho mọi cơ giáp. Mỗi 10 cấp, độ bền và tấn công của chính liên kết tăng thêm 5%, con số hiển thị đã gồm phần này. Nguyên liệu nhận khi tăng sao.',
  ],
  chipunlockdesc1: [
    '机体达到{0}级、{1}星后开启第一个芯片槽',
    'The first chip slot opens at level {0} with {1} stars',
    'Ô chip thứ nhất mở khi đạt cấp {0} và {1} sao',
  ],
  chipunlockdesc2: [
    '机体达到{0}级、{1}星后开启第二个芯片槽',
    'The second chip slot opens at level {0} with {1} stars',
    'Ô chip thứ hai mở khi đạt cấp {0} và {1} sao',
  ], // Carrier
  mothership_skilltree_tips1: [
    '舰长军衔达到{0}后可激活',
    'Opens at captain rank {0}',
    'Kích hoạt khi đạt quân hàm {0}',
  ],
  mothership_skilltree_tips3: [
    '已设为该母舰的战斗技能',
    'Set as this carrier’s battle skill',
    'Đã đặt làm kỹ năng chiến đấu của tàu mẹ',
  ],
  player_upgrade_tips_title: ['舰队属性提升', 'Fleet attributes up', 'Thuộc tính hạm đội tăng'],
  player_upgrade_tips1: ['舰长等级不足', 'Your captain level is too low', 'Cấp hạm trưởng không đủ'],
  tactics_reset_desc: [
    '重置等级并返还全部升级材料',
    'Resets the level and returns every material spent',
    'Đặt lại cấp và hoàn trả toàn bộ nguyên liệu',
  ],
  // Campaign and space port
  principal_tips: [
    '1. 每个章节由多个节点组成，每个节点有1-3个事件，舰长只能选择其中一个参与。\n2. 所选事件可能在后续节点触发隐藏事件。\n3. 部分事件需要阵营声望，或先完成指定事件。\n4. 部分事件会增加或扣除阵营声望。\n5. 声望足够高时，可在时空商店购买该阵营的机师与其他商品。',
    '1. A chapter has many stops, each with 1 to 3 events. You join one of them.\n2. Your choice can bring up hidden events further on.\n3. Some events need renown with a camp, or another event done first.\n4. Some events win you renown, some cost you renown.\n5. With enough renown, the chrono shop sells you that camp’s pilots and goods.',
    '1. Mỗi chương có nhiều điểm, mỗi điểm có 1-3 sự kiện, bạn chỉ tham gia một.\n2. Lựa chọn có thể kích hoạt sự kiện ẩn về sau.\n3. Một số sự kiện cần danh vọng phe hoặc phải xong một sự kiện khác trước.\n4. Một số sự kiện tăng hoặc trừ danh vọng.\n5. Danh vọng đủ cao, tiệm thời không sẽ bán phi công và hàng hóa của phe đó.',
  ],
  prcipal_zxrw_tips: [
    '◆ 支线任务，同样会推进剧情',
    '◆ Side mission: it moves the story on, too',
    '◆ Nhiệm vụ phụ: cũng thúc đẩy cốt truyện',
  ],
  speed_up_tips1: ['今日加速次数已用完', 'No speed-ups left today', 'Hôm nay đã hết lượt tăng tốc'],
  speed_up_tips2: ['道具不足', 'Not enough items', 'Không đủ vật phẩm'],
  dispatch_tips: [
    '1. 派遣符合条件的机体，完成后可领取奖励。\n2. 派遣消耗能源，能源会随时间恢复。\n3. 完成升级条件可提升派遣等级，解锁更多奖励。',
    '1. Send units that meet a mission’s requirements and claim the rewards when they return.\n2. Missions cost energy, which recovers over time.\n3. Meet the goals to raise your dispatch level and find better missions.',
    '1. Phái cơ giáp đạt điều kiện và nhận thưởng khi hoàn thành.\n2. Phái cử tốn năng lượng, tự hồi theo thời gian.\n3. Đạt điều kiện để nâng cấp phái cử và mở thêm thưởng.',
  ],
  sys_quest_max: ['已到达最大等级', 'Already at max level', 'Đã đạt cấp tối đa'],
  sys_star_tips: [
    '<b>添加该UP机体时获得额外 <color=#B9DF1B>{0}</color> 加成</b>',
    '<b>This featured unit adds <color=#B9DF1B>{0}</color></b>',
    '<b>Thêm cơ giáp UP này nhận thêm <color=#B9DF1B>{0}</color></b>',
  ],
  // Sorties
  fb_battle_tips: [
    '1. 每日可免费挑战若干次。\n2. 舰长达到20级后，可扫荡已通关的关卡。\n3. 越高的关卡掉落越丰厚。',
    '1. You have a number of free fights a day.\n2. From captain level 20 on, cleared stages can be swept.\n3. Higher stages drop more.',
    '1. Mỗi ngày có một số lượt miễn phí.\n2. Khi hạm trưởng đạt cấp 20, ải đã vượt có thể càn quét.\n3. Ải càng cao rơi càng nhiều.',
  ],
  fb_fort_tips: [
    '1. 四条走廊轮流开放，每条两天。\n2. 第二波起，每波开始前可选择一项物资强化全队。\n3. 机体的损伤会保留到下一波。\n4. 挑战次数不限，从尚未获胜的一波开始。',
    '1. Four corridors take turns, two days each.\n2. From the second wave on you choose supplies that strengthen the team.\n3. Damage carries over to the next wave.\n4. Try as often as you like: each attempt begins at the first wave not yet won.',
    '1. Bốn hành lang luân phiên mở, mỗi hành lang hai ngày.\n2. Từ đợt thứ hai, trước mỗi đợt chọn một vật tư để cường hóa đội.\n3. Hư hại được giữ sang đợt sau.\n4. Không giới hạn lượt, mỗi lần bắt đầu từ đợt chưa thắng.',
  ],
  fb_fort_type1: ['晶核走廊', 'Crystal corridor', 'Hành lang Tinh Hạch'],
  fb_fort_type2: ['亚炉走廊', 'Reactor corridor', 'Hành lang Lò Phụ'],
  fb_fort_type3: ['碳氢走廊', 'Carbon corridor', 'Hành lang Hydrocarbon'],
  fb_fort_type4: ['束网走廊', 'Beam corridor', 'Hành lang Lưới Quang'],
  Virtual_drill_tips: [
    '1. 逐关挑战，综合演练没有次数限制。\n2. 机型演练只在每周固定日期开放，每天10次。\n3. 达到指定关卡可领取闯关奖励。',
    '1. Climb floor by floor. The general drill has no limit.\n2. Camp drills open on certain days, with 10 fights a day.\n3. Milestone floors bring extra rewards.',
    '1. Vượt từng ải. Diễn tập tổng hợp không giới hạn lượt.\n2. Diễn tập phe mở vào ngày cố định, mỗi ngày 10 trận.\n3. Đạt mốc ải để nhận thưởng.',
  ],
  fb_cracks_tips: [
    '1. 每关有三个星级条件，未达成的条件可以再次挑战补齐。\n2. 累计星数可领取区域奖励。\n3. 可扫荡最远的满星关卡。',
    '1. Each stage has three star goals. Come back for the ones you missed.\n2. Stars add up to area rewards.\n3. The furthest stage with all stars can be swept.',
    '1. Mỗi ải có ba điều kiện sao, có thể quay lại bù sao.\n2. Tổng sao đổi thưởng khu vực.\n3. Chỉ càn quét được ải xa nhất đủ sao.',
  ],
  dimensionWar_title: ['位面战争', 'Dimension war', 'Chiến tranh vị diện'],
  fb_dimensionWar_tips: [
    '1. 从起点出发，沿路线选择节点前往终点。\n2. 机体的损伤会保留，可在维修站恢复。\n3. 途中获得的物资在玩法重置前一直有效。\n4. 终点的大门在每个难度发放一次奖励，之后通往更难、奖励更高的下一难度。\n5. 玩法定期重置。',
    '1. Choose your way from stop to stop until the end.\n2. Damage stays. Repair bays help.\n3. Supplies last until the map resets.\n4. The gate at the end pays once on each difficulty. Then it leads to a harder run that pays more.\n5. The map resets regularly.',
    '1. Chọn đường qua từng điểm để đến đích.\n2. Hư hại được giữ lại, có thể sửa ở trạm.\n3. Vật tư có hiệu lực đến khi bản đồ được đặt lại.\n4. Cánh cổng cuối đường thưởng một lần ở mỗi độ khó, rồi dẫn đến lượt khó hơn với phần thưởng cao hơn.\n5. Bản đồ được đặt lại định kỳ.',
  ],
  pve_activityDay: ['周三周六开启', 'Open Wed and Sat', 'Mở T4 và T7'],
  pve_activityDay_cross: ['周三周六开启', 'Open Wed and Sat', 'Mở T4 và T7'],
  // Guild
  guild_position_master: ['会长', 'Leader', 'Hội trưởng'],
  guild_position_submaster: ['副会长', 'Deputy', 'Phó hội trưởng'],
  guild_position_offical: ['官员', 'Officer', 'Quan chức'],
  guild_position_member: ['成员', 'Member', 'Thành viên'],
  guild_default_in: [
    '欢迎加入，一起守护星海！',
    'Welcome aboard. Let’s guard the stars together!',
    'Chào mừng! Cùng nhau bảo vệ biển sao!',
  ],
  guild_default_out: [
    '招募志同道合的舰长，共赴星海！',
    'Captains wanted. Bring your own coffee!',
    'Tuyển hạm trưởng cùng chí hướng!',
  ],
  guild_dismiss_notice: [
    '议会资金不足以支付每日维护，已持续{0}天。若三天无人登录，议会将会解散。请尽快完成议会任务或捐献。',
    'The guild can’t pay its upkeep. Days without funds: {0}. When nobody comes by for three days it ends. Complete guild tasks or donate to save it.',
    'Quỹ không đủ chi phí duy trì đã {0} ngày. Ba ngày không ai đăng nhập, liên minh sẽ giải tán. Hãy làm nhiệm vụ hoặc quyên góp.',
  ],
  guild_kick_master_notice: [
    '会长已长时间未登录，是否参与弹劾？弹劾成功后，将由活跃成员接任会长。',
    'The leader has been away for a long time. Back an impeachment? If it succeeds, an active member takes over.',
    'Hội trưởng đã lâu không đăng nhập. Tham gia luận tội? Nếu thành công, một thành viên tích cực sẽ thay thế.',
  ],
  guild_cross_server_tips: [
    '开服一段时间后，开服时间相近的服务器会组成一个跨服分组，可加入本组内的任意议会。本组服务器：{0}',
    'Some days after it opens, a server forms a group with its neighbors. You can join any guild of your own group: {0}',
    'Sau khi mở vài ngày, các máy chủ lân cận lập thành một nhóm. Bạn có thể vào mọi liên minh trong nhóm của mình: {0}',
  ],
  gvg_rank_1: ['青铜', 'Bronze', 'Đồng'],
  gvg_rank_2: ['白银', 'Silver', 'Bạc'],
  gvg_rank_3: ['黄金', 'Gold', 'Vàng'],
  gvg_rank_4: ['铂金', 'Platinum', 'Bạch kim'],
  gvg_rank_5: ['钻石', 'Diamond', 'Kim cương'],
  gvg_unlock_serverDay: [
    '开服天数不足，暂未开放',
    'This server is still too young for the guild war',
    'Máy chủ mở chưa đủ ngày',
  ],
  'gvg_unlock_lv&sum': [
    '议会等级或成员人数不足',
    'The guild needs a higher level or more members',
    'Liên minh chưa đủ cấp hoặc thành viên',
  ],
  // Tasks, events and announcements
  quest_refresh_time_2: [
    '每周任务将在周一5点刷新',
    'New tasks on Monday at 5:00 server time',
    'Nhiệm vụ tuần làm mới 5:00 thứ Hai, giờ máy chủ',
  ],
  quest_refresh_time_1: [
    '每日任务将在每天5点刷新',
    'Daily tasks refresh at 5:00 server time',
    'Nhiệm vụ ngày làm mới lúc 5:00 giờ máy chủ',
  ],
  exchange_event_desc_1: [
    '活动期间，多种玩法都会掉落{0}，可用来兑换下列物品。活动结束后，剩余的将折算为金币。',
    '{0} turns up all over the game. Trade it for the goods below: after the event it is only worth gold.',
    'Trong sự kiện, nhiều hoạt động rơi {0}, dùng để đổi các vật phẩm dưới đây. Phần còn dư sẽ đổi thành vàng khi sự kiện kết thúc.',
  ],
  exchange_event_desc_2: [
    '掉落已结束，{0}后兑换关闭，请尽快使用{1}。',
    'The drops are over. You have {0} left to spend your {1}.',
    'Đã ngừng rơi, còn {0} để đổi, hãy dùng hết {1}.',
  ],
  event_infi_challenge_bonus: [
    '{0}在本挑战内{1}增加{2}，{3}增加{4}',
    'In this challenge {0} gains {2} {1} and {4} {3}',
    'Trong thử thách này, {0} tăng {2} {1} và {4} {3}',
  ],
  event_infi_challenge_bonus_2: [
    '其他机体在本挑战内{1}增加{2}，{3}增加{4}',
    'In this challenge other units gain {2} {1} and {4} {3}',
    'Trong thử thách này, cơ giáp khác tăng {2} {1} và {4} {3}',
  ],
  wanderingText_1: [
    '恭喜舰长<color=#ffea00>{0}</color>在<color=#B9DF1B>{1}</color>中获得5星机体<color=#ff9c00>{2}</color>！',
    'Captain <color=#ffea00>{0}</color> got the 5-star unit <color=#ff9c00>{2}</color> from <color=#B9DF1B>{1}</color>!',
    'Chúc mừng hạm trưởng <color=#ffea00>{0}</color> nhận cơ giáp 5 sao <color=#ff9c00>{2}</color> từ <color=#B9DF1B>{1}</color>!',
  ],
});
