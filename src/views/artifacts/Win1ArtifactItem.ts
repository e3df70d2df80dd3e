import { ArtifactData } from '#data/ArtifactData';
import type { Skeleton } from '#engine/animation/Skeleton';
import { Component } from '#engine/Component';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import type { Faces } from '#GamePrefab/Faces';
import { artifacts } from './artifacts';

const [awake, asleep] = [0xffffff, 0x76869a];

/** An artifact with its name and level. */
export class Win1ArtifactItem extends Component {
  readonly baseSp!: Skeleton;
  readonly name!: Faces;
  readonly txt_lv!: Label;
  readonly node_lock!: Node;
  /** Shown when the artifact's next level is available. */
  readonly node_warn!: Node;
  /** The kind of the artifact, from 1. */
  kind = 1;

  override onLoad(): void {
    this.refresh();
  }

  refresh(): void {
    const level = ArtifactData.getSqLevel(this.kind);
    this.txt_lv.string = `Lv.${level}`;
    this.name.shown = level > 0 ? 'awake' : 'asleep';
    this.node_lock.active = level === 0;
    this.node_warn.active = ArtifactData.isWarnShow(this.kind);
    this.baseSp.node.color = level > 0 ? awake : asleep;
  }

  /** Plays the greeting, unless the artifact is still asleep. */
  greet(): void {
    const { prefix } = artifacts[this.kind - 1] ?? artifacts[0];
    if (ArtifactData.getSqLevel(this.kind) === 0) return;
    this.baseSp.setAnimation(0, `${prefix}2`);
    this.baseSp.addAnimation(0, `${prefix}1`, true);
  }
}
