/*
 * Builds a row of event buttons from a single inactive template. The row is anchored at its right
 * end, so it grows to the left as it gets wider.
 */
import { prefab } from '#prefab/kit/index';
import { EntryButton } from '#views/fishing/sideButtons/EntryButton';
import { EntryGrid } from '#views/fishing/sideButtons/EntryGrid';
import { sideCaption } from './rows';

/**
 * Size, width and y follow the spread and replace the 26, 116 and -54 of sideCaption. At y -36 the
 * words lie exactly on the gauge and, being later, above it.
 */
const button = prefab(EntryButton, ({ Node, Bar, Picture, TapArea, Text }) => (
  <Node width={84} height={118} active={false}>
    <TapArea width={84} height={116} y={-14} click="onTap">
      <Picture bind="picture" scale={0.84} y={14} />
      <Bar bind="gauge" look="gold" width={96} height={28} y={-36} />
      <Text bind="text" string="" {...sideCaption} size={24} width={90} y={-36} />
      <Picture bindNode="red" src="res/ui/kit/red" scale={0.84} x={27} y={43} active={false} />
    </TapArea>
  </Node>
));

/** The events that are running, side by side at the right edge. Those that aren't leave no gap. */
export default prefab(EntryGrid, ({ Row, Use }) => (
  <Row anchor={[1, 0.5]} height={118} gap={20} fit>
    <Use prefab={button} bind="template" />
  </Row>
));
