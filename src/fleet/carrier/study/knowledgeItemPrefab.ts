import { Button } from '../../../engine/ui/Button';
import { AppMain } from '../../../foundation/AppMain';
import { color } from '../../../foundation/layout/look';
import { dressFrame, framed, has, picture, row, text, whole, widget } from '../../../foundation/layout/pieces';
import { DataThor } from '../../../foundation/ui/DataThor';
import type { KnowledgeListEntry } from './commanderHelper';

interface KnowledgeCell {
  one: KnowledgeListEntry;
  isChosen: boolean;
  choose: (type: number) => void;
}

/** One kind of knowledge: its level, what it gives, and what the next level adds. */
export class knowledgeItemPrefab extends DataThor<KnowledgeCell> {
  protected override show({ one: { element, element1, lev }, isChosen }: KnowledgeCell): void {
    const { Loader, PropertyMgr } = AppMain.Invoke;
    const { _face, _sign, _name, _level, _value, _next, _more } = this.$ui;
    const [now] = element.atr;
    const [attr] = Object.keys(now);
    const next = element1?.atr[0][attr];
    dressFrame(_face, isChosen ? 'ui/panelOn' : 'ui/panel');
    Loader.loadSpriteFrame(PropertyMgr.getPropertyIcon(attr), _sign.$Sprite);
    _name.$i18nLabel.init(attr);
    _level.$Label.string = `Lv.${lev}`;
    _value.$Label.string = now[attr] ? `+${PropertyMgr.shownValue(attr, now[attr])}` : '0';
    _next.active = Boolean(next);
    if (next) _more.$i18nLabel.showPlain(`+${PropertyMgr.shownValue(attr, next - now[attr])}`);
    else _more.$i18nLabel.init('4_knowledge10');
  }

  _onTouchEnd(): void {
    this.data?.choose(this.data.one.type);
  }
}

export default widget(
  knowledgeItemPrefab,
  400,
  132,
  [
    framed('_face', 'ui/panel', whole, [
      framed('plate', 'ui/well', { left: 18, width: 92, height: 92 }, [
        picture('_sign', '', { width: 60, height: 60 }),
      ]),
      text('_name', { size: 22, bold: true, left: 128, top: 18, width: 170 }),
      text('_level', { size: 22, weight: 600, color: color.cyan, right: 18, top: 18, width: 80, align: 'right' }),
      text('_value', { size: 26, bold: true, left: 128, top: 50, width: 200 }),
      row('next', { left: 128, bottom: 14, width: 254, height: 22, gap: 10, justify: 'start' }, [
        text('_next', { key: '4_knowledge4', size: 17, color: color.dim }),
        text('_more', { size: 17, color: '#7df08a' }),
      ]),
    ]),
  ],
  { with: has(Button) },
);
