/*
 * Lays out the panel with a unit's three slot cards, one below the other, and three buttons along
 * its foot.
 */
import { button } from '../../foundation/layout/controls';
import { framed, placed, screen, whole } from '../../foundation/layout/pieces';
import torvikReformItem from './torvikReformItem.layout';
import { torvikReformPrefab } from './torvikReformPrefab';

/**
 * A card is 152 high, so a pitch of 162 leaves gaps of 10 and puts the cards at 20, 182 and 344.
 * Change it together with the card's height.
 */
const [top, pitch] = [20, 162];
const foot = { bottom: 18, width: 148, height: 50, size: 17 };

export default screen(torvikReformPrefab, [
  framed('panel', 'ui/panelBig', { ...whole, blocks: true }, [
    placed('_img_msg_info', torvikReformItem, { top }),
    placed('_img_msg_attr', torvikReformItem, { top: top + pitch }),
    placed('_img_msg_skill', torvikReformItem, { top: top + 2 * pitch }),
    button('_btn_skillPreview', '6_reform_10004', { left: 24, ...foot }),
    button('_btn_upPreview', '6_reform_10025', { ...foot }),
    button('_btn_gotoReform', '6_reform_10001', { right: 24, ...foot }),
  ]),
]);
