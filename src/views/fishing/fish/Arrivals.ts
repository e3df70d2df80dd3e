import type { FishItemInfo } from '#cache/proto/schema';
import { AppConfig } from '#cfg/AppConfig';
import { FuncCfg } from '#data/FuncCfg';
import { kindThatComes } from '#data/room/fishKinds';
import { isRoom } from '#data/room/kinds';
import { UserConfigData } from '#data/UserConfigData';
import type { ConcreteComponent } from '#engine/Component';
import { Node } from '#engine/Node';
import { report } from '#engine/report';
import { stage } from '#engine/Stage';
import { GreatFish } from '#rules/GreatFish';
import { FishRole } from '#rules/room/FishRole';
import { OutType } from '#rules/room/OutType';
import { type Course, stageOf } from '#rules/sea/stages';
import { ray, Swim, Ways } from '#rules/sea/ways';
import { guards } from '../bosses/worldBossKinds';
import { beasts } from './great/beastActs';
import { ModuleBossDragon } from './great/ModuleBossDragon';
import { ModuleBull } from './great/ModuleBull';
import { ModuleFishLgnh } from './great/ModuleFishLgnh';
import { ModuleGuard } from './great/ModuleGuard';
import { ModuleLightfish } from './great/ModuleLightfish';
import { ModuleNianFish } from './great/ModuleNianFish';
import { ModuleSkeletonKing } from './great/ModuleSkeletonKing';
import { ModuleTortoise } from './great/ModuleTortoise';
import { ModuleTreasureBowl } from './great/ModuleTreasureBowl';
import { ModuleWhiteTiger } from './great/ModuleWhiteTiger';
import { lookOf } from './looks';
import type { ModuleFishBase } from './ModuleFishBase';
import { ModuleSpineFish } from './ModuleSpineFish';
import { ModuleUVFish, type Strips } from './ModuleUVFish';
import { isNew } from './Motion';
import type { SeaClock } from './SeaClock';

/** The classes of fish that move or fight in their own way, by kind. */
const fighters: Readonly<Record<number, ConcreteComponent<ModuleSpineFish>>> = {
  [GreatFish.RockStar]: ModuleSkeletonKing,
  [GreatFish.RockStarEncore]: ModuleSkeletonKing,
  [GreatFish.RagingBull]: ModuleBull,
  [GreatFish.TreasureBowl]: ModuleTreasureBowl,
  [GreatFish.ThunderDragon]: ModuleBossDragon,
  [GreatFish.WhiteTiger]: ModuleWhiteTiger,
  [GreatFish.BlackTortoise]: ModuleTortoise,
};
/** The colorful toad appears out of its own light, so it has a class of its own and doesn't rise from the ground. */
const lightfish = GreatFish.ColorfulToad;

/** Creates fish from the server's records. */
export class Arrivals {
  private ways: Ways | null = null;
  private readonly strips: Strips = new Map();

  constructor(private readonly sea: SeaClock) {}

  /** Returns null for a fish that must not be shown, and for one whose kind or path is unknown. */
  make(record: FishItemInfo, ownCourse?: Course): ModuleFishBase | null {
    const row = FuncCfg.getFishCfg(kindThatComes(record.KindID ?? 0, record.Type));
    if (!row || record.OutType === OutType.Hidden || isHidden(row.kindId, record.Type)) return null;
    const look = lookOf(row, isRoom('temple'));
    // Called fish come out of a lamp, so they don't rise from the ground.
    const rises = row.kindId !== lightfish && record.OutType !== OutType.Called && !('moves' in look && look.moves.comes);
    const course = ownCourse ?? stageOf(row.kindId, rises, record.Params?.[4]) ?? this.swim(record);
    if (!course) {
      report(new Error(`fish ${record.ID} of kind ${row.kindId} has an unknown path: ${record.Path}`), 'FishOut');
      return null;
    }
    const node = new Node(row.fileName);
    const fish =
      'atlas' in look
        ? Object.assign(node.addComponent(stripFish(row.kindId)), { look, strips: this.strips })
        : Object.assign(node.addComponent(row.Type === FishRole.Palace ? ModuleFishLgnh : (fighters[row.kindId] ?? ModuleSpineFish)), {
            look,
          });
    fish.init(row, record, course, this.sea);
    fish.show(isNew(fish.motion.age(this.sea)));
    return fish;
  }

  /** Creates several fish that spread evenly from one centre. */
  spread(records: readonly FishItemInfo[]): (ModuleFishBase | null)[] {
    return records.map((record, i) => {
      const { CircleX = 0, CircleY = 0, LifeTime = 0 } = record;
      return this.make(record, new Swim(ray(CircleX, CircleY, ((i - 1) * 360) / records.length), LifeTime));
    });
  }

  private swim(record: FishItemInfo): Swim | null {
    this.ways ??= new Ways({
      CfgFishPath: FuncCfg.findCfg('CfgFishPath'),
      CfgFishArrayPath: FuncCfg.findCfg('CfgFishArrayPath'),
      CfgComposePath: FuncCfg.findCfg('CfgComposePath'),
    });
    return this.ways.swim(record, stage.width);
  }
}

function stripFish(kind: number): ConcreteComponent<ModuleUVFish> {
  if (kind === lightfish) return ModuleLightfish;
  if (kind in beasts) return ModuleNianFish;
  return guards.has(kind) ? ModuleGuard : ModuleUVFish;
}

/** Fish that one platform doesn't allow because they bring games, by kind and by role. */
const games = {
  platform: 10005,
  kinds: [GreatFish.DragonGirl, GreatFish.GoldenPig, GreatFish.MermaidQueen, 7000],
  roles: [FishRole.Turntable, FishRole.SurpriseBox],
};

/** Whether a fish must not be shown: the platform doesn't allow it, or the server hides its kind. */
function isHidden(kind: number, role = 0): boolean {
  const isBarred = AppConfig.release.APP_PLAT === games.platform && (games.kinds.includes(kind) || games.roles.includes(role));
  return isBarred || UserConfigData.findCfg<number[]>('FishNoShow', []).includes(kind);
}
