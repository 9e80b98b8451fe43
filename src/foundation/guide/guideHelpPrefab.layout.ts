/*
 * Lays out the help popup and binds it to the class guideHelpPrefab, which finds the underscored
 * names through `$ui`; renaming one here breaks its lookup there.
 */
import { amberButton, button, popup } from '../layout/controls';
import { color } from '../layout/look';
import { box, framed, has, picture, richText, row, screen } from '../layout/pieces';
import { TVRPageViewIndicator } from '../widgets/TVRPageViewIndicator';
import { guideHelpPrefab } from './guideHelpPrefab';

/**
 * Shared by the picture well and the words, so that both start at the top and stay equally high.
 */
const above = { top: 0, height: 176 };

/**
 * `_btnPrevious` stands 166 from the right: the 150 of `_btnNext` and a gap of 16.
 */
export default screen(guideHelpPrefab, [
  popup('ui_whatNext', { width: 700, height: 338, noCross: true }, [
    framed('frame', 'ui/well', { ...above, left: 0, width: 200 }, [
      picture('_imgPage', '', { top: 28, width: 96, height: 96, color: color.cyan }),
      row('_dots', { bottom: 16, width: 154, height: 12, justify: 'center', with: has(TVRPageViewIndicator) }),
    ]),
    box('words', { ...above, left: 228, right: 0 }, [richText('_labPage', { left: 0, size: 21, maxWidth: 410 })]),
    button('_btnBack', '4_thread11', { left: 0, bottom: 0, width: 150 }),
    button('_btnPrevious', '4_thread12', { right: 166, bottom: 0, width: 150 }),
    amberButton('_btnNext', '4_thread13', { right: 0, bottom: 0, width: 150 }),
  ]),
]);
