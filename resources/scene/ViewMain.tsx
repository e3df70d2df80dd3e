/*
 * Builds the lobby as a stack: the background with its lights, then fish, submarine, bubbles and
 * weeds, and over them the player's card, counters, room gates, buttons and the menu. The scenery
 * comes from lists below, with one node for each row, and its motion from key frames that are
 * attached as parts. Taps name methods of `ViewMain`, which also fills the bound labels that start
 * empty. The function given to `prefab` reads constants that are declared further down, so it must
 * not run before this module has finished loading.
 */
import { RedPointManager } from '#common/redPoints/RedPointManager';
import { BgFit } from '#common/screen/BgFit';
import { HallBtnManager } from '#data/HallBtnManager';
import { UserConfigData } from '#data/UserConfigData';
import { UserData } from '#data/UserData';
import { Animation } from '#engine/animation/Animation';
import type { Key } from '#engine/animation/SkeletonSource';
import { Sprite } from '#engine/draw/Sprite';
import { DrawnFish } from '#GamePrefab/DrawnFish';
import { Strip } from '#GamePrefab/Strip';
import { Swimmer } from '#GamePrefab/Swimmer';
import { prefab } from '#prefab/kit/index';
import { dark } from '#prefab/kit/letters';
import { breathes, drifts, moves, popsUp, sway } from '#prefab/kit/moves';
import { part, picture } from '#prefab/Spec';
import type { TextName } from '#prefab/tag';
import { ViewMain } from '#views/ViewMain';
import { hallButtons } from '../../server/features/lobby/hallButtons';
import bubbles from '../Prefabs/bubbles';
import coinBonus from '../Prefabs/coinBonus';
import bars from '../Prefabs/hall/bars';
import rooms from '../Prefabs/hall/rooms';
import { newsStrip } from '../Prefabs/horseLamp';

/** The news strip fits between the buttons on both sides, on tablets too. */
const lobbyNews = newsStrip(410, -251, 1280);

