/*
 * Builds the button layer along the left and right screen edges. Smaller prefabs for the folding
 * columns, the beast's bubble, the unlock sheet and the multiple chooser are made first, and the
 * default export places them with Use, where the bind names tie them to the fields of
 * ModuleFishExtraLayer. Positions count from the middle of each edge, so x is positive on the left
 * and negative on the right. The shop and time change buttons stand at the same point, so showing
 * both at once would put one over the other. Later siblings cover earlier ones.
 */
import { Strip } from '#GamePrefab/Strip';
import { prefab } from '#prefab/kit/index';
import { breathes, turns } from '#prefab/kit/moves';
import { part } from '#prefab/Spec';
import type { TextName } from '#prefab/tag';
import { Fleeting } from '#views/fishing/effects/Fleeting';
import { ModuleFishExtraLayer } from '#views/fishing/hud/ModuleFishExtraLayer';
import { MultipleChooser } from '#views/fishing/multiples/MultipleChooser';
import { UnlockHint } from '#views/fishing/multiples/UnlockHint';
import { UnlockPanel } from '#views/fishing/multiples/UnlockPanel';
import { BeastHint } from '#views/fishing/sideButtons/BeastHint';
import { EntryColumn } from '#views/fishing/sideButtons/EntryColumn';
import type { Events } from '#views/fishing/sideButtons/Events';
import { sideButtons } from '#views/fishing/sideButtons/sideButtons';
import bombMenu from './bombMenu';
import callColumn, { openCalls } from './callColumn';
import couponPool from './couponPool';
import loose, { entryGrid } from './entryGrid';
import newTask from './newTask';
import onlineReward from './onlineReward';
import { digits, foldedRow, outline, sideCaption } from './rows';
import running from './running';
import wealthButton from './wealthButton';

/**
 * Both folding columns use this one grid prefab for their rows, so a change here shows in the
 * events and in the benefits alike.
 */
const folded = entryGrid(foldedRow.parts, [0, 0.5]);

/** A button at the left edge that opens a row of others. The room decides which buttons the row has. */
const column = (icon: string, text: TextName, y: number) =>
  prefab(EntryColumn, ({ Node, Bar, Picture, PictureButton, Link, Use }) => (
    <Node>
      <PictureButton name="fold" src={`res/ui/room/${icon}`} scale={0.84} click="doFoldClick">
        <Link text={text} click="doFoldClick" {...sideCaption} />
      </PictureButton>
      <Bar bind="gauge" look="gold" width={72} height={16} y={-24} active={false} />
      <Picture bindNode="arrow" src="res/ui/kit/arrow" scale={[-0.36, 0.36]} x={46} />
      <Picture bindNode="red" src="res/ui/kit/red" scale={0.84} x={25} y={25} active={false} />
      <Node bindNode="row" x={62} y={y} active={false}>
        <Use prefab={folded} bind="entries" />
      </Node>
    </Node>
  ));
/**
 * The row opens level with its button: the offset 0 keeps it at height 129 in the left bar. A
 * column starts folded, with its row, gauge and red dot inactive. The button and its caption both
 * call doFoldClick, so a tap on the words works like one on the icon.
 */
const events = column('events', 'ui_events', 0);
/**
 * The row hangs 28 below its button. The button stands at height 25, so the row is at 25 - 28 =
 * -3, which leaves 132 between it and the events' row at 129 instead of the 104 between the two
 * buttons.
 */
const benefits = column('benefits', 'ui_gifts', -28);

/** The speech bubble about the festival's beast, beside the button of the events' column. (0,0) is the middle of that button. */
const beastHint = prefab(BeastHint, ({ Node, Frame, Picture, Text }) => (
  <Node>
    <Node bindNode="sheet" x={322} active={false} parts={[breathes(0.02), part(Fleeting, { seconds: 5 })]}>
      <Frame look="tip" width={456} height={112} />
      <Text bind="text" string="" size={27} lineHeight={31} outline={outline} width={428} height={98} wrap />
      <Picture src="res/ui/kit/tip_arrow" x={-232} angle={90} />
    </Node>
  </Node>
));

/**
 * Starts hidden as a whole. The tap area of 4000 by 3000 comes first, so it lies below the chips
 * and takes the taps that miss them, which call close. If it stood after the chips, it would cover
 * them. The "chips" node is empty here, and the one chip beside it is inactive and has no text.
 * The layer places the chooser last and outside both edges, so that it covers the other buttons
 * while it is open.
 */
const chooser = prefab(MultipleChooser, ({ Node, PictureButton, TapArea, Text }) => (
  <Node active={false}>
    <TapArea width={4000} height={3000} click="close" />
    <Node bindNode="chips" />
    <PictureButton bind="chip" src="res/ui/room/multiple" active={false}>
      <Text string="" font={digits} size={26} color={0xd5e8fb} y={1} />
    </PictureButton>
  </Node>
));

/**
 * The inner node is switched off, not the root, so the node that carries UnlockHint stays active
 * while nothing is visible. The turning glow comes before the holder and the multiple, which keeps
 * it behind them.
 */
const hint = prefab(UnlockHint, ({ Node, Picture, Text }) => (
  <Node>
    <Node bindNode="hint" active={false}>
      <Picture src="res/ui/room/online_glow" blend="add" scale={0.66} parts={[turns(-4.5)]} />
      <Node bindNode="holder" scale={0.5} />
      <Text bind="multiple" string="" outline={outline} size={23} y={-30} />
    </Node>
  </Node>
));

