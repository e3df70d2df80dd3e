import { Node } from '#engine/Node';
import { report } from '#engine/report';
import type { FishItemInfo } from '../../../../.cache/proto/schema';
import { FuncCfg } from '../../../data/FuncCfg';
import { getRealFishKindId } from '../../../data/room/fishKinds';
import { isRoom } from '../../../data/room/kinds';
import type { FishRow } from '../../../data/rows/rooms';
import { above } from '../../../GameUtils/above';
import { lookOf } from './looks';
import type { ModuleFishBase } from './ModuleFishBase';
import { ModuleSpineFish } from './ModuleSpineFish';
import { ModuleUVFish } from './ModuleUVFish';
import type { SeaClock } from './SeaClock';
import { stageOf } from './stages';
import { Ways } from './ways';

/** Seconds after which a fish no longer shows how it comes. */
const fresh = 2;

/** Makes fish of the server's records. */
export class Arrivals {
  private ways: Ways | null = null;

  /** Nothing for a fish that isn't shown, or without a row or a path. */
  make(record: FishItemInfo, sea: SeaClock): ModuleFishBase | null {
    const kind = getRealFishKindId(record.KindID ?? 0, record.Type);
    const row = FuncCfg.getFishCfg(kind);
    if (!row || isHidden(kind)) return null;
    const course = stageOf(kind) ?? this.way.swim(record);
    if (!course) {
      report(new Error(`fish ${record.ID} of kind ${kind} has an unknown path ${record.Path}`), 'FishOut');
      return null;
    }
    const fish = this.fishOf(row);
    fish.init(row, record, course, sea);
    fish.show(fish.age(sea) < fresh);
    return fish;
  }

  private fishOf(row: FishRow): ModuleFishBase {
    const look = lookOf(row, isRoom('temple'));
    const node = new Node(row.fileName);
    if ('atlas' in look) return Object.assign(node.addComponent(ModuleUVFish), { look });
    return Object.assign(node.addComponent(ModuleSpineFish), { look });
  }

  private get way(): Ways {
    this.ways ??= new Ways({
      CfgFishPath: FuncCfg.findCfg('CfgFishPath'),
      CfgFishArrayPath: FuncCfg.findCfg('CfgFishArrayPath'),
      CfgComposePath: FuncCfg.findCfg('CfgComposePath'),
    });
    return this.ways;
  }
}

/** The server may hide kinds. */
function isHidden(kind: number): boolean {
  return (above.findCfg('FishNoShow', []) as number[]).includes(kind);
}
