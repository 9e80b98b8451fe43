import { Button } from '../../engine/ui/Button';

/** A button that shrinks, or grows, to `pressedScale` while it is pressed. */
export class ButtonScaler extends Button {}
