import { setSpriteFrame } from '#common/res/loading';
import { FuncCfg } from '#data/FuncCfg';
import type { Skeleton } from '#engine/animation/Skeleton';
import { Component } from '#engine/Component';
import type { Sprite } from '#engine/draw/Sprite';
import { Node } from '#engine/Node';
import { stage } from '#engine/Stage';
import type { Label } from '#engine/text/Label';
import { fullNumber } from '#GameUtils/numbers';
import { i18nLabel } from '#i18n/i18nLabel';
import type { BossRow } from '#rules/Tables';
import { buttonsReach } from '../room/freePlaces';

/** The folder with the faces of the bosses. */
export const portraits = 'res/action/boss/imgbosscomming/';

/** The distance from the band's middle to the end of its medal. On narrow screens, the band shrinks to fit between the buttons. */
const reach = 530;

/** By how much a single title is lower than the first of two. */
const lower = 26;
/** The place of the second title, by the banner's type. Some types show a number or a third title after it. */
const aside: Readonly<Record<number, { x: number; anchor: number }>> = {
  2: { x: 0, anchor: 0.5 },
  3: { x: 0, anchor: 1 },
  4: { x: -120, anchor: 0.5 },
};

/** A red band that announces a boss. There is only one: for the next boss it starts again. */
export class ModuleBossComing extends Component {
  ani!: Skeleton;
  /** The boss's face, on the band's medal. */
  icon!: Sprite;
  title1!: Label;
  title2!: Label;
  title3!: Label;
  /** The gold in the golden pig's pool. It is shown after the second title. */
  pool!: Label;

  /** The nodes on the band's bones, and the titles that follow them. */
  private riders: { bone: Node; title: Node }[] = [];

  /** Puts the band into `behind`, below the fish. The titles stay above the fish, so that players can read them and go on firing. */
  layUnder(behind: Node): void {
    const { ani, icon } = this;
    behind.addChild(ani.node);
    ani.attach(icon.node, 'icon');
    this.riders = [this.title1, this.title2, this.title3].map(({ node: title }) => {
      const bone = new Node(title.name);
      ani.attach(bone, title.name);
      return { bone, title: title.parent as Node };
    });
    ani.onEnd = () => this.show(false);
  }

  /** Shows the announcement of a boss. `pool` is the gold in the boss's pool, or 0. */
  playAni({ kindId, icon, type, title1, title2, title3 }: BossRow, pool = 0): void {
    const name = FuncCfg.getFishCfg(kindId)?.fishName ?? '';
    const second = aside[type];
    write(this.title1, title1, name);
    write(this.title2, second ? title2 : '', name);
    write(this.title3, type === 4 ? title3 : '', name);
    this.title1.node.y = second ? 0 : -lower;
    this.title2.node.x = second?.x ?? 0;
    this.title2.node.anchorX = second?.anchor ?? 0.5;
    this.title2.align = second?.anchor === 1 ? 'right' : 'center';
    this.pool.string = pool > 0 ? fullNumber(pool) : '';
    this.icon.node.active = icon !== '';
    if (icon) setSpriteFrame(this.icon, portraits + icon);
    this.ani.node.scale = Math.min(1, (stage.width / 2 - buttonsReach.column) / reach);
    this.show(true);
    this.ani.setAnimation(0, 'animation');
  }

  override lateUpdate(): void {
    for (const { bone, title } of this.riders) {
      title.position = this.node.convertToNodeSpace(bone.worldPosition);
      title.scale = (bone.parent?.scaleX ?? 1) * this.ani.node.scaleX;
    }
  }

  private show(on: boolean): void {
    this.node.active = on;
    this.ani.node.active = on;
  }
}

function write(label: Label, key: string, name: string): void {
  label.getComponent(i18nLabel)?.init(key, [name]);
}
