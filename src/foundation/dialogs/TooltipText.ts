import { Node, NodeEvent } from '../../engine/node/Node';
import { RichText } from '../../engine/text/RichText';
import { tween, tweens } from '../../engine/time/Tween';
import { i18nMgr } from '../i18n/i18nMgr';
import { framed, richText } from '../layout/pieces';
import { layerOf } from '../loader/layers';

const usualSeconds = 2;
const most = 3;
const gap = 8;
const longestLine = 760;
/** Where the newest one stands: below most dialogs, and off the faces of machines and people. */
const lowest = -180;

const toastPlace = 'place';
const toast = framed('toast', 'ui/toast', { width: 440, height: 38 }, [
  richText('text', { size: 19, align: 'center' }),
]);

/** Short messages that need no answer. A new one pushes the older ones up. */
export class TooltipText {
  static i18nShow(key: string, params: (string | number)[] = [], seconds = usualSeconds): void {
    TooltipText.show(i18nMgr._getLabel(key, params), seconds);
  }

  /** Shows the text as it is; it may hold markup. */
  static show(text: string, seconds = usualSeconds): void {
    const layer = layerOf('_nodeToast');
    if (!layer) return;
    const node = toast();
    const label = node.getChildByName('text')!;
    const rich = label.getComponent(RichText)!;
    const fit = () => node.setSize(Math.max(280, label.width + 72), Math.max(38, label.height + 12));
    label.on(NodeEvent.sizeChanged, fit);
    rich.string = text;
    if (label.width > longestLine) rich.maxWidth = longestLine;

    // Said again, it takes the place of the first time.
    placeOf(text)?.destroy();
    for (const older of toasts().slice(0, 1 - most)) older.destroy();
    const place = new Node(toastPlace);
    place.setSize(node.width, node.height);
    place.y = lowest;
    place.addChild(node);
    layer.addChild(place);
    stack(toasts().reverse());

    node.opacity = 0;
    tween(node)
      .to(0.15, { opacity: 255 }, 'sineOut')
      .delay(seconds)
      .to(0.25, { opacity: 0 }, 'sineOut')
      .call(() => place.destroy())
      .start();
  }
}

/** Other things than toasts may show in the layer. */
const toasts = () => layerOf('_nodeToast')?.children.filter(({ name }) => name === toastPlace) ?? [];
const placeOf = (text: string) => toasts().find((place) => place.getComponentsInChildren(RichText)[0].string === text);

/** The newest comes first and stays where it is. */
function stack([newest, ...older]: Node[]): void {
  let top = newest.y + newest.height / 2;
  for (const place of older) {
    const y = top + gap + place.height / 2;
    top = y + place.height / 2;
    tweens.stop(place);
    tween(place).to(0.15, { y }, 'sineOut').start();
  }
}
