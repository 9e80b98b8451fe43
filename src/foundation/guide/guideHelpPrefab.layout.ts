import { button, popup } from '../layout/controls';
import { color } from '../layout/look';
import { framed, picture, richText, screen, text } from '../layout/pieces';
import { guideHelpPrefab } from './guideHelpPrefab';

export default screen(guideHelpPrefab, [
  popup('ui_whatNext', { width: 700, height: 440, noCross: true }, [
    framed('frame', 'ui/well', { left: 0, top: 0, width: 200, height: 240 }, [
      picture('_imgPage', '', { width: 96, height: 96, color: color.cyan }),
    ]),
    richText('_labPage', { left: 228, top: 16, size: 21, maxWidth: 410 }),
    text('_labNumber', { size: 17, color: color.dim, bottom: 14, width: 100 }),
    button('_btnBack', '4_thread11', { left: 0, bottom: 0, width: 150 }),
    button('_btnPrevious', '4_thread12', { right: 166, bottom: 0, width: 150 }),
    button('_btnNext', '4_thread13', { right: 0, bottom: 0, width: 150 }),
  ]),
]);
