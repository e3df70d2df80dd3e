/*
 * Makes the lobby's button pictures, each with a drawing and a caption in the chosen language. The
 * table `buttons` is filled once on load, from imported art and from small drawings made here, so
 * the helpers it uses have to stand above it. `hallButtons` then goes through the table for one
 * language, sets the drawing 10 above the middle, writes the words at 39 with a room of 102, and
 * puts both in a picture of 112 by 108. The keys of the table become the keys of the result, so a
 * new button needs just one new entry, with words for each language.
 */
import entries from '../../resources/res/ui/menu/entries.art';
import medals from '../../resources/res/ui/page/signs.art';
import events from '../../resources/res/ui/room/events.art';
import shops from '../../resources/res/ui/room/shops.art';
import { cup } from '../cup';
import { inset, line, lines, picture, place, shape } from '../draw';
import { pig } from '../effects/emblems/animals';
import type { Language, Words } from '../effects/words';
import { crown } from '../festive';
import { disc, glasses } from '../hud';
import { card, ink, star, thing } from '../items';
import { redPacket } from '../redPacket';
import { text } from '../text';
import { white } from '../windows/materials';
import { stall } from './stall';

/**
 * The art is looked up by key and may be undefined, so the fallback makes sure that `inset` gets a
 * string. The letter is passed on as the drawing's name. A drawing inside another one has a letter
 * of its own: in `rank` the medal is 'i' and the disc around it is 'r'. Letters are not unique
 * across the table, as `free` and `invite` both use 'e', but those two end up in separate
 * pictures.
 */
const known = (drawing: string | undefined, name: string) => inset(drawing ?? '', name);

/**
 * The order matters here. The page goes from -24 to 34, and the red head, painted over it from -28
 * to -10, hides its upper edge. The two rings cross the top of the head. They and the tick are
 * stroked in ink first and then in a thinner colour: 14 under 8 leaves the tick an edge of 3 on
 * each side. The corners are written twice in the outlines, so move both copies together.
 */
const calendar =
  thing('-31,-24 -31,-24 31,-24 31,-24 31,34 31,34 -31,34 -31,34', '#fff4dc') +
  thing('-31,-28 -31,-28 31,-28 31,-28 31,-10 31,-10 -31,-10 -31,-10', '#f0503a') +
  line('M-16 -34L-16 -22M16 -34L16 -22', ink, 10) +
  line('M-16 -33L-16 -23M16 -33L16 -23', '#ffe08a', 5) +
  lines('M-14 10L-3 21L17 -2', [ink, 14], ['#4fd83a', 8]);

/** The head and shoulders of a person. */
const someone = (colour: string) =>
  thing('-24,34 -21,10 0,1 21,10 24,34', colour) + thing('0,-27 13,-20 16,-6 8,6 -8,6 -16,-6 -13,-20', '#ffd9ae');

/** Three stars, for the button that shows more. */
const more = [-24, 0, 24].map((x) => place(x, 0, shape(star(15), '#ffe08a'))).join('');

/**
 * Already wrapped by `known`, so the `online` entry takes it as it is. The shift of 2 is applied
 * outside the inset.
 */
const chest = place(0, 2, known(shops.online_claim, 'o'));

