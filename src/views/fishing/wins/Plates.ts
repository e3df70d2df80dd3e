import { startUpdateText } from '#common/counters/rolls';
import { CannonData } from '#data/CannonData';
import { GameSceneData } from '#data/room/GameSceneData';
import type { Node } from '#engine/Node';
import { Label } from '#engine/text/Label';
import { AudioManager } from '#GameUtils/AudioManager';
import { fullNumber } from '#GameUtils/numbers';
import { Slot } from '../effects/Slot';
import { overCannon } from '../room/seatPlaces';
import { soundAt } from '../seats/earshot';
import { ZhuanPanAni } from './ZhuanPanAni';

/** How far from the cannon a plate hangs: above a lower seat's, below an upper one's. Two cannons are taller than the others. */
const plateDistance = 165;
const tallCannons: readonly unknown[] = [10212, 10213];
const tallDistance = 200;
/** At the upper seats plates hang nearer to the cannon by this much, for at the left there are buttons below them. */
const nearerAtTop = 28;
/** Others' plates are smaller, so that they aren't in the player's way. */
const ownPlate = 0.8;
const othersPlate = 0.6;

/** Plates over the cannons that tell what was caught and what it has won, one for each seat. */
export class Plates {
  private readonly slots: readonly Slot[];

  constructor(layer: Node) {
    this.slots = Slot.forChairs(layer);
  }

  /** Takes the place of the chair's last one. */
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

  /** Shows a plate that only some bosses have. With `grows` the score counts up on it. */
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
    this.slots[chair]?.show(path, overCannon(chair, distance - nearerAtTop, distance), (plate) => {
      prepare(plate);
      plate.setScale(GameSceneData.isOwnChair(chair) ? ownPlate : othersPlate);
    });
  }
}

/** The richer rooms have a gong of their own. */
function plateSound(): string {
  const { caiJinPan, caiJinPan1 } = AudioManager.GAME_SFX;
  const level = GameSceneData.getCacheRoomInfo()?.Level ?? 0;
  return GameSceneData.isRoom('temple') || (GameSceneData.isByOrCPL() && level >= 3) ? caiJinPan1 : caiJinPan;
}
