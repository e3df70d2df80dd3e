import type { ComHeadItem } from '#common/items/ComHeadItem';
import { loadSpine } from '#common/res/loading';
import { delay, fadeOut, sequence } from '#engine/actions/index';
import { Skeleton } from '#engine/animation/Skeleton';
import { Component } from '#engine/Component';
import { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import { fullNumber } from '#GameUtils/numbers';
import { say } from '#i18n/say';
import { beastNames } from '#rules/camps';

/** A camp's beast as it has grown, its name, and who has helped it most. */
export class CampCard extends Component {
  readonly place!: Node;
  readonly title!: Label;
  readonly stage!: Label;
  /** Of the three who have helped most: their heads, and where they stand. */
  readonly heads!: ComHeadItem[];
  readonly places!: Node[];
  readonly gained!: Label;

  private look = '';

  show(beast: number, stage: number, faces: readonly number[] = []): void {
    const { name, stages, looks } = beastNames[beast || 1] ?? { name: '', stages: [], looks: [] };
    say(this.title, name);
    say(this.stage, stages[stage - 1] ?? '');
    this.heads.forEach((head, i) => {
      const place = this.places[i];
      if (place) place.active = faces[i] !== undefined;
      head.setHead(faces[i] ?? 1);
    });
    this.load(`res/ani/xxdzz/Xunshou_${looks[Math.max(0, stage - 1)] ?? 1}`);
  }

  /** A show that plays once over the beast. */
  play(path: string, ended = () => {}): void {
    loadSpine(path, (data) => {
      if (!this.isValid) return;
      const skeleton = this.addSkeleton('show');
      skeleton.data = data;
      skeleton.setAnimation(0, 'animation');
      skeleton.onEnd = () => {
        skeleton.node.destroy();
        ended();
      };
    });
  }

  /** Points that the beast has just got. */
  gain(points: number): void {
    const { node } = this.gained;
    this.gained.string = `+${fullNumber(points)}`;
    node.stopAllActions();
    node.opacity = 255;
    node.runAction(sequence(delay(2), fadeOut(1)));
  }

  private load(path: string): void {
    if (path === this.look) return;
    this.look = path;
    loadSpine(path, (data) => {
      if (!this.isValid || this.look !== path) return;
      this.place.getChildByName('beast')?.destroy();
      const skeleton = this.addSkeleton('beast');
      skeleton.data = data;
      skeleton.setAnimation(0, 'idle', true);
    });
  }

  private addSkeleton(name: string): Skeleton {
    const node = new Node(name);
    this.place.addChild(node);
    return node.addComponent(Skeleton);
  }
}
