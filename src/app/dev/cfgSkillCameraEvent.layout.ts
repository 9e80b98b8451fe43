/*
 * Lays out the camera-event editor: an open button and a whole-screen box, inactive at first, that
 * holds the two lists and the speed controls. The class swaps the button and the box, so one is
 * active while the other is not.
 */
import { BattleData } from '../../battle/BattleData';
import { button, iconButton, input, panel, slider } from '../../foundation/layout/controls';
import { box, row, screen, text, whole } from '../../foundation/layout/pieces';
import { frameList } from './cameraFrameList.layout';
import { cfgSkillCameraEvent } from './cfgSkillCameraEvent';

/**
 * The captions of the speed buttons are put together when this module loads, so a later change of
 * timeScale1 or timeScale2 would not show on them.
 */
export default screen(cfgSkillCameraEvent, [
  iconButton('_btnOpen', 'ui/icon/camera', { left: 16, top: 80, safe: true }),
  box('_panel', { ...whole, active: false }, [
    frameList('_unit', 'unit', { left: 16, top: 16, bottom: 16, safe: true }),
    frameList('_ship', 'ship', { right: 16, top: 16, bottom: 16, safe: true }),
    panel({ bottom: 16, width: 416, height: 132, blocks: true }, [
      text('_labSpeed', { left: 20, top: 18, width: 150, size: 18, weight: 600 }),
      slider('_slider', { right: 20, top: 8, width: 210 }),
      row('speeds', { left: 20, right: 20, bottom: 16, height: 44 }, [
        button('_btnSpeed1', `${BattleData.timeScale1}×`, { width: 62, height: 44 }),
        button('_btnSpeed2', `${BattleData.timeScale2}×`, { width: 62, height: 44 }),
        input('_editMissile', { hint: 'dev_missileSpeed', size: 17, width: 164, height: 44 }),
        iconButton('_btnHide', 'ui/close', { size: 18 }),
      ]),
    ]),
  ]),
]);