/** The lobby. */
export default prefab(
  ViewMain,
  ({ Node, Use, Picture, Edge, Row, Column, Head, Frame, Text, Count, PictureButton, TapArea, Spine, Glint }) => (
    <Node>
      <Picture src="res/bg/lobby" parts={[part(BgFit)]}>
        {lights.map(([x, y, size, seconds]) => (
          <Picture src="res/bg/light" blend="add" x={x} y={y} scale={size} parts={[drifts({ opacity: sway(60, 210, seconds) })]} />
        ))}
        <Picture src="res/bg/beam" blend="add" x={610} y={190} anchor={[0, 0.5]} parts={[drifts({ scaleX: sway(-1, 1, 11) })]} />
      </Picture>
      <Picture src="res/bg/rays" blend="add" parts={[drifts({ x: sway(-140, 140, 16), opacity: sway(30, 110, 9) })]} />
      {fish.map(([name, x, y, size, speed, color = 0xe4f6ff]) => (
        <Picture name={name} x={x} y={y} scale={[size, Math.abs(size)]} color={color} parts={[part(Swimmer, { speed, isLate: true })]} />
      ))}
      <Node parts={[moves({ x: way(-960, 960, 70) })]}>
        <Picture src="res/img/lobby/submarine" scale={0.62} parts={[moves({ y: sway(-34, -14, 5), angle: sway(-2, 2, 7) })]} />
      </Node>
      <Use prefab={bubbles} />
      {weeds.map(([name, side, x, size]) => (
        <Edge left={side === 'left' ? x : undefined} right={side === 'right' ? x : undefined} bottom={-20}>
          <Picture
            name={name}
            anchor={[0.5, 0]}
            scale={size}
            parts={[part(Strip, { atlas: 'res/bg', frames: 8, seconds: 0.16, isLate: true })]}
          />
        </Edge>
      ))}

      <Edge left={16} top={12} width={300} height={90} depth={3} clear>
        <Node parts={[comesDown]}>
          <Frame look="count" x={44} y={14} width={226} height={46} />
          <Text
            bind="nameLabel"
            string=""
            size={25}
            lineHeight={24}
            align="left"
            outline={dark}
            outlineWidth={2}
            wrap
            x={-46}
            y={15}
            width={186}
            height={40}
          />
          <Text bind="labVip" string="" size={23} align="left" color={0xffdf6b} outline={dark} x={-46} y={-26} width={90} height={30} />
          <Text bindNode="nodeVipZero" string="" />
          <Use prefab={coinBonus} x={68} y={-28} />
          <TapArea name="card" x={-102} width={90} height={90} click="onBag">
            <Head bind="headIcon" />
          </TapArea>
        </Node>
      </Edge>
      <Edge right={16} top={14} height={84} clear>
        <Node parts={[comesDown]}>
          <Row anchor={[1, 0.5]} gap={18} fit>
            <Count bind="coinLabel" icon="res/img/item/item_0" iconScale={0.62} width={196} />
            <Count bind="labDiamond" icon="res/img/item/item_1" iconScale={0.62} width={146} />
            <Count bind="cashLabel" icon="res/img/item/item_2" iconScale={0.62} width={146} />
            <PictureButton name="menu" src="res/ui/menu/menu" click="onSetting" />
          </Row>
        </Node>
      </Edge>

      <Edge centerX={0} top={150}>
        <Use prefab={lobbyNews} />
      </Edge>
      <Edge centerX={54} centerY={-4}>
        <Use prefab={rooms} />
      </Edge>

      <Edge left={126} top={106} width={108} height={106} clear>
        <TapArea name="match" width={108} height={106} click="onMatchBtnClicked">
          <Picture localized="hall/btn/match" />
        </TapArea>
      </Edge>
      <Use prefab={bars} bind="hallBtnControl" />

      <Edge right={30} bottom={34} width={380} height={130} clear>
        <Node parts={[popsUp(0.25)]}>
          <Picture src="res/img/lobby/quick_glow" blend="add" parts={[breathes(0.12)]} />
          <TapArea width={380} height={130} click="btnQuickGame">
            <Picture src="res/img/lobby/quick" parts={[breathes(0.03)]} />
            <Node x={128} y={50} parts={[moves({ y: leap, angle: startle })]}>
              <Node scale={[-0.62, 0.62]} angle={12} parts={[part(DrawnFish, { frame: picture('res/login/clownfish'), beat: 0.5 })]} />
            </Node>
            <Spine src="res/ani/pao/v6" play="stand" x={-142} y={2} scale={0.82} angle={-42} parts={[shoots]} />
            <Text
              text="ui_quick"
              size={46}
              outline={0x6b1d05}
              outlineWidth={6}
              fade={0xffe07a}
              x={26}
              width={236}
              height={76}
              parts={[breathes(0.05)]}
            />
            <Glint x={-56} y={46} />
            <Glint x={150} y={-34} after={1.6} />
          </TapArea>
        </Node>
      </Edge>

      <Edge right={10} top={104} width={126} height={400} depth={4} clear>
        <Node bindNode="menuNode" active={false}>
          <TapArea width={4000} height={2000} click="onSetting" silent />
          <Column y={200} anchor={[0.5, 1]} width={126} padding={10} fit parts={[menuFrame, popsUp()]}>
            {menu.map(([icon, text, click]) => (
              <TapArea name={icon} width={116} height={95} click={click}>
                <Picture src={`res/ui/menu/${icon}`} y={12} scale={0.84} />
                <Text text={text} size={22} outline={dark} width={116} height={28} y={-33} />
              </TapArea>
            ))}
          </Column>
        </Node>
      </Edge>
    </Node>
  ),
);

/**
 * Fills the shared data with an invented player, so that the lobby can be shown without a server.
 * It overwrites the global `UserData` and button settings, so it isn't meant for a running game.
 * It has to run before the view reads these data.
 */
export const sample = () => {
  const player = { UserID: 1, NickName: 'Captain Coral', FaceID: 3, VipLevel: 5, Cannon: 10000 };
  UserData.replace({ ...player, Score: 1234567, Diamond: 8800, PropInfo: [], CrabProp: [] });
  // Takes the server's own list of buttons, so the sample follows when that list changes.
  UserConfigData.setTotalController({ ButtonConfig: hallButtons });
  // Gets no arguments, so the settings are stored first, in the line above.
  HallBtnManager.setJson();
  RedPointManager.init();
  // Marks the mail as having something new. This comes after `init`, so the manager is set up when
  // the mark arrives.
  RedPointManager.productPointInfo('mail', true);
};

/** Lights on the lamps, the windows and the palace's gate. Their places are measured in the background picture. */
const lights = [
  [-240, -162, 1.1, 3],
  [240, -162, 1.1, 3.4],
  [0, -92, 2, 5],
  [610, 190, 1.5, 2.2],
  [-440, -160, 0.7, 4.1],
  [430, -160, 0.7, 3.7],
  [0, 158, 0.8, 4.6],
] as const;

/**
 * Each row is the picture, x, y, size, speed and, if needed, a tint; without one, the pale blue
 * 0xe4f6ff is used. A negative size mirrors the fish: -0.2 becomes the scale [-0.2, 0.2], because
 * only the height takes the absolute value. Rows further down are drawn over earlier ones. The
 * first three are small, share a speed and have a stronger blue, so they look like a distant
 * shoal.
 */
