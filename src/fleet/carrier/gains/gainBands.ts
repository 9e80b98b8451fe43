/*
 * Builds the result bands that announce what the fleet has gained, eight of them on one shared
 * layout. Each band pairs a subclass of FleetGain with a title key and a caption key, and gainBand
 * turns the three into a Piece. The subclasses add nothing of their own: FleetGain.show fills the
 * nodes by name, so the names given here and the names read there must stay the same. The carrier
 * prefab table picks the finished bands by their export names.
 */
import { color } from '../../../foundation/layout/look';
import {
  box,
  clipped,
  type Piece,
  picture,
  placed,
  type ScreenClass,
  text,
  whole,
} from '../../../foundation/layout/pieces';
import { resultBand } from '../../../foundation/layout/resultBand';
import card_up_text, { riseWidth } from '../../../units/rise/card_up_text';
import { FleetGain } from './FleetGain';

/** A ship is active. */
export class carrierPageScienceSuccPrefab extends FleetGain {}

/** A ship has a new skill. */
export class carrierPageScienceSkillSuccPrefab extends FleetGain {}

/** A ship has all of its skills. */
export class carrierPageSuccPrefab extends FleetGain {}

/**
 * Empty on purpose: the behaviour is inherited, and the class gives this band a type of its own to
 * hand to gainBand.
 */
export class carrierCaptainSuccPrefab extends FleetGain {}

/** Training has raised the fleet's level. */
export class card_level_up extends FleetGain {}

export class carrierTacticsActiveSuccPrefab extends FleetGain {}

export class carrierTacticsUpgradeSuccPrefab extends FleetGain {}

/** A tactic has a new effect. */
export class carrierTacticsGetSkillSuccPrefab extends FleetGain {}

/**
 * The four rise rows start hidden at 34, 86, 138 and 190 from the top of their box, and
 * FleetGain.show turns on as many as there are rises. Its loop also runs over 0 to 3, so a fifth
 * row needs a change in both places; until then a fifth rise is not shown.
 */
const gainBand = (type: ScreenClass, title: string, caption: string): Piece =>
  resultBand(type, title, 340, [
    clipped('room', whole, [
      picture('_rays', 'ui/unit/rays', { centerX: -270, width: 1000, height: 1000, opacity: 120 }),
    ]),
    box('_old', { centerX: -440, centerY: 20, width: 130, height: 130 }, [
      picture('_before', '', { width: 130, height: 130, opacity: 170 }),
      picture('arrow', 'ui/next', { right: -26, width: 16, height: 26 }),
    ]),
    picture('_picture', '', { centerX: -270, centerY: 20, width: 170, height: 170 }),
    text('_name', { size: 26, bold: true, centerX: -270, bottom: 40, width: 420 }),
    box('rises', { centerX: 240, top: 28, width: riseWidth, height: 270 }, [
      text('_caption', { key: caption, size: 18, weight: 600, color: color.dim, left: 0, top: 0, width: riseWidth }),
      ...[0, 1, 2, 3].map((index) => placed(`_rise${index}`, card_up_text, { top: 34 + index * 52, active: false })),
    ]),
  ]);

/**
 * Caption shared by the three ship bands; the other bands pass their own key.
 */
const ofFleet = 'player_upgrade_tips_title';

export const shipActive = gainBand(carrierPageScienceSuccPrefab, '1_carrier_10028', ofFleet);
export const skillActive = gainBand(carrierPageScienceSkillSuccPrefab, '1_carrier_10032', ofFleet);
export const shipComplete = gainBand(carrierPageSuccPrefab, '1_carrier_10018', ofFleet);
export const promoted = gainBand(carrierCaptainSuccPrefab, '1_carrier_10008', '6_carrier_10015');
export const trained = gainBand(card_level_up, '3_card_level_up1', '6_carrier_10015');
export const tacticActive = gainBand(carrierTacticsActiveSuccPrefab, '1_tactics_10004', '1_tactics_10024');
export const tacticRaised = gainBand(carrierTacticsUpgradeSuccPrefab, '1_tactics_10023', '1_tactics_10024');
export const tacticEffect = gainBand(carrierTacticsGetSkillSuccPrefab, '1_tactics_10021', '1_tactics_10003');
