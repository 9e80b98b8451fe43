/*
 * Runs the hunters' camp, where a quarry and a floor are chosen and handed to the card. Each
 * change of quarry goes through select, which arranges the figures and then calls choose; that
 * stores the floor and refreshes the card. Opening the camp, a new day and a finished annihilation
 * battle all lead to showToday, which selects first and then fetches the hub's record for the
 * fights left. The choice is kept outside the class and so outlives the screen, while the floor on
 * view belongs to the instance.
 */
import { BATTLE_SCENE } from '../../battle/BattleGNS';
import { BattlingDataMgr } from '../../battle/running/BattlingDataMgr';
import { Currency } from '../../data/bag/itemKinds';
import type { Node } from '../../engine/node/Node';
import { tween, tweens } from '../../engine/time/Tween';
import { Button } from '../../engine/ui/Button';
import { AppMain } from '../../foundation/AppMain';
import { Help } from '../../foundation/dialogs/Help';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { iconButton, showDot } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, fill, has, type Piece, picture, placed, text } from '../../foundation/layout/pieces';
import { openPopup } from '../../foundation/loader/openPopup';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { Thor } from '../../foundation/ui/Thor';
import { fullScreen } from '../../home/fullScreen';
import type { Claim } from '../../home/items/rewards/claimRow';
import { menuButton } from '../../home/menuButton';
import { claimReward } from '../../net/claimReward';
import { shopPrefab } from '../../shop/openShop';
import { ShopId } from '../../shop/ShopId';
import { firstClearReward } from '../firstClearReward';
import { showTeam } from '../leader';
import { ENUM_PVE_TYPE, pveHelper } from '../pveHelper';
import { pveMAHelper } from './pveMAHelper';
import card, { daysOf } from './pveMAwarItem1Prefab';

/**
 * The popups are opened by path, so these strings have to match where the prefabs are registered.
 */
const newsPath = 'mainScene/prefabs/pveMAwarPrefab/pveMAnewsPrefab';
export const firstClearsPath = 'mainScene/prefabs/pveMAwarPrefab/pveMArankReward';
/**
 * The first entry of an order stands by the fire, so there must be as many spots as types.
 */
const types = [1, 2, 3];
/** By the fire, and to its left and right in the dark: the middle of each, and how large it stands there. */
const spots = [
  { centerX: -150, centerY: -10, scale: 0.94 },
  { centerX: -420, centerY: 56, scale: 0.6 },
  { centerX: 132, centerY: 56, scale: 0.6 },
];

/** What the player hunts, and each quarry's chosen floor, also on the next visit. The furthest one moves on by itself. */
const chosen = { type: 1, floors: {} as Record<number, number> };

/** The hunters' camp: today's quarry stands by the fire, the others wait for their day. */
export class pveMAwarPrefab extends Thor {
  /** The floor that is looked at. */
  private floor = 1;

  override start(): void {
    // If a battle is there to go back to, the camp closes before it listens to anything or draws.
    if (BattlingDataMgr.checkBackBattling(BATTLE_SCENE.PVE_ANNI)) return this.close();
    Event.on(EventKeyEnum.endBattle_callback, this.onBattleEnd, this);
    Event.on(EventKeyEnum.change_userData, this.updateUI, this);
    // With a new day another quarry stands by the fire.
    Event.on(EventKeyEnum.new_day, this.showToday, this);
    // Names, days and pictures do not depend on the selection and are set once; showToday then
    // places them.
    this.showFigures();
    showTeam([this.$ui._own0, this.$ui._own1], BATTLE_SCENE.PVE_ANNI);
    this.showToday();
  }

  private onBattleEnd(scene: number): void {
    // The event is shared by all battles, and a sweep sends it too, with this same scene.
    if (scene === BATTLE_SCENE.PVE_ANNI) this.showToday();
  }

  private showToday(): void {
    const open = types.filter((type) => pveMAHelper.isOpenToday(type));
    // The last choice stays if it is open today. Otherwise the first open quarry is taken: with 1
    // chosen and only 2 and 3 open, it is 2. If none is open, it is 1.
    this.select(open.includes(chosen.type) ? chosen.type : (open[0] ?? 1));
    this.askForState();
  }

  /** The fights of today are counted by the hub's record. */
  private askForState(): void {
    // The screen is already drawn with what is known by then; the answer corrects the number of
    // fights.
    pveHelper.getList(() => {
      const battleNum = pveHelper.getPveData(ENUM_PVE_TYPE.ANNI)?.battleNum;
      // Passes the fetched count on to whoever else shows it, before this screen refreshes itself.
      Event.emit(EventKeyEnum.REFRESH_PVEFALAYER, { itemType: ENUM_PVE_TYPE.ANNI, battleNum });
      this.updateUI();
    });
  }

