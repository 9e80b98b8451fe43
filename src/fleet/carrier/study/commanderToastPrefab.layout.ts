import { color } from '../../../foundation/layout/look';
import { framed, picture, screen, text } from '../../../foundation/layout/pieces';
import { commanderToastPrefab } from './commanderToastPrefab';

export default screen(commanderToastPrefab, [
  framed('_toast', 'ui/toast', { centerY: 230, width: 380, height: 60 }, [
    picture('sign', 'ui/icon/book', { left: 60, width: 32, height: 32, color: color.amber }),
    text('words', { key: '4_knowledge8', size: 25, bold: true, left: 104, right: 50, align: 'center' }),
  ]),
]);
