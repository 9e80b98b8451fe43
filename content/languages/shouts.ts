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
  shout_13: ['它在打架还是在扫地？', 'Is it fighting or sweeping the floor?', 'Nó đang đánh hay đang quét sàn?'],
  shout_14: ['我女儿画的都比它凶', 'My daughter draws meaner ones', 'Con gái tôi vẽ còn dữ hơn'],
  shout_15: ['谁踩了我的三明治？', 'Who stepped on my sandwich?', 'Ai giẫm lên bánh mì của tôi?'],
  shout_16: ['打膝盖！它有膝盖吧？', 'Go for the knees! It has knees, no?', 'Đánh đầu gối! Nó có đầu gối chứ?'],
  shout_17: ['我是来看烟花的', 'I came for the fireworks', 'Tôi đến xem pháo hoa thôi'],
  shout_18: ['那漆可是新刷的！', 'That paint was new!', 'Lớp sơn đó còn mới!'],
  shout_19: ['掉螺丝了！谁捡到归谁', 'A screw fell off! Finders keepers', 'Rơi ốc kìa! Ai nhặt thì được'],
  shout_20: ['再来一遍，放慢点！', 'Again, in slow motion!', 'Làm lại đi, quay chậm!'],
  shout_21: ['我押的是另一台', 'I backed the other one', 'Tôi ủng hộ bên kia cơ'],
  shout_22: ['这还在保修期吗？', 'Is that still under warranty?', 'Cái đó còn bảo hành không?'],
  shout_23: ['这招我洗澡时也会', 'I do that move in the shower', 'Chiêu đó tôi hay tập lúc tắm'],
  shout_24: ['安静，我在数零件', 'Quiet, I’m counting the parts', 'Trật tự, tôi đang đếm linh kiện'],
});