const fish = [
  ['bluetang', 60, 250, -0.2, 15, 0x9cd0ff],
  ['bluetang', 100, 232, -0.18, 15, 0x9cd0ff],
  ['bluetang', 140, 256, -0.17, 15, 0x9cd0ff],
  ['clownfish', -420, 60, 0.42, 46],
  ['clownfish', -490, 34, 0.34, 46],
  ['clownfish', -500, 88, 0.3, 46],
  ['bluetang', 300, 190, -0.46, 38],
  ['butterflyfish', -330, 220, 0.36, 34],
  ['turtle', 560, 40, -0.6, 22],
  ['jellyfish', -560, 180, 0.4, 9],
] as const satisfies readonly (readonly [string, number, number, number, number, number?])[];

/**
 * Each row is the picture, the side of the screen it keeps to, the distance from that side, and
 * the scale. The other side is left undefined, so a weed follows its own edge on wide screens. The
 * plants are anchored at their foot, which is 20 below the screen's lower edge, so a larger scale
 * only makes them grow upwards.
 */
const weeds = [
  ['weedkelp', 'left', 4, 1.1],
  ['weedgrass', 'right', 30, 1],
] as const;

/**
 * The background of the menu. As a sliced picture it keeps its corners of 42 undistorted while the
 * middle stretches to the column's size. The four entries with the padding take 4 × 95 + 2 × 10 =
 * 400, the height of the `Edge` around them. The column hangs from its top, so a fifth entry would
 * extend below that.
 */
const menuFrame = part(Sprite, { type: 'sliced', borders: [42, 42, 42, 42], customSize: true, frame: picture('res/ui/kit/toast') });

/** The entries of the menu: the picture, the name of the text, and the method that is called by a tap. */
const menu: readonly (readonly [string, TextName, 'onSet' | 'onService' | 'realName' | 'backTologin'])[] = [
  ['settings', 'game_755', 'onSet'],
  ['service', 'ui_help', 'onService'],
  ['account', 'ui_real_name', 'realName'],
  ['exit', 'game_757', 'backTologin'],
];

/**
 * A one-way movement with two keys. The submarine covers 1920 units in 70 seconds, about 27 a
 * second. Unlike a swaying movement, it doesn't return to its start, so a repeat jumps from the
 * last value to the first, and both ends should be out of sight.
 */
const way = (from: number, to: number, seconds: number): Key[] => [
  [0, from],
  [seconds, to],
];

/** Moves something down from behind the screen's upper edge. */
const comesDown = moves(
  {
    y: [
      [0, 130, 'smooth'],
      [0.3, -6, 'smooth'],
      [0.4, 0],
    ],
  },
  false,
);

/** Now and then, the cannon on the button fires and the fish jumps. The fish doesn't jump high enough to cover the buttons of the gates. */
const shotAt = 1.6;
/**
 * The length of one round in seconds. The cannon's clip and the fish's jump both use it: if only
 * one of them had another length, shot and jump would drift apart with each round.
 */
const shotEvery = 3.2;
/**
 * Moves no node itself, hence the empty `nodes`; it only calls methods of the cannon's skeleton at
 * 1.6 seconds. The order of the two events matters: `setAnimation` replaces what plays on track 0
 * and drops what is queued there, and `addAnimation` then queues the looping 'stand' behind the
 * shot. The other way round, the cannon would not return to 'stand'.
 */
const shoots = part(Animation, {
  clips: {
    shoots: {
      duration: shotEvery,
      loop: true,
      nodes: {},
      events: [
        [shotAt, 'setAnimation', 0, 'animation', false],
        [shotAt, 'addAnimation', 0, 'stand', true],
      ],
    },
  },
  defaultClip: 'shoots',
  playOnLoad: true,
});
/**
 * The fish's height. It rises slightly until the shot, peaks at 74 after 1.82 seconds, dips to 44
 * at 2.1, and settles. The first and last keys are both 50, which is also the node's own y, so the
 * loop has no visible jump. The last key also makes the movement as long as the cannon's clip.
 */
const leap: Key[] = [
  [0, 50, 'smooth'],
  [shotAt, 54, 'smooth'],
  [shotAt + 0.22, 74, 'smooth'],
  [shotAt + 0.5, 44, 'smooth'],
  [shotAt + 0.7, 54, 'smooth'],
  [shotEvery, 50],
];
/**
 * The fish's tilt, played together with `leap`: -22 degrees at 1.8 seconds, close to the top of
 * the jump, then 8 degrees at 2.1, when it is lowest, and level from 2.4. It turns the outer node,
 * and the fish inside has its own 12 degrees and is mirrored there, so at the top the two add up
 * to -10.
 */
const startle: Key[] = [
  [shotAt, 0, 'smooth'],
  [shotAt + 0.2, -22, 'smooth'],
  [shotAt + 0.5, 8, 'smooth'],
  [shotAt + 0.8, 0],
];
