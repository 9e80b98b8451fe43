/*
 * Fills the popup for one effect of a tactic from the EffectEntry that the touched cell passed on.
 * The present effect is shown first; the one after it is found by its id and shown below, or its
 * whole box is hidden.
 */
import { AppMain } from '../../../foundation/AppMain';
import { popup } from '../../../foundation/layout/controls';
import { heading } from '../../../foundation/layout/figures';
import { color } from '../../../foundation/layout/look';
import { box, framed, picture, screen, text } from '../../../foundation/layout/pieces';
import { DataThor } from '../../../foundation/ui/DataThor';
import type { EffectEntry } from './carrierIconTacticsEffect';
import { effectPicture, effectWords } from './tacticsDeeds';

/** What an effect of a tactic does, and what the next one will. */
export class carrierTacticsDetailsPrefab extends DataThor<EffectEntry> {
  protected override show({ tactic, skill }: EffectEntry): void {
    const { $ui } = this;
    const { Config, Loader, carrierData } = AppMain.Invoke;
    Loader.loadSpriteFrame(effectPicture(skill), $ui._icon.$Sprite);
    $ui._name.$i18nLabel.init(Config.getRowAttr('tactics_skill', 'id', skill, 'name') ?? '');
    $ui._effect.$i18nLabel.init(...effectWords(skill));
    // The effects of a tactic have consecutive ids, so after 103 comes 104. A gap in the ids would
    // make an effect look like the last one.
    const from = Config.getRowAttr('tactics_skill', 'id', skill + 1, 'skill_lev', true);
    // No row for the next id, or a skill_lev of 0, counts as no next effect.
    $ui._next.active = Boolean(from);
    if (!from) return;
    $ui._nextEffect.$i18nLabel.init(...effectWords(skill + 1));
    // The required level shows only while it is still ahead: with from at 20 it is visible at
    // level 19 and hidden at 20.
    $ui._nextLevel.active = carrierData.getTacticsLevel(tactic) < from;
    $ui._nextLevel.$i18nLabel.init('1_tactics_10006', [from]);
  }
}

/**
 * The left and right edges shared by the pieces that span the popup.
 */
const line = { left: 0, right: 0 };

export default screen(
  carrierTacticsDetailsPrefab,
  [
    popup('6_carrier_10017', { width: 560, height: 340 }, [
      framed('plate', 'ui/well', { left: 0, top: 0, width: 84, height: 84 }, [
        picture('_icon', '', { width: 52, height: 52 }),
      ]),
      text('_name', { size: 24, bold: true, left: 102, right: 0, top: 6 }),
      text('kind', { key: '1_carrier_10024', size: 17, color: color.dim, left: 102, right: 0, top: 46 }),
      text('_effect', { size: 22, weight: 600, color: color.cyan, ...line, top: 102 }),
      box('_next', { ...line, top: 146, height: 90 }, [
        heading('1_tactics_10025', { ...line, top: 0 }),
        text('_nextEffect', { size: 20, left: 0, width: 320, top: 28 }),
        text('_nextLevel', { size: 17, color: color.amber, right: 0, width: 180, top: 30 }),
      ]),
    ]),
  ],
  { blocks: true },
);
