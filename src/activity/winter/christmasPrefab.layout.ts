/*
 * Builds the full screen of christmasPrefab: a backdrop, a content area, two labels and a column
 * of three tabs. The names given here are the ones the class looks up through $ui, so a renamed
 * piece has to be renamed there too.
 */
import { ToggleGroup } from '../../engine/ui/Toggle';
import { tab } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, column, has, picture, text } from '../../foundation/layout/pieces';
import { fullScreen } from '../../home/fullScreen';
import { christmasPrefab } from './christmasPrefab';

const outline = { color: color.ink, width: 2 };

/**
 * The tab column ends at 16 + 180 = 196, exactly where _content begins, so wider tabs would reach
 * into the content.
 */
export default fullScreen(
  christmasPrefab,
  {
    title: '7_activity58',
    currencies: [2, 3],
    home: true,
    background: picture('_bg', '', { width: 1700, height: 960 }),
  },
  [
    box('_content', { left: 196, right: 0, top: 64, bottom: 0, safe: true }),
    text('_labEvent', { left: 224, top: 80, width: 560, size: 40, bold: true, outline, safe: true }),
    text('_labEventText', { left: 225, top: 129, width: 560, size: 18, color: '#dcebf5', outline, safe: true }),
    column('tabs', { left: 16, top: 84, width: 180, height: 186, gap: 10, safe: true, with: has(ToggleGroup) }, [
      tab('_gift', { key: 'activity_winter_gifts', width: 180, icon: 'ui/icon/gift', size: 18 }),
      tab('_set', { key: 'activity_winter_lights', width: 180, icon: 'ui/icon/energy', size: 18 }),
      tab('_wish', { key: 'activity_winter_wishes', width: 180, icon: 'ui/icon/mail', size: 18 }),
    ]),
  ],
);
