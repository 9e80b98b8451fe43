import { BattleInfoMgr } from '../../battle/BattleInfoMgr';
import { BattleMgr } from '../../battle/BattleMgr';
import { type Node, NodeEvent } from '../../engine/node/Node';
import { tween, tweens } from '../../engine/time/Tween';
import { AppMain } from '../../foundation/AppMain';
import { Thor } from '../../foundation/ui/Thor';
import type { BattleUnitEntry } from '../../net/protocol';

const widestWord = 450;
const fromBelow = 120;
/** When the lights, the blocks and the word come, and how long each takes to show. */
const [lightsAt, blocksAt, wordAt, seconds] = [0.4, 0.5, 0.6, 0.3];

/** What all screens that end a battle do: word, best unit, blocks that come in, and a countdown that closes. */
export abstract class EndScreen extends Thor {
  static override readonly className: string = 'EndScreen';

  protected abstract readonly sound: string;
  /** Seconds until the screen closes by itself. */
  protected closeTimeout = 8;
  private isCounting = false;

  override start(): void {
    AppMain.Invoke.AudioMgr.playSound(this.sound);
    BattleMgr.setShowEndInterface(true);
    this.fitWord();
    this.$ui._letters.on(NodeEvent.sizeChanged, this.fitWord, this);
    this.updateUI();
  }

  override onDestroy(): void {
    if (!BattleMgr.isPlayingBattle()) AppMain.Invoke.AudioMgr.playMusic('home');
    BattleMgr.setShowEndInterface(false);
  }

  /** The longest language still leaves room for the wings. */
  private fitWord(): void {
    const { _letters } = this.$ui;
    _letters.scale = Math.min(1, widestWord / Math.max(1, _letters.width));
  }

  protected abstract updateUI(): void;
  /** Fills the blocks below the word. */
  protected abstract showBlocks(): void;
  protected abstract onTimeOut(): void;

  protected enter(mapId: string, best: BattleUnitEntry | null): void {
    const { _labTitle, _best, _word, _content, _foot } = this.$ui;
    BattleInfoMgr.setBattleNameByMapId(_labTitle.$i18nLabel, mapId);
    if (best) _best.$bestUnit.setData(best);
    this.unschedule(this.fillBlocks);
    for (const node of [_word, _content, _foot] as Node[]) {
      tweens.stop(node);
      node.opacity = 0;
    }
    _word.scale = 1.5;
    tween<Node>(_word).delay(wordAt).to(seconds, { opacity: 255, scale: 1 }, 'fade').start();
    this.scheduleOnce(() => {
      this.$ui._lights.active = true;
    }, lightsAt);
    this.scheduleOnce(this.fillBlocks, blocksAt);
  }

  private readonly fillBlocks = () => {
    const { _content, _foot } = this.$ui;
    this.showBlocks();
    tween<Node>(_content).to(seconds, { opacity: 255 }, 'fade').start();
    _foot.$Widget.align();
    const { y } = _foot;
    Object.assign(_foot, { y: y - fromBelow, opacity: 255 });
    tween<Node>(_foot).to(seconds, { y }, 'fade').start();
  };

  // ---- the countdown

  protected startCountdown(): void {
    this.stopCountdown();
    this.isCounting = true;
    this.showCountdown();
    this.schedule(this.tick, 1);
  }

  /** True when it ran. */
  protected stopCountdown(): boolean {
    const { isCounting } = this;
    this.isCounting = false;
    this.unschedule(this.tick);
    return isCounting;
  }

  private readonly tick = () => {
    this.closeTimeout--;
    this.showCountdown();
    if (this.closeTimeout > 0) return;
    this.stopCountdown();
    this.onTimeOut();
  };

  private showCountdown(): void {
    this.$ui._labCountdown.$i18nLabel.init('3_battleEnd9', [Math.max(0, this.closeTimeout)]);
  }
}
