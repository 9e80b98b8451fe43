/*
 * Shows one bracket of eight at a time, the finals or a group, above a list of the player's own
 * matches. An answer goes through take, which stores it and picks the page; updateUI paints heads,
 * lines and champion, and drawLines lets the lines run. A bracket's matches lie flat in one array:
 * 0 to 3 for the first round, 4 and 5 for the second, 6 for the last. The layout names its nodes
 * by round and place and the class looks them up by those names, so both must change together.
 */
import { range } from 'es-toolkit';
import { AppMain } from '../../../foundation/AppMain';
import { EventKeyEnum } from '../../../foundation/EventKeyEnum';
import { Event } from '../../../foundation/EventManager';
import { iconButton, list, panel } from '../../../foundation/layout/controls';
import { color } from '../../../foundation/layout/look';
import {
  type Box,
  box,
  fill,
  framed,
  type Piece,
  picture,
  placed,
  screen,
  text,
} from '../../../foundation/layout/pieces';
import { isComponentValid } from '../../../foundation/ui/GameDecorator';
import { Thor } from '../../../foundation/ui/Thor';
import type { EliteMatch, Result } from '../../../net/protocol';
import { EliteStands } from '../EliteStands';
import { eliteRow } from '../ownMatches/EliteRow';
import { headSizes, playersIn, roadOf, spotOf } from './bracketSpots';
import { drawLine, lineSeconds } from './drawLine';
import { scheduleHead } from './pvpEliteScheduleHead';
import { pvpEliteScheduleItem } from './pvpEliteScheduleItem';

type Bracket = Result<'game.pveEliteHandler.matchGroupList'>;

const dull = '#5b6f82';
const rounds = 3;
/** Matches before each round of a bracket of eight. */
const before = [0, 4, 6];

const sidesOf = (match: EliteMatch | undefined) => [match?.userA, match?.userB];
/**
 * winTeamId counts from 1 and sides from 0: a winTeamId of 2 makes side 1, userB, the winner.
 * Without a result neither side has won.
 */
const isWinner = (match: EliteMatch | undefined, side: number) => match?.winTeamId === side + 1;

/** The brackets of the eight groups, and the one of their winners. */
export class pvpEliteSchedule extends Thor {
  private bracket: Bracket | null = null;
  /** 0 is the bracket of the finals, the groups follow. */
  private page = 0;

  override start(): void {
    Event.on(EventKeyEnum.pvpEliteInteract_update, this.onPush, this);
    // Hidden until the first answer, so that the page buttons inside cannot reach updateUI while
    // bracket is still null.
    this.$ui._bracket.active = false;
    this.ask();
  }

  override onEnable(): void {
    if (this.bracket) this.ask();
  }

  private onPush(push: string): void {
    // A push that comes while the screen is hidden is dropped, because onEnable asks again on
    // return.
    if (push === 'on_pve_elite_status_change' && this.node.activeInHierarchy) this.ask();
  }

  private ask(): void {
    EliteStands.requestMatchGroupList(({ result }) => this.take(result));
  }

  @isComponentValid
  private take(bracket: Bracket): void {
    // These three compare the old bracket with the new one, so they must come before it is
    // replaced. A first answer with groups but no finals opens page 1; finals that arrive later
    // turn to page 0. A refresh with groups that brings neither keeps the page and does not run
    // the lines again.
    const isFirst = !this.bracket;
    const isDrawn = !this.bracket?.groups.length && bracket.groups.length > 0;
    const areFinals = !this.bracket?.finals.length && bracket.finals.length > 0;
    this.bracket = bracket;
    // Before the groups have their winners there are no finals to see; then everybody looks there.
    if (areFinals || !bracket.groups.length) this.page = 0;
    else if (isDrawn) this.page = 1;
    this.$ui._own.$ScrollViewE.initScrollview(bracket.own, 'pvpEliteScheduleItem');
    this.$ui._labEmpty.active = !bracket.own.length;
    this.updateUI();
    if (isFirst || isDrawn || areFinals) this.drawLines();
  }

  /** Round by round, from the edges to the champion. */
  private drawLines(): void {
    for (const round of range(rounds)) {
      for (const place of range(playersIn(round))) {
        const { from, to, bendX } = roadOf(round, place);
        const inwards = from.x < bendX;
        // A round takes three line times, 0.2 seconds, so round 1 starts at 0.2 and round 2 at
        // 0.4, each when the one before is done.
        const start = round * 3 * lineSeconds;
        // Taken by position: the layout must keep across as the first child and down as the
        // second.
        const [across, down] = this.$ui[`_road${round}${place}`].children.map((line) => line.$Sprite);
        drawLine(across, 'horizontal', inwards, start);
        drawLine(down, 'vertical', from.y > to.y, start + lineSeconds);
        // Two players share one way, so it is drawn once, with the odd place. The last round has
        // no such node, hence the check.
        const way = place % 2 ? this.$ui[`_way${round}${(place - 1) / 2}`] : undefined;
        if (way) drawLine(way.$Sprite, 'horizontal', inwards, start + 2 * lineSeconds);
      }
    }
  }

  updateUI(): void {
    const { $ui, page, bracket } = this;
    const { groups, finals } = bracket!;
    $ui._bracket.active = true;
    const matches = page ? groups[page - 1] : finals;
    for (const round of range(rounds)) this.showRound(matches, round);
    const final = matches[before[rounds - 1]];
    const winner = sidesOf(final).find((_, side) => isWinner(final, side));
    $ui._champion.active = Boolean(winner);
    if (winner) {
      AppMain.Invoke.Loader.loadSpriteFrame(`$bundleRes/public/heroPicture/${winner.heroId}`, $ui._champion.$Sprite);
      $ui._labChampion.$i18nLabel.showPlain(winner.nickname);
    } else $ui._labChampion.$i18nLabel.init('5_pvpElite18');
    if (page) $ui._labPage.$i18nLabel.init('5_pvpEliteSchedule1', [page]);
    else $ui._labPage.$i18nLabel.init('5_pvpEliteInteract2');
    $ui._none.active = !matches.length;
    $ui._labNone.$i18nLabel.init(groups.length ? 'arena_noFinals' : 'arena_noBracket');
    $ui._btnLeft.active = $ui._btnRight.active = groups.length > 0;
  }

