/*
 * Lays out the replay question as a popup of 520 by 300 with the message and answers shared from
 * Confirm.
 */
import { answers, message } from '../../foundation/dialogs/Confirm.layout';
import { popup } from '../../foundation/layout/controls';
import { screen } from '../../foundation/layout/pieces';
import { principalLineTipsPrefab } from './principalLineTipsPrefab';

export default screen(principalLineTipsPrefab, [
  popup('6_mainLine_10022', { width: 520, height: 300, noCross: true }, [message(), answers]),
]);
