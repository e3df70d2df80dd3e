/*
 * Serves the user agreement, the privacy policy and the terms for deleting an account or taking
 * that back, as web pages without scripts. Each table of texts holds a title and paragraphs per
 * language, and `page` puts all languages into one document, where the fragment of the address
 * decides which comes first. For the deletion forms `proved` adds a paragraph about the proof
 * before that. Pages are built from these constants at each request, so the tables must never be
 * changed in place.
 */
import type { Feature } from '../../Feature';
import { HtmlPage } from '../../web/HtmlPage';

/** A page in every language of the game: its title, then its paragraphs. */
type Texts = Record<'en' | 'id' | 'zh-CN' | 'zh-TW', readonly [title: string, ...paragraphs: string[]]>;

/**
 * The first string of a language becomes its heading and the others its paragraphs. They go into
 * the HTML as they are, so a literal `<` or `&` has to be written as an entity.
 */
const terms: Texts = {
  en: [
    'User Agreement',
    'Sea Cannons is a game for fun. Coins, diamonds and coupons belong to the game: they have no value outside it and can’t be paid out.',
    'An account is for one person. Play fair: no cheating, no insults, no trade with accounts.',
    'This server runs on the machine that started it. Whoever runs it may change, reset or close accounts.',
  ],
  id: [
    'Perjanjian Pengguna',
    'Sea Cannons adalah permainan untuk hiburan. Koin, Berlian, dan Kupon Ikan hanya berlaku di dalam game dan tidak bisa diuangkan.',
    'Satu akun untuk satu orang. Bermainlah dengan jujur: tanpa curang, tanpa hinaan, tanpa jual beli akun.',
    'Server ini berjalan di komputer yang menyalakannya. Pengelolanya dapat mengubah, mengatur ulang, atau menutup akun.',
  ],
  'zh-CN': [
    '用户协议',
    'Sea Cannons 是一款休闲游戏。金币、钻石和鱼券仅限游戏内使用，没有现实价值，也不能兑换现金。',
    '一个账号仅供一人使用。请公平游戏：不作弊、不辱骂、不买卖账号。',
    '本服务器运行在启动它的电脑上，运行者可以修改、重置或关闭账号。',
  ],
  'zh-TW': [
    '使用者協議',
    'Sea Cannons 是一款休閒遊戲。金幣、鑽石和魚券僅限遊戲內使用，沒有現實價值，也不能兌換現金。',
    '一個帳號僅供一人使用。請公平遊戲：不作弊、不辱罵、不買賣帳號。',
    '本伺服器在啟動它的電腦上執行，管理者可以修改、重設或關閉帳號。',
  ],
};

/**
 * The type demands all four languages, each with a title, so leaving one out doesn't compile. A
 * paragraph that is missing in just one language goes unnoticed, so keep them in step by hand.
 */
const privacy: Texts = {
  en: [
    'Privacy Policy',
    'The server keeps your account’s name, a random number that stands for your device, and your progress in the game. A password is kept as a hash only.',
    'All of it lies in the server’s data folder, on the machine that runs it. Nothing is passed on to others.',
    'To have it deleted, choose “Delete account” in the game’s settings, or ask whoever runs this server.',
  ],
  id: [
    'Kebijakan Privasi',
    'Server menyimpan nama akunmu, nomor acak yang mewakili perangkatmu, dan kemajuan permainanmu. Kata sandi hanya disimpan sebagai hash.',
    'Semuanya ada di folder data server, di komputer yang menjalankannya. Tidak ada yang diteruskan ke pihak lain.',
    'Untuk menghapusnya, pilih “Hapus akun” di pengaturan game, atau hubungi pengelola server ini.',
  ],
  'zh-CN': [
    '隐私政策',
    '服务器会保存您的账号名、代表您设备的随机编号以及游戏进度。密码仅以哈希形式保存。',
    '所有数据都存放在运行服务器的电脑的数据文件夹中，不会提供给他人。',
    '如需删除，请在游戏设置中选择“注销账号”，或联系本服务器的运行者。',
  ],
  'zh-TW': [
    '隱私權政策',
    '伺服器會儲存您的帳號名稱、代表您裝置的隨機編號以及遊戲進度。密碼僅以雜湊形式保存。',
    '所有資料都存放在執行伺服器的電腦的資料夾中，不會提供給他人。',
    '如需刪除，請在遊戲設定中選擇「註銷帳號」，或聯絡本伺服器的管理者。',
  ],
};

/**
 * The week named here is `TIME_TO_THINK` in `deletion.ts`. The texts don't read that constant, so
 * both have to be changed together. The proof isn't mentioned here because it differs between the
 * two forms.
 */
