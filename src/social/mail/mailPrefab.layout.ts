/*
 * Lays out the full-screen mail room: the list with its two buttons on the left, the open letter
 * as a sheet of paper on the right, and a note for an empty mailbox. Pieces with an underscore are
 * the ones mailPrefab addresses, through $ui or a handler named after them; the others are scenery
 * or plain containers.
 */
import { Reminder } from '../../data/Reminder';
import { amberButton, button, emptyNote, list, redDot, scrollArea } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, column, fill, has, picture, text, whole } from '../../foundation/layout/pieces';
import { fullScreen } from '../../home/fullScreen';
import mailGoodsItem from './mailGoodsItem.layout';
import mailItem from './mailItem.layout';
import { mailPrefab } from './mailPrefab';

const paper = '#efe7d2';
/**
 * Dark tones, since letters are written on light paper.
 */
const ink = { text: '#3a3428', dim: '#7a6f56', line: '#cdbf9c' };
/**
 * The list and the hint below it share this width; they end at 16 + 430 = 446, which leaves 32
 * before the letter at 478.
 */
const listWidth = 430;

/**
 * The list stops at 96 because its buttons reach up to 30 + 54 = 84. _btnDelete and _btnClaim lie
 * on the very same spot, so just one of them may be active at a time. _empty starts hidden while
 * its note is active, so turning on _empty alone is enough to show it.
 */
export default fullScreen(mailPrefab, { title: 'ui_mail', home: true, background: 'ui/bg/mail' }, [
  box('_letters', { left: 16, top: 84, bottom: 20, width: listWidth, safe: true }, [
    list('_list', { left: 0, right: 0, top: 0, bottom: 96, cell: mailItem }),
    button('_btnDeleteRead', '1_tactics_10028', { left: 0, bottom: 30, width: 206, height: 54 }),
    amberButton('_btnClaimAll', '1_tactics_10027', { right: 0, bottom: 30, width: 206, height: 54 }),
  ]),
  text('_labHint', {
    key: '1_tactics_10029',
    left: 16,
    bottom: 16,
    width: listWidth,
    size: 16,
    color: color.dim,
    safe: true,
  }),
  box('_letter', { left: 478, right: 24, top: 84, bottom: 24, safe: true }, [
    box('_sheet', whole, [
      fill('shadow', color.ink, { left: 8, right: -8, top: 10, bottom: -10, opacity: 110 }),
      fill('paper', paper, whole),
      picture('stripes', 'ui/mail/stripes', { left: 0, right: 0, top: 0, height: 10 }),
      picture('watermark', 'ui/iconBig/ship', {
        right: 70,
        top: 250,
        width: 210,
        height: 210,
        color: ink.line,
        opacity: 90,
      }),
      picture('stamp', 'ui/mail/stamp', { right: 22, top: 26, width: 140, height: 112 }),
      text('_labTitle', { left: 36, right: 190, top: 34, size: 30, bold: true, color: ink.text }),
      text('_labSender', { left: 36, right: 190, top: 80, size: 17, color: ink.dim }),
      text('_labDate', { left: 36, right: 190, top: 106, size: 17, color: ink.dim }),
      scrollArea(
        '_text',
        { left: 36, right: 36, top: 154, bottom: 196 },
        column('content', { left: 0, right: 0, top: 0, fit: true }, [
          text('_labText', { left: 0, right: 0, flow: 'wrap', size: 22, color: ink.text, valign: 'top' }),
        ]),
      ),
      fill('line', ink.line, { left: 36, right: 36, bottom: 78, height: 1 }),
      list('_goods', { left: 36, right: 36, bottom: 90, height: 90, horizontal: true, cell: mailGoodsItem }),
      text('_labLeft', { left: 36, bottom: 28, width: 300, size: 17, color: ink.dim }),
      button('_btnDelete', '1_tactics_10034', { right: 36, bottom: 14, width: 168, height: 50 }),
      button('_btnClaim', '1_tactics_10033', { right: 36, bottom: 14, width: 168, height: 50, with: has(Reminder) }, [
        redDot(),
      ]),
    ]),
  ]),
  box('_empty', { ...whole, active: false }, [emptyNote('1_tactics_10040', 'ui/icon/mail', { active: true })]),
]);
