import type { ComHeadItem } from '#common/items/ComHeadItem';
import { writeName } from '#common/items/writeName';
import { loadSpine } from '#common/res/loading';
import { delay, fadeOut, sequence } from '#engine/actions/index';
import { Skeleton } from '#engine/animation/Skeleton';
import { Component } from '#engine/Component';
import { Sprite } from '#engine/draw/Sprite';
import { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import { fullNumber } from '#GameUtils/numbers';
import { hideNickStr } from '#GameUtils/texts';
import { say } from '#i18n/say';
import { beastNames } from '#rules/camps';
import { showSwimming } from '../festivals/showSwimming';
import { beastFigures, type Figure } from './beastFigures';

interface Best {
  readonly FaceID?: number;
  readonly NickName?: string;
}

/** The distance between the feet and the middle of a beast. */
const middle = 170;

/** Shows a camp's beast at its present size, its name, and the players who have helped it most. */
export class CampCard extends Component {
  readonly place!: Node;
  readonly title!: Label;
  readonly stage!: Label;
  /** For each of the three players who have helped most: the head, the node that holds it, and the name. */
  readonly heads!: ComHeadItem[];
  readonly places!: Node[];
  readonly names!: Label[];
  readonly gained!: Label;

  /** Whether the beast looks to the left. */
  isMirrored = false;

  private figure: Figure | undefined;

  show(beast: number, stage: number, best: readonly Best[] = []): void {
    const { name, stages } = beastNames[beast] ?? { name: '', stages: [] };
    say(this.title, name);
    say(this.stage, stages[stage - 1] ?? '');
    this.heads.forEach((head, i) => {
      const place = this.places[i];
      const { FaceID = 1, NickName = '' } = best[i] ?? {};
      const name = this.names[i];
      if (place) place.active = best[i] !== undefined;
      if (name) writeName(name, hideNickStr(NickName));
      head.setHead(FaceID);
    });
    this.load(beastFigures[beast]?.[Math.max(0, stage - 1)]);
  }

  /** Plays an animation once over the beast. */
  play(path: string, ended = () => {}): void {
    loadSpine(path, (data) => {
      if (!this.isValid) return;
      const node = new Node('show');
      this.place.addChild(node);
      const skeleton = node.addComponent(Skeleton);
      skeleton.data = data;
      skeleton.setAnimation(0, 'animation');
      skeleton.onEnd = () => {
        skeleton.node.destroy();
        ended();
      };
    });
  }

  /** Shows for a moment how many points the beast has just got. */
  gain(points: number): void {
    const { node } = this.gained;
    this.gained.string = `+${fullNumber(points)}`;
    node.stopAllActions();
    node.opacity = 255;
    node.runAction(sequence(delay(2), fadeOut(1)));
  }

  private load(figure: Figure | undefined): void {
    if (!figure || figure === this.figure) return;
    this.figure = figure;
    if ('kind' in figure) {
      showSwimming(this.stand(1).addComponent(Sprite), figure.kind);
      return;
    }
    loadSpine(figure.skeleton, (data) => {
      if (!this.isValid || this.figure !== figure) return;
      const skeleton = this.stand(figure.size).addComponent(Skeleton);
      skeleton.data = data;
      skeleton.setAnimation(0, figure.move, true);
    });
  }

  /**
   * Creates a node for the beast and removes the previous one. Beasts from the sea have a `size`: they are placed by their middle, and
   * look at the other beast.
   */
  private stand(size = 0): Node {
    this.place.getChildByName('beast')?.destroy();
    const node = new Node('beast');
    if (size > 0) {
      node.setPosition(0, middle);
      node.setScale(this.isMirrored ? -size : size, size);
    }
    this.place.addChild(node);
    return node;
  }
}
