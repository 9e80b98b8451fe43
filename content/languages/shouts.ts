import { texts } from './texts';

/** What the server's own captains shout in the stands of the tournament. */
export const shouts = texts({
  shout_1: ['又是那个铃！我就知道！', 'The bell again! I knew it!', 'Lại cái chuông đó! Biết ngay mà!'],
  shout_2: ['我把房租押在那把伞上了', 'My rent is on the umbrella', 'Tiền thuê nhà của tôi đặt vào cái ô đó'],
  shout_3: ['结束了？我就眨了下眼', 'Is it over? I blinked', 'Xong rồi à? Tôi vừa chớp mắt'],
  shout_4: ['坐下！后面看不见！', 'Sit down! Some of us are short!', 'Ngồi xuống! Đằng sau không thấy gì!'],
  shout_5: ['我奶奶的拖把都比你快', 'My grandmother’s mop is faster', 'Cây lau nhà của bà tôi còn nhanh hơn'],
  shout_6: ['有人要面条吗？', 'Noodles, anybody?', 'Ai ăn mì không?'],
  shout_7: ['左边！你的另一个左边！', 'Left! Your other left!', 'Bên trái! Bên trái kia kìa!'],
  shout_8: ['修理费谁出？', 'Who pays for the repairs?', 'Ai trả tiền sửa đây?'],
  shout_9: ['教科书式的操作，就是拿反了书', 'By the book, held upside down', 'Đúng sách giáo khoa, nhưng cầm ngược'],
  shout_10: ['这才叫机体！', 'Now that is a machine!', 'Đó mới là cơ giáp!'],
  shout_11: ['加油！随便哪边！', 'Go on! Either of you!', 'Cố lên! Bên nào cũng được!'],
  shout_12: [
    '裁判是我邻居，我作证',
    'The referee is my neighbor. Lovely man',
    'Trọng tài là hàng xóm tôi. Người tốt lắm',
  ],
});
