/*
 * Draws one event card of a thread and builds its node tree. Data given through setData reaches
 * show, which fills picture, name, renown and condition rows from one CardFace and then starts the
 * glow if the card is open. A tap only emits an event with the card's parent and index; the stack
 * that hears it decides between opening the card and calling refuse. change swaps the face halfway
 * through a turn by setting data again, so a changed card takes the same path as a fresh one. The
 * layout at the end must keep the node names that the class reads from $ui.
 */
import { tween, tweens } from '../../engine/time/Tween';
import { Button } from '../../engine/ui/Button';
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { color } from '../../foundation/layout/look';
import { box, column, fill, has, type Piece, picture, row, text, whole, widget } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import { throttle } from '../../foundation/ui/GameDecorator';
import type { EventCondition } from '../events/eventConditions';
import type { CardFace } from './cardFace';
import { cardPictures, kindTints } from './kinds';

const [cardWidth, cardHeight] = [218, 408];
const [met, unmet] = ['#e2f22b', '#b4bec8'];
const triggered = color.amber;

interface CardData {
  face: CardFace;
  /** 0 to 2. */
  index: number;
}

/** The card of one slot of a thread: its event, what that changes, and what keeps it closed. */
export class principalLineItem extends DataThor<CardData> {
  /**
   * Null until data has been set, so callers can ask an empty card too.
   */
  get face(): CardFace | null {
    return this.data?.face ?? null;
  }

  protected override show({ face }: CardData): void {
    const { _edge, _action, _common_mask, _img_event_lock, _visited, _txt_event_lock } = this.$ui;
    this.showEvent(face);
    this.showRenown(face);
    this.showConditions(face);
    // Triggered wins over open: a face that is both gets amber, not cyan. Edge and glow share the
    // tint.
    const tint = face.isTriggered ? triggered : face.open ? color.cyan : color.line;
    _edge.$Sprite.color = tint;
    _action.$Sprite.color = tint;
    _common_mask.active = face.isDark;
    _visited.active = face.isVisited;
    _img_event_lock.active = face.isLocked;
    _txt_event_lock.active = face.reason !== null;
    // The entries of reason become the arguments of init. Without a reason one empty text is
    // passed, and the label is hidden by the line before.
    _txt_event_lock.$i18nLabel.init(...(face.reason ?? ['']));
    this.showAction(true);
  }

  /** The edge of a card that can be opened breathes. */
  showAction(isOn: boolean): void {
    const { _action } = this.$ui;
    // Each redraw comes through here, and the breathing never ends by itself; without this stop, a
    // second endless tween would run on the same node.
    tweens.stop(_action);
    _action.active = isOn && Boolean(this.face?.open);
    if (!_action.active) return;
    // A stopped tween may have left the glow anywhere between 150 and 255.
    _action.opacity = 255;
    tween(_action).to(0.8, { opacity: 150 }, 'sineInOut').to(0.8, { opacity: 255 }, 'sineInOut').forever().start();
  }

  private showEvent({ event, kind, isSecret, isUntold, name }: CardFace): void {
    const { _img_main, _img_icon, _strip, _txt_event_name, _txt_title, _txt_event_explain } = this.$ui;
    const { Loader } = AppMain.Invoke;
    // A secret face hides its kind in the fallback picture and the icon, which become plot00 and
    // img_event_icon00. An event_pic of its own still wins, and the strip keeps the tint of the
    // real kind.
    const sign = isSecret ? '00' : kind;
    const picture = event?.event_pic || `plot${sign}`;
    Loader.loadSpriteFrame(cardPictures + picture, _img_main.$Sprite);
    Loader.loadSpriteFrame(`${cardPictures}img_event_icon${sign}`, _img_icon.$Sprite);
    _strip.$Sprite.color = kindTints[kind] ?? kindTints[0];
    _txt_event_name.$i18nLabel.init(name);
    // An untold event keeps its name and picture but shows neither title nor explanation.
    _txt_title.active = _txt_event_explain.active = Boolean(event) && !isUntold;
    _txt_title.$i18nLabel.init(event?.event_desc ?? '');
    _txt_event_explain.$i18nLabel.init(event?.event_tips_desc ?? '');
  }

  private showRenown({ event }: CardFace): void {
    const { _renown, _img_camp_icon, _jiantou_xiao_up, _jiantou_xiao_down } = this.$ui;
    const [camp, change] = event?.renown_win_change ?? [];
    _renown.active = Boolean(camp);
    // Leaving here keeps a picture path from being built out of a missing camp.
    if (!camp) return;
    AppMain.Invoke.Loader.loadSpriteFrame(`${cardPictures}img_camp${camp}`, _img_camp_icon.$Sprite);
    // A change of 0 shows the camp's icon with neither arrow.
    _jiantou_xiao_up.active = change > 0;
    _jiantou_xiao_down.active = change < 0;
  }

  /**
   * The card has two rows: a missing condition hides its row, and a third one would not be drawn.
   */
  private showConditions({ conditions: [first, second] }: CardFace): void {
    this.showCondition(1, first);
    this.showCondition(2, second);
  }

  private showCondition(line: 1 | 2, condition?: EventCondition): void {
    // The names are put together from the line: 2 gives _condition2, _img_event_tjwc2 and
    // _txt_event_tips2, as the layout's condition(2) creates them.
    const [row, mark, text] = ['_condition', '_img_event_tjwc', '_txt_event_tips'].map((name) => this.$ui[name + line]);
    row.active = Boolean(condition);
    if (!condition) return;
    mark.active = condition.isMet;
    text.$i18nLabel.init(...condition.words);
    text.$Label.color = condition.isMet ? met : unmet;
  }

