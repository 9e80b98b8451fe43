/*
 * Holds the developers' texts in three languages and registers them with i18nMgr. Loading the
 * module is enough, since the loop at the end is top-level code and runs once; there is no
 * function to call. The loop turns the record, which is ordered by key, into one table for each
 * language. A text asked for before this module has loaded is not yet registered from here. The
 * record's type demands the dev_ prefix, but it accepts any name after it, so a mistyped key in a
 * lookup still compiles.
 */
import { i18nMgr } from '../../foundation/i18n/i18nMgr';

/**
 * The position decides the language, because the loop below picks a text by index. A missing third
 * text fails to compile, but two texts in the wrong order do not, and would show up under the
 * wrong language. Placeholders such as {0} and markup tags have to be kept in all three:
 * dev_unknownScreen with "abc" reads "There is no screen abc", and a translation without {0} would
 * lose the name.
 */
type Text = [chinese: string, english: string, vietnamese: string];

/** Texts of the developers' panels. They come with the panels, not with the tables that players download. */
export const devTexts: Record<`dev_${string}`, Text> = {
  // Command panel
  dev_gm: ['开发工具', 'Developer tools', 'Công cụ phát triển'],
  dev_items: ['道 具', 'Items', 'Vật phẩm'],
  dev_itemId: ['道具ID', 'Item id', 'ID vật phẩm'],
  dev_count: ['数量', 'Count', 'Số lượng'],
  dev_give: ['发 放', 'Give', 'Phát'],
  dev_player: ['舰长', 'Captain', 'Hạm trưởng'],
  dev_level: ['等级', 'Level', 'Cấp'],
  dev_vip: ['VIP等级', 'VIP level', 'Cấp VIP'],
  dev_set: ['设 置', 'Set', 'Đặt'],
  dev_open: ['打 开', 'Open', 'Mở'],
  dev_jump: ['界 面', 'Screens', 'Màn hình'],
  dev_jumpTo: ['跳转ID或预制体路径', 'Jump id or path of a screen', 'ID chuyển hoặc đường dẫn'],
  dev_endBattle: ['结束战斗', 'End the battle', 'Kết thúc trận'],
  dev_noBattle: ['当前没有战斗', 'No battle is running', 'Không có trận nào'],
  dev_unknownScreen: ['没有这个界面：{0}', 'There is no screen {0}', 'Không có màn hình {0}'],
  dev_done: ['完成', 'Done', 'Xong'],
  dev_badNumber: ['请输入数字', 'Please enter a number', 'Hãy nhập một số'],
  dev_camera: ['镜头事件', 'Camera events', 'Sự kiện camera'],
  dev_heroId: ['机体ID', 'Unit id', 'ID cơ giáp'],
  dev_animation: ['动作名', 'Animation', 'Hoạt ảnh'],
  dev_techId: ['母舰科技ID', 'Carrier tech id', 'ID công nghệ tàu'],
  dev_nextBattle: ['下场战斗将打开镜头编辑器', 'The editor opens with the next battle', 'Trình sửa mở ở trận kế tiếp'],
  dev_edit: ['编 辑', 'Edit', 'Sửa'],
  dev_lists: ['数据表', 'Tables', 'Bảng dữ liệu'],
  dev_pieces: ['界面组件', 'Layout pieces', 'Thành phần giao diện'],

  // Debug list
  dev_units: ['机 体', 'Units', 'Cơ giáp'],
  dev_texts: ['文 本', 'Texts', 'Văn bản'],
  dev_search: ['搜索ID或名称', 'Search by id or name', 'Tìm theo ID hoặc tên'],
  dev_found: ['{0} 条', '{0} found', '{0} kết quả'],
  dev_copied: ['已复制：{0}', 'Copied: {0}', 'Đã chép: {0}'],

  // Camera-event editor
  dev_unitCamera: ['机体镜头', 'Unit camera', 'Camera cơ giáp'],
  dev_shipCamera: ['母舰镜头', 'Carrier camera', 'Camera tàu mẹ'],
  dev_useList: ['使用编辑列表', 'Play this list', 'Dùng danh sách này'],
  dev_fromSkeleton: ['从动画导入', 'From skeleton', 'Từ khung xương'],
  dev_fromText: ['从文本导入', 'From text', 'Từ văn bản'],
  dev_copy: ['复 制', 'Copy', 'Chép'],
  dev_add: ['添 加', 'Add', 'Thêm'],
  dev_delete: ['删 除', 'Delete', 'Xóa'],
  dev_frame: ['帧', 'Frame', 'Khung'],
  dev_event: ['事件名称', 'Event', 'Sự kiện'],
  dev_value: ['参数', 'Value', 'Giá trị'],
  dev_json: ['粘贴JSON', 'Paste JSON', 'Dán JSON'],
  dev_missileSpeed: ['导弹速度', 'Missile speed', 'Tốc độ tên lửa'],

  // Layout pieces
  dev_cn: ['中文', '中文', '中文'],
  dev_en: ['English', 'English', 'English'],
  dev_vi: ['Tiếng Việt', 'Tiếng Việt', 'Tiếng Việt'],
  dev_controls: ['控 件', 'Controls', 'Điều khiển'],
  dev_pictures: ['图 片', 'Pictures', 'Hình ảnh'],
  dev_dialogs: ['弹 窗', 'Dialogs', 'Hộp thoại'],
  dev_widgets: ['部 件', 'Widgets', 'Tiện ích'],
  dev_grow: ['按下放大', 'Press', 'Nhấn'],
  dev_group: ['合为一个按钮', 'One button', 'Một nút'],
  dev_mask: ['点击变灰', 'Tap to gray out', 'Chạm để làm xám'],
  dev_defaults: [
    '默认粗体与颜色，<color=#ffb52e>标签</c>可另行指定。',
    'Bold and colored by default, until a <color=#ffb52e>tag</c> says otherwise.',
    'Mặc định đậm và có màu, trừ khi <color=#ffb52e>thẻ</c> nói khác.',
  ],
  dev_callSign: ['代号', 'Call sign', 'Mật danh'],
  dev_size: ['大小', 'Size', 'Cỡ'],
  dev_light: ['亮度', 'Light', 'Sáng'],
  dev_pace: ['速度', 'Pace', 'Nhịp'],
  dev_charge: ['充 能', 'Charge', 'Nạp'],
  dev_attack: ['攻 击', 'Attack', 'Tấn công'],
  dev_gray: ['灰显', 'Gray', 'Xám'],
  dev_model: ['立体模型', 'Solid model', 'Mô hình khối'],
  dev_flip: ['翻转', 'Flip', 'Lật'],
  dev_feather: ['羽化', 'Feather', 'Mờ viền'],
  dev_blur: ['虚化', 'Blur', 'Nhòe'],
  dev_corners: ['渐变', 'Gradient', 'Chuyển màu'],
  dev_polygon: ['遮罩', 'Mask', 'Mặt nạ'],
  dev_switch: ['切换', 'Switch', 'Đổi'],
  dev_float: ['漂浮', 'Float', 'Trôi'],
  dev_shake: ['震动', 'Shake', 'Rung'],
  dev_toast: ['提示条', 'Toast', 'Thông báo'],
  dev_toastText: [
    '<color=#4fd1e8>侦察机</c>已返航',
    '<color=#4fd1e8>Scout</c> is back in the hangar',
    '<color=#4fd1e8>Trinh sát</c> đã về hầm',
  ],
  dev_confirm: ['确认框', 'Question', 'Câu hỏi'],
  dev_confirmText: ['要启动反应堆吗？', 'Start the reactor?', 'Khởi động lò phản ứng?'],
  dev_cost: ['消耗确认', 'Price', 'Giá'],
  dev_pages: ['图文指引', 'Guide pages', 'Trang hướng dẫn'],
  dev_help: ['帮助', 'Help', 'Trợ giúp'],
  dev_wait: ['等待', 'Waiting', 'Chờ'],
  dev_hand: ['指引', 'Pointing hand', 'Bàn tay chỉ'],
  dev_handText: ['点这里', 'Tap here', 'Chạm vào đây'],
  dev_rewards: ['奖励', 'Rewards', 'Phần thưởng'],
  dev_rich: [
    '富文本可以有<color=#ffb52e>颜色</c>、<b>粗体</b>、<size=26>大小</size>、<img src="$bundleRes/public/itemIconMin/{0}" width=26/>图片和<on click="onLink" param="dev_done"><color=#4fd1e8>可点的文字</c></on>。',
    'Rich text knows <color=#ffb52e>colors</c>, <b>bold</b>, <size=26>sizes</size>, <img src="$bundleRes/public/itemIconMin/{0}" width=26/> pictures and <on click="onLink" param="dev_done"><color=#4fd1e8>words to tap</c></on>.',
    'Văn bản có <color=#ffb52e>màu</c>, <b>đậm</b>, <size=26>cỡ chữ</size>, <img src="$bundleRes/public/itemIconMin/{0}" width=26/> hình và <on click="onLink" param="dev_done"><color=#4fd1e8>chữ chạm được</c></on>.',
  ],
};

/**
 * Must keep the order of the Text tuple: CN is index 0, EN is 1 and VI is 2. A fourth language
 * needs an entry here and a fourth place in the tuple, or its rows would hold undefined.
 */
const columns = ['CN', 'EN', 'VI'] as const;
// One pass for each language, with the index serving both lists. In the second pass column is 'EN'
// and index is 1, so the key dev_give yields the row ['dev_give', 'Give'].
for (const [index, column] of columns.entries()) {
  // A row has two cells, in the order of the head: the key under 'id', then the text under the
  // language. topName and twoName are the same in all three passes, so only the second head tells
  // one language's table from another's. The rows follow the order in which the keys are written
  // above, and a new key in devTexts reaches all three tables without a change here.
  i18nMgr.addLanguageJson({
    topName: 'dev',
    twoName: 'dev',
    head: ['id', column],
    data: Object.entries(devTexts).map(([key, text]) => [key, text[index]]),
  });
}
