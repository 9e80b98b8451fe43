/*
 * Lays out the friends screen as one popup and binds it to friendPrefab: tabs and gift counts in
 * the left column, a head strip and the list of cards beside it. The four tabs share a single
 * list; friendPrefab refills it and switches the head above when a tab is chosen. Node names link
 * the two, for $ui lookups and for handlers such as _onBtnSearchTouchEnd for _btnSearch.
 */
import { ToggleGroup } from '../../engine/ui/Toggle';
import { amberButton, button, iconButton, input, list, popup, tab } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, column, has, row, screen, text } from '../../foundation/layout/pieces';
import friendItem from './friendItem.layout';
import { friendPrefab } from './friendPrefab';

/**
 * The heads lie on top of each other in this strip, which starts 20 past the tab column of 184.
 */
const right = { left: 204, right: 0, top: 0, height: 54 };
/**
 * Two of these stand side by side: refuse all is at 230, which is 222 plus a gap of 8.
 */
const bulk = { width: 222, height: 54 };

/**
 * What belongs to the other tabs' heads starts inactive because friendPrefab opens on the friends
 * tab; updateUI sets it again at each draw.
 */
export default screen(friendPrefab, [
  popup('1_friend_100001', { width: 1088, height: 612 }, [
    column('_tabs', { left: 0, top: 0, width: 184, height: 260, align: 'start', with: has(ToggleGroup) }, [
      tab('_tabFriends', { key: '1_friend_100002', width: 184 }),
      tab('_tabRequests', { key: '1_friend_100003', width: 184 }),
      tab('_tabAdd', { key: '1_friend_100004', width: 184 }),
      tab('_tabBlocked', { key: '1_friend_100005', width: 184 }),
    ]),
    column('_gifts', { left: 4, bottom: 4, width: 180, height: 84, gap: 6, align: 'start', justify: 'end' }, [
      text('title', { key: 'social_giftsToday', size: 17, color: color.dim }),
      text('_labSent', { width: 180, align: 'left', size: 20, bold: true }),
      text('_labWaiting', { width: 180, align: 'left', size: 20, bold: true, color: color.amber }),
    ]),

    box('_headFriends', right, [
      text('_labFriends', { left: 2, width: 400, size: 19, weight: 600 }),
      amberButton('_btnGiftAll', '1_friend_100009', { right: 0, ...bulk }),
    ]),
    box('_headRequests', { ...right, active: false }, [
      button('_btnRefuseAll', '1_friend_100011', { right: 230, ...bulk }),
      amberButton('_btnAcceptAll', '1_friend_100012', { right: 0, ...bulk }),
    ]),
    box('_headAdd', { ...right, active: false }, [
      input('_editId', {
        left: 0,
        width: 270,
        height: 52,
        kind: 'number',
        maxLength: 10,
        hint: '1_friend_100014',
        size: 18,
      }),
      iconButton('_btnSearch', 'ui/icon/search', { left: 278, width: 56, height: 52 }),
      button('_btnRefresh', '1_friend_100016', { left: 342, width: 120, height: 52 }),
      row('own', { right: 0, width: 350, height: 52, gap: 10, justify: 'end' }, [
        text('caption', { key: '1_friend_100027', size: 17, color: color.dim }),
        text('_labOwnId', { size: 19, bold: true }),
        button('_btnCopy', '1_friend_100028', { width: 110, height: 52, size: 18 }),
      ]),
    ]),
    text('_labBlocked', { left: 206, top: 14, width: 400, size: 19, weight: 600, active: false }),

    list('_list', {
      ...{ left: 204, right: 0, top: 64, bottom: -22, cell: friendItem, columns: 2, stretch: true },
      ...{ empty: '6_principalLine_10012', emptyIcon: 'ui/icon/friend' },
    }),
  ]),
]);
