/*
 * Puts together a wardrobe window for cannons from the shared bag parts. The cell made here adds
 * only a ribbon for its state, and the wardrobe built from it is placed in the window under the
 * bind name that the view uses. Tabs and filters call the view with a fixed argument, such as
 * 'all' or 'own', so those strings must match what its handlers expect.
 */
import { prefab } from '#prefab/kit/index';
import { Win1ChangeCannon } from '#views/bag/Win1ChangeCannon';
import { Win1ChangeCannonItemScr } from '#views/bag/Win1ChangeCannonItemScr';
import { wardrobe, wearCell } from './Bag/BagWear';

/**
 * The three faces share one spot below the item, and the view names the one to show. Only the
 * locked face adds a padlock, 186 higher, over the picture.
 */
const cell = wearCell(Win1ChangeCannonItemScr, ({ Faces, Node, Ribbon, Picture }) => (
  <Faces
    bind="state"
    y={-90}
    ways={{
      owned: <Ribbon text="tip_383" look="blue" size={22} width={176} height={46} />,
      worn: <Ribbon text="tip_408" size={22} width={176} height={46} />,
      locked: (
        <Node>
          <Ribbon text="tip_382" look="grey" size={22} width={176} height={46} />
          <Picture src="res/ui/page/lock" scale={0.72} x={70} y={186} />
        </Node>
      ),
    }}
  />
));
/**
 * This call runs while the module loads, so the cell must be defined above it.
 */
const shown = wardrobe(cell, { top: 56, foot: 66 });

/** Lets players choose how their cannon looks in the room. */
export default prefab(Win1ChangeCannon, ({ Window, Frame, Tabs, Tab, SideTab, Use, Button, Text }) => {
  // Shared by the three filter tabs, which are placed by hand with gaps of 5: the first ends at
  // -219 and the next starts at -214. A wider tab means moving its neighbours.
  const category = { height: 50, size: 22, y: 173 } as const;
  return (
    <Window theme="everyday" title="ui_wardrobe" width={960}>
      <Tabs y={231}>
        <Tab text="tip_376" width={190} height={54} x={-343} checked click={['changeShowBtn', '1']} />
        <Tab text="tip_377" width={190} height={54} x={-145} click={['changeShowBtn', '2']} />
      </Tabs>
      <Frame look="panel" width={900} height={488} y={-38} />
      <Use prefab={shown} bind="wardrobe" y={-38} />
      <Tabs>
        <SideTab bind="allToggle" text="tip_386" {...category} width={220} x={-329} checked click={['doClickCategory', 'all']} />
        <SideTab text="tip_383" {...category} width={190} x={-119} click={['doClickCategory', 'own']} />
        <SideTab text="tip_382" {...category} width={190} x={76} click={['doClickCategory', 'notown']} />
      </Tabs>
      <Button bindNode="btnEquip" string="" width={224} height={62} x={312} y={-232} click="doEquip">
        <Text bind="labEquip" text="" size={27} outline={0x14560f} fade={0xd3ffb0} width={190} height={50} y={3} />
      </Button>
    </Window>
  );
});

export { sample } from './Bag/BagItems';
