import { texts } from './texts';

/** The research lab and its experiments. */
export const research = texts({
  ui_researchIdle: ['空闲', 'Idle', 'Đang rảnh'],
  ui_researchLocked: ['未开放', 'Locked', 'Chưa mở'],
  ui_researchOwned: ['拥有：{0}', 'Owned: {0}', 'Đang có: {0}'],
  ui_researchCost: ['每个工作站消耗', 'Cost per workstation', 'Chi phí mỗi trạm'],
  ui_researchBusy: ['没有空闲的工作站', 'Every workstation is busy', 'Không có trạm nào rảnh'],
  ui_researchBusyOf: ['工作站 {0}/{1}', 'Workstations {0}/{1}', 'Trạm {0}/{1}'],
  ui_researchDone: ['{0}项研发已完成', 'Research done: {0}', 'Xong {0} nghiên cứu'],
  ui_researchOpens: ['满足以下条件可开放新的工作站：', 'The next workstation opens with:', 'Trạm tiếp theo mở khi:'],
  ui_researchLevel: ['舰长达到{0}级', 'Captain level {0}', 'Hạm trưởng cấp {0}'],
  ui_researchExperiments: ['完成并领取{0}项实验', 'Experiments claimed: {0}', 'Nhận thưởng {0} thí nghiệm'],
  ui_researchLockedYet: ['条件尚未满足', 'Not all conditions are met yet', 'Chưa đủ điều kiện'],
  ui_researchHelp: [
    '1. 选择一种机体数据，消耗研究笔记开始研发。\n2. 每个工作站各自计时，离线时也在继续。\n3. 点击研发中的工作站，可用钻石立即完成。\n4. 点击已完成的工作站，一次收取全部成果。\n5. 空间站等级越高，研发越快。\n6. 完成实验计划可开放更多工作站。\n机体数据在机体的“机体数据”页使用，可永久提升同型机体。',
    '1. Choose a grade of unit data; research notes set the work going.\n2. Each workstation keeps its own time, also while you are away.\n3. Tap one at work to finish it at once for diamonds.\n4. Tap a finished one to collect from all of them.\n5. A higher station level makes research faster.\n6. Experiments open more workstations.\nUnit data is used on a unit’s “Unit data” page and strengthens its whole type for good.',
    '1. Chọn loại dữ liệu cơ giáp, dùng ghi chép nghiên cứu để bắt đầu.\n2. Mỗi trạm có thời gian riêng, vẫn chạy khi bạn vắng mặt.\n3. Chạm trạm đang làm để hoàn thành ngay bằng kim cương.\n4. Chạm trạm đã xong để thu tất cả.\n5. Cấp trạm vũ trụ càng cao, nghiên cứu càng nhanh.\n6. Hoàn thành thí nghiệm để mở thêm trạm.\nDữ liệu cơ giáp dùng ở trang “Dữ liệu cơ giáp”, tăng vĩnh viễn cả loại cơ giáp đó.',
  ],

  task_1030: ['勤奋的研究员', 'Busy in the Lab', 'Chăm chỉ trong phòng thí nghiệm'],
  task_1030_text: ['完成{0}次研发', 'Research finished: {0}', 'Hoàn thành {0} nghiên cứu'],
  task_1030_1: [
    '完成{0}次蓝色机体数据研发',
    'Blue data research finished: {0}',
    'Hoàn thành {0} nghiên cứu dữ liệu lam',
  ],
  task_1030_2: [
    '完成{0}次橙色机体数据研发',
    'Orange data research finished: {0}',
    'Hoàn thành {0} nghiên cứu dữ liệu cam',
  ],
  task_1030_3: ['完成{0}次红色机体数据研发', 'Red data research finished: {0}', 'Hoàn thành {0} nghiên cứu dữ liệu đỏ'],
  task_1031: ['学以致用', 'Put to Use', 'Học đi đôi với hành'],
  task_1031_text: ['机体数据等级达到{0}级', 'Reach unit data level {0}', 'Cấp dữ liệu cơ giáp đạt {0}'],

  jump_66: ['研究室', 'Research lab', 'Phòng nghiên cứu'],
  // The lab
  '3_taskPrefab6': ['前 往', 'Go', 'Đến'],
  '3_taskPrefab11': ['领 取', 'Claim', 'Nhận'],
  '7_reserch1': ['研 究 室', 'Research lab', 'Phòng nghiên cứu'],
  '7_reserch2': ['研 发', 'Research', 'Nghiên cứu'],
  '7_reserch3': ['一键研发', 'Research all', 'Nghiên cứu nhanh'],
  '7_reserch4': ['实验计划', 'Experiments', 'Kế hoạch thí nghiệm'],
  '7_reserch5': ['查 看', 'View', 'Xem'],
  '7_reserch6': ['蓝色机体数据', 'Blue unit data', 'Dữ liệu cơ giáp lam'],
  '7_reserch7': ['橙色机体数据', 'Orange unit data', 'Dữ liệu cơ giáp cam'],
  '7_reserch8': ['红色机体数据', 'Red unit data', 'Dữ liệu cơ giáp đỏ'],
  '7_reserch9': ['立即完成', 'Finish now', 'Hoàn thành ngay'],
  '7_reserch10': [
    '完成实验可开放更多工作站',
    'Experiments open more workstations',
    'Hoàn thành thí nghiệm để mở thêm trạm',
  ],
  '7_reserch19': ['工作站', 'Workstation', 'Trạm làm việc'],
  '7_reserch22': ['研发可产出机体数据', 'Research yields unit data', 'Nghiên cứu tạo ra dữ liệu cơ giáp'],
});
