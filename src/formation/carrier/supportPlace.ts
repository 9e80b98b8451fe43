/*
 * Shows either a robot or the sign of a free place. `showRobot` switches between the two and fills
 * the pictures, name, level and stars from the entry it is given; the layout below starts with the
 * free sign.
 */
import type { RobotEntry } from '../../equipment/robots/reinforceHelper';
import { AppMain } from '../../foundation/AppMain';
import { color } from '../../foundation/layout/look';
import { box, clipped, framed, picture, placed, text, whole, widget } from '../../foundation/layout/pieces';
import { Thor } from '../../foundation/ui/Thor';
import { starRow } from '../../units/pieces/starRow';

/** One of the two places for robots. */
export class supportPlace extends Thor {
  showRobot(robot: RobotEntry | null): void {
    const { _robot, _free, _imgRobot, _imgName, _labName, _labLv, _stars } = this.$ui;
    // Both are set on each call, so a place can be filled and emptied again. After `null` the old
    // picture and texts remain in the hidden box until the next robot replaces them.
    _robot.active = robot !== null;
    _free.active = robot === null;
    if (!robot) return;
    const { Card, Loader } = AppMain.Invoke;
    Loader.loadSpriteFrame(`mainScene/img/reinforce/bigImg/B_${robot.id}`, _imgRobot.$Sprite);
    // The strip behind the name depends on the quality, the big picture on the id.
    Loader.loadSpriteFrame(`mainScene/img/carrierPic/reinforce/name${robot.line.quality}`, _imgName.$Sprite);
    _labName.$i18nLabel.init(Card.GetNameById(robot.id));
    _labLv.$i18nLabel.init('4_reinforce42', [robot.lev]);
    _stars.$starsPrefab.setStar(robot.star);
  }
}

export default widget(supportPlace, 216, 212, [
  framed('ground', 'ui/panelBig', whole),
  picture('_free', 'ui/icon/plus', { width: 44, height: 44, color: color.line }),
  box('_robot', { ...whole, active: false }, [
    clipped('window', { left: 4, right: 4, top: 4, bottom: 4 }, [
      picture('_imgRobot', '', { top: 4, width: 208, height: 245 }),
    ]),
    picture('_imgName', '', { left: 3, right: 3, bottom: 3, height: 70 }),
    placed('_stars', starRow(18, 'center'), { bottom: 52 }),
    text('_labName', { size: 19, bold: true, left: 10, right: 10, bottom: 28, align: 'center' }),
    text('_labLv', { size: 16, left: 10, right: 10, bottom: 7, align: 'center' }),
  ]),
]);

/**
 * Adds a type to the engine's interface and does nothing at run time.
 */
declare module '../../engine/node/Component' {
  interface ComponentNames {
    supportPlace: supportPlace;
  }
}
