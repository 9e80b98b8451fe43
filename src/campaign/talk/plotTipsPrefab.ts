/*
 * Plays a conversation from the principal_talk table, line by line, and lays out the nodes for it.
 * A request picks the lines; a tap shows the one with the next number, and a missing number ends
 * the talk. Where the speakers stand is kept in shown, which showSpeaker writes, showFeeling reads
 * and keepPlaces shifts when the window changes. Taps count only while mayTap is true, which also
 * lets the end happen just once. After the fade to black the caller's endEvent runs, and the
 * screen closes unless a battle follows.
 */
import { game } from '../../engine/Game';
import { NodeEvent } from '../../engine/node/Node';
import { tween, tweens } from '../../engine/time/Tween';
import { AppMain } from '../../foundation/AppMain';
import { rowsOf, type TableRow } from '../../foundation/config/Tables';
import { type CampaignCommand, EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { button, touchArea } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import {
  box,
  dressFrame,
  fill,
  framed,
  type Piece,
  picture,
  screen,
  text,
  whole,
} from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import { lastWord } from './lastWord';
import { shake } from './shake';

export enum plotTipsType {
  /** A conversation of the campaign. */
  MAIN = 1,
}

export interface TalkRequest {
  event_id: number;
  plotType: plotTipsType;
  /** Played in place of the event's own conversation. */
  after_talk_id?: number;
  endEvent?: () => void;
  /** A battle follows: the screen stays dark until the formation is there. */
  isEmbattle?: boolean;
}

type Line = TableRow<'principal_talk'>;
type Side = 'left' | 'right';
/**
 * The order matters: picturesIn unpacks its result as left, then right.
 */
const sides: Side[] = ['left', 'right'];

const bundle = '$bundleRes/public/';
const pictureWidth = 481;
const silentLower = 35;
/**
 * Beginnings of picture names; what follows them, such as a mood, is kept when one is exchanged
 * for the other.
 */
const captain = { woman: 'halfPic_10001', man: 'halfPic_10000' };
const man = '2';
/** Beside the head, towards the other one. */
const feelPlace = { left: [190, 440], right: [-185, 440] } as const;
const grey = '#7d7d7d';
/** As long as the map takes to come back out of the dark. */
const seeingSeconds = 0.6;

/** Plays one conversation of the story, line by line. */
export class plotTipsPrefab extends DataThor<TalkRequest> {
  private lines: Line[] = [];
  private next = 1;
  private background = '';
  /**
   * False until the first line is due, and again once the end has begun; end() does nothing while
   * it is false.
   */
  private mayTap = false;
  /**
   * The window for which the places were last reckoned. It starts at zero, so the first keepPlaces
   * moves the nodes by half the window.
   */
  private size = { width: 0, height: 0 };
  /** The picture that each side showed last, and where it stands. */
  private readonly shown: Record<Side, { name: string; x: number; y: number }> = {
    left: { name: '', x: 0, y: 0 },
    right: { name: '', x: 0, y: 0 },
  };

  override onLoad(): void {
    this.node.on(NodeEvent.sizeChanged, this.keepPlaces, this);
    Event.on(EventKeyEnum.switch_principalLine, this.onCampaign, this);
  }

  /** It waits for a formation that doesn't come. */
  private onCampaign(command: CampaignCommand): void {
    // This way out doesn't pass through end(), so an owed last word stays noted.
    if (command === 'closeEventUIAnimate') this.close();
  }

  /** The window has changed: the speakers keep their distance to its edges. */
  private keepPlaces(): void {
    const { width, height } = this.node;
    // Places count from the middle, so an edge moves by half the growth: from 1280 to 1480 wide,
    // the left side goes 100 to the left and the right side 100 to the right.
    const [wider, higher] = [(width - this.size.width) / 2, (height - this.size.height) / 2];
    this.size = { width, height };
    for (const side of sides) {
      const across = side === 'left' ? -wider : wider;
      // The remembered places move with the nodes. Otherwise showSpeaker would take a new window
      // height for a change between speaking and silent.
      this.shown[side].x += across;
      this.shown[side].y -= higher;
      for (const node of [this.$ui[`_half_${side}`], this.$ui[`_feel_${side}`]]) {
        node.setPosition(node.x + across, node.y - higher);
      }
      this.$ui[`_mark_${side}`].width = width / 2;
    }
  }

  protected override show({ event_id, after_talk_id }: TalkRequest): void {
    const { _cover, _people, _panel, _img_more } = this.$ui;
    this.keepPlaces();
    // Noted before the first line and removed in end(), so a page closed halfway still owes it.
    if (after_talk_id) lastWord.owe(event_id);
    this.lines = linesOf(after_talk_id || event_id);
    this.showBackground(event_id);
    // The dark gives way to the place of the talk, not to the screen beneath.
    _people.opacity = _panel.opacity = 0;
    tween(_cover).delay(0.1).to(0.3, { opacity: 0 }).start();
    this.scheduleOnce(() => {
      for (const part of [_people, _panel]) tween(part).to(0.6, { opacity: 255 }, 'cubicIn').start();
      // Has to come before showNext: with no line to show, that calls end(), which would return at
      // once and leave the screen standing.
      this.mayTap = true;
      this.showNext();
    }, 0.3);
    tween(_img_more).to(0.5, { opacity: 110 }, 'sineInOut').to(0.5, { opacity: 255 }, 'sineInOut').forever().start();
  }

  _onImg_nextTouchEnd(): void {
    if (this.mayTap) this.showNext();
  }

  _onBtnSkipTouchEnd(): void {
    if (this.mayTap) this.end();
  }

  // ---- a line

  private showNext(): void {
    const line = this.lines.find((row) => Number(row.order_id) === this.next);
    this.next++;
    if (!line) return this.end();
    this.showIllustration(line.plot_pic);
    const speaker = line.pos === 0 ? 'left' : 'right';
    const names = picturesIn(line);
    for (const side of sides) {
      // Comes before showFeeling, which sets its sign beside the place stored here.
      this.showSpeaker(side, names[side], line, side === speaker);
      this.showFeeling(side, line);
    }
    // A speaker with a picture sets off the shake in showSpeaker, once he has his height; with no
    // picture on either side nobody would.
    if (line.shack && !names.left && !names.right) this.shakePlace();
    this.showWords(line, speaker);
  }

  private showWords(line: Line, speaker: Side): void {
    const player = [AppMain.Invoke.userData.getUserInfo().nickname ?? ''];
    for (const side of sides) {
      const name = line[`npc_name_${side}`];
      this.$ui[`_mark_${side}`].active = side === speaker;
      this.$ui[`_plate_${side}`].active = Boolean(name);
      dressFrame(this.$ui[`_plate_${side}`], side === speaker ? 'ui/panelOn' : 'ui/panel');
      this.$ui[`_txt_name_${side}`].$i18nLabel.init(name, player);
    }
    const { _txt_desc } = this.$ui;
    _txt_desc.$i18nLabel.init(line.desc, player);
    _txt_desc.opacity = 0;
    tween(_txt_desc).to(0.2, { opacity: 255 }).start();
  }

  /** Who speaks stands higher and in the light. */
  private showSpeaker(side: Side, name: string, line: Line, speaks: boolean): void {
    const half = this.$ui[`_half_${side}`];
    half.active = Boolean(name);
    if (!name) return;
    const { width, height } = this.node;
    const [dx, dy] = line[`offset_${side}`];
    // In a window 1280 wide, without offsets, the left one stands at -640 + 240.5 - 100 = -499.5,
    // the right one at 640 - 240.5 = 399.5.
    const x = side === 'left' ? -width / 2 + pictureWidth / 2 - 100 + dx : width / 2 - pictureWidth / 2 + dx;
    // In a window 720 high, with the node's 960, the speaker stands at -360 + 160 = -200 and the
    // silent one at -235.
    const y = -height / 2 + half.height / 6 + dy - (speaks ? 0 : silentLower);
    const before = this.shown[side];
    this.shown[side] = { name, x, y };
    if (before.name !== name) AppMain.Invoke.Loader.loadSpriteFrame(`${bundle}roleHalfPic/${name}`, half.$Sprite);
    half.$Sprite.color = speaks ? '#ffffff' : grey;
    tweens.stop(half);
    half.x = x;
    // Another mood of the same person only changes the picture: he glides to a new height, while a
    // newcomer is put there at once.
    const isSame = personIn(before.name) === personIn(name);
    const act = () => {
      if (!speaks) return;
      if (line.shack) this.shakePlace();
      if (line.npc_shack) shake(half, 3);
      if (!line.npc_insert) return;
      half.x = side === 'left' ? -width / 2 - pictureWidth / 2 - 200 : width - 1.5 * pictureWidth + 200;
      tween(half).to(0.2, { x }).start();
    };
    if (isSame && before.y !== y) tween(half).to(0.2, { y }).call(act).start();
    else {
      // Also completes a glide that was stopped halfway, for the height in shown is the goal and
      // not where the node had got to.
      half.y = y;
      act();
    }
  }

  private shakePlace(): void {
    shake(this.$ui._img_bg, 4, 35);
  }

  private showFeeling(side: Side, line: Line): void {
    const sign = this.$ui[`_feel_${side}`];
    const feeling = line[`npc_feel_${side}`];
    tweens.stop(sign);
    sign.active = Boolean(feeling) && feeling !== '0';
    if (!sign.active) return;
    const { Loader, AudioMgr } = AppMain.Invoke;
    const [dx, dy] = line[`npc_feel_offset_${side}`];
    const half = this.shown[side];
    const [x, y] = feelPlace[side];
    // Reckoned from the goal in shown, not from the node, which may still be sliding in. For the
    // left speaker at -499.5 and -200, without offsets, the sign stands at -309.5 and 240.
    Object.assign(sign, { x: half.x + x + dx, y: half.y + y + dy, scale: 0.3, opacity: 255 });
    Loader.loadSpriteFrame(`ui/emotion/${feeling}`, sign.$Sprite);
    AudioMgr.playSound('plotRoleFeel');
    tween(sign).to(0.25, { scale: 1 }, 'backOut').delay(1.2).to(0.2, { opacity: 0 }).start();
  }

  private showIllustration(name: string): void {
    const { _img_plot } = this.$ui;
    if (name) AppMain.Invoke.Loader.loadSpriteFrame(`${bundle}plotChartlet/${name}`, _img_plot.$Sprite);
    tweens.stop(_img_plot);
    tween(_img_plot)
      .to(1, { opacity: name ? 255 : 0 })
      .start();
  }

  /** The event's place, also for what is said after it. */
  private showBackground(event: number): void {
    // The event's own first line goes first, so its last word has the same background; an event
    // without a conversation takes it from the lines being played.
    const [first] = [...linesOf(event), ...this.lines];
    const name = first?.talk_pic ?? '';
    if (!name || name === this.background) return;
    this.background = name;
    AppMain.Invoke.Loader.loadSpriteFrame(`${bundle}bg/${name}`, this.$ui._img_bg.$Sprite);
  }

  // ---- the end

  /** Once; with a battle ahead the formation opens over the dark. */
  private end(): void {
    if (!this.mayTap) return;
    this.mayTap = false;
    if (this.data?.after_talk_id) lastWord.forget();
    const { _cover } = this.$ui;
    // Taps count after 0.3 seconds, but the cover clears until 0.4: without this, an early skip
    // would have two fades writing one opacity.
    tweens.stop(_cover);
    _cover.opacity = 0;
    tween(_cover)
      .to(0.3, { opacity: 255 })
      .delay(0.3)
      .call(() => {
        this.$ui._content.active = false;
        this.data?.endEvent?.();
        // Before a battle it stays as a black cover until onCampaign hears closeEventUIAnimate.
        if (!this.data?.isEmbattle) this.close();
        // Whoever taps on through the words sees first what comes after them.
        game.touch.rest(game.root, seeingSeconds);
      })
      .start();
  }
}

function linesOf(id: number): Line[] {
  return rowsOf(AppMain.Invoke.Config, 'principal_talk', 'id', id);
}

/** The commander has the face that the player chose. */
function picturesIn(line: Line): Record<Side, string> {
  const [left, right] = sides.map((side) => {
    const name = line[`npc_spine_${side}`];
    return name === '0' ? '' : name;
  });
  if (AppMain.Invoke.userData.getUserInfo().gender !== man) return { left, right };
  const own = (name: string) => name.replace(captain.woman, captain.man);
  // Only one side changes: the left if it shows the captain, else the right, where another
  // person's name stays as it is. halfPic_10001_fierce becomes halfPic_10000_fierce.
  return left.startsWith(captain.woman) ? { left: own(left), right } : { left, right: own(right) };
}

/** `halfPic_10001_fierce` and `halfPic_10001_glad` are the same person. */
const personIn = (name: string) => name.split('_').slice(0, 2).join('_');

/**
 * Plates, edge and marks are set from this height and move with it. The words have fixed measures
 * and end at 22 + 112 = 134, below the plates at 156.
 */
const panelHeight = 180;

const speaker = (side: 'left' | 'right'): Piece[] => [
  picture(`_half_${side}`, '', { width: 560, height: 960, active: false }),
  picture(`_feel_${side}`, '', { width: 120, height: 120, active: false }),
];

/** A name rides on the edge of the text; the speaker's is lit, and the edge beneath it. */
const plate = (side: 'left' | 'right'): Piece =>
  framed(`_plate_${side}`, 'ui/panel', { [side]: 60, bottom: panelHeight - 24, width: 232, height: 46, safe: true }, [
    text(`_txt_name_${side}`, { size: 22, bold: true, left: 12, right: 12, align: 'center' }),
  ]);

/**
 * The night lies behind the background, so the place is black as long as no picture is there.
 */
export default screen(
  plotTipsPrefab,
  [
    box('_content', whole, [
      fill('night', '#000000', whole),
      picture('_img_bg', '', { width: 1740, height: 980 }),
      picture('_img_plot', '', { width: 800, height: 450, centerY: 90, opacity: 0 }),
      box('_people', whole, [...speaker('left'), ...speaker('right')]),
      touchArea('_img_next'),
      box('_panel', whole, [
        fill('ground', color.ink, { left: 0, right: 0, bottom: 0, height: panelHeight, opacity: 232 }),
        fill('edge', color.line, { left: 0, right: 0, bottom: panelHeight - 2, height: 2 }),
        fill('_mark_left', color.cyan, { left: 0, bottom: panelHeight - 3, width: 640, height: 3 }),
        fill('_mark_right', color.cyan, { right: 0, bottom: panelHeight - 3, width: 640, height: 3 }),
        plate('left'),
        plate('right'),
        text('_txt_desc', {
          left: 84,
          right: 110,
          bottom: 22,
          height: 112,
          size: 28,
          weight: 600,
          flow: 'fit',
          valign: 'center',
          safe: true,
        }),
        picture('_img_more', 'ui/next', { right: 56, bottom: 34, width: 20, height: 24, angle: -90, safe: true }),
      ]),
      button('_btnSkip', '3_guide1', { right: 16, top: 16, width: 120, height: 48, icon: 'ui/icon/skip', safe: true }),
    ]),
    fill('_cover', '#000000', whole),
  ],
  { blocks: true },
);
