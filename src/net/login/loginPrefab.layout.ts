/*
 * Lays out the first screen: the picture behind with its lights, the title, the side buttons, the
 * server line with the login buttons, the box for test accounts and the small links. It holds no
 * behaviour; loginPrefab finds the pieces by their underscored names, and a button such as
 * _btnLogin goes with its method _onBtnLoginTouchEnd. Several pieces are switched on or off when
 * that class starts, so what stands here is the fullest form of the screen.
 */
import { Button } from '../../engine/ui/Button';
import { amberButton, button, input } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import {
  box,
  column,
  framed,
  has,
  localPicture,
  type Piece,
  picture,
  row,
  screen,
  text,
} from '../../foundation/layout/pieces';
import { air } from './hangarAir';
import { loginPrefab } from './loginPrefab';
import { serverTags } from './serverLine';

/** A small picture with its word beneath, for what may be read beside the login. */
const sideButton = (name: string, icon: string, key: string): Piece =>
  framed(name, 'ui/panel', { width: 76, height: 62, with: has(Button) }, [
    picture('icon', icon, { width: 26, height: 26, top: 8 }),
    text('label', { key, size: 16, weight: 600, width: 70, bottom: 5 }),
  ]);

/**
 * The box is 44 high although its text is only 16, which leaves a finger enough to hit.
 */
const link = (name: string, key: string): Piece =>
  box(name, { width: 150, height: 44, with: has(Button) }, [
    text('label', { key, size: 16, color: color.dim, width: 150, align: 'right' }),
  ]);

/**
 * _btnLogin and _btnSDKLogin take the same place, and loginPrefab shows just one of them at a
 * time. In the server line the label ends 144 from the right: the tags fill 44 to 136 and the
 * arrow 16 to 28, so a wider tag box needs a shorter label.
 */
const way = box('_way', { bottom: 0, width: 440, height: 220 }, [
  framed('_btnServer', 'ui/row', { bottom: 128, width: 420, height: 52, with: has(Button) }, [
    picture('icon', 'ui/icon/server', { left: 16, width: 24, height: 24, color: color.cyan }),
    text('_labServer', { key: '3_loginServerNull', size: 20, weight: 600, left: 52, right: 144 }),
    box('tags', { right: 44, width: 92, height: 24 }, serverTags),
    picture('next', 'ui/next', { right: 16, width: 12, height: 20 }),
  ]),
  amberButton('_btnLogin', 'ui_enterGame', { bottom: 48, width: 300, height: 64, size: 26 }),
  amberButton('_btnSDKLogin', 'ui_signIn', { bottom: 48, width: 300, height: 64, size: 26, active: false }),
  text('_labStep', { size: 16, color: color.cyan, bottom: 16, width: 420 }),
]);

/** Test builds know players by the name that they type. */
const testAccount = framed('_testAccount', 'ui/panel', { left: 16, bottom: 16, width: 388, height: 100, safe: true }, [
  text('title', { key: 'ui_testAccount', size: 16, weight: 600, color: color.dim, left: 14, top: 8, width: 250 }),
  row('fields', { left: 14, bottom: 12, width: 360, height: 48 }, [
    input('_editUid', { hint: 'ui_accountName', width: 186, maxLength: 40, kind: 'code' }),
    input('_editGameId', { hint: 'ui_serverNumber', width: 70, maxLength: 6, kind: 'number' }),
    button('_btnTestLogin', 'ui_signIn', { width: 88, height: 48, size: 18 }),
  ]),
]);

/** The eyes, reactors and engines of the picture behind, and the light on its floor. */
const lights = air([
  { x: -12, y: 175, width: 110, color: color.amber },
  { x: -26, y: 64, width: 110, color: color.amber },
  { x: -212, y: 112, width: 120, color: color.amber },
  { x: -206, y: 28, width: 80 },
  { x: -364, y: 132, width: 80, color: color.amber },
  { x: -370, y: -15, width: 80, color: color.green },
  { x: 215, y: -87, width: 120, color: color.amber },
  { x: -515, y: 180, width: 90 },
  { x: 0, y: -308, width: 620, height: 120 },
]);

/**
 * _crew begins without an image and unseen: loginPrefab loads the image after the start and fades
 * it in, so the rest of the screen doesn't wait for it. The lights are its children, as their
 * places count from the middle of that picture.
 */
export default screen(loginPrefab, [
  picture('_crew', '', { width: 1700, height: 960, opacity: 0 }, [lights]),
  localPicture('_title', 'login/logo', { natural: true, top: 14, scale: 0.92 }),
  column('side', { right: 16, top: 16, width: 76, height: 300, safe: true }, [
    sideButton('_btnNotice', 'ui/icon/notice', 'ui_news'),
    sideButton('_btnAgeTip', 'ui/icon/info', 'ui_ageTip'),
    sideButton('_btnAccountReset', 'ui/icon/refresh', 'ui_accountReset'),
    sideButton('_btnGM', 'ui/icon/wrench', 'ui_developer'),
  ]),
  way,
  testAccount,
  column(
    'small',
    { right: 16, bottom: 12, width: 200, height: 120, gap: 0, align: 'end', justify: 'end', safe: true },
    [
      link('_btnPolicy', 'ui_userPolicy'),
      link('_btnPrivacy', 'ui_privacyPolicy'),
      text('_labVersion', { size: 16, color: color.dim, width: 200, align: 'right' }),
    ],
  ),
]);