  /**
   * Also called from the reply to getList, which can come at a time when the player has left the
   * camp.
   */
  @isComponentValid
  updateUI(): void {
    // The card gets a callback and not the camp itself; a tapped floor comes back through choose,
    // which ends here again with new data.
    const data = { type: chosen.type, floor: this.floor, choose: (floor: number) => this.choose(floor) };
    this.$ui._card.$pveMAwarItem1Prefab.setData(data);
    showDot(this.$ui._btnFirst, pveMAHelper.firstClearsToClaim() > 0);
  }

  /**
   * Keeps the floor on view and what is remembered apart, since the remembered value may be
   * infinity.
   */
  private choose(floor: number): void {
    this.floor = floor;
    // Infinity stands for the furthest floor, whatever that will be. With 4 cleared, choosing 5
    // stores infinity, and after the victory select limits it to 6; choosing 3 stores 3, and it
    // stays there.
    chosen.floors[chosen.type] = floor > pveMAHelper.cleared(chosen.type) ? Number.POSITIVE_INFINITY : floor;
    this.updateUI();
  }

  // ---- the quarry

  private showFigures(): void {
    for (const type of types) {
      // The first floor stands for the quarry; its boss gives the picture, name and days.
      const [row] = pveMAHelper.floorsOf(type);
      // The picture's file is named like the boss but without the prefix.
      const boss = row.boss_name.replace('monster_', '');
      AppMain.Invoke.Loader.loadSpriteFrame(
        `$bundleRes/public/heroPicture/${boss}`,
        this.$ui[`_figure${type}`].$Sprite,
      );
      this.$ui[`_labName${type}`].$i18nLabel.init(row.boss_name);
      this.$ui[`_labDays${type}`].$i18nLabel.init('4_MA3', [daysOf(row.open_day)]);
      const breath = tween(this.$ui[`_figure${type}`]);
      // The two steps cancel each other out, so the figure returns to its height after 3 seconds
      // however long it repeats. They run on the figure, while select scales the box around it, so
      // the two movements do not disturb each other.
      breath.by(1.5, { scaleY: 0.008 }, 'sineInOut').by(1.5, { scaleY: -0.008 }, 'sineInOut').forever().start();
    }
  }

  /** It steps to the fire, the others into the dark. */
  private select(type: number): void {
    // Must be set before choose is called at the end, which stores the floor under this type.
    chosen.type = type;
    // The chosen one comes first and the rest keep their order: for 3 this gives 3, 1, 2, so 1
    // stands to the left and 2 to the right.
    const order = [type, ...types.filter((one) => one !== type)];
    for (const [index, one] of order.entries()) {
      const [quarry, figure] = [this.$ui[`_quarry${one}`], this.$ui[`_figure${one}`]];
      const { centerX, centerY, scale } = spots[index];
      // The quarry by the fire is bright even on a day when it is closed; the others are bright
      // only if they are open.
      const isBright = !index || pveMAHelper.isOpenToday(one);
      figure.$Sprite.color = isBright ? '#ffffff' : '#5f4f78';
      const plate = this.$ui[`_plate${one}`];
      plate.active = index > 0;
      // Only the horizontal place is replaced, so the plate keeps its height on the stage, unlike
      // the quarry, which takes both values from its spot.
      plate.$Widget.place = { ...plate.$Widget.place, centerX };
      plate.$Widget.align();
      quarry.$Widget.place = { centerX, centerY };
      quarry.$Widget.align();
      // The one by the fire is drawn over its neighbours where the wide boxes overlap.
      quarry.zIndex = index ? 0 : 1;
      // With quick taps an earlier scaling may still run and would pull towards the old size.
      tweens.stop(quarry);
      // The place changes at once; only the size is animated.
      tween(quarry).to(0.3, { scale }, 'cubicOut').start();
    }
    // One past the last cleared floor, but never beyond the last there is: with 10 floors and all
    // 10 cleared it stays 10.
    const furthest = Math.min(pveMAHelper.cleared(type) + 1, pveMAHelper.floorsOf(type).length);
    // Without a remembered floor the furthest is taken, and a remembered one is held to it. This
    // closing call also refreshes the card.
    this.choose(Math.min(chosen.floors[type] ?? furthest, furthest));
  }

  _onQuarry1TouchEnd(): void {
    this.select(1);
  }

  _onQuarry2TouchEnd(): void {
    this.select(2);
  }

