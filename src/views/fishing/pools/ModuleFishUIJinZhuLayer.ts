import { Mgr } from '#common/Mgr';
import { observe } from '#network/message/observe';
import { SocketMananger } from '#network/socket/SocketMananger';
import { GreatFish } from '#rules/GreatFish';
import { PoolPanel } from './PoolPanel';

/** The panel with the golden pigs' pool, shown while one of them is there. */
export class ModuleFishUIJinZhuLayer extends PoolPanel {
  protected readonly kinds = [GreatFish.GoldenPig];

  override onLoad(): void {
    observe(this, 'glodScore', (told) => this.show(told));
    observe(this, 'glodScoreRecive', (told) => this.show(told));
  }

  showRule(): void {
    Mgr.showWin2('Win2glodPigRule');
  }

  protected ask(): void {
    SocketMananger.send('glodScore', {});
  }
}
