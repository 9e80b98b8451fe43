/*
 * Lays out the supplies screen: tabs at the left, the box for the chosen panel beside them and a
 * help button at the top. The box begins at 176, just where the tabs end (16 plus 160).
 */
import { ToggleGroup } from '../../engine/ui/Toggle';
import { iconButton, tab } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, column, has, picture } from '../../foundation/layout/pieces';
import { fullScreen } from '../../home/fullScreen';
import { reinforcementPrefab } from './reinforcementPrefab';

/**
 * The component finds _panels and the three toggles by these names, so a change of name has to be
 * made on both sides.
 */
export default fullScreen(
  reinforcementPrefab,
  {
    title: '7_activity48',
    currencies: [2, 3],
    background: picture('yard', '$bundleRes/public/bg/img_supplies_bg', { width: 1700, height: 960 }),
  },
  [
    box('_panels', { left: 176, right: 0, top: 64, bottom: 0, safe: true }),
    iconButton('_btnHelp', 'ui/icon/help', { right: 340, top: 10, ink: color.cyan, safe: true }),
    column('tabs', { left: 16, top: 84, width: 160, height: 186, gap: 10, safe: true, with: has(ToggleGroup) }, [
      tab('_toggle1', { key: '7_activity49', width: 160 }),
      tab('_toggle2', { key: '7_activity50', width: 160 }),
      tab('_toggle3', { key: '4_guild120', width: 160 }),
    ]),
  ],
);
