/*
 * Announces an arriving support robot by name on the half of its side. `onLoad` hides both halves
 * and loads their strips before it starts listening; each event opens one half, writes the name,
 * plays the strip and slides the name in. The half stays open until the strip has played.
 */
import { AppMain } from '../../../foundation/AppMain';
import { EventKeyEnum } from '../../../foundation/EventKeyEnum';
import { Event } from '../../../foundation/EventManager';
import { screen, text } from '../../../foundation/layout/pieces';
import { isComponentValid } from '../../../foundation/ui/GameDecorator';
import { Thor } from '../../../foundation/ui/Thor';
import { halves, inward, strip } from './halves';
import { halfOf, Slides } from './slide';
import { loadStrips, playStrip } from './strips';

/** Tells which support robot has come. */
export class battleAnimReinforce extends Thor {
  private readonly slides = new Slides();

  override onLoad(): void {
    const { $ui } = this;
    for (const half of ['L', 'R']) {
      $ui[`_nodeReinforce${half}`].active = false;
      loadStrips({ reinforce: $ui[`_spineReinforce${half}`] });
    }
    Event.on(EventKeyEnum.battle3d_playReinforceSpine, this.onEventPlay, this);
  }

  @isComponentValid
  private onEventPlay(side: number, heroId: number): void {
    const half = halfOf(side);
    // Nothing is shown for a side without a half.
    if (!half) return;
    const { $ui } = this;
    const [node, name] = [$ui[`_nodeReinforce${half}`], $ui[`_labReinforce${half}`]];
    node.active = true;
    // A robot that the table does not know gets an empty name instead of stopping the cut-in.
    name.$i18nLabel.init(AppMain.Invoke.Config.getRowAttr('hero', 'id', heroId, 'name') ?? '');
    // The end of the strip hides the whole half, the name included.
    playStrip($ui[`_spineReinforce${half}`], 'run', () => {
      node.active = false;
    });
    this.slides.play(name, half);
  }
}

export default screen(
  battleAnimReinforce,
  halves('_nodeReinforce', 190, (half) => [
    strip('_spineReinforce', half),
    text(`_labReinforce${half}`, {
      centerX: inward(half, 230),
      width: 380,
      size: 40,
      bold: true,
      align: 'center',
      outline: { color: '#06281c', width: 5 },
    }),
  ]),
);
