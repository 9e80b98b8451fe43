import { box, picture, placed, whole } from '../../foundation/layout/pieces';
import { fullScreen } from '../../home/fullScreen';
import navigationPrefab from '../../home/navigation/navigationPrefab.layout';
import { type PlaceName, places } from './places';
import { pveItemAt } from './pveItem.layout';
import { pvePrefab } from './pvePrefab';

/** All that the fleet is asked to do, under one sky. */
export default fullScreen(
  pvePrefab,
  {
    title: 'ui_sorties',
    home: true,
    background: picture('background', 'ui/sorties/dusk', { width: 1740, height: 980 }),
  },
  [
    box('_content', { centerX: 0, centerY: 0, width: 1280, height: 720 }, [
      ...Object.entries(places).map(([name, { type }]) => placed(`_pveItem${type}`, pveItemAt(name as PlaceName))),
    ]),
    box('_navigationPrefab', whole, [navigationPrefab]),
  ],
);
