import { tween } from '../../../engine/time/Tween';
import { AppMain } from '../../../foundation/AppMain';
import { color } from '../../../foundation/layout/look';
import { framed, picture, screen, text } from '../../../foundation/layout/pieces';
import { Thor } from '../../../foundation/ui/Thor';

/** Says that a study has succeeded, and goes by itself. */
export class commanderToastPrefab extends Thor {
  override start(): void {
    AppMain.Invoke.AudioMgr.playSound('heroUpgrade');
    const { _toast } = this.$ui;
    _toast.opacity = 0;
    tween(_toast)
      .to(0.15, { opacity: 255 }, 'sineOut')
      .delay(0.8)
      .to(0.25, { opacity: 0 }, 'sineOut')
      .call(() => this.close())
      .start();
  }
}

export default screen(commanderToastPrefab, [
  framed('_toast', 'ui/toast', { centerY: 230, width: 380, height: 60 }, [
    picture('sign', 'ui/icon/book', { left: 60, width: 32, height: 32, color: color.amber }),
    text('words', { key: '4_knowledge8', size: 25, bold: true, left: 104, right: 50, align: 'center' }),
  ]),
]);
