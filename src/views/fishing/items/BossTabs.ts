import { setSpriteFrame } from '#common/res/loading';
import { ResManager } from '#common/res/ResManager';
import { FuncCfg } from '#data/FuncCfg';
import { GameSceneData } from '#data/room/GameSceneData';
import { Component } from '#engine/Component';
import type { Button } from '#engine/controls/Button';
import { Sprite } from '#engine/draw/Sprite';
import { Label } from '#engine/text/Label';
import { hornsFor, type TempleBoss, templeBosses } from '#rules/room/templeBosses';

/** The number of horns that are needed to call a boss of the temple. */
export const hornsOf = ({ type }: TempleBoss) => hornsFor(type, FuncCfg.getDefineValue('JinBiYuZhao')?.Value5);

/** The bosses that a horn can call in the temple. Each button shows how many horns are needed. */
export class BossTabs extends Component {
  /** The button that is copied for each boss. */
  template!: Button;

  /** Opens or closes the list. `choose` is called with the boss that the player taps. */
  toggle(choose: (boss: TempleBoss) => void): void {
    const { node, template } = this;
    node.active = !node.active;
    for (const child of [...node.children]) if (child !== template.node) child.destroy();
    for (const boss of templeBosses.filter(({ level }) => GameSceneData.isRoom('temple', level))) {
      const tab = ResManager.instance().instantiateNode(template.node);
      tab.active = true;
      setSpriteFrame(tab.getComponent(Sprite) as Sprite, `res/ui/room/boss_${boss.type}`);
      (tab.getComponentInChildren(Label) as Label).string = `${hornsOf(boss)}`;
      tab.events.on('click', () => {
        node.active = false;
        choose(boss);
      });
      node.addChild(tab);
    }
  }
}
