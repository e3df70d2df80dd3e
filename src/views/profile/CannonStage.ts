/*
 * Draws wings and a cannon into one node, and rebuilds both on each call. Either may be null and
 * is then left out.
 */
import { ModuleSpineAni } from '#common/animations/ModuleSpineAni';
import { crtActivityCannon, PaoWinAni } from '#common/res/cannons';
import { Component } from '#engine/Component';
import type { CannonRow } from '#rules/Tables';

const wingScale = 0.9;
/** Wings that don't spread. */
const restingWings = [10307, 10308];

/** Shows a cannon that fires, with spread wings behind it. */
export class CannonStage extends Component {
  show(cannon: CannonRow | null, wing: CannonRow | null): void {
    const { node } = this;
    node.destroyAllChildren();
    if (wing) {
      const wings = PaoWinAni(wing);
      wings.setScale(wingScale);
      node.addChild(wings);
      if (!restingWings.includes(wing.ItemId)) for (const half of wings.getComponentsInChildren(ModuleSpineAni)) unfold(half);
    }
    // Added after the wings so that it is drawn in front of them.
    if (cannon) node.addChild(crtActivityCannon(cannon));
  }
}

/**
 * Plays the opening once, then goes over to standby. The callback removes itself first, so the end
 * of a later animation doesn't trigger it again.
 */
function unfold(half: ModuleSpineAni): void {
  half.setAnimationEnded(() => {
    half.setAnimationEnded(null);
    half.playStandBy(true);
  });
  half.playAni('start');
}
