/*
 * Builds the ranking page of a hunt from one of two looks, with huntPage as the shared layout and
 * the tiger as this page's own choice. The flag prizes decides the form of the header: with it
 * there are prize looks, a count of boxes and a second button, and the texts and tokens get
 * narrower to make room. The hunt is also passed to prefab beside the view Activity3057, because
 * both hunts share that one view. Below the header, two tabs send 0 or 1 to onTogChecked, and the
 * list shows the ranks.
 */
import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { dark, soft } from '#prefab/kit/letters';
import type { TextName } from '#prefab/tag';
import { ItemId } from '#rules/ItemId';
import { Activity3057, type Hunt } from '#views/activities/hunts/Activity3057';

/**
 * The satisfies clause demands an entry for each Hunt and checks that words is a known text, so a
 * new hunt without a look fails to compile. The const assertion keeps the exact values, which the
 * typed properties of the page rely on.
 */
const looks = {
  tiger: {
    skeleton: 'res/ani/newfishani/whitetiger',
    play: '1',
    scale: 0.34,
    color: 0x3a6ad8,
    rays: 0xcfe8ff,
    token: ItemId.WhiteTigerToken,
    words: '攻击白虎赢取积分，更有机会掉落白虎令牌！',
    prizes: true,
  },
  heroes: {
    skeleton: 'SpineFish/dragonking',
    play: 'animation',
    scale: 0.36,
    color: 0xc84a2a,
    rays: 0xffe07a,
    token: ItemId.HeroToken,
    words: 'hunt_heroes_words',
    prizes: false,
  },
} as const satisfies Record<Hunt, { words: TextName; [key: string]: unknown }>;

/** The sizes of the buttons below the tokens, for one or for two of them. */
const high = { width: 200, height: 66, size: 27, x: 246 } as const;
/**
 * Two of these fit where one high button goes: they are placed at 4 and -46, so with a height of
 * 46 a gap of 4 stays between them.
 */
const low = { small: true, width: 200, height: 46, size: 24, x: 246 } as const;

/** A beast whose hunters are ranked, and the boxes that its tokens open. */
export const huntPage = (hunt: Hunt) => {
  // Read once when the page is built, so the form of the header is settled then and doesn't change
  // while the page is open.
  const { skeleton, play, scale, color, rays, token, words, prizes } = looks[hunt];
  // If there are boxes, their number is shown beside the tokens.
  const tokens = prizes ? { width: 104, x: 208 } : { width: 180, x: 248 };
  return prefab(
    Activity3057,
    ({ Node, Page, Picture, Prize, Spine, Text, Count, Button, Help, Ranks, Glint, Tab, Tabs }) => (
      <Page theme="festival">
        <Prize width={714} height={150} y={183} color={color} rays={rays}>
          <Spine src={skeleton} play={play} scale={scale} x={-226} y={2} />
          <Text
            text={words}
            size={23}
            lineHeight={25}
            outline={dark}
            width={prizes ? 196 : 250}
            height={76}
            wrap
            x={prizes ? -27 : 16}
            y={26}
          />
          {prizes && <Node bindNode="looks" x={110} y={14} scale={0.4} />}
          <Text
            bind="timeLabel"
            string=""
            size={20}
            lineHeight={22}
            color={soft}
            outline={dark}
            width={prizes ? 240 : 250}
            height={46}
            wrap
            x={prizes ? 4 : 16}
            y={-38}
          />
          <Count bind="numLab" icon={`res/img/item/item_${token}`} iconScale={0.6} string="0" {...tokens} y={51} />
          {prizes && (
            <Node x={284} y={51}>
              <Picture src="res/img/prizes/box_3" scale={0.25} y={-8} />
              <Picture src="res/img/prizes/lid_3" scale={0.25} y={8} />
              <Text bind="numLab2" string="" size={24} align="left" outline={dark} width={42} height={32} x={22} />
            </Node>
          )}
          {prizes && <Button text="game_147" look="yellow" {...low} y={4} click="onExchangeBtnClicked" />}
          <Button text="开盲盒" {...(prizes ? low : high)} y={prizes ? -46 : -26} click="onJoinBtnClicked" />
          <Glint x={-140} y={50} />
          <Glint x={-290} y={-10} after={1.6} />
        </Prize>
        <Tabs y={82}>
          {(['日榜', '总榜'] as const).map((text, i) => (
            <Tab
              bindAll="togles"
              text={text}
              width={146}
              height={48}
              x={-286 + i * 152}
              checked={i === 0}
              click={['onTogChecked', `${i}`]}
            />
          ))}
        </Tabs>
        <Text bind="closes" text="" size={22} lineHeight={23} outline={dark} width={206} height={48} wrap x={43} y={82} />
        <Button text="昨日排行" look="blue" small width={150} height={48} size={23} x={232} y={82} click="onYestodayBtnClicked" />
        <Help scale={0.8} x={336} y={82} click="onTipBtnClicked" />
        <Ranks bind="list" awards={2} width={722} height={322} y={-106} />
      </Page>
    ),
    { hunt },
  );
};

export default huntPage('tiger');

/**
 * The length of this list is the number of ranked players in the sample reply.
 */
const names = ['Captain Coral', 'Neptune', 'Mermaid', 'Old Salt'];

export const answers: Answers = {
  // The sample has three counts, though the heroes' page has no label for the number of boxes.
  ActivityTokenCountResp: () => ({ Count1: 60, Count2: 85, Count3: 4 }),
  // Sends back the ID that was asked for, or 203 if the request has none, so a reply can be
  // matched to its list. Values fall by 21,350 per rank, from 128,400 to 64,350, which keeps the
  // ranks in order and the player's own 8,120 below them. Gold falls from 5 to 2 million; with
  // more names it would reach 0 at the sixth. Two awards per player match awards={2} in the page,
  // and Expire is seven days in seconds.
  RankListInfoReq: ({ ID = 203 }) => ({
    ID,
    UserValue: 8120,
    Info: names.map((NickName, i) => ({
      UserID: i + 1,
      NickName,
      Vip: 9 - i,
      FaceID: i + 1,
      Value: 128_400 - i * 21_350,
      Award: {
        Info: [
          { ID: ItemId.Gold, Counts: 5_000_000 - i * 1_000_000 },
          { ID: 10326, Counts: 1, Expire: 7 * 86_400 },
        ],
      },
    })),
  }),
};
