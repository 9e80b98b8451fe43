import { Button } from '../../engine/ui/Button';
import { framed, has, picture, widget } from '../../foundation/layout/pieces';
import { haloSign } from './haloSign';

export default widget(haloSign, 48, 48, [
  framed('ground', 'ui/panel', { width: 48, height: 48 }),
  picture('_imgHalo', '', { width: 38, height: 38, with: has(Button) }),
]);
