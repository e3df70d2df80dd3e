/*
 * Turns a kind of fish into an endlessly repeated roar, taking the look from the fish's config row
 * and the strip's ending and last picture from beasts.
 */
import { playStrip } from '#common/animations/strips';
import { FuncCfg } from '#data/FuncCfg';
import { Component } from '#engine/Component';
import type { Sprite } from '#engine/draw/Sprite';
import { beasts, picturesOf, quick } from '../fish/great/beastActs';
import { lookOf } from '../fish/looks';

/** A year beast that roars at the player, as its announcement. */
export class YearBeast extends Component {
  picture!: Sprite;

  init(kind: number): void {
    const row = FuncCfg.getFishCfg(kind);
    const look = row && lookOf(row);
    const roar = beasts[kind]?.roars;
    // Without a roar, or a look that has a stem, no strip is started.
    if (!roar || !look || !('stem' in look)) return;
    const [ending, last] = roar;
    const [atlas, stem] = picturesOf(look, ending);
    playStrip(this.picture, atlas, stem, last, { loops: true, seconds: quick });
  }
}
