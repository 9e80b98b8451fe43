import { texts } from './texts';

/** What the guide tells a newcomer. */
export const guide = texts({
  '3_guide1': ['跳 过', 'Skip', 'Bỏ qua'],
  ui_guideBag: [
    '欢迎，舰长！我是军需官。您的补给在<color=#ffb52e>仓库</c>里，先去看看。',
    'Welcome, Captain! I’m the quartermaster. Supplies came in for you: look in the <color=#ffb52e>bag</c>.',
    'Chào hạm trưởng! Tôi là sĩ quan hậu cần. Có hàng tiếp tế cho ngài: hãy mở <color=#ffb52e>kho đồ</c>.',
  ],
  ui_guideCrate: [
    '就是它，<color=#ffb52e><LAN>item_3001</LAN></c>。点一下。',
    'There it is: <color=#ffb52e><LAN>item_3001</LAN></c>. Tap it.',
    'Đây rồi: <color=#ffb52e><LAN>item_3001</LAN></c>. Hãy chạm vào.',
  ],
  ui_guideUse: ['签收完毕，打开它！', 'Signed and sealed. Open it!', 'Đã ký nhận. Mở ra nào!'],
  ui_guideFragments: [
    '还有东西。<color=#ffb52e>碎片</c>里躺着一整台机体，只是没人装。',
    'One more thing. A whole unit lies among the <color=#ffb52e>fragments</c>. Nobody has put it together.',
    'Còn nữa. Trong mục <color=#ffb52e>mảnh</c> có đủ một cơ giáp, chỉ chưa ai ghép.',
  ],
  ui_guidePieces: [
    '三十六片，只用三十片。剩下的别问。',
    'Thirty-six pieces. It takes thirty. Don’t ask about the rest.',
    'Ba mươi sáu mảnh, chỉ cần ba mươi. Phần thừa thì đừng hỏi.',
  ],
  ui_guideManual: [
    '说明书我收走了，反正没人看。',
    'I have put the manual away. Nobody reads it.',
    'Sách hướng dẫn tôi cất rồi. Có ai đọc đâu.',
  ],
  ui_guideUnits: [
    '它站得很稳。去看看您的<color=#ffb52e>机体</c>，给谁升一级吧。',
    'It even stands. Now visit your <color=#ffb52e>units</c> and give one of them a level.',
    'Nó đứng vững đấy. Giờ hãy thăm các <color=#ffb52e>cơ giáp</c> và nâng một cấp cho ai đó.',
  ],
  ui_guideDevelop: [
    '从最强的开始。它也是这么想的。',
    'Begin with the strongest. It thinks so, too.',
    'Bắt đầu từ con mạnh nhất. Nó cũng nghĩ vậy.',
  ],
  ui_guideLevel: [
    '金币加数据，就是一级。按住升得更快，升够了回机库找我。',
    'Gold and data make a level. Hold the button for more, then come back home.',
    'Vàng cộng dữ liệu là một cấp. Giữ nút để nâng tiếp, xong thì về nhà chứa.',
  ],
  ui_guideOrders: [
    '舰长，等等！<color=#ffb52e>机库</c>里还有十张建造令没人签收。',
    'One moment, Captain! Ten build orders still lie in the <color=#ffb52e>hangar</c>.',
    'Khoan đã, hạm trưởng! Mười lệnh chế tạo còn nằm trong <color=#ffb52e>nhà chứa</c>.',
  ],
  ui_guideBuild: [
    '箱子里还有十张建造令。工厂盯着我看半天了，去<color=#ffb52e>建造</c>吧。',
    'Ten build orders came with the crate. The factory keeps staring at me: let it <color=#ffb52e>build</c>.',
    'Trong thùng còn mười lệnh chế tạo. Nhà máy cứ nhìn tôi mãi: cho nó <color=#ffb52e>chế tạo</c> đi.',
  ],
  ui_guideDraw: [
    '一次十台，保证有一台五星。厂长签了字，手还在抖。',
    'Ten at once, and one sure to have five stars. The foreman signed it. His hand shook.',
    'Mười con một lần, chắc chắn có một con năm sao. Quản đốc đã ký, tay còn run.',
  ],
  ui_guideCampaign: [
    '外环来电话了：锈螨在啃栏杆。回<color=#ffb52e>主线</c>看看吧。',
    'The outer ring has called: something is eating the railing. Back to the <color=#ffb52e>campaign</c>.',
    'Vành ngoài vừa gọi: có thứ gì đang gặm lan can. Quay lại <color=#ffb52e>chiến dịch</c> thôi.',
  ],
  ui_guideTeam: [
    '新来的还在门外排队。<color=#ffb52e><LAN>ui_quickFill</LAN></c>，让最强的先上。',
    'The new ones are queuing outside. <color=#ffb52e><LAN>ui_quickFill</LAN></c> lets the strongest in.',
    'Lính mới còn xếp hàng ngoài cửa. <color=#ffb52e><LAN>ui_quickFill</LAN></c> sẽ cho con mạnh nhất vào.',
  ],
  ui_guidePlaces: [
    '站<color=#ffb52e>前排</c>的先挨打，<color=#ffb52e>后排</c>的漆还是新的。把这台拖到别的位置试试，它们换位从不吵架。',
    'The <color=#ffb52e>front</c> takes the blows, the <color=#ffb52e>back</c> keeps its paint. Drag this one to another place. They never quarrel over it.',
    '<color=#ffb52e>Hàng trước</c> chịu đòn, <color=#ffb52e>hàng sau</c> giữ được lớp sơn. Hãy kéo con này sang chỗ khác, chúng đổi chỗ không bao giờ cãi nhau.',
  ],
  ui_guideRenown: [
    '这根条是他们有多喜欢您。您一路上选了什么，各阵营都记着：那就是<color=#ffb52e>声望</c>。',
    'This bar tells how they like you. The camps remember what you choose on the road: that is your <color=#ffb52e>renown</c>.',
    'Thanh này cho biết họ mến ngài đến đâu. Dọc đường ngài chọn gì, các phe đều nhớ: đó là <color=#ffb52e>danh vọng</c>.',
  ],
  ui_guideLost: [
    '凹了一块而已。去<color=#ffb52e>强化机体</c>吧：六台都要，别只疼第一台。',
    'A dent, nothing more. <color=#ffb52e>Strengthen</c> your units: all six, not only the first in line.',
    'Chỉ móp một chút thôi. Hãy <color=#ffb52e>cường hóa</c> cả sáu con, đừng chỉ cưng con đầu hàng.',
  ],
  ui_guideHome: [
    '收好了。我们回机库吧。',
    'All stowed. Let’s go back to the hangar.',
    'Cất xong rồi. Ta về nhà chứa thôi.',
  ],
  ui_whatNext: ['接下来', 'What next?', 'Tiếp theo'],
  ui_nextTask: [
    '左上角的<color=#4fd1e8>任务卡</c>总知道下一步做什么，还付钱。',
    'The <color=#4fd1e8>task</c> at the top left always knows what comes next, and pays for it.',
    '<color=#4fd1e8>Nhiệm vụ</c> ở góc trên bên trái luôn biết việc tiếp theo, và còn trả công.',
  ],
  ui_nextPack: [
    '右上角的<color=#4fd1e8>充值</c>里，每天都有一份免费礼包。别让它落灰。',
    'A free pack waits for you every day behind the <color=#4fd1e8>card</c> at the top right.',
    'Mỗi ngày có một gói miễn phí sau <color=#4fd1e8>tấm thẻ</c> ở góc trên bên phải.',
  ],
  ui_nextLevel: [
    '暗着的舱门迟早会打开：有的等你的<color=#4fd1e8>等级</c>，有的等剧情。',
    'Dark doors open in time: some wait for your <color=#4fd1e8>level</c>, some for the story.',
    'Những cánh cửa còn tối rồi sẽ mở: có cửa chờ <color=#4fd1e8>cấp</c> của bạn, có cửa chờ cốt truyện.',
  ],
});
