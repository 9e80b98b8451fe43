/*
 * Lays out the card for one person in a friends list, 414 by 124, and binds it to friendItem. The
 * class finds the underscored nodes by name through $ui, so a node renamed here is lost there. The
 * buttons of all tabs are built at once, some on top of each other, and friendItem shows those the
 * current tab needs.
 */
import { Button } from '../../engine/ui/Button';
import { button, iconButton, redDot } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, framed, has, picture, row, text, whole, widget } from '../../foundation/layout/pieces';
import { friendItem } from './friendItem';

/**
 * Slot in the bottom right corner. Gift, accept and add can share it because no tab shows two of
 * them.
 */
const first = { right: 12, bottom: 10, width: 52, height: 52, size: 26 };
/**
 * One slot further left: 12 margin + 52 width + 8 gap = 72.
 */
const second = { ...first, right: 72 };
/**
 * Spans both slots and their gap: 52 + 8 + 52 = 112.
 */
const wide = { right: 12, bottom: 10, width: 112, height: 52, size: 18 };

/**
 * _asked is centred where the add button stands: 12 + (52 - 26) / 2 = 25 from the right, 10 + 13 =
 * 23 from the bottom.
 */
export default widget(friendItem, 414, 124, [
  framed('ground', 'ui/row', whole),
  picture('_face', '', { left: 1, top: 1, width: 128, height: 122, with: has(Button) }),
  text('_labName', { left: 142, right: 52, top: 13, size: 22, bold: true }),
  row('power', { left: 142, top: 46, width: 200, height: 22, gap: 5 }, [
    text('caption', { key: '1_friend_100008', size: 17, color: color.dim }),
    text('_labPower', { size: 17, bold: true }),
  ]),
  row('_online', { left: 142, bottom: 18, width: 130, height: 22, gap: 8 }, [
    picture('mark', 'ui/white', { width: 10, height: 10, angle: 45, color: '#7be89a' }),
    text('word', { key: '1_friend_100007', size: 17, weight: 600, color: '#7be89a' }),
  ]),
  text('_labSeen', { left: 142, bottom: 18, width: 140, size: 17, color: color.dim }),
  box('_btnDelete', { right: 0, top: 0, width: 48, height: 44, with: has(Button) }, [
    picture('icon', 'ui/close', { width: 14, height: 14, color: '#5b7790' }),
  ]),
  iconButton('_btnChat', 'ui/icon/chat', second),
  iconButton('_btnGift', '', first, [
    picture('_gift', 'ui/icon/gift', { width: 26, height: 26 }),
    picture('_gone', 'ui/icon/check', { width: 26, height: 26, color: color.dim }),
    redDot({ right: -4, top: -5 }),
  ]),
  iconButton('_btnRefuse', 'ui/icon/close', second),
  iconButton('_btnAccept', 'ui/icon/check', { ...first, ink: color.cyan }),
  iconButton('_btnAdd', 'ui/icon/addUser', { ...first, ink: color.cyan }),
  picture('_asked', 'ui/icon/check', { right: 25, bottom: 23, width: 26, height: 26, color: color.dim, active: false }),
  button('_btnUnblock', 'social_unblock', wide),
  picture('_flying', 'ui/icon/gift', { width: 30, height: 30, color: color.amber, active: false }),
]);