/** The drawing and the words of each button. The buttons of the lower bar have no disc behind them. */
const buttons: Record<string, [drawing: string, words: Words]> = {
  free: [known(events.events, 'e'), { zh_CN: '免费', zh_TW: '免費', en: 'Free', id: 'Gratis' }],
  online: [chest, { zh_CN: '在线奖励', zh_TW: '線上獎勵', en: 'Online', id: 'Online' }],
  exchange: [known(shops.coupon, 'c'), { zh_CN: '礼包码', zh_TW: '禮包碼', en: 'Gift code', id: 'Kode' }],
  signin: [known(disc(glasses.benefit, calendar, 0.62), 's'), { zh_CN: '签到', zh_TW: '簽到', en: 'Check-in', id: 'Absen' }],
  vip: [known(disc(glasses.event, place(0, 2, crown(74)), 0.8), 'v'), { zh_CN: 'VIP特权', zh_TW: 'VIP特權', en: 'VIP', id: 'VIP' }],
  card: [
    known(disc(glasses.shop, card('#f0a52c', place(0, 6, shape(star(15), white))), 0.62), 'k'),
    { zh_CN: '至尊月卡', zh_TW: '至尊月卡', en: 'Gold card', id: 'Kartu' },
  ],
  growth: [known(shops.growth, 'g'), { zh_CN: '成长基金', zh_TW: '成長基金', en: 'Growth', id: 'Dana' }],
  hunt: [known(events.next_room, 'h'), { zh_CN: '寻宝', zh_TW: '尋寶', en: 'Treasure', id: 'Harta' }],
  rank: [
    known(disc(glasses.menu, place(0, -2, known(medals.medal_1, 'i')), 0.86), 'r'),
    { zh_CN: '排行榜', zh_TW: '排行榜', en: 'Ranking', id: 'Peringkat' },
  ],
  wealth: [known(shops.wealth, 'w'), { zh_CN: '财神', zh_TW: '財神', en: 'Wealth', id: 'Rezeki' }],
  bag: [known(entries.bag, 'b'), { zh_CN: '背包', zh_TW: '背包', en: 'Backpack', id: 'Tas' }],
  gift: [known(entries.gift, 'f'), { zh_CN: '礼品商城', zh_TW: '禮品商城', en: 'Gift Shop', id: 'Hadiah' }],
  task: [known(entries.scroll, 't'), { zh_CN: '任务', zh_TW: '任務', en: 'Quest', id: 'Misi' }],
  activity: [known(events.activity, 'a'), { zh_CN: '活动', zh_TW: '活動', en: 'Events', id: 'Event' }],
  mail: [known(entries.letter, 'm'), { zh_CN: '邮件', zh_TW: '郵件', en: 'Mail', id: 'Surat' }],
  artifact: [known(shops.legend, 'l'), { zh_CN: '神器', zh_TW: '神器', en: 'Artifacts', id: 'Pusaka' }],
  newbie: [known(shops.newbie_tasks, 'n'), { zh_CN: '初次启航', zh_TW: '初次啟航', en: 'First steps', id: 'Pemula' }],
  piggy: [known(disc(glasses.welfare, pig, 0.8), 'p'), { zh_CN: '存钱罐', zh_TW: '存錢筒', en: 'Piggy bank', id: 'Celengan' }],
  carnival: [known(events.love_party, 'q'), { zh_CN: '嘉年华', zh_TW: '嘉年華', en: 'Carnival', id: 'Karnaval' }],
  season: [known(shops.season, 'x'), { zh_CN: '赛季', zh_TW: '賽季', en: 'Season', id: 'Musim' }],
  moon: [known(events.moon, 'y'), { zh_CN: '花好月圆', zh_TW: '花好月圓', en: 'Full moon', id: 'Purnama' }],
  crit: [known(shops.coin_crit, 'z'), { zh_CN: '金币暴击', zh_TW: '金幣爆擊', en: 'Coin crit', id: 'Koin crit' }],
  share: [
    known(disc(glasses.welfare, place(0, 4, redPacket(9), { scale: 0.46, angle: -8 }), 0.74), 'd'),
    { zh_CN: '红包', zh_TW: '紅包', en: 'Red packet', id: 'Angpao' },
  ],
  invite: [
    known(disc(glasses.welfare, place(15, -7, someone('#4a9bea'), { scale: 0.86 }) + place(-11, 4, someone('#f0503a')), 0.72), 'e'),
    { zh_CN: '邀请好友', zh_TW: '邀請好友', en: 'Friends', id: 'Teman' },
  ],
  more: [known(disc(glasses.menu, more, 0.8), 'u'), { zh_CN: '更多', zh_TW: '更多', en: 'More', id: 'Lainnya' }],
  secret: [known(disc(glasses.event, stall, 0.68), 'd'), { zh_CN: '神秘商店', zh_TW: '神祕商店', en: 'Secret shop', id: 'Toko rahasia' }],
  match: [known(disc(glasses.call, place(0, 4, cup), 0.72), 'j'), { zh_CN: '比赛场', zh_TW: '比賽場', en: 'Contest', id: 'Lomba' }],
};

/** The lobby's buttons with their words in one language. */
export const hallButtons = (language: Language): Record<string, string> =>
  Object.fromEntries(
    Object.entries(buttons).map(([name, [drawing, words]]) => [
      name,
      picture(
        112,
        108,
        place(0, -10, drawing) + text(words[language], { size: 23, y: 39, room: 102 }, { fill: white, ink: '#071a38', outline: 0.13 }),
      ),
    ]),
  );
