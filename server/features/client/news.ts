/*
 * Serves the same news as plain text in four languages, with one route for each key of `news`, so
 * a further language needs only a further entry.
 */
import type { Feature } from '../../Feature';

/** What is new in this version of the game, by language. */
const news = {
  en: `1. Set out from the new harbour town.
2. Choose your language in the login scene.
3. Switch music and sound effects on and off in the settings.`,
  id: `1. Berlayarlah dari kota pelabuhan yang baru.
2. Pilih bahasamu di layar masuk.
3. Nyalakan atau matikan musik dan efek suara di pengaturan.`,
  zh_CN: `1. 从全新的港口小镇出发。
2. 在登录界面选择语言。
3. 在设置中开关音乐和音效。`,
  zh_TW: `1. 從全新的港口小鎮出發。
2. 在登入畫面選擇語言。
3. 在設定中開關音樂和音效。`,
};

/**
 * The key `zh_CN`, for example, becomes `GET /newversiontips/zh_CN.txt`.
 */
const pages = Object.entries(news).map(([language, text]) => [`GET /newversiontips/${language}.txt`, () => text]);

/**
 * An address without a language gets the English text.
 */
export default { web: { 'GET /newversiontips/': () => news.en, ...Object.fromEntries(pages) } } satisfies Feature;