const deletion: Texts = {
  en: [
    'Terms of Deletion',
    'Once the account is deleted, its name, coins, items and progress are gone for good.',
    'That happens a week after you ask for it. Until then you can log in and take it back.',
  ],
  id: [
    'Ketentuan Penghapusan',
    'Setelah akun dihapus, nama, koin, item, dan kemajuannya hilang selamanya.',
    'Penghapusan terjadi seminggu setelah kamu memintanya. Sebelum itu kamu bisa masuk dan membatalkannya.',
  ],
  'zh-CN': [
    '注销协议',
    '账号注销后，账号名、金币、道具和游戏进度将被永久清除，无法恢复。',
    '注销将在申请提交一周后完成，在此之前您可以登录并撤回申请。',
  ],
  'zh-TW': [
    '註銷協議',
    '帳號註銷後，帳號名稱、金幣、道具和遊戲進度將被永久清除，無法復原。',
    '註銷將在申請提交一週後完成，在此之前您可以登入並撤回申請。',
  ],
};

/**
 * One title and one paragraph for each language; `proved` turns these two strings into three, so
 * the finished page shows two paragraphs.
 */
const withdrawal: Texts = {
  en: ['Terms of Withdrawal', 'The account stays as it was when you asked for its deletion, and you can play again at once.'],
  id: ['Ketentuan Pembatalan', 'Akun tetap seperti saat kamu meminta penghapusannya, dan kamu bisa langsung bermain lagi.'],
  'zh-CN': ['撤回注销账号协议', '撤回后，账号将保持申请注销时的状态，您可以立即继续游戏。'],
  'zh-TW': ['撤回註銷帳號協議', '撤回後，帳號將保持申請註銷時的狀態，您可以立即繼續遊戲。'],
};

/** What the forms ask for as a proof that the account is the player's own. */
const proof = {
  official: {
    en: 'Only its owner can ask for it: with the verified name and ID number, and a code sent to the account’s phone.',
    id: 'Hanya pemiliknya yang bisa memintanya: dengan nama dan nomor identitas terverifikasi, serta kode ke nomor HP akun.',
    'zh-CN': '只有账号本人可以申请：需要已认证的姓名和身份证号，以及绑定手机收到的验证码。',
    'zh-TW': '只有帳號本人可以申請：需要已認證的姓名和身分證號碼，以及綁定手機收到的驗證碼。',
  },
  channel: {
    en: 'Only its owner can ask for it: with the verified name and ID number.',
    id: 'Hanya pemiliknya yang bisa memintanya: dengan nama dan nomor identitas terverifikasi.',
    'zh-CN': '只有账号本人可以申请：需要已认证的姓名和身份证号。',
    'zh-TW': '只有帳號本人可以申請：需要已認證的姓名和身分證號碼。',
  },
};

/**
 * The body is a flex column because `order` works only on the children of such a container.
 * `:target` matches the section whose id is the fragment of the address, and -1 puts it before the
 * others, which stay at 0: with `#zh_CN` simplified Chinese comes first, and without a fragment
 * English stays on top.
 */
const style = `body { margin: 0 auto; max-width: 42em; padding: 1em 1.5em 3em; font: 1.05em/1.6 system-ui, sans-serif; color: #dcecff; background: #0c2a58; display: flex; flex-direction: column }
section:target { order: -1 }
h1 { margin-top: 1.6em; color: #ffd25a; font-size: 1.5em }`;

/** The pages with the terms that players accept when they log in, or delete their account. */
export default {
  web: {
    'GET /Zorvane%20Terms%20&%20Conditions.htm': () => page(terms),
    'GET /Zorvane%20Privacy%20Policy.htm': () => page(privacy),
    'GET /agreement/delete_official.htm': () => page(proved(deletion, 'official')),
    'GET /agreement/delete_channel.htm': () => page(proved(deletion, 'channel')),
    'GET /agreement/keep_official.htm': () => page(proved(withdrawal, 'official')),
    'GET /agreement/keep_channel.htm': () => page(proved(withdrawal, 'channel')),
  },
} satisfies Feature;

/** Adds to the terms which proof the form asks for. */
function proved(texts: Texts, form: keyof typeof proof): Texts {
  // Copies each list and doesn't push to it. The tables are shared by all requests, so pushing
  // would add the paragraph once more each time a page is opened.
  const entries = Object.entries(texts).map(([language, all]) => [language, [...all, proof[form][language as keyof Texts]]]);
  return Object.fromEntries(entries) as Texts;
}

/**
 * Makes one document of all languages, in the order of the table's keys. The title in the
 * browser's tab is the English one, whichever section is on top.
 */
function page(texts: Texts): HtmlPage {
  // The id has an underscore where the language code has a hyphen, so `zh-CN` is reached by
  // `#zh_CN`, while `lang` keeps the standard form. Only the first hyphen is replaced, which is
  // enough for these four codes.
  const sections = Object.entries(texts).map(
    ([language, [title, ...paragraphs]]) =>
      `<section id="${language.replace('-', '_')}" lang="${language}"><h1>${title}</h1>${paragraphs.map((text) => `<p>${text}</p>`).join('')}</section>`,
  );
  return new HtmlPage(
    `<!doctype html><html lang="en"><meta charset="utf-8"><meta name="viewport" content="width=device-width"><title>${texts.en[0]}</title><style>${style}</style>${sections.join('')}</html>`,
  );
}