  _onQuarry3TouchEnd(): void {
    this.select(3);
  }

  // ---- what else the camp has

  _onBtnNewsTouchEnd(): void {
    // The news concern the floor on view, not the remembered value, which may be infinity.
    openPopup(newsPath, { type: chosen.type, floor: this.floor });
  }

  _onBtnFirstTouchEnd(): void {
    // A function is passed so that the popup can build the list again after a claim.
    openPopup(firstClearsPath, { claims: () => this.firstClears() });
  }

  /**
   * One claim for each floor of the three quarries, in table order; the popup does the sorting.
   */
  private firstClears(): Claim[] {
    return types.flatMap((type) =>
      pveMAHelper.floorsOf(type).map((row) => {
        const floor = row.floor;
        const isPaid = pveMAHelper.isFirstClearPaid(type, floor);
        // Being paid outranks being reached: a paid floor is taken, a cleared but unpaid one is
        // ready, and one not yet cleared is open.
        const isReached = floor <= pveMAHelper.cleared(type);
        return {
          title: ['sorties_clearOf', [`LAN.${row.boss_name}`, floor]] as const,
          rewards: firstClearReward(floor),
          state: isPaid ? 'taken' : isReached ? 'ready' : 'open',
          // The request names its own quarry and floor, independent of what is selected in the
          // camp.
          claim: () => claimReward('game.annihilationHandler.receiveFirstClear', { type, floor }),
        } satisfies Claim;
      }),
    );
  }

  _onBtnShopTouchEnd(): void {
    shopPrefab.show(ShopId.hunt);
  }

  _onBtnHelpTouchEnd(): void {
    Help.i18nShow('jump_22', 'fb_madestroy_tips');
  }
}

/** A quarry stands by the fire, or waits in the dark. */
const quarry = (type: number): Piece =>
  box(`_quarry${type}`, { width: 400, height: 460, centerX: 0, centerY: 0, with: has(Button) }, [
    picture(`_figure${type}`, '', { bottom: 0, anchorY: 0, width: 460, height: 546 }),
  ]);

/** Whoever waits has its name and days before it. */
const plate = (type: number): Piece =>
  fill(`_plate${type}`, color.ink, { width: 200, height: 56, centerX: 0, centerY: -150, opacity: 225, active: false }, [
    text(`_labName${type}`, { left: 6, right: 6, top: 4, size: 19, bold: true, align: 'center', color: '#d8c8e0' }),
    text(`_labDays${type}`, { left: 6, right: 6, bottom: 4, size: 17, align: 'center', color: '#b8a3c8' }),
  ]);

/**
 * Turns the second of the player's figures around by a negative horizontal scale.
 */
const mirrored = (node: Node) => {
  node.scaleX = -1;
};
/**
 * Spread last into each menu button, so a left, width or height given there before it would be
 * overridden.
 */
const menu = { left: 16, width: 92, height: 76, safe: true } as const;

/**
 * The numbered names made by quarry and plate are those that showFigures and select look up, so
 * the list of types here must agree with the one above. Plates start inactive and quarries in the
 * middle, since select puts both right when the camp starts.
 */
export default fullScreen(
  pveMAwarPrefab,
  {
    title: 'jump_22',
    home: true,
    currencies: [Currency.huntMark],
    background: picture('background', 'ui/sorties/huntersCamp', { width: 1740, height: 980 }),
  },
  [
    box('_camp', { centerX: 0, centerY: 0, width: 1280, height: 720 }, [
      box('_quarries', { width: 1280, height: 720 }, [1, 2, 3].map(quarry)),
      ...[1, 2, 3].map(plate),
      picture('_own0', '', { left: 14, bottom: 48, width: 140, height: 166 }),
      picture('_own1', '', { left: 620, bottom: 22, width: 140, height: 166, with: mirrored }),
      picture('_fire', 'ui/sorties/campfire', { left: 200, bottom: 74, width: 250, height: 150 }),
    ]),
    menuButton('_btnNews', { icon: 'search', key: '4_MA17', top: 80, ...menu }),
    menuButton('_btnFirst', { icon: 'gift', key: '4_MA5', top: 164, ...menu }),
    menuButton('_btnShop', { icon: 'shop', key: '4_MA6', top: 248, ...menu }),
    iconButton('_btnHelp', 'ui/icon/help', { right: 256, top: 10, ink: color.cyan, safe: true }),
    text('_labWeekend', { key: '4_MA2', left: 128, right: 420, bottom: 24, size: 18, color: '#d8c0b0' }),
    placed('_card', card, { right: 16, top: 80, safe: true }),
  ],
);
