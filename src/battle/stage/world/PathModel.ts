import { Component } from '../../../engine/node/Component';
import { Model } from '../../../engine/space/Model';
import { AppMain } from '../../../foundation/AppMain';
import { stageLog } from '../stageLog';

/** Shows the model of a path on its node, as soon as it has come. */
export class PathModel extends Component {
  path = '';

  override onLoad(): void {
    const { Loader } = AppMain.Invoke;
    const model = this.addComponent(Model);
    Loader.load('model', this.path).then(
      (asset) => {
        if (!this.isValid) return Loader.letGo(asset);
        Loader.tie(asset, this.node);
        model.modelData = asset;
        if (asset.data.clips?.idle) model.play('idle', true);
      },
      () => stageLog.error(`no model ${this.path}`),
    );
  }
}
