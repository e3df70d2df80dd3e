/*
 * Builds two sets of call buttons from one shared button: a column that folds out, and buttons
 * that stand open with tabs for bosses. The shared button is inactive and serves both scripts as
 * their template, so neither set shows a button until its script provides one. A change to it
 * affects both sets.
 */
import { prefab } from '#prefab/kit/index';
import { BossTabs } from '#views/fishing/items/BossTabs';
import { CallButton } from '#views/fishing/items/CallButton';
import { CallColumn } from '#views/fishing/items/CallColumn';
import { OpenCalls } from '#views/fishing/items/OpenCalls';
import { digits, foldedRow, rowCaption, sideCaption } from './rows';

/** A button that calls something into the sea. A tap on its number works, too. */
const callButton = prefab(CallButton, ({ Node, Picture, TapArea, Text }) => (
  <Node width={84} height={110} active={false}>
    <TapArea width={100} height={110} click="onCall">
      <Picture bind="picture" y={14} />
      <Node bindNode="timeDown" y={14} active={false}>
        <Picture src="res/ui/room/item_time_back" />
        <Picture bind="timeSp" src="res/ui/room/item_time" ring />
      </Node>
      <Picture bindNode="icon" src="res/ui/room/item_diamond" x={-24} y={-36} />
      <Text bind="txt" string="" {...rowCaption} font={digits} size={25} x={8} y={-36} />
    </TapArea>
  </Node>
));

/**
 * The template is inactive, so the row looks empty until the script adds tabs.
 */
const bossTabs = prefab(BossTabs, ({ Row, PictureButton, Text }) => (
  <Row {...foldedRow} gap={18}>
    <PictureButton bind="template" src="res/ui/room/boss_16" y={12} active={false}>
      <Text string="" {...rowCaption} font={digits} y={-46} />
    </PictureButton>
  </Row>
));

/**
 * The button and its caption call the same handler, so a tap on either folds the row. The negative
 * scale mirrors the arrow, which stands on the right side of the button.
 */
export default prefab(CallColumn, ({ Node, Link, Picture, PictureButton, Row, Use }) => (
  <Node name="calls" active={false}>
    <PictureButton name="fold" src="res/ui/room/call_boss" scale={0.84} click="doFoldClick">
      <Link text="game_861" click="doFoldClick" {...sideCaption} />
    </PictureButton>
    <Picture bindNode="arrow" src="res/ui/kit/arrow" scale={[-0.36, 0.36]} x={46} />
    <Row bindNode="row" {...foldedRow}>
      <Use prefab={callButton} bind="template" />
    </Row>
  </Node>
));

/**
 * At 0.84, the button's tap area of 100 × 110 becomes 84 × 92. Unlike the column above, this root
 * starts active.
 */
export const openCalls = prefab(OpenCalls, ({ Node, Use }) => (
  <Node name="openCalls">
    <Use prefab={callButton} bind="template" scale={0.84} />
    {/* The tabs are above the buttons, and don't cover the player's own cannon. */}
    <Use prefab={bossTabs} bind="tabs" x={-44} y={112} />
  </Node>
));