  /**
   * Place 3 of round 1 reads match 4 + 1 = 5 and its side 1, userB. A match that is not there yet
   * leaves its heads hidden and its lines dull.
   */
  private showRound(matches: EliteMatch[], round: number): void {
    for (const place of range(playersIn(round))) {
      const match = matches[before[round] + Math.floor(place / 2)];
      const side = place % 2;
      const hasWon = isWinner(match, side);
      this.$ui[`_head${round}${place}`].$pvpEliteScheduleHead.setData(
        sidesOf(match)[side],
        Boolean(match?.winTeamId) && !hasWon,
      );
      for (const line of this.$ui[`_road${round}${place}`].children) {
        line.$Sprite.color = hasWon ? color.amber : dull;
      }
      const way = side ? this.$ui[`_way${round}${(place - 1) / 2}`] : undefined;
      // The shared way lights up once the match is decided, whoever won; a player's own two lines
      // need that player's win.
      if (way) way.$Sprite.color = match?.winTeamId ? color.amber : dull;
    }
  }

  private turn(by: number): void {
    const pages = 1 + (this.bracket?.groups.length ?? 0);
    // Adding pages keeps the remainder from going negative: with eight groups there are nine
    // pages, and left of page 0 comes (0 - 1 + 9) % 9 = 8.
    this.page = (this.page + by + pages) % pages;
    this.updateUI();
    this.drawLines();
  }

  _onBtnLeftTouchEnd(): void {
    this.turn(-1);
  }

  _onBtnRightTouchEnd(): void {
    this.turn(1);
  }
}

const thick = 4;

/** A straight line between two points of the design's screen. */
const stroke = (name: string, x1: number, y1: number, x2: number, y2: number): Piece => {
  // Half the thickness is added at each end so that strokes fill the corner where they meet: from
  // 96 to 188 at y 112 gives left 94, top 110, width 96, height 4.
  const place: Box = {
    left: Math.min(x1, x2) - thick / 2,
    top: Math.min(y1, y2) - thick / 2,
    width: Math.abs(x2 - x1) + thick,
    height: Math.abs(y2 - y1) + thick,
  };
  return fill(name, '#5b6f82', place);
};

/** The own part of a player's way to the next round, and the part that only the winner goes. */
const lines = [0, 1, 2].flatMap((round) =>
  range(playersIn(round)).flatMap((place) => {
    // Place 0 of round 0 goes from (96, 112) to x 188 and down to y 164; place 1 comes up from y
    // 216 to the same point. The way from there to x 268 is therefore made for even places only.
    const { from, to, bendX } = roadOf(round, place);
    return [
      box(`_road${round}${place}`, { left: 0, top: 0, width: 1280, height: 720 }, [
        stroke('across', from.x, from.y, bendX, from.y),
        stroke('down', bendX, from.y, bendX, to.y),
      ]),
      ...(place % 2 || round === 2 ? [] : [stroke(`_way${round}${place / 2}`, bendX, to.y, to.x, to.y)]),
    ];
  }),
);

const heads = [0, 1, 2].flatMap((round) =>
  range(playersIn(round)).map((place) => {
    // The head's widget is 160 wide whatever the size of the picture, so 80 to the left centres it
    // on the spot.
    const { x, y } = spotOf(round, place);
    const size = headSizes[round];
    return placed(`_head${round}${place}`, scheduleHead(size, round === 0), { left: x - 80, top: y - size / 2 });
  }),
);

export default screen(pvpEliteSchedule, [
  box('_bracket', { centerX: 0, bottom: 0, width: 1280, height: 720 }, [
    ...lines,
    picture('pedestal', 'ui/arena/pedestal', { left: 468, top: 452, width: 344, height: 120 }),
    picture('_champion', '', { left: 448, top: 82, width: 384, height: 456 }),
    ...heads,
    framed('_plate', 'ui/bandTitle', { left: 520, top: 498, width: 240, height: 40 }, [
      text('_labChampion', { left: 10, right: 10, size: 23, bold: true, align: 'center', color: color.onAmber }),
    ]),
    text('_labPage', { left: 500, width: 280, top: 552, size: 19, weight: 600, align: 'center', outline: 3 }),
    iconButton('_btnLeft', 'ui/icon/left', { left: 440, top: 540, width: 52, height: 48 }),
    iconButton('_btnRight', 'ui/icon/right', { left: 788, top: 540, width: 52, height: 48 }),
    panel(
      { left: 330, width: 620, top: 236, height: 60 },
      [text('_labNone', { left: 16, right: 16, size: 22, align: 'center' })],
      '_none',
    ),
  ]),
  text('caption', {
    key: '5_pvpEliteSchedule2',
    left: 20,
    bottom: 114,
    width: 300,
    size: 18,
    bold: true,
    safe: true,
    outline: 3,
  }),
  list('_own', {
    left: 16,
    right: 16,
    bottom: 10,
    height: 100,
    horizontal: true,
    cell: eliteRow(pvpEliteScheduleItem, 610),
  }),
  text('_labEmpty', { key: '5_pvpEliteTip13', bottom: 46, width: 500, size: 19, align: 'center', color: color.dim }),
]);
