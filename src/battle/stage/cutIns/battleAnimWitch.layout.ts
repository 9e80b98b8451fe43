/*
 * Lays out the banner between waves or battles under a single root, which the component fades as
 * one. The places of `_lab` and `_bo` are set at each switch, since their order depends on the
 * language.
 */
import { Skeleton } from '../../../engine/skeleton/Skeleton';
import { color } from '../../../foundation/layout/look';
import { box, has, localPicture, picture, screen, text } from '../../../foundation/layout/pieces';
import { battleAnimWitch } from './battleAnimWitch';

export default screen(battleAnimWitch, [
  box('_root', {}, [
    box('_spineSwitchBattle', { with: has(Skeleton) }),
    picture('_di', 'ui/glow', { width: 520, height: 150, color: color.amber }),
    text('_lab', { centerX: 0, size: 96, bold: true, color: '#fff3c4', outline: { color: '#3a1400', width: 6 } }),
    localPicture('_bo', '', { centerX: 0, natural: true }),
  ]),
]);
