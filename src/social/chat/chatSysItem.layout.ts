/*
 * Describes the nodes of a system line for chatSysItem: a ground picture and a row of time, rich
 * text and sign, whose underscored names show finds in $ui.
 */
import { color } from '../../foundation/layout/look';
import { picture, richText, row, text, widget } from '../../foundation/layout/pieces';
import { look } from './chatRows';
import { chatSysItem } from './chatSysItem';

export default widget(chatSysItem, look.width, look.system, [
  picture('ground', 'ui/people/notice', { left: 0, right: 0, height: 32 }),
  row('_words', { height: 32, gap: 8, fit: true }, [
    text('_labTime', { size: 16, color: color.dim }),
    richText('_labText', { size: 17, color: '#e8d0a0' }),
    picture('_way', 'ui/next', { width: 10, height: 14, color: color.cyan }),
  ]),
]);
