/*
 * Builds the chapter map as a view that scrolls sideways, with the land, the ways and the stops
 * stacked on one board and a dark mask over it all.
 */
import { ScrollView } from '../../engine/ui/ScrollView';
import { color } from '../../foundation/layout/look';
import { box, dressed, fill, whole, widget } from '../../foundation/layout/pieces';
import { chapterMap, mapHeight, mapWidth } from './chapterMap';

const corner = { anchorX: 0, anchorY: 0 } as const;

export default widget(chapterMap, mapWidth, mapHeight, [
  box(
    '_scroll',
    dressed(whole, (node) => {
      // The first child becomes the scrolled content, so _content has to stay first.
      const content = node.children[0];
      Object.assign(node.addComponent(ScrollView), { content, horizontal: true, vertical: false, elastic: false });
    }),
    [
      box('_content', { width: mapWidth, height: mapHeight }, [
        box('_board', corner, [box('_node_mapPic', corner), box('_lines', corner), box('_node_mapDot', corner)]),
      ]),
    ],
  ),
  fill('_blackMask', color.ink, whole),
]);
