import { texts } from './texts';

/** The small games that events of the story ask for. */
export const games = texts({
  game_howToPlay: ['玩法说明', 'How to play', 'Cách chơi'],
  game_gotIt: ['明 白', 'Got it', 'Đã hiểu'],
  game_won: ['完成！', 'Done!', 'Xong!'],

  game_decipher_rule: [
    '让每一行亮起框住的符号。转动一行，上下两行也会跟着转。',
    'Light the framed symbol in every row. A row turns the ones above and below it too.',
    'Làm sáng ký hiệu có khung ở mỗi hàng. Xoay một hàng thì hàng trên và hàng dưới cũng xoay.',
  ],
  game_decipher_help1: [
    '每一行都有一个框住的符号，那就是密钥。点一下这一行，下一个符号就会亮起。全部对上，锁就开了。',
    'One symbol in each row has a frame: together they are the key. Tap a row and its next symbol lights up. When all frames are lit, the lock opens.',
    'Mỗi hàng có một ký hiệu được đóng khung: đó là mật mã. Chạm vào hàng để sáng ký hiệu kế tiếp. Mọi khung đều sáng thì khóa mở.',
  ],
  game_decipher_help2: [
    '行与行之间有齿轮：转动一行，紧挨着它的上下两行也会各转一格。从最上面一行开始，用下面的行去调整它，会容易很多。',
    'Wheels join the rows: turning one also moves the rows right above and below it by one. Work from the top: set each row by turning the one below it.',
    'Các hàng nối nhau bằng bánh răng: xoay một hàng thì hàng sát trên và sát dưới cũng nhích một ô. Hãy làm từ trên xuống: chỉnh mỗi hàng bằng cách xoay hàng ngay dưới nó.',
  ],
});
