import type { RobotEntry } from '../../equipment/robots/reinforceHelper';
import { AppMain } from '../../foundation/AppMain';
import { Thor } from '../../foundation/ui/Thor';

/** One of the two places for robots. */
export class supportPlace extends Thor {
  static override readonly className: string = 'supportPlace';

  showRobot(robot: RobotEntry | null): void {
    const { _robot, _free, _imgRobot, _imgName, _labName, _labLv, _stars } = this.$ui;
    _robot.active = robot !== null;
    _free.active = robot === null;
    if (!robot) return;
    const { Card, Loader } = AppMain.Invoke;
    Loader.loadSpriteFrame(`mainScene/img/reinforce/bigImg/B_${robot.id}`, _imgRobot.$Sprite);
    Loader.loadSpriteFrame(`mainScene/img/carrierPic/reinforce/name${robot.line.quality}`, _imgName.$Sprite);
    _labName.$i18nLabel.init(Card.GetNameById(robot.id));
    _labLv.$i18nLabel.init('4_reinforce42', [robot.lev]);
    _stars.$starsPrefab.setStar(robot.star);
  }
}

declare module '../../engine/node/Component' {
  interface ComponentNames {
    supportPlace: supportPlace;
  }
}
