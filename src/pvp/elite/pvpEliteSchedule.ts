/*
 * Shows one bracket of eight at a time, the finals or a group, with the player's own matches
 * below. The answer to ask goes to take, which stores it and calls updateUI; that one picks the
 * matches of the current page and hands them round by round to showRound. Pushes, a return to the
 * screen and the first start all go through ask. The lines are drawn as an animation only on the
 * first answer and on turning a page, so a refresh merely recolours them.
 */
import { range } from 'es-toolkit';
import { Sprite } from '../../engine/draw/Sprite';
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { color } from '../../foundation/layout/look';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { Thor } from '../../foundation/ui/Thor';
import type { EliteMatch, Result } from '../../net/protocol';
import { playersIn, roadOf } from './bracketSpots';
import { drawLine, lineSeconds } from './drawLine';
import { EliteStands } from './EliteStands';

type Bracket = Result<'game.pveEliteHandler.matchGroupList'>;

const dull = '#5b6f82';
const rounds = 3;
/** Matches before each round of a bracket of eight. */
const before = [0, 4, 6];

const sidesOf = (match: EliteMatch | undefined) => [match?.userA, match?.userB];
/**
 * Sides count from 0 and teams from 1, so winTeamId 2 means side 1. A match that does not exist
 * yet has no winner.
 */
const isWinner = (match: EliteMatch | undefined, side: number) => match?.winTeamId === side + 1;

/** The brackets of the eight groups, and the one of their winners. */
export class pvpEliteSchedule extends Thor {
  static override readonly className: string = 'pvpEliteSchedule';

  private bracket: Bracket | null = null;
  /** 0 is the bracket of the finals, the groups follow. */
  private page = 0;

  override start(): void {
    Event.on(EventKeyEnum.pvpEliteInteract_update, this.onPush, this);
    // The arrows lie inside _bracket, so hiding it keeps turn, and with it updateUI, from running
    // before there is a bracket.
    this.$ui._bracket.active = false;
    this.ask();
  }

  override onEnable(): void {
    // Pushes are ignored while the screen is hidden, so coming back asks anew. Before the first
    // answer the request of start is enough.
    if (this.bracket) this.ask();
  }

  private onPush(push: string): void {
    if (push === 'on_pve_elite_status_change' && this.node.activeInHierarchy) this.ask();
  }

  private ask(): void {
    EliteStands.requestMatchGroupList(({ result }) => this.take(result!));
  }

  @isComponentValid
  private take(bracket: Bracket): void {
    // Has to be read before the bracket is stored. Only the first answer chooses a page, so a
    // later one leaves the player on the page being looked at.
    const isFirst = !this.bracket;
    this.bracket = bracket;
    // Before the groups have their winners there are no finals to see.
    if (isFirst) this.page = bracket.finals.length || !bracket.groups.length ? 0 : 1;
    this.$ui._own.$ScrollViewE.initScrollview(bracket.own, 'pvpEliteScheduleItem');
    this.$ui._labEmpty.active = !bracket.own.length;
    this.updateUI();
    if (isFirst) this.drawLines();
  }

  /** Round by round, from the edges to the champion. */
  private drawLines(): void {
    for (const round of range(rounds)) {
      for (const place of range(playersIn(round))) {
        const { from, to, bendX } = roadOf(round, place);
        const inwards = from.x < bendX;
        // Each round has three strokes one after the other, so round 1 begins after three times
        // lineSeconds and round 2 after six.
        const start = round * 3 * lineSeconds;
        const [across, down] = this.$ui[`_road${round}${place}`].children.map((line) => line.getComponent(Sprite)!);
        drawLine(across, 'horizontal', inwards, start);
        drawLine(down, 'vertical', from.y > to.y, start + lineSeconds);
        // Only the odd place of a pair starts the shared way, so it is drawn once: place 5 of
        // round 0 finds _way02. The last round has no such piece, hence the check below.
        const way = place % 2 ? this.$ui[`_way${round}${(place - 1) / 2}`] : undefined;
        if (way) drawLine(way.$Sprite, 'horizontal', inwards, start + 2 * lineSeconds);
      }
    }
  }

  updateUI(): void {
    const { $ui, page, bracket } = this;
    const { groups, finals } = bracket!;
    $ui._bracket.active = true;
    // Page 0 is the finals, so page 1 shows groups[0].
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
    $ui._labNone.active = !matches.length;
    $ui._btnLeft.active = $ui._btnRight.active = groups.length > 0;
  }

  private showRound(matches: EliteMatch[], round: number): void {
    for (const place of range(playersIn(round))) {
      // Two neighbours share a match: in round 1, place 3 gives 4 + 1, so matches[5], and side 1
      // of it.
      const match = matches[before[round] + Math.floor(place / 2)];
      const side = place % 2;
      const hasWon = isWinner(match, side);
      this.$ui[`_head${round}${place}`].$pvpEliteScheduleHead.setData(
        sidesOf(match)[side],
        Boolean(match?.winTeamId) && !hasWon,
      );
      for (const line of this.$ui[`_road${round}${place}`].children) {
        line.getComponent(Sprite)!.color = hasWon ? color.amber : dull;
      }
      const way = side ? this.$ui[`_way${round}${(place - 1) / 2}`] : undefined;
      // The shared way lights up whichever of the two has won, while a road lights up only for its
      // own player.
      if (way) way.$Sprite.color = match?.winTeamId ? color.amber : dull;
    }
  }

  private turn(by: number): void {
    const pages = 1 + (this.bracket?.groups.length ?? 0);
    // Adding the number of pages keeps the remainder from going negative: with eight groups, left
    // from page 0 gives (0 - 1 + 9) % 9 = 8.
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
