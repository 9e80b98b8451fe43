/*
 * Lays out the stage from back to front: the bay, the unit, a glow, the pilot and the dusk at the
 * lower edge.
 */
import { box, picture, widget } from '../../foundation/layout/pieces';
import { pilotStage } from './pilotStage';

/**
 * Shared by bust and mood, so that a mood covers the bust exactly. centerY is half the height,
 * which puts the lower edge at 0.
 */
const figure = { width: 522, height: 620, centerY: 310 };

/** Stands on the lower edge of the screen, below the pilot's hips. */
export default widget(pilotStage, 0, 0, [
  picture('bay', 'ui/bg/bay', { width: 2500, height: 1100, centerY: 430 }),
  box('far', { centerX: 158, centerY: 182 }, [picture('_unit', '', { width: 922, height: 1004 })]),
  picture('glow', 'ui/glow', { width: 640, height: 700, centerX: -60, centerY: 400, color: '#ff9a5a', opacity: 60 }),
  box('near', { centerX: -60, centerY: 0 }, [
    box('_pilot', {}, [
      box('_breath', {}, [picture('_bust', '', figure), picture('_mood', '', { ...figure, active: false })]),
    ]),
  ]),
  picture('dusk', 'ui/pilot/dusk', { width: 2500, height: 240, centerY: 120 }),
]);
