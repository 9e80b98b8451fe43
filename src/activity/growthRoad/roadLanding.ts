/*
 * Draws one landing of the growth road: a floating island and a sign with the stage's number, name
 * and progress. The road's screen builds the nodes with landingPiece and hands in fresh data
 * whenever something changes; show then derives the whole look from it. A tap goes back through
 * the choose callback, so the landing keeps no choice of its own.
 */
import { tween } from '../../engine/time/Tween';
import { Button } from '../../engine/ui/Button';
import { AppMain } from '../../foundation/AppMain';
import { progressBar } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { dressFrame, framed, has, type Piece, picture, text, widget } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import { landings, landingView } from './landings';
import { roadStages } from './roadStages';

interface LandingData {
  /** From 0. */
  stage: number;
  /** The stage on which the player stands. */
  reached: number;
  /** How much of it is done, up to 1. */
  done: number;
  /**
   * Whether the side panel shows this stage, which may differ from the one reached.
   */
  isChosen: boolean;
  /**
   * Called on a tap; the screen then sends new data to the landings.
   */
  choose(): void;
}

/**
 * One way of the swing on the first landing; each further stage adds 0.35, so stage 2 takes 3.3
 * seconds and neighbours drift out of step.
 */
const floatSeconds = 2.6;

/** A landing of the growth road with the sign of its stage. */
export class roadLanding extends DataThor<LandingData> {
  override start(): void {
    super.start();
    // Each in its own time.
    const seconds = floatSeconds + (this.data?.stage ?? 0) * 0.35;
    const { _island } = this.$ui;
    // Read once before the tween starts moving it, so the swing stays within 4 above and below the
    // place given by the layout.
    const { y } = _island;
    tween(_island)
      .to(seconds, { y: y + 4 }, 'sineInOut')
      .to(seconds, { y: y - 4 }, 'sineInOut')
      .forever()
      .start();
  }

  protected override show({ stage, reached, done, isChosen }: LandingData): void {
    const { _island, _sign, _labStage, _labName, _bar, _done, _locked } = this.$ui;
    // The stage being worked on is neither done nor ahead, so it has no check and no lock. When
    // all are claimed, reached lies behind the last index and each landing counts as done.
    const [isDone, isAhead] = [stage < reached, stage > reached];
    AppMain.Invoke.Loader.loadSpriteFrame(`ui/road/landing${stage + 1}`, _island.$Sprite);
    _island.$Sprite.color = isAhead ? '#8fa0b0' : '#ffffff';
    dressFrame(_sign, isChosen ? 'ui/panelOn' : 'ui/panel');
    // Being chosen wins over lying ahead: a locked stage that is looked at gets cyan ink, though
    // its island stays grey.
    const ink = isChosen ? color.cyan : isAhead ? color.dim : color.text;
    _labStage.$Label.string = stage + 1;
    _labName.$i18nLabel.init(AppMain.Invoke.Config.getRowAttr('task', 'id', roadStages()[stage], 'quest_name') ?? '');
    _labStage.$Label.color = _labName.$Label.color = ink;
    _bar.$ProgressBar.progress = done;
    _done.active = isDone;
    _locked.active = isAhead;
  }

  _onTouchEnd(): void {
    this.data?.choose();
  }
}

const [left, top, width, height] = landingView;
const signWidth = 196;

/** Its middle is the middle of the floor. */
export const landingPiece = (stage: number): Piece => {
  const { x, y, size } = landings[stage];
  // The height is twice what lies below the floor's middle, as the widget is centred there. At
  // size 0.5 the sign's lower edge is at -78 and half the height is 79, so the sign just fits in.
  return widget(
    roadLanding,
    200,
    2 * (70 * size + 44),
    [
      picture('_island', '', {
        centerX: (left + width / 2) * size,
        centerY: -(top + height / 2) * size,
        width: width * size,
        height: height * size,
      }),
      framed('_sign', 'ui/panel', { centerY: -70 * size - 22, width: signWidth, height: 42 }, [
        text('_labStage', { left: 14, width: 20, centerY: 3, size: 22, bold: true }),
        text('_labName', { left: 38, right: 30, centerY: 3, size: 17, weight: 600 }),
        progressBar('_bar', { left: 12, right: 12, bottom: 5, height: 4 }),
        picture('_done', 'ui/check', { right: -6, top: -8, width: 26, height: 24 }),
        picture('_locked', 'ui/lock', { right: 9, width: 16, height: 19, color: color.dim }),
      ]),
    ],
    { centerX: x, centerY: y, with: has(Button) },
  );
};

declare module '../../engine/node/Component' {
  interface ComponentNames {
    roadLanding: roadLanding;
  }
}
