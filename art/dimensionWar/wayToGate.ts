import { gateView, shore } from '../../src/pve/dimensionWar/map/mapView';
import { group } from '../draw/svg';
import { place } from '../events/place';
import { cityShapes, gateShapes } from './mirrorWorld';

/** The city and its gate as they are seen from the event that leads there. */
export const wayToGate = () =>
  place(cityShapes() + group(`translate(${gateView.x - 260} ${shore}) scale(1.3)`, gateShapes()));
