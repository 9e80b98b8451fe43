import { texts } from './texts';

/** Events: what each is called, and the dry line under its name. */
export const events = texts({
  activity_seven_days: ['新兵七日', 'Seven Days', 'Bảy ngày tân binh'],
  activity_seven_days_text: [
    '天天到岗，白送一台机体',
    'Show up, get a machine. No catch we know of',
    'Có mặt là có máy. Chưa thấy mánh nào',
  ],
  activity_limited_unit: ['限时机体', 'Limited Unit', 'Cơ giáp giới hạn'],
  activity_limited_unit_text: [
    '它在等人，而且不太有耐心',
    'It waits for somebody, not very patiently',
    'Nó đang chờ ai đó, hơi sốt ruột',
  ],
  activity_reinforcements: ['增援补给', 'Backup Drive', 'Chi viện'],
  activity_reinforcements_text: [
    '后方来信：箱子已经上路',
    'Home writes: the crates are on their way',
    'Hậu phương báo: hàng đang tới',
  ],
  activity_supply_packs: ['补给车皮', 'Supply Wagons', 'Toa tiếp tế'],
  activity_supply_packs_text: ['没卸完的，原车拉回', 'What isn’t unloaded goes back', 'Hàng chưa dỡ sẽ được chở về'],
  activity_level_race: ['等级冲刺', 'Level Race', 'Đua cấp'],
  activity_level_race_text: ['电梯不等人', 'The lift doesn’t wait', 'Thang máy không đợi ai'],
  activity_daily_deals: ['每日特惠', 'Daily Deals', 'Ưu đãi mỗi ngày'],
  activity_daily_deals_text: ['今天的，明天就没了', 'Today’s. Tomorrow has its own', 'Của hôm nay, mai có cái khác'],
  activity_login_gift: ['七日登录礼', 'Login Gifts', 'Quà đăng nhập'],
  activity_login_gift_text: [
    '敲门就行，不用脱鞋',
    'Just knock. You may keep your boots on',
    'Cứ gõ cửa, khỏi cởi giày',
  ],
  activity_limited_build: ['正午特别建造', 'High Noon Build', 'Chế tạo Chính Ngọ'],
  activity_limited_build_text: [
    '炉子烧热了，过时不候',
    'The furnace is hot, and won’t wait',
    'Lò đã nóng, không chờ ai',
  ],
  activity_limited_packs: ['限时礼包', 'Limited Packs', 'Gói quà có hạn'],
  activity_limited_packs_text: [
    '卖完这一批，店主要去睡觉',
    'When these are gone, she goes to bed',
    'Bán hết lô này là cô chủ đi ngủ',
  ],
  activity_workshop_bonus: ['车间加餐', 'Workshop Bonus', 'Thưởng xưởng'],
  activity_workshop_bonus_text: [
    '车间今天多发一份',
    'The workshop adds a little something',
    'Xưởng phát thêm một phần',
  ],
  activity_story: ['旧片重映', 'Film Night', 'Đêm phim cũ'],
  activity_story_text: ['片子很旧，架是真的', 'Old films. The fights are real', 'Phim cũ, nhưng đánh thật'],
  activity_boss: ['悬赏通缉', 'Wanted', 'Lệnh truy nã'],
  activity_boss_text: [
    '生死不论，活的更贵',
    'Dead or alive. Alive costs extra',
    'Sống hay chết đều được, sống đắt hơn',
  ],
  activity_infinite: ['没完没了', 'No End in Sight', 'Không hồi kết'],
  activity_infinite_text: [
    '有人说看到过尽头，没人信',
    'Somebody saw the end. Nobody believed him',
    'Có người thấy điểm cuối, chẳng ai tin',
  ],
  activity_dimension_war: ['位面战争', 'Dimension War', 'Chiến tranh vị diện'],
  activity_dimension_war_text: ['这次换个位面吵', 'Same quarrel, another dimension', 'Vẫn cãi nhau, đổi vị diện'],
  activity_cards: ['失物招领', 'Lost Luggage', 'Hành lý thất lạc'],
  activity_cards_text: ['三十年没人来认领', 'Unclaimed for thirty years', 'Ba mươi năm không ai nhận'],
  activity_exchange: ['罐头集市', 'Tin Market', 'Chợ đồ hộp'],
  activity_exchange_text: ['这里一切用鱼付账', 'Everything costs fish', 'Mọi thứ trả bằng cá hộp'],
  activity_produce: ['军需特卖', 'Surplus Sale', 'Bán hàng dư'],
  activity_produce_text: ['军需官数错了箱子', 'The quartermaster counted wrong', 'Sĩ quan hậu cần đếm nhầm thùng'],
  activity_wish_build: ['心愿建造', 'Wish Build', 'Chế tạo mong muốn'],
  activity_wish_build_text: [
    '许愿要具体，最好带图纸',
    'Wish precisely. Bring a drawing',
    'Ước cho cụ thể, kèm bản vẽ càng tốt',
  ],
  activity_star_up: ['升星贺礼', 'Rising Star', 'Quà tăng sao'],
  activity_star_up_text: ['多一颗星，多一份礼', 'One more star, one more present', 'Thêm một sao, thêm một quà'],
  activity_star_choice: ['自选升星', 'Pick a Star', 'Tự chọn ngôi sao'],
  activity_star_choice_text: ['挑一台，往上推', 'Choose one, and push it up', 'Chọn một chiếc rồi đẩy lên'],
  activity_half_month: ['半月便当', 'Lunch Box', 'Hộp cơm nửa tháng'],
  activity_half_month_text: [
    '十五格，一天一格，别偷吃',
    'Fifteen trays, one a day. No cheating',
    'Mười lăm ngăn, mỗi ngày một ngăn',
  ],
  activity_top_up: ['充值加赠', 'Top-up Bonus', 'Quà nạp thêm'],
  activity_top_up_text: [
    '多充一点，多送一张',
    'Top up, and the build orders follow',
    'Nạp thêm thì lệnh chế tạo theo sau',
  ],
  activity_pass: ['活动战令', 'Event Pass', 'Chiến lệnh sự kiện'],
  activity_pass_text: [
    '传送带修好了，东西自己来',
    'The belt works again. Things come to you',
    'Băng chuyền đã sửa, đồ tự tới',
  ],
  activity_winter_lights: ['冬夜彩灯', 'Winter Lights', 'Đèn mùa đông'],
  activity_winter_lights_text: ['电费由议会报销', 'The council pays the electricity', 'Hội đồng trả tiền điện'],
  activity_winter_wishes: ['冬日心愿', 'Winter Wishes', 'Ước nguyện đông'],
  activity_winter_wishes_text: [
    '写清楚字，邮局在下雪',
    'Write clearly. It snows at the post office',
    'Viết rõ chữ, bưu điện đang có tuyết',
  ],
  activity_winter_gifts: ['冬日礼物', 'Winter Gifts', 'Quà mùa đông'],
  activity_winter_gifts_text: ['拆之前先摇一摇', 'Shake it before you open it', 'Lắc thử trước khi mở'],
  activity_winter_packs: ['冬日礼包', 'Winter Packs', 'Gói quà mùa đông'],
  activity_winter_packs_text: ['包装纸另有用处', 'Keep the paper, it insulates', 'Giữ giấy gói lại, giữ ấm được'],

  // The monthly sign-in
  sign_now: ['签 到', 'Sign in', 'Điểm danh'],
  sign_done: ['今天已打卡', 'Signed for today', 'Hôm nay đã điểm danh'],
  sign_note: [
    '卡丢了可以补一次，之后我们得谈谈。',
    'Lost cards are replaced once. After that, we talk.',
    'Mất thẻ được cấp lại một lần. Lần sau ta nói chuyện.',
  ],

  // The level fund
  fund_level: ['{0}级', 'Level {0}', 'Cấp {0}'],
  fund_yourLevel: ['当前等级', 'Your level', 'Cấp của bạn'],

  // The royal supply
  supply_then: [
    '之后三十天，每天一箱',
    'then a crate a day for thirty days',
    'rồi mỗi ngày một thùng trong ba mươi ngày',
  ],
  supply_left: [
    '已领取 {0}/{1}，每天落一箱',
    'Claimed {0} of {1}. One lands every day',
    'Đã nhận {0}/{1}. Mỗi ngày rơi một thùng',
  ],

  // Packs of events
  event_pack_1: ['一点样品', 'A sample', 'Hàng mẫu'],
  event_pack_2: ['一小把', 'A handful', 'Một nắm'],
  event_pack_3: ['一大抱', 'An armful', 'Một ôm'],
  event_pack_4: ['一整车', 'A cartload', 'Một xe đầy'],

  // Lost luggage
  luggage_key: ['每把钥匙：{0}个鱼罐头', 'Tinned fish for a key: {0}', 'Cá hộp cho một chìa khóa: {0}'],
  luggage_choose: ['点击选择', 'Tap to choose', 'Chạm để chọn'],
  luggage_diamonds: [
    '鱼罐头不够了，是否花费{0}钻石打开这个柜子？',
    'Out of fish. Open this locker for {0} diamonds?',
    'Hết cá hộp rồi. Dùng {0} kim cương để mở tủ này?',
  ],
  luggage_spent: ['今天的钻石寻宝次数已用完', 'No more diamond hunts today', 'Hôm nay đã hết lượt săn bằng kim cương'],
  luggage_first: [
    '先找到本层的大奖',
    'Find this level’s grand prize first',
    'Hãy tìm giải đặc biệt của tầng này trước',
  ],
  luggage_empty: ['所有楼层都已清空', 'You’ve emptied every level', 'Bạn đã dọn sạch mọi tầng'],
  luggage_chance: [
    '还有{0}样东西，每把钥匙找到其中任意一样的概率相同。',
    'Things still inside: {0}. A key is as likely to find one as any other.',
    'Còn {0} món. Mỗi chìa khóa có cơ hội tìm thấy các món như nhau.',
  ],
  luggage_help: [
    '1. 每层有12个柜子，其中一个放着你选择的大奖。\n2. 每次打开消耗10个鱼罐头，也可花费30钻石，每日最多10次。\n3. 每个柜子的机会相同，最迟第12个必得大奖。\n4. 得到大奖后可前往下一层，未打开的柜子不再保留。\n5. 活动结束时，剩余的鱼罐头会折成金币寄给你。',
    '1. Each level has 12 lockers. One of them holds the grand prize that you chose.\n2. A key costs 10 tins of fish, or 30 diamonds up to 10 times a day.\n3. Every locker is equally likely. The twelfth has the prize at the latest.\n4. With the prize you may go on to the next level. Lockers left shut stay behind.\n5. When the event ends, leftover fish becomes gold, by mail.',
    '1. Mỗi tầng có 12 tủ, một tủ chứa giải đặc biệt bạn đã chọn.\n2. Mỗi lần mở tốn 10 cá hộp, hoặc 30 kim cương, tối đa 10 lần mỗi ngày.\n3. Mọi tủ có cơ hội như nhau, muộn nhất tủ thứ 12 sẽ có giải.\n4. Có giải rồi bạn có thể lên tầng tiếp, tủ chưa mở sẽ bị bỏ lại.\n5. Khi sự kiện kết thúc, cá hộp còn dư đổi thành vàng gửi qua thư.',
  ],

  '4_activity9': ['终极大奖', 'Grand prize', 'Giải đặc biệt'],
  '4_activity10': ['选择大奖', 'Choose a prize', 'Chọn giải thưởng'],
  '4_activity12': ['今日钻石寻宝次数：{0}', 'Diamond hunts today: {0}', 'Lượt săn bằng kim cương hôm nay: {0}'],
  '4_activity14': ['选择你的终极大奖', 'Choose your grand prize', 'Chọn giải đặc biệt của bạn'],
  '4_activity15': ['第{0}层', 'Level {0}', 'Tầng {0}'],
  '4_activity16': ['库存：{0}', 'Stock: {0}', 'Kho: {0}'],
  '4_activity17': ['当前大奖', 'Current prize', 'Giải hiện tại'],
  '4_activity18': ['拥有：{0}', 'Owned: {0}', 'Sở hữu: {0}'],
  '4_activity19': ['已选择', 'Selected', 'Đã chọn'],
  '4_activity20': ['选 择', 'Select', 'Chọn'],
  '4_activity22': ['点击此处重新选择', 'Tap to choose again', 'Chạm để chọn lại'],
  '4_activity23': [
    '已获得本层终极大奖，可前往下一层',
    'You’ve won this level’s grand prize. On to the next!',
    'Đã nhận giải đặc biệt của tầng này, hãy lên tầng tiếp theo',
  ],
  '4_activity26': ['前往下一层', 'Next level', 'Lên tầng tiếp'],
  // The tin market
  market_help: [
    '1. 鱼罐头来自车间和每日任务宝箱。\n2. 每样货物的数量有限。\n3. 活动结束时，剩余的鱼罐头按每个500金币收购，通过邮件寄出。',
    '1. Tins of fish come from the workshop and from the boxes of daily tasks.\n2. There is only so much of everything.\n3. When the event ends, leftover fish becomes 500 gold a tin, by mail.',
    '1. Cá hộp đến từ xưởng và rương nhiệm vụ hằng ngày.\n2. Mỗi món chỉ có số lượng nhất định.\n3. Khi sự kiện kết thúc, cá hộp còn dư đổi thành 500 vàng mỗi hộp, gửi qua thư.',
  ],

  // The surplus sale
  surplus_note: [
    '全部七五折。数字对不上，不接受提问。',
    'A quarter off everything. The books don’t add up. Don’t ask.',
    'Giảm một phần tư mọi thứ. Sổ sách không khớp, miễn hỏi.',
  ],

  // The lunch box
  lunch_open: ['已送达 {0}/{1} 格', 'Trays here: {0} of {1}', 'Đã có {0}/{1} ngăn'],
  lunch_choices: [
    '外加{0}次任选：建造令、升星核心或精炼合金',
    'And {0} trays to choose from',
    'Thêm {0} ngăn được tự chọn',
  ],
  lunch_help: [
    '1. 购买后当天送达第一格，之后每天一格，活动最后一天送达其余所有格子。\n2. 标有“任选其一”的格子由你挑选一样。\n3. 活动结束时，未打开的格子会一次性通过邮件寄出，任选格寄出第一样。',
    '1. The first tray comes at once, then one a day. On the last day of the event all the others come.\n2. From some trays you take one thing of three.\n3. Trays that you leave closed come together by mail, those with a choice with the first of their things.',
    '1. Ngăn đầu có ngay, sau đó mỗi ngày một ngăn. Ngày cuối sự kiện, mọi ngăn còn lại đều đến.\n2. Có ngăn bạn được chọn một trong ba món.\n3. Các ngăn chưa mở sẽ gửi chung qua thư, ngăn tự chọn gửi món đầu tiên.',
  ],
  lunch_buyFirst: ['先买下饭盒', 'Buy the lunch box first', 'Hãy mua hộp cơm trước'],

  recruitment_help: [
    '1. 累计获得的5星机体达到阶段要求后，即可领取该阶段的奖励。\n2. 曾经获得过的都算，之后分解或用于升星也不影响。\n3. 本活动没有期限，领完所有阶段后结束。',
    '1. Each stage asks for a number of 5-star units. When you have obtained that many in total, its reward is yours.\n2. All that you have ever obtained count, also those that were dismantled or used since.\n3. There is no hurry: the drive ends when every stage is claimed.',
    '1. Khi tổng số cơ giáp 5 sao từng nhận đạt yêu cầu của giai đoạn, bạn có thể nhận thưởng của giai đoạn đó.\n2. Mọi cơ giáp từng nhận đều được tính, kể cả đã phân rã hay đã dùng.\n3. Không có thời hạn: sự kiện kết thúc khi bạn nhận hết các giai đoạn.',
  ],

  // The backup drive
  supplies_help: [
    '1. 制造增援机体、提升其星级可获得积分。\n2. 积分达到要求后，即可卸下对应车皮的物资。\n3. 你的活动结束时，排名前10获得100钻石，前100获得50钻石，未领取的物资一并通过邮件寄出。',
    '1. Building backup robots and raising their stars earns points.\n2. With enough points a wagon can be unloaded.\n3. When your event ends, the first 10 places bring 100 diamonds and the first 100 bring 50. What you haven’t unloaded comes by mail.',
    '1. Chế tạo và tăng sao robot chi viện để nhận điểm.\n2. Đủ điểm là dỡ được hàng của toa tương ứng.\n3. Khi sự kiện của bạn kết thúc, top 10 nhận 100 kim cương, top 100 nhận 50. Hàng chưa dỡ sẽ gửi qua thư.',
  ],

  // The limited unit
  limited_unit_condition: ['{0}. {1}', '{0}. {1}', '{0}. {1}'],

  // Star-ups
  star_up_rule: [
    '将它升至指定星级，即可领取免费奖励，并可购买专属礼包。',
    'Each star it reaches brings a free reward and opens an exclusive pack.',
    'Mỗi mốc sao có thưởng miễn phí và mở gói độc quyền.',
  ],

  '3_limitTimeStar5': [
    '活动期间，所选机体达到指定星级即可领取对应奖励。机体选定后不可更换。',
    'Raise it star by star to claim the rewards. Your choice is final.',
    'Tăng sao cơ giáp đã chọn để nhận thưởng. Chọn rồi không thể đổi.',
  ],
  '3_limitTimeStar6': ['免费', 'Free', 'Miễn phí'],
  '3_limitTimeStar7': ['专属礼包', 'Exclusive pack', 'Gói độc quyền'],
  '3_limitTimeStar9': ['选择机体', 'Choose a unit', 'Chọn cơ giáp'],
  '3_limitTimeStar10': ['确 定', 'OK', 'Đồng ý'],
  '7_activity17': ['尚未拥有该机体', 'You don’t own this unit yet', 'Bạn chưa có cơ giáp này'],
  '8_upStarGift_1': ['{0}星', '{0} stars', '{0} sao'],
  '8_upStarGift_3': [
    '选择一台机体，每次升至指定星级即可领取免费奖励，并可购买专属礼包。',
    'Choose a unit. Each star it reaches brings a free reward and opens an exclusive pack.',
    'Chọn một cơ giáp. Mỗi mốc sao có thưởng miễn phí và mở gói độc quyền.',
  ],
  '8_upStarGift_4': ['免费奖励', 'Free', 'Miễn phí'],
  '8_upStarGift_5': ['专属礼包', 'Exclusive pack', 'Gói độc quyền'],
  '8_upStarGift_7': ['确 定', 'OK', 'Đồng ý'],
  '8_upStarGift_8': ['已售罄', 'Sold out', 'Đã bán hết'],
  '8_upStarGift_9': ['前往建造', 'Build', 'Đi chế tạo'],
  '8_upStarGift_10': ['当前星级', 'Current stars', 'Sao hiện tại'],
  '8_upStarGift_11': ['{0}升星礼包', 'Star-up gifts for {0}', 'Quà tăng sao {0}'],
  '8_upStarGift_12': ['确认升星机体', 'Confirm your unit', 'Xác nhận cơ giáp'],
  '8_upStarGift_13': [
    '{0}将成为后续升星礼包的目标，确定后不可更换。',
    '{0} will be the unit of all your star-up gifts. You can’t change it later.',
    '{0} sẽ là mục tiêu của các quà tăng sao. Không thể đổi sau khi xác nhận.',
  ],
  '8_upStarGift_14': ['尚未达到该星级', 'Your unit hasn’t reached these stars yet', 'Chưa đạt mốc sao này'],
  // Film night
  story_hint: ['看过的人说', 'Those who saw it say', 'Người đã xem kể'],

  '1_activityTab_plotchallenge_100001': ['挑 战', 'Challenge', 'Khiêu chiến'],
  '1_activityTab_plotchallenge_100002': ['首通奖励', 'First clear', 'Thưởng lần đầu'],
  '1_activityTab_plotchallenge_100004': ['未解锁', 'Locked', 'Chưa mở'],
  // Those that always run
  event_monthSign_text: ['到岗就算完成一半', 'Being here is half the job', 'Có mặt là xong nửa việc rồi'],
  event_pilotgift_text: [
    '你长本事，背包长分量',
    'You grow, and the kit bag with you',
    'Bạn lớn thì ba lô cũng nặng thêm',
  ],
  event_royalSupply_text: ['从天而降，附收据', 'From above, with a receipt', 'Từ trên trời rơi xuống, có biên lai'],
  event_dailySavings_text: ['为下雨的星球存一点', 'A jar for rainy planets', 'Để dành cho những hành tinh mưa'],
  event_upStarGift_text: ['星星多了，礼物也多', 'Stars attract presents', 'Sao nhiều thì quà cũng nhiều'],
  event_openServerSign_text: ['八天，两台机体', 'Eight days, two machines', 'Tám ngày, hai cơ giáp'],
  event_spaceChallenge_text: ['裂痕里的星星也算', 'Stars from the rifts count, too', 'Sao trong vết nứt cũng tính'],
  event_limitTimeBuildHero_text: ['招人，最好是钢的', 'Now hiring. Steel preferred', 'Đang tuyển, ưu tiên bằng thép'],
  // Supplies
  '7_activity48': ['增援补给', 'Backup Drive', 'Chi viện'],
  '7_activity49': ['积分奖励', 'Points', 'Thưởng điểm'],
  '7_activity50': ['专属礼包', 'Packs', 'Gói độc quyền'],
  '7_activity51': ['增援排行', 'Backup rankings', 'Xếp hạng chi viện'],
  '9_activity_6': ['已领取', 'Claimed', 'Đã nhận'],
  '9_activity_13': ['当前积分：', 'Points:', 'Điểm hiện tại:'],
  '9_activity_14': ['前往充值', 'Top up', 'Đi nạp'],
  '9_activity_15': [
    '制造增援机体、提升其星级均可获得积分',
    'Build backup robots and raise their stars to earn points',
    'Chế tạo và tăng sao robot chi viện để nhận điểm',
  ],
  '9_activity_16': ['积分达到{0}可领取', 'At {0} points', 'Đạt {0} điểm để nhận'],
  // Roads and races
  road_1: ['认识机库', 'Know Your Hangar', 'Làm quen nhà chứa'],
  road_1_text: ['灯在左边，咖啡在右边', 'Lights left, coffee right', 'Đèn bên trái, cà phê bên phải'],
  road_2: ['组一支队伍', 'Build a Team', 'Lập đội'],
  road_2_text: [
    '六台机体，总有一台迟到',
    'Six machines, and one is always late',
    'Sáu chiếc, luôn có một chiếc đến muộn',
  ],
  road_3: ['拉出去练练', 'Take It for a Spin', 'Đem đi luyện'],
  road_3_text: ['飞得比看起来好', 'It flies better than it looks', 'Bay tốt hơn vẻ ngoài'],
  road_4: ['见见同行', 'Meet the Others', 'Gặp đồng nghiệp'],
  road_4_text: [
    '握手要轻，他们也在开机甲',
    'Shake hands gently, they drive machines, too',
    'Bắt tay nhẹ thôi, họ cũng lái cơ giáp',
  ],
  road_5: ['像个舰长', 'Look the Part', 'Ra dáng hạm trưởng'],
  road_5_text: [
    '椅子会转，别在会上转',
    'The chair turns. Not during meetings',
    'Ghế xoay được, nhưng đừng xoay khi họp',
  ],
  road_6: ['带新人', 'Teach Somebody', 'Dạy người mới'],
  road_6_text: [
    '你讲，他们记笔记，记错的居多',
    'You talk, they take notes, mostly wrong ones',
    'Bạn nói, họ ghi chép, đa phần ghi sai',
  ],
  road_7: ['阵容被人抄', 'They Copy Your Team', 'Bị chép đội hình'],
  road_7_text: ['雕像比本人高一点', 'The statue is a little taller than you', 'Bức tượng cao hơn bạn một chút'],
  seven_day_1: ['先来点像样的零件', 'Parts first, glory later', 'Linh kiện trước, vinh quang sau'],
  seven_day_2: ['在这儿摔跤不疼', 'Fall down where it doesn’t hurt', 'Ngã ở nơi không đau'],
  seven_day_3: ['认识认识邻居', 'Meet the neighbors', 'Làm quen hàng xóm'],
  seven_day_4: ['总得有人干活', 'Somebody has to do the chores', 'Việc vặt cũng phải có người làm'],
  seven_day_5: ['去会会大块头', 'Go and meet something big', 'Đi gặp kẻ to xác'],
  seven_day_6: ['今天派别人去', 'Today, send somebody else', 'Hôm nay cử người khác đi'],
  seven_day_7: ['就差一个脑袋了', 'Only the head is missing', 'Chỉ còn thiếu cái đầu'],
  seven_day_all: ['第{0}天全部目标', 'All of day {0}', 'Trọn ngày {0}'],
  seven_day_claimed: ['已领取 {0}/{1}', '{0} of {1} claimed', 'Đã nhận {0}/{1}'],
  seven_day_built: ['已装上 {0}/{1} 个目标', '{0} of {1} goals built in', 'Đã lắp {0}/{1} mục tiêu'],
  seven_day_view: ['查看', 'View', 'Xem'],
  seven_day_final: ['最终奖励', 'Final box', 'Rương cuối'],

  limited_unit_campaign: ['完成序章', 'Finish the prologue', 'Hoàn thành phần mở đầu'],
  limited_unit_login: ['登录3天', 'Log in on 3 days', 'Đăng nhập 3 ngày'],
  limited_unit_card: ['拥有巡逻卡', 'Own a patrol card', 'Sở hữu thẻ tuần tra'],
  limited_unit_all: ['完成以上全部', 'Complete all of the above', 'Hoàn thành tất cả mục trên'],
});