  /** Why not, the card asks back. */
  refuse(): void {
    const { _face, _txt_event_lock, _condition1, _condition2 } = this.$ui;
    tweens.stop(_face);
    // Another tap can come in mid-shake; starting from 0 keeps the relative steps from adding up.
    // The face goes to 4, -4, 4 and back to 0 within 0.3 seconds.
    _face.x = 0;
    tween(_face).by(0.05, { x: 4 }).by(0.1, { x: -8 }).by(0.1, { x: 8 }).to(0.05, { x: 0 }).start();
    for (const reason of [_txt_event_lock, _condition1, _condition2]) {
      reason.opacity = 80;
      tween(reason).to(0.3, { opacity: 255 }).start();
    }
  }

  /** Space-time has put another event into the place of the one that shows: the card turns over. */
  change(face: CardFace): void {
    const { _spine_node } = this.$ui;
    // Remembered as an object, not by content: turn compares identity, so any redraw with another
    // face in the 0.2 seconds before it makes the swap void.
    const before = this.face;
    // Unless the card was drawn anew meanwhile.
    const turn = () => {
      if (this.face === before) this.setData({ face, index: this.data?.index ?? 0 });
    };
    _spine_node.active = true;
    _spine_node.opacity = 0;
    const fade = tween(_spine_node).to(0.25, { opacity: 255 }).to(0.5, { opacity: 0 });
    fade.call(() => Object.assign(_spine_node, { active: false })).start();
    // The new face is set at 0.2 seconds, when scaleX is 0 and nothing of the card can be seen.
    tween(this.node).to(0.2, { scaleX: 0 }, 'sineIn').call(turn).to(0.2, { scaleX: 1 }, 'sineOut').start();
  }

  @throttle(500)
  _onFaceTouchEnd(): void {
    // The parent is the layer that holds the card; the stack reads the page from the last digit of
    // that layer's name.
    Event.emit(EventKeyEnum.principalLineItem_click, this.node.parent, this.data?.index ?? 0);
  }
}

const card = { width: cardWidth, height: cardHeight };
/**
 * The glow reaches 24 beyond the card on each side: 218 by 408 becomes 266 by 456.
 */
const around = { width: cardWidth + 48, height: cardHeight + 48 };
const middle = { flow: 'fit', align: 'center' } as const;

const condition = (line: 1 | 2): Piece =>
  row(`_condition${line}`, { width: 200, height: 20, gap: 6, justify: 'center' }, [
    picture(`_img_event_tjwc${line}`, 'ui/check', { width: 16, height: 16 }),
    text(`_txt_event_tips${line}`, { width: 176, size: 16, weight: 600, align: 'center' }),
  ]);

/** What the event is stands on the upper edge: that is all that shows of the cards behind. */
export default widget(principalLineItem, cardWidth, cardHeight, [
  picture('_action', 'ui/cards/glow', { ...around, active: false }),
  picture('_face', 'ui/cards/face', { ...card, with: has(Button, { pressedScale: 0.97 }) }, [
    picture('_img_main', '', { top: 2, width: 214, height: 262 }),
    picture('_strip', 'ui/cards/strip', { top: 2, width: 214, height: 46 }),
    picture('_img_icon', '', { left: 16, top: 12, width: 26, height: 26 }),
    text('_txt_event_name', { left: 50, right: 10, top: 12, height: 26, size: 20, bold: true }),
    fill('_common_mask', color.shade, { left: 2, right: 2, top: 48, height: 216, opacity: 110 }),
    picture('_img_event_lock', 'ui/icon/lock', { top: 116, width: 48, height: 48 }),
    box('_visited', { top: 110, width: 200, height: 96 }, [
      picture('_img_event_wc', 'ui/check', { top: 0, width: 44, height: 44 }),
      text('_txt_event_wc', {
        key: '1_reversi_10010',
        bottom: 0,
        width: 190,
        height: 42,
        size: 16,
        weight: 600,
        outline: 3,
        ...middle,
      }),
    ]),
    column('_words', { left: 0, right: 0, top: 232, height: 168, gap: 6, justify: 'center' }, [
      text('_txt_title', { width: 194, height: 26, size: 20, bold: true, align: 'center' }),
      text('_txt_event_explain', { width: 190, height: 42, size: 16, ...middle }),
      row('_renown', { width: 190, height: 32, gap: 6, justify: 'center' }, [
        picture('_img_camp_icon', '', { width: 32, height: 32 }),
        picture('_jiantou_xiao_up', 'ui/icon/up', { width: 24, height: 24, color: '#b9df1b' }),
        picture('_jiantou_xiao_down', 'ui/icon/down', { width: 24, height: 24, color: '#ff6a5a' }),
      ]),
      condition(1),
      condition(2),
      text('_txt_event_lock', { width: 190, height: 42, size: 16, weight: 600, color: '#b4bec8', ...middle }),
    ]),
    picture('_edge', 'ui/cards/edge', whole),
  ]),
  picture('_spine_node', 'ui/cards/glow', { ...around, color: '#c090ff', active: false }),
]);

declare module '../../engine/node/Component' {
  interface ComponentNames {
    principalLineItem: principalLineItem;
  }
}
