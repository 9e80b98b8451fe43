import { PushedState } from '../../data/PushedState';
import { AppMain } from '../../foundation/AppMain';

/** A unit of the run: it keeps its damage from one battle to the next. */
export interface DimensionWarUnit {
  id: number;
  idAlias: string;
  level: number;
  syncLevel: number;
  star: number;
  combat: number;
  /** What is left of its hit points, as a fraction; 0 for a destroyed one. */
  hpRate: number;
}

/** The dimension war's state: "planeData" of the player record. */
export class DimensionWarHelper {
  private static readonly state = new PushedState('planeData');

  static getDimensionWarData(): Record<string, unknown> {
    return DimensionWarHelper.state.record;
  }

  static mergePveFortData(delta: Record<string, unknown>): void {
    DimensionWarHelper.state.merge(delta);
  }

  static getHeroList(): DimensionWarUnit[] {
    const { heroMap = {} } = DimensionWarHelper.state.record as { heroMap?: Record<string, Partial<DimensionWarUnit>> };
    return Object.entries(heroMap).flatMap(([idAlias, unit]) =>
      unit?.id
        ? [
            {
              level: 1,
              syncLevel: 0,
              combat: 0,
              hpRate: 1,
              star: AppMain.Invoke.Card.GetStarById(unit.id),
              ...unit,
              id: unit.id,
              idAlias,
            },
          ]
        : [],
    );
  }

  static getHeroInfoByIdAlias(idAlias: string): DimensionWarUnit | undefined {
    return DimensionWarHelper.getHeroList().find((unit) => unit.idAlias === idAlias);
  }

  /** 0 for a unit that isn't in the run. */
  static getHpRateByIdAlias(idAlias: string): number {
    return DimensionWarHelper.getHeroInfoByIdAlias(idAlias)?.hpRate ?? 0;
  }
}
