/*
 * Explains one `skillBuff` row in a bubble near a tapped point. `setData` only stores the word's
 * id and the point, so it must come before `updateUI`, which fills the texts, sizes the bubble and
 * places it.
 */
import type { Point } from '../../../engine/node/matrix';
import { NodeEvent } from '../../../engine/node/Node';
import { AppMain } from '../../../foundation/AppMain';
import { touchArea } from '../../../foundation/layout/controls';
import { color } from '../../../foundation/layout/look';
import { framed, screen, text } from '../../../foundation/layout/pieces';
import { isComponentValid } from '../../../foundation/ui/GameDecorator';
import { Thor } from '../../../foundation/ui/Thor';

const padding = 18;
/** The finger doesn't cover it. */
const aboveFinger = 26;

/** What a word in a robot's skill means, next to where it was tapped. The next tap closes it, and a turn of the phone. */
export class reinforceSkillTipPrefab extends Thor {
  private word = 0;
  private at: Point = { x: 0, y: 0 };

  override start(): void {
    // The bubble was placed for the old size.
    this.node.on(NodeEvent.sizeChanged, this.close, this);
  }

  setData(word: number, at: Point): void {
    this.word = word;
    this.at = at;
  }

  @isComponentValid
  updateUI(): void {
    const { _bubble, _name, _text } = this.$ui;
    const row = AppMain.Invoke.Config.get('skillBuff')?.getRowFromColName('id', this.word);
    // A word without a row has nothing to explain, so the tip closes at once.
    if (!row) return this.close();
    _name.$i18nLabel.init(row.name);
    _text.$i18nLabel.init(row.desc);
    // Measured after both texts are set, as the description wraps and its height depends on its
    // words.
    _bubble.height = _name.height + _text.height + 2 * padding + 4;
    const { x, y } = this.node.fromWorld(this.at);
    // How far the bubble's centre may lie from the middle of the screen without leaving it.
    const [sideways, up] = [(this.node.width - _bubble.width) / 2, (this.node.height - _bubble.height) / 2];
    const above = y + aboveFinger + _bubble.height / 2;
    const below = y - aboveFinger - _bubble.height / 2;
    // It goes below the finger only where it doesn't fit above. On a height of 640 with a bubble
    // of 100, `up` is 270; a tap at y 200 would put it at 276, so it goes to 124.
    _bubble.setPosition(Math.min(Math.max(x, -sideways), sideways), above > up ? below : above);
  }

  _onMaskTouchEnd(): void {
    this.close();
  }
}

const width = 360;

export default screen(reinforceSkillTipPrefab, [
  touchArea('_mask'),
  framed('_bubble', 'ui/popup', { width, height: 100 }, [
    text('_name', { size: 18, bold: true, color: color.cyan, left: 18, top: 16, width: width - 36 }),
    text('_text', { size: 18, flow: 'wrap', align: 'left', left: 18, top: 42, width: width - 36 }),
  ]),
]);
