import { startUpdateText } from '#common/counters/rolls';
import { CannonData } from '#data/CannonData';
import { GameSceneData } from '#data/room/GameSceneData';
import type { Node } from '#engine/Node';
import { Label } from '#engine/text/Label';
import { AudioManager } from '#GameUtils/AudioManager';
import { fullNumber } from '#GameUtils/numbers';
import { Slot } from '../effects/Slot';
import { plateAt } from '../room/seatPlaces';
import { soundAt } from '../seats/earshot';
import { ZhuanPanAni } from './ZhuanPanAni';

/** The distance of a plate from the cannon: above lower seats, below upper ones. Two cannons are taller than the others. */
const plateDistance = 165;
const tallCannons: readonly unknown[] = [10212, 10213];
const tallDistance = 200;
/** Other players' plates are smaller, so that they don't cover the sea. */
const ownPlate = 0.8;
const othersPlate = 0.6;

/** The plates above the cannons that show what was caught and what it has won. Each seat has at most one. */
export class Plates {
  private readonly slots: readonly Slot[];

  constructor(layer: Node) {
    this.slots = Slot.forChairs(layer);
  }

  /** Shows a plate in place of the chair's last one. */
  show(chair: number, score: number, name: string, gong: boolean): void {
    this.lay('ZhuanPan', chair, score, (plate) => {
      const script = plate.getComponent(ZhuanPanAni);
      if (!script) return;
      script.setScore(fullNumber(score));
      script.setFishName(name);
      script.playSpAni(CannonData.getCannonCfg(GameSceneData.getPaoId(chair) ?? 0)?.turntableAni ?? '');
      if (gong) script.scheduleOnce(() => soundAt(chair, plateSound()), 0.2);
    });
  }

  /** Shows a plate that only certain bosses have. If `grows` is true, the score counts up. */
  showOwn(path: 'room/bullPlate' | 'room/songPlate', chair: number, score: number, grows = false): void {
    this.lay(path, chair, score, (plate) => {
      const number = plate.getComponentInChildren(Label);
      if (!number) return;
      if (grows) startUpdateText(number.node, number, 0, score, 0.5);
      else number.string = fullNumber(score);
    });
  }

  private lay(path: string, chair: number, score: number, prepare: (plate: Node) => void): void {
    if (score <= 0 || !GameSceneData.getPlayerData(chair)) return;
    const distance = tallCannons.includes(GameSceneData.getPaoId(chair)) ? tallDistance : plateDistance;
    this.slots[chair]?.show(path, plateAt(chair, distance), (plate) => {
      prepare(plate);
      plate.setScale(GameSceneData.isOwnChair(chair) ? ownPlate : othersPlate);
    });
  }
}

/** The sound of a plate. The more expensive rooms have their own. */
function plateSound(): string {
  const { caiJinPan, caiJinPan1 } = AudioManager.GAME_SFX;
  const level = GameSceneData.getCacheRoomInfo()?.Level ?? 0;
  return GameSceneData.isRoom('temple') || (GameSceneData.isByOrCPL() && level >= 3) ? caiJinPan1 : caiJinPan;
}
