/*
 * Lets the player browse the ships of the fleet and leads on to activating one or managing its
 * skills. The chosen ship's id is the screen's one piece of state: choose sets it, flyIn loads its
 * skeleton, and draw rebuilds the list and the panel from it. Events about the fleet, the bag and
 * a new login call draw alone, so the data is refreshed without the ship flying in again. The main
 * button opens a popup that depends on whether the ship is open.
 */
import { mainAttributes } from '../../../data/attributes/attrKeys';
import { Skeleton } from '../../../engine/skeleton/Skeleton';
import { tween, tweens } from '../../../engine/time/Tween';
import { lightMain } from '../../../equipment/pieces/lightMain';
import { netBattleHelper } from '../../../formation/netBattleHelper';
import { AppMain } from '../../../foundation/AppMain';
import { Help } from '../../../foundation/dialogs/Help';
import { EventKeyEnum } from '../../../foundation/EventKeyEnum';
import { Event } from '../../../foundation/EventManager';
import { amberButton } from '../../../foundation/layout/controls';
import { figure, heading } from '../../../foundation/layout/figures';
import { color } from '../../../foundation/layout/look';
import { box, column, framed, has, picture, row, text } from '../../../foundation/layout/pieces';
import { openPopup } from '../../../foundation/loader/openPopup';
import { Thor } from '../../../foundation/ui/Thor';
import { fillRows } from '../../../foundation/widgets/lists/fillRows';
import { fullScreen } from '../../../home/fullScreen';
import attributeLine from '../attributeLine';
import { carrierHelper } from '../carrierHelper';
import { HULL_PLATE } from '../materials';
import carrierTeamDetailItem from './carrierTeamDetailItem';
import scienceIconPrefab from './scienceIconPrefab';
import { folder } from './shipDeeds';

/** The ships of the fleet: one of them alive, with its skills and what the fleet adds to a team. */
export class carrierTeamDetailPrefab extends Thor {
  /**
   * Zero stands for no choice yet, so that the first call of choose from start passes its check
   * for an unchanged ship.
   */
  private ship = 0;
  /**
   * An arrow function keeps this bound, since the list items call it as a plain callback. The id
   * is stored before flyIn and draw because both read it from the field; choosing the same ship
   * again returns early and does not replay the entrance.
   */
  private readonly choose = (ship: number) => {
    if (ship === this.ship) return;
    this.ship = ship;
    this.flyIn();
    this.draw();
  };

  override start(): void {
    Event.on(EventKeyEnum.CARRIERTEAMDETAIL, this.draw, this);
    Event.on(EventKeyEnum.change_bag_propertyList, this.draw, this);
    Event.on(EventKeyEnum.login_succ, this.draw, this);
    // Begins with the ship of the first saved main battle team. With no team, or with a techId of
    // 0 or undefined, it falls back to ship 1.
    this.choose(netBattleHelper.getSaveMainBattleTeamList()[0]?.techId || 1);
    // Up 6 and down 6 in 2.5 seconds each: the two steps cancel out, so the endless loop of 5
    // seconds does not drift.
    tween(this.$ui._hover).by(2.5, { y: 6 }, 'sineInOut').by(2.5, { y: -6 }, 'sineInOut').forever().start();
  }

