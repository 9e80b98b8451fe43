/*
 * Fills a scrolling column with the text of one notice and can bring it back to its top.
 */
import { scrollArea } from '../../foundation/layout/controls';
import { column, screen, text, whole } from '../../foundation/layout/pieces';
import { Thor } from '../../foundation/ui/Thor';

/** The text of one notice, a label a line. */
export class noticeConcent extends Thor {
  setData(content: string): void {
    const { _lines } = this.$ui;
    // Labels are added and none is removed, so call this once per pane. 'a\r\n\r\nb' gives three
    // labels, the middle one a space.
    for (const line of content.split('\r\n')) {
      // An empty line keeps its height.
      const label = text('line', { text: line || ' ', size: 19, flow: 'wrap', width: _lines.width, align: 'left' });
      _lines.addChild(label());
    }
  }

  scrollToTop(): void {
    this.$ui._scroll.$ScrollView.scrollToTop();
  }
}

const lines = column('_lines', { fit: true, width: 556, gap: 10, align: 'start' });

export default screen(noticeConcent, [scrollArea('_scroll', whole, lines)]);
