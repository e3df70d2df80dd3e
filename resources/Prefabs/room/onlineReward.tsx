/*
 * Shows one of three faces and starts with the waiting one. A tap on any face calls the same
 * method, so the layout doesn't tell OnlineRewardButton which face was tapped; the class has to
 * know its own state. The label for the time exists only in the waiting face.
 */
import { prefab } from '#prefab/kit/index';
import { breathes, turns } from '#prefab/kit/moves';
import { OnlineRewardButton } from '#views/fishing/sideButtons/OnlineRewardButton';
import { digits, sideCaption } from './rows';

/**
 * The name of the method that all three faces call. Being a const, it keeps this literal as its
 * type instead of a plain string.
 */
const opens = 'onOnlineRewardBtnClicked';

/** Shows when the player will have earned a reward for the time in the room. */
export default prefab(OnlineRewardButton, ({ Node, Faces, Picture, PictureButton, RedPoint, Text, TapArea }) => (
  <Node name="btnOnlineRewards">
    <Faces
      bind="look"
      shown="wait"
      ways={{
        wait: (
          <PictureButton src="res/ui/room/online_wait" scale={0.84} click={opens}>
            <Text bind="timeLeft" string="" {...sideCaption} font={digits} />
          </PictureButton>
        ),
        claim: (
          <TapArea width={84} height={116} y={-14} late click={opens}>
            <Picture src="res/ui/room/online_glow" blend="add" y={14} parts={[turns(-40)]} />
            <Node y={14} parts={[breathes()]}>
              <Picture src="res/ui/room/online_claim" scale={0.84} />
            </Node>
            <Text text="art_13" {...sideCaption} size={22} y={-31} />
            <RedPoint x={25} y={39} />
          </TapArea>
        ),
        done: <PictureButton src="res/ui/room/online_done" scale={0.84} late click={opens} />,
      }}
    />
  </Node>
));