  /**
   * Can be called at any time after a ship is chosen, as it rebuilds everything from current data
   * and keeps nothing between calls. A ship without a rule row gets an empty name and no skills.
   */
  private draw(): void {
    const { ship, choose, $ui } = this;
    const { Carrier, carrierData } = AppMain.Invoke;
    const ships = Carrier.getShips().map((row) => row.type);
    fillRows(
      $ui._ships,
      carrierTeamDetailItem,
      ships.map((one) => ({ ship: one, isChosen: one === ship, choose })),
    );
    const row = Carrier.rules.tech(ship);
    const isOpen = carrierHelper.isOpen(ship);
    $ui._name.$i18nLabel.init(row?.name ?? '');
    $ui._state.$i18nLabel.init(isOpen ? 'ui_fleetActive' : '1_carrier_10048');
    // This is the combat value held by carrierHelper for the fleet, not a figure for the chosen
    // ship, so browsing alone does not select another value.
    $ui._power.$UpdateLabelValue.value = carrierHelper.combat;
    const fleet = carrierData.getFleet();
    const now = Carrier.getDatasByMotherShipAttribute(fleet);
    // Previews activation by adding an empty entry for the chosen ship to a copy of the fleet. A
    // ship that already has an entry keeps it, so the copy then describes the same fleet and the
    // preview promises no growth. Spreading both levels leaves the fleet's own techList untouched.
    const techList = { ...fleet.techList, [ship]: fleet.techList[ship] ?? {} };
    const next = Carrier.getDatasByMotherShipAttribute({ ...fleet, techList });
    // Pairs the two results by attribute: if an attribute is 100 now and 120 with the ship added,
    // its line receives value 100 and next 120.
    const lines = mainAttributes.map((attr) => ({ attr, value: now[attr], next: next[attr] }));
    fillRows($ui._attributes, attributeLine, lines);
    const skills = row?.skills ?? [];
    fillRows(
      $ui._skills,
      scienceIconPrefab,
      skills.map((skill) => ({ ship, skill })),
    );
    // The button is lit for a ship still to be activated; for an open one it leads to the skills
    // and is not lit.
    lightMain($ui._btnMain, !isOpen);
    $ui._btnMain.getChildByName('label')!.$i18nLabel.init(isOpen ? '6_carrier_10001' : '1_carrier_10029');
    // A closed ship stays visible at 110 of 255, about 43 percent.
    $ui._ship.opacity = isOpen ? 255 : 110;
  }

  /**
   * The slide runs in the load callback, so the ship starts moving once its skeleton is there to
   * play the idle animation.
   */
  private flyIn(): void {
    const { _ship } = this.$ui;
    const spine = AppMain.Invoke.Carrier.rules.tech(this.ship)?.spine;
    AppMain.Invoke.Loader.loadSpineSkeleton(`$bundleBattle/spine/shipSpine/${spine}`, _ship.$Skeleton, () => {
      // Stops a slide still running from an earlier choice, which would otherwise fight over x
      // with the new one. The hovering goes on, because that tween belongs to the parent node
      // _hover.
      tweens.stop(_ship);
      _ship.$Skeleton.setAnimation(0, 'idle', true);
      _ship.x = -120;
      tween(_ship).to(0.45, { x: 0 }, 'cubicOut').start();
    });
  }

  /**
   * Asks again at the touch whether the ship is open, and passes its id as the popup's data; both
   * popup names are joined to the folder from shipDeeds.
   */
  _onBtnMainTouchEnd(): void {
    const popup = carrierHelper.isOpen(this.ship) ? 'carrierTeamDetailSkillPrefab' : 'carrierPageScienceUnLockPrefab';
    openPopup(folder + popup, this.ship);
  }

  _onBtnHelpTouchEnd(): void {
    Help.i18nShow('ui_fleetShip', 'ui_fleetShipHelp');
  }
}

const sides = { left: 24, right: 24 };

/**
 * The names _hover and _ship matter as a pair: start moves the outer box up and down, flyIn moves
 * the inner one sideways, and the Skeleton that flyIn loads into sits on the inner one.
 */
export default fullScreen(
  carrierTeamDetailPrefab,
  {
    title: 'ui_fleetShip',
    help: '_btnHelp',
    currencies: [HULL_PLATE],
    home: true,
    background: picture('background', 'ui/carrier/orbit', { width: 1700, height: 960 }),
  },
  [
    box('space', { left: 236, right: 418, top: 64, bottom: 0 }, [
      box('_hover', { scale: 1.2 }, [box('_ship', { with: has(Skeleton) })]),
    ]),
    column('_ships', { left: 16, top: 84, width: 220, height: 474, gap: 12, safe: true }),
    framed('panel', 'ui/panelBig', { right: 16, top: 84, bottom: 24, width: 402, safe: true }, [
      text('_name', { size: 30, bold: true, ...sides, top: 18 }),
      text('_state', { size: 17, color: color.dim, ...sides, top: 56 }),
      heading('6_carrier_10002', { left: 24, top: 90 }),
      figure('_power', { size: 38, left: 24, width: 200, top: 108, height: 46 }),
      heading('ui_fleetShared', { ...sides, top: 162 }),
      column('_attributes', { ...sides, top: 186, height: 164, gap: 4 }),
      heading('6_carrier_10001', { left: 24, top: 362 }),
      row('_skills', { ...sides, top: 386, height: 134, gap: 10 }),
      amberButton('_btnMain', '1_carrier_10029', { ...sides, bottom: 22, height: 54, size: 24 }),
    ]),
  ],
);
