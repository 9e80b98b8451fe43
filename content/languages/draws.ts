import { texts } from './texts';

/** The draws: what stands on a crate, and the captions of their screens. */
export const draws = texts({
  ui_crate1: ['此面朝下', 'THIS END DOWN', 'MẶT NÀY ÚP XUỐNG'],
  ui_crate2: ['内有活物，会招手', 'CONTENTS MAY WAVE', 'HÀNG CÓ THỂ VẪY TAY'],
  ui_crate3: ['请勿摇晃太久', 'DO NOT SHAKE FOR LONG', 'ĐỪNG LẮC QUÁ LÂU'],
  ui_crate4: ['签收人：无', 'SIGNED FOR BY NOBODY', 'KHÔNG AI KÝ NHẬN'],
  ui_crate5: ['先开箱，后阅读', 'OPEN BEFORE READING', 'MỞ TRƯỚC, ĐỌC SAU'],
  ui_tapToGoOn: ['点击继续', 'Tap to go on', 'Chạm để tiếp tục'],
});
