/*
 * Builds the panel of one camera-event list as a function, so that the editor can place it twice,
 * for the unit and for the ship. The argument of picks the title and is also handed to the
 * attached cameraFrameList, which chooses its data by it.
 */
import { button, checkBox, input, list, panel } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { type Box, has, type Piece, row, text } from '../../foundation/layout/pieces';
import { cameraFrameList } from './cameraFrameList';
import item from './cfgSkillCameraEventItem.layout';

const small = { size: 17, height: 44 };

/**
 * The panel's 400 less margins of 20 leave 360, the width of one list item. The rows fill the same
 * width: 176 + 8 + 176, and 76 + 144 + 124 with two gaps of 8. The list starts at 204, 12 below
 * the text row that ends at 148 + 44 = 192, and its bottom of 124 stays 12 above the entry row, so
 * a change of height in one row shifts these numbers.
 */
export const frameList = (name: string, of: cameraFrameList['of'], place: Box): Piece =>
  panel(
    { width: 400, ...place, blocks: true, with: has(cameraFrameList, { of }) },
    [
      text('title', {
        key: of === 'unit' ? 'dev_unitCamera' : 'dev_shipCamera',
        size: 22,
        bold: true,
        left: 20,
        top: 16,
        width: 230,
      }),
      text('_labFrame', { size: 20, weight: 600, color: color.cyan, right: 20, top: 17, width: 130 }),
      checkBox('_toggleUse', { left: 20, top: 56 }),
      text('use', { key: 'dev_useList', size: 17, left: 58, top: 59, width: 300 }),
      row('imports', { left: 20, right: 20, top: 96, height: 44 }, [
        button('_btnSkeleton', 'dev_fromSkeleton', { ...small, width: 176 }),
        button('_btnCopy', 'dev_copy', { ...small, width: 176 }),
      ]),
      row('texts', { left: 20, right: 20, top: 148, height: 44 }, [
        input('_editJson', { ...small, hint: 'dev_json', width: 176 }),
        button('_btnText', 'dev_fromText', { ...small, width: 176 }),
      ]),
      list('_scrollview', { left: 20, right: 20, top: 204, bottom: 124, gap: 4, cell: item }),
      row('entry', { left: 20, right: 20, bottom: 68, height: 44 }, [
        input('_editFrame', { ...small, hint: 'dev_frame', width: 76 }),
        input('_editName', { ...small, hint: 'dev_event', width: 144 }),
        input('_editValue', { ...small, hint: 'dev_value', width: 124 }),
      ]),
      row('changes', { left: 20, right: 20, bottom: 16, height: 44 }, [
        button('_btnDelete', 'dev_delete', { ...small, width: 176 }),
        button('_btnAdd', 'dev_add', { ...small, width: 176 }),
      ]),
    ],
    name,
  );
