/*
 * Draws one effect of a tactic as a small cell and opens its details on a touch. The entry pairs
 * the tactic with the skill, since the tactic's level decides whether the skill is unlocked.
 */
import { Button } from '../../../engine/ui/Button';
import { AppMain } from '../../../foundation/AppMain';
import { color } from '../../../foundation/layout/look';
import { framed, has, picture, text, whole, widget } from '../../../foundation/layout/pieces';
import { openPopup } from '../../../foundation/loader/openPopup';
import { DataThor } from '../../../foundation/ui/DataThor';
import { effectPicture, effectsAt, folder } from './tacticsDeeds';

/**
 * carrierTacticsDetailsPrefab takes the same shape, so the cell can pass its own data on
 * unchanged.
 */
export interface EffectEntry {
  tactic: number;
  skill: number;
}

/** An effect of a tactic, grey until a level unlocks it. */
export class carrierIconTacticsEffect extends DataThor<EffectEntry> {
  protected override show({ tactic, skill }: EffectEntry): void {
    const { Config, Loader, carrierData } = AppMain.Invoke;
    // A skill without a skill_lev is labelled as coming from level 1.
    const from = Config.getRowAttr('tactics_skill', 'id', skill, 'skill_lev') ?? 1;
    // effectsAt() alone decides what is unlocked; the level in from only goes into the label.
    const isOpen = effectsAt(tactic, carrierData.getTacticsLevel(tactic)).includes(skill);
    const { _icon, _level } = this.$ui;
    Loader.loadSpriteFrame(effectPicture(skill), _icon.$Sprite);
    _icon.$Sprite.gray = !isOpen;
    if (isOpen) _level.$i18nLabel.init('ui_fleetLevel', [from]);
    else _level.$i18nLabel.init('1_tactics_10006', [from]);
  }

  _onTouchEnd(): void {
    openPopup(`${folder}carrierTacticsDetailsPrefab`, this.data);
  }
}

/**
 * The Button goes with _onTouchEnd(), which makes the whole cell open the popup.
 */
export default widget(
  carrierIconTacticsEffect,
  112,
  92,
  [
    framed('ground', 'ui/well', whole, [
      picture('_icon', '', { top: 10, width: 44, height: 44 }),
      text('_level', { size: 16, weight: 600, color: color.dim, left: 4, right: 4, bottom: 9, align: 'center' }),
    ]),
  ],
  { with: has(Button) },
);
