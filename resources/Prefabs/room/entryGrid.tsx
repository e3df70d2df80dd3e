/*
 * Builds a grid of entry buttons from two templates, a narrow one and a wide one. Both use the
 * class EntryButton and bind the same four names, picture, gauge, text and red, so the class can
 * treat them alike although the words are a Text in one and a Rich in the other. The wide button
 * measures 2 * 106 + 7 = 219, so it lines up with two narrow ones. Both templates start inactive.
 */
import { prefab } from '#prefab/kit/index';
import type { PartSpec } from '#prefab/Spec';
import { EntryButton } from '#views/fishing/sideButtons/EntryButton';
import { EntryGrid } from '#views/fishing/sideButtons/EntryGrid';
import { rowCaption } from './rows';

/** The gap between two buttons. */
const gap = 7;

/**
 * The width and y after the spread replace those of rowCaption, so the words get 110 instead of
 * 114 and sit at -41 instead of -50. In front of the spread, they would have no effect.
 */
const entryButton = prefab(EntryButton, ({ Node, Bar, Picture, TapArea, Text }) => (
  <Node width={106} height={102} active={false}>
    <TapArea width={100} height={102} click="onTap">
      <Picture bind="picture" y={12} />
      <Bar bind="gauge" look="gold" width={84} height={18} y={-22} />
      <Text bind="text" string="" {...rowCaption} width={110} y={-41} />
      <Picture bindNode="red" src="res/ui/kit/red" scale={0.84} x={29} y={41} active={false} />
    </TapArea>
  </Node>
));

/** A button as wide as two others and the gap between them, with words on its picture. */
const wideButton = prefab(EntryButton, ({ Node, Bar, Picture, TapArea, Rich }) => (
  <Node width={2 * 106 + gap} height={102} active={false}>
    <TapArea width={2 * 106 + gap} height={102} click="onTap">
      <Picture bind="picture" />
      <Rich bind="text" string="" size={21} align="center" y={-15} anchor={0.5} />
      <Bar bind="gauge" look="gold" width={184} height={16} y={-36} />
      <Picture bindNode="red" src="res/ui/kit/red" scale={0.84} x={96} y={41} active={false} />
    </TapArea>
  </Node>
));

/** Buttons for events and gifts, in rows. */
export const entryGrid = (parts: readonly PartSpec[] = [], anchor: readonly [number, number] = [0, 1]) =>
  prefab(EntryGrid, ({ Grid, Use }) => (
    <Grid padding={14} gap={gap} anchor={anchor} fit parts={parts}>
      <Use prefab={entryButton} bind="template" />
      <Use prefab={wideButton} bind="wide" />
    </Grid>
  ));
export default entryGrid();