/** The button at the right edge that shows the cannon's next multiple, and the sheet beside it that unlocks it. (0,0) is the middle of the button. */
const unlock = prefab(UnlockPanel, ({ Node, Bar, Button, Caption, Picture, PictureButton, TapArea, Text, Use }) => (
  <Node>
    {/* The hint comes first, so that the sheet covers it. */}
    <Use prefab={hint} bind="hint" x={-88} y={2} />
    <Node bindNode="innerNode">
      <Picture bindAll="sheets" src="res/ui/room/unlock_sheet" sliced={[28, 28, 10, 28]} x={-122} width={324} height={92} />
      <Node bindNode="canNotUnLockNode" x={-122} y={-18}>
        <Bar bind="progress" width={170} height={26} />
        <Text bind="stones" string="" font={digits} size={23} y={1} />
      </Node>
      <Node bindNode="canUnLockNode" x={-122} active={false} late>
        <Picture bindAll="sheets" src="res/ui/room/unlock_sheet_ready" sliced={[28, 28, 10, 28]} width={324} height={92} />
        <Picture name="languang" blend="add" x={8} parts={[part(Strip, { atlas: 'res/ui/yuchangbian', frames: 9, seconds: 2 / 30 })]} />
        <Picture src="res/img/item/item_0" scale={0.34} x={-40} y={-18} />
        <Text bind="award" string="" font={digits} size={25} color={0xffe37a} align="left" x={-18} y={-18} />
      </Node>
      <Picture src="res/ui/room/unlock_stone" scale={0.9} x={-246} />
      <Text bind="numLabel" string="" outline={outline} x={-122} y={20} width={176} height={32} />
      <TapArea bindNode="btnUP1" x={-156} width={256} height={92} click="doPaoUPClick" />
      <Button
        bindNode="btn_jump"
        string=""
        look="yellow"
        small
        width={230}
        height={48}
        x={-122}
        y={-72}
        active={false}
        click="onPaoJumBtnClicked"
      >
        <Caption bind="txt_time" look="yellow" string="" size={24} width={206} height={32} />
      </Button>
    </Node>
    <PictureButton name="unlockBtn" src="res/ui/room/unlock_button" scale={0.84} click="onTabClicked" />
  </Node>
));

/** The columns of buttons at the left and right edge. */
export default prefab(ModuleFishExtraLayer, ({ Node, Edge, PictureButton, Link, Use }) => (
  <Node name="sideButtons">
    <Edge bindNode="leftEdge" left={0} centerY={0} clear>
      <Node bindNode="leftBar">
        <Use name="btn_GodOfWealth" prefab={wealthButton} bind="btn_GodOfWealth" x={154} y={125} />
        <Use prefab={loose} bind="left2" x={192} y={118} scale={0.84} />
        <Use prefab={openCalls} bind="openCalls" x={154} y={25} />
        <Use prefab={beastHint} bind="beastHint" x={46} y={129} />
        <Use prefab={benefits} bind="xsflBtn" x={46} y={25} />
        <Use prefab={events} bind="xshdBtn" x={46} y={129} />
        <Use prefab={newTask} bind="newTask" x={46} y={-180} />
        <Use prefab={callColumn} bind="calls" x={46} y={-79} />
      </Node>
    </Edge>
    <Edge bindNode="rightEdge" right={0} centerY={0} clear>
      <Use prefab={running} bind="running" x={-4} y={-79} />
      <Node bindNode="rightBar">
        <PictureButton bindNode="btnShop" src="res/ui/room/shop" scale={0.84} x={-46} y={223} click="onShopBtnClicked">
          <Link text="new101" click="onShopBtnClicked" {...sideCaption} />
        </PictureButton>
        <PictureButton bindNode="templeyushi" src="res/ui/room/time_change" scale={0.84} x={-46} y={223} click="onYuShiBtnClicked">
          <Link text="side_jade" click="onYuShiBtnClicked" {...sideCaption} />
        </PictureButton>
        <Use prefab={onlineReward} bind="btnOnlineRewards" x={-46} y={125} />
        <Use prefab={couponPool} bind="modFishCoupon" x={-138} y={125} />
        <Use prefab={bombMenu} bind="bombs" x={-46} y={27} />
      </Node>
      <Use prefab={unlock} bind="unlock" x={-40} y={-182} />
    </Edge>
    <Use prefab={chooser} bind="changeCannon" />
  </Node>
));

/** For pictures of the room: shows the buttons of all events at once. */
export const sample = (root: { getComponent(type: typeof ModuleFishExtraLayer): ModuleFishExtraLayer | null }) => {
  // The cast drops the null that getComponent may return, so the root must carry a
  // ModuleFishExtraLayer; without one, taking the two fields out of null throws.
  const { xshdBtn, left2 } = root.getComponent(ModuleFishExtraLayer) as ModuleFishExtraLayer;
  // Each row is copied before its shows is replaced. Setting shows on the rows themselves would
  // change the shared sideButtons list for the rest of the program.
  const rows = sideButtons.map((row) => ({ ...row, shows: () => true }));
  // Inside this function the name hides the events column declared above. The values are made up
  // for the picture, for example a voyage at part 0.4 with 128,400 gold.
  const events = { loves: 'gift', beast: { strength: 0.6 }, voyage: { part: 0.4, gold: 128_400 } } as Events;
  // The row is filled before it is unfolded, so its buttons are already there when it opens.
  xshdBtn.entries.fill(rows, events);
  xshdBtn.unfold();
  // The opened row begins at 46 + 62 = 108 across and 129 up, while the loose grid stands at (192,
  // 118). Both would be drawn over the same place, so the grid is hidden.
  left2.node.active = false;
};
