import { AppMain } from '../../foundation/AppMain';
import type { MainEventResult } from '../state/eventOutcome';
import { principalLineSuccPrefab } from './principalLineSuccPrefab';

const screen = 'mainScene/prefabs/principalLinePrefab/principalLineSuccPrefab';

/** Shows what an event brought; a popup that can't be had holds nobody up. */
export function showOutcome(outcome: MainEventResult, onClose: () => void): void {
  AppMain.Invoke.Loader.loadPrefab(
    screen,
    'Canvas',
    (node) => node.getComponent(principalLineSuccPrefab)!.setData({ outcome, onClose }),
    onClose,
  );
}
