import { AppMain } from '../../foundation/AppMain';
import { rowsOf } from '../../foundation/config/Tables';
import { DataThor } from '../../foundation/ui/DataThor';

/** A cloth or an emblem that a flag may have. */
interface FlagPart {
  /** Its place among all of its type: those that aren't offered keep theirs. */
  number: number;
  smallname: string;
  isSelected: boolean;
  choose(): void;
}

const flagTypes = { cloth: '1', emblem: '2' } as const;

export function offeredParts(type: keyof typeof flagTypes): Pick<FlagPart, 'number' | 'smallname'>[] {
  return rowsOf(AppMain.Invoke.Config, 'guildFlag', 'type', flagTypes[type])
    .map((row, index) => ({ row, number: index + 1 }))
    .filter(({ row }) => row.available)
    .map(({ row, number }) => ({ number, smallname: row.smallname }));
}

export class flagCell extends DataThor<FlagPart> {
  protected override show({ smallname, isSelected }: FlagPart): void {
    AppMain.Invoke.Loader.loadSpriteFrame(`mainScene/img/guildPrefab/create/${smallname}`, this.$ui._picture.$Sprite);
    this.node.getChildByName('kuang')!.active = isSelected;
  }

  _onTouchEnd(): void {
    this.data?.choose();
  }
}
