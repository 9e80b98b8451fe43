import { Component } from '../../../engine/node/Component';
import type { TouchEvent } from '../../../engine/touch/TouchEvent';
import { AppMain } from '../../../foundation/AppMain';
import type { reinforceSkillTipPrefab } from './reinforceSkillTipPrefab';

const tip = 'mainScene/prefabs/carrierPrefab/reinforce/reinforceSkillTipPrefab';
const usualWord = 150;

/** Stands on a screen that shows what robots do: a tap on a word of it that is marked explains the word. */
export class SkillWords extends Component {
  handler({ point }: TouchEvent, word: string): void {
    AppMain.Invoke.Loader.loadPrefab(tip, this.node, (node) => {
      const bubble = node.getComponent<reinforceSkillTipPrefab>('reinforceSkillTipPrefab');
      bubble?.setData(Number(word) || usualWord, point);
      bubble?.updateUI();
    });
  }
}
