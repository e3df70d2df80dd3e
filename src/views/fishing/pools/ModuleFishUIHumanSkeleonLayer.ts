import { Mgr } from '#common/Mgr';
import { observe } from '#network/message/observe';
import { SocketMananger } from '#network/socket/SocketMananger';
import { GreatFish } from '#rules/GreatFish';
import { FishRole } from '#rules/room/FishRole';
import { PoolPanel } from './PoolPanel';

/** The panel with the Rock Star's pool. It is shown until he is beaten or leaves. */
export class ModuleFishUIHumanSkeleonLayer extends PoolPanel {
  protected readonly kinds = [GreatFish.RockStar];

  override onLoad(): void {
    observe(this, 'GhostKingPoolResq', (told) => this.show(told));
    // He begins to strike for the player who has beaten him, so the pool has been won.
    observe(this, 'GhostKingOnDeadResq', ({ IsKill, FishType }) => IsKill && FishType === FishRole.RockStar && this.goes());
  }

  onDetailBtnClicked(): void {
    Mgr.showWin1('Win1HumanSkeleon');
  }

  protected ask(): void {
    SocketMananger.send('GhostKingPoolResq', {});
  }
}
