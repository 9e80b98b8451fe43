/*
 * Shows the three slot cards of one unit and opens the previews and the reform lab from its
 * buttons. The panel keeps only the unit's idAlias and passes it to the cards, which look up the
 * unit themselves. It also looks after the life of the picks in cardHelper, dropping them when the
 * unit changes or the panel is destroyed.
 */
import { EventKeyEnum, type UnitChange } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { button } from '../../foundation/layout/controls';
import { framed, placed, screen, whole } from '../../foundation/layout/pieces';
import { openPopup } from '../../foundation/loader/openPopup';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { Thor } from '../../foundation/ui/Thor';
import { cardHelper } from '../cardHelper';
import { openReformLab } from './openReformLab';
import torvikReformItem from './torvikReformItem';

/** The three reform slots of a unit. */
export class torvikReformPrefab extends Thor {
  /**
   * Empty until a unit is given; updateUI draws nothing before that.
   */
  private idAlias = '';

  override start(): void {
    Event.on(EventKeyEnum.TORVIKUPDATE, this.onUpdate, this);
    this.updateUI();
  }

  /**
   * The picks live in cardHelper and would outlast the panel, turning up again at the next
   * opening.
   */
  override onDestroy(): void {
    cardHelper.setTorvikCleanReformRecord();
  }

  setData(idAlias: string): void {
    // What was picked was meant for the unit before.
    if (idAlias !== this.idAlias) cardHelper.setTorvikCleanReformRecord();
    // Stored only after the comparison above; the other way round a change of unit would go
    // unnoticed and its picks would stay.
    this.idAlias = idAlias;
    this.updateUI();
  }

  /**
   * The last argument is the slot type, which ties each named card to its rows in the tables: info
   * is 1, attr is 2, skill is 3.
   */
  @isComponentValid
  updateUI(): void {
    if (!this.idAlias || !this.started) return;
    this.$ui._img_msg_attr.$torvikReformItem.setData(this.idAlias, 2);
    this.$ui._img_msg_info.$torvikReformItem.setData(this.idAlias, 1);
    this.$ui._img_msg_skill.$torvikReformItem.setData(this.idAlias, 3);
  }

  /**
   * updateBaseInfo brings the idAlias of the unit to show and may switch units, which drops the
   * picks. The other two changes redraw the same unit and keep them.
   */
  private onUpdate(change: UnitChange, idAlias?: string): void {
    if (change === 'updateBaseInfo' && idAlias) this.setData(idAlias);
    if (change === 'updateReformSkill' || change === 'updateHeroData') this.updateUI();
  }

  _onBtn_skillPreviewTouchEnd(): void {
    openPopup('mainScene/prefabs/torvikPrefab/torvikReformSkillPrePrefab', this.idAlias);
  }

  _onBtn_upPreviewTouchEnd(): void {
    openPopup('mainScene/prefabs/torvikPrefab/torvikReformSkillUpPrePrefab', this.idAlias);
  }

  _onBtn_gotoReformTouchEnd(): void {
    openReformLab();
  }
}

const [top, pitch] = [20, 162];
const foot = { bottom: 18, width: 148, height: 50, size: 17 };

/**
 * From top to bottom the cards stand in the order of their slot types, 1 to 3.
 */
export default screen(torvikReformPrefab, [
  framed('panel', 'ui/panelBig', { ...whole, blocks: true }, [
    placed('_img_msg_info', torvikReformItem, { top }),
    placed('_img_msg_attr', torvikReformItem, { top: top + pitch }),
    placed('_img_msg_skill', torvikReformItem, { top: top + 2 * pitch }),
    button('_btn_skillPreview', '6_reform_10004', { left: 24, ...foot }),
    button('_btn_upPreview', '6_reform_10025', { ...foot }),
    button('_btn_gotoReform', '6_reform_10001', { right: 24, ...foot }),
  ]),
]);
