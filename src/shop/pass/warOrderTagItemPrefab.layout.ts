/*
 * Lays out the tab of a pass, 170 by 50, as one frame that holds the title and the red dot.
 */
import { Reminder } from '../../data/Reminder';
import { Button } from '../../engine/ui/Button';
import { redDot } from '../../foundation/layout/controls';
import { framed, has, text, whole, widget } from '../../foundation/layout/pieces';
import { warOrderTagItemPrefab } from './warOrderTagItemPrefab';

/**
 * Button and Reminder both sit on _ground, where show looks for $Reminder.
 */
const pressable = (node: Parameters<ReturnType<typeof has>>[0]) => {
  has(Button)(node);
  has(Reminder)(node);
};

export default widget(warOrderTagItemPrefab, 170, 50, [
  framed('_ground', 'ui/panel', { ...whole, with: pressable }, [
    text('_labTitle', { left: 12, right: 12, size: 19, weight: 600, align: 'center' }),
    redDot(),
  ]),
]);
