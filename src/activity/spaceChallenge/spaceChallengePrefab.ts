/*
 * Runs the panel of the star race. Opening it asks for the ranking; the answer goes through
 * takePlace into place, and until then show draws nothing. After that show fills in stars, place
 * and prize, sets the countdown and builds a row for each mark, with the rules taken from
 * spaceChallengeHelper. An event can ask for the place again while the panel lives. The two
 * buttons lead to the ranking and into the rifts.
 */
import { BATTLE_SCENE } from '../../battle/BattleGNS';
import { openMode } from '../../battle/openMode';
import { Feature } from '../../data/unlocks/Feature';
import { UnlockManager } from '../../data/unlocks/UnlockManager';
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { amberButton, button, list, panel } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, column, picture, row, screen, text } from '../../foundation/layout/pieces';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { countdown } from '../../foundation/widgets/Countdown';
import claimRow, { type Claim } from '../../home/items/rewards/claimRow';
import { getItems } from '../../home/items/rewards/getItems';
import { rewards } from '../../home/items/rewards/rewardRow';
import { lookUp } from '../../net/lookUp';
import { RankListType } from '../../rank/RankListType';
import { ownRow } from '../../rank/records';
import { ActivityPanel } from '../ActivityPanel';
import { activityHead } from '../activityHead';
import { spaceChallengeHelper } from './spaceChallengeHelper';

/** Whoever brings the most stars out of the rifts in a server's first days. */
export class spaceChallengePrefab extends ActivityPanel {
  /** Unknown until the ranking has come; 0 for who isn't on it. */
  private place: number | undefined;

  override start(): void {
    // The same question is asked again at this event, so a changed place replaces the old one.
    Event.on(EventKeyEnum.ACTIVITY_SPACE_CHALLENGE, this.askForPlace, this);
    this.askForPlace();
    super.start();
  }

  private askForPlace(): void {
    lookUp('game.rankHandler.getRankList', { type: RankListType.riftStars }, (board) =>
      this.takePlace(ownRow(board).rank),
    );
  }

  /**
   * Runs on a network answer, which may come when the panel has already closed; hence the check on
   * the component.
   */
  @isComponentValid
  private takePlace(place: number): void {
    this.place = place;
    this.updateUI();
  }

  protected override show(): void {
    const { place } = this;
    // Compared with undefined and not just for truth, since 0 is an answer too and has to be
    // drawn.
    if (place === undefined) return;
    const { _labStars, _labPlace, _ranked, _prize, _marks, _timeEnd } = this.$ui;
    const stars = spaceChallengeHelper.getchapterStar();
    _labStars.$Label.string = stars;
    // A place is shown as a bare number; 0 gets a text from the language table instead.
    if (place) _labPlace.$i18nLabel.showPlain(place);
    else _labPlace.$i18nLabel.init('8_spaceChallenge_7');
    // The box starts inactive in the layout, so no prize shows before the place is known.
    _ranked.active = place > 0;
    // Without a place the row is emptied here, because getRewards would answer a rank outside the
    // bands with the last band's prize.
    _prize.$rewardRow.setData(place ? spaceChallengeHelper.getRewards(place) : []);
    _timeEnd.$Countdown.until(spaceChallengeHelper.endTime(), { over: '8_upStarGift_15' });
    // The id serves as the number in the title, as the goal and as the key of the claim. With 12
    // stars a mark of 10 is ready until it is claimed, and one of 15 is open at 12 of 15. Taken is
    // asked first, as a claimed mark also has its stars.
    const marks = spaceChallengeHelper.getCrackDashBasic().map(
      ({ id, reward }): Claim => ({
        title: ['4_SPACE7', [id]],
        rewards: reward,
        progress: [stars, id],
        words: { claim: '8_sevenActivity_2' },
        state: spaceChallengeHelper.isClaimed(id) ? 'taken' : stars >= id ? 'ready' : 'open',
        // What getItems shows is the server's answer, not the reward from the config that stands
        // in the row.
        claim: () => spaceChallengeHelper.getRiftActivityReward(id, (getItemList) => getItems.show({ getItemList })),
      }),
    );
    _marks.$ScrollViewE.initScrollview(marks, 'claimRow');
  }

  /**
   * The ranking is loaded by its path at the tap, so this string has to follow if that prefab
   * moves.
   */
  _onBtnRankTouchEnd(): void {
    AppMain.Invoke.Loader.loadPrefab(
      'mainScene/prefabs/ActivityPrefab/spaceChallenge/spaceChallengeRank',
      'TopFullScreen',
    );
  }

  /**
   * While the rifts are locked, the button explains the lock instead of opening the mode.
   */
  _onBtnStarTouchEnd(): void {
    const locks = UnlockManager.getInstance();
    if (locks.isUnlockByCfgId(Feature.rifts)) openMode(BATTLE_SCENE.PVE_PLANE);
    else locks.showUnlockTips(Feature.rifts);
  }
}

const caption = { size: 17, color: color.dim, width: 150 } as const;

/**
 * The parts are fitted by number. The race box reaches up to 16 + 330 = 346, and the splinters
 * begin at 350. It ends at 20 + 366 = 386 on the right, and the list begins at 398. Its buttons
 * take 172 + 186 of 366, which leaves 8 between them.
 */
export default screen(spaceChallengePrefab, [
  // Between the event's name and the panel, so that no edge runs behind a text.
  picture('splinters', 'ui/event/starSplinters', { left: 15, bottom: 350, width: 376, height: 206 }),
  box('race', { left: 20, bottom: 16, width: 366, height: 330 }, [
    panel({ left: 0, right: 0, top: 0, height: 246 }),
    text('stars', { key: '8_spaceChallenge_2', left: 18, top: 16, ...caption }),
    text('_labStars', { left: 18, top: 38, width: 150, size: 38, bold: true, color: color.amber }),
    text('place', { key: '8_spaceChallenge_3', right: 18, top: 16, ...caption }),
    text('_labPlace', { right: 18, top: 38, width: 250, size: 38, bold: true }),
    column('below', { left: 18, right: 18, top: 94, height: 146, gap: 6, justify: 'center' }, [
      box('_ranked', { left: 0, right: 0, height: 94, active: false }, [
        row('prize', { left: 0, top: 2, height: 24, gap: 8 }, [
          text('caption', { key: '8_spaceChallenge_5', size: 17, color: color.dim }),
          text('now', { key: '8_spaceChallenge_4', size: 17, weight: 600, color: color.cyan }),
        ]),
        rewards('_prize', { left: 0, width: 240, top: 30, size: 62, most: 3 }),
      ]),
      text('note', {
        key: '8_spaceChallenge_1',
        left: 0,
        right: 0,
        height: 42,
        size: 16,
        flow: 'fit',
        color: color.dim,
      }),
    ]),
    button('_btnRank', '8_spaceChallenge_6', { left: 0, width: 172, bottom: 0, height: 72, icon: 'ui/icon/rank' }),
    amberButton('_btnStar', '4_SPACE1', { right: 0, width: 186, bottom: 0, height: 72, size: 24 }),
  ]),
  row('time', { right: 16, top: 28, width: 400, height: 24, justify: 'end' }, [
    text('ends', { key: '4_activity11', size: 18, color: '#e4d0ff' }),
    countdown('_timeEnd', { size: 18, weight: 600, color: color.cyan }),
  ]),
  list('_marks', { left: 398, right: 16, top: 72, bottom: 12, cell: claimRow, stretch: true, gap: 10 }),
  ...activityHead(),
]);
