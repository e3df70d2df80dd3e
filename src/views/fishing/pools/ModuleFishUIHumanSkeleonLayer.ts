import { Mgr } from '#common/Mgr';
import { observe } from '#network/message/observe';
import { SocketMananger } from '#network/socket/SocketMananger';
import { GreatFish } from '#rules/GreatFish';
import { PoolPanel } from './PoolPanel';

/** The Rock Star's pool, until he is beaten or leaves. */
export class ModuleFishUIHumanSkeleonLayer extends PoolPanel {
  protected readonly kinds = [GreatFish.RockStar];

  override onLoad(): void {
    observe(this, 'GhostKingPoolResq', (told) => this.show(told));
    // He strikes for whoever has beaten him: the pool is won.
    observe(this, 'GhostKingOnDeadResq', ({ IsKill, FishType }) => IsKill && FishType === rockStar && this.goes());
  }

  onDetailBtnClicked(): void {
    Mgr.showWin1('Win1HumanSkeleon');
  }

  protected ask(): void {
    SocketMananger.send('GhostKingPoolResq', {});
  }
}

/** His type in what tells of his end. */
const rockStar = 44;
