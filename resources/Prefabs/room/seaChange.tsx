/*
 * Builds 54 bubbles that rise for 2.6 seconds while they sway sideways. Fleeting gets the same 2.6
 * seconds, so the two values must change together. Place and size follow from the index alone, so
 * the wall looks the same each time.
 */
import { prefab } from '#prefab/kit/index';
import { moves, sway } from '#prefab/kit/moves';
import { part } from '#prefab/Spec';
import { Fleeting } from '#views/fishing/effects/Fleeting';

/** A wall of bubbles that hides the change from one sea to another. */
export default prefab(null, ({ Node, Picture }) => (
  <Node name="seaChange" parts={[part(Fleeting, { seconds: 2.6 })]}>
    {Array.from({ length: 54 }, (_, i) => {
      // These steps spread the bubbles evenly.
      const [across, below, large] = [0.7549, 0.5698, 0.618].map((step) => (i * step + 0.5) % 1) as [number, number, number];
      // Maps 0 to 1 onto -820 to 820. Bubble 0 has 0.5 for all three values, so it gets x 0 and
      // scale 0.975, and rises from y -790 to 810.
      const x = (across - 0.5) * 1640;
      return (
        <Picture
          src="res/bg/bubble"
          scale={0.5 + 1.9 * large * large}
          x={x}
          y={-440}
          parts={[
            moves(
              {
                y: [
                  [0, -440 - 700 * below],
                  [2.6, 1160 - 700 * below],
                ],
                x: sway(x - 18, x + 18, 1 + large),
              },
              false,
            ),
          ]}
        />
      );
    })}
  </Node>
));
