import type { TextKey } from '#cache/names';
import { assets } from '#engine/assets/Assets';
import type { SpriteFrame } from '#engine/draw/SpriteFrame';
import { G } from '#GameUtils/G';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { LS } from '#GameUtils/LS';

/** The server's numbers for the languages. Each name is the language's code. */
export enum E_language {
  zh_CN = 1,
  en = 2,
  id = 3,
  zh_TW = 4,
}

export type LanguageCode = keyof typeof E_language;

/** A type for text keys. If a key is written in the code, the compiler checks that it exists. Variables can hold any text. */
export type Named<Key extends string> = Key & (string extends Key ? string : TextKey | '');

type Texts = Record<string, string>;
type Param = string | number;

/** Something on the screen that must be updated when the language changes. */
export interface Follower {
  _resetValue(code: LanguageCode): void;
}

const placeholders = 'abcdefghij';

/** Holds the current language. It turns text keys into texts, and updates everything on the screen when the language changes. */
export class i18nMgr {
  private static language: LanguageCode = 'zh_CN';
  /** The language that was chosen last. Its texts may still be loading. */
  private static wanted: LanguageCode = 'zh_CN';
  private static readonly langList: readonly LanguageCode[] = ['id', 'en', 'zh_CN', 'zh_TW'];
  private static labelData: ReadonlyMap<string, string> = new Map();
  /** Additional texts that replace those of the language. */
  private static gameDatas: ReadonlyMap<string, string> = new Map();
  private static readonly labelArr: Follower[] = [];
  private static readonly richArr: Follower[] = [];
  private static readonly spriteArr: Follower[] = [];
  private static readonly spineArr: Follower[] = [];

  /**
   * Returns the text of a key. The placeholders {a}, {b} and so on are replaced by the parameters in order, each only where it occurs
   * first. A parameter can be a key, too. If there is no such key, the text is returned as it is.
   */
  static _getLabel<Key extends string>(key: Named<Key>, params: readonly Param[] = []): string {
    if (params.length === 0) return this.gameDatas.get(key) || this.labelData.get(key) || key;
    let text = this.labelData.get(key) || key;
    params.slice(0, placeholders.length).forEach((param, i) => {
      text = text.replace(`{${placeholders[i]}}`, () => this._getLabel(String(param)));
    });
    return text;
  }

  /**
   * Changes the language as soon as its texts are loaded. If that fails, the old language stays. `done` is told whether the language has
   * changed; if another one was chosen meanwhile, it isn't called.
   */
  static setLanguage(code: LanguageCode, done?: (isShown: boolean) => void): void {
    this.wanted = code;
    assets.load('texts', code, (_error, texts) => {
      if (this.wanted !== code) return;
      if (texts) this.show(code, texts);
      done?.(texts !== null);
    });
  }

  static getLanguage(): LanguageCode {
    return this.language;
  }

  static getLanType(): E_language {
    return E_language[this.language];
  }

  static getLangList(): LanguageCode[] {
    return [...this.langList];
  }

  static getLangNameByLanguage(code: string): string {
    const names: Record<string, string> = { zh_CN: '简体中文', en: 'English', id: 'Indonesian', zh_TW: '繁體中文' };
    return names[code] ?? '未知语言';
  }

  /** Returns the path of a picture that differs between languages. */
  static getSpritePath(name: string): string {
    return `i18n/sprite/${this.language}/${name}`;
  }

  static _getSprite(name: string, callback: (frame: SpriteFrame | null) => void): void {
    if (name) assets.load('frame', this.getSpritePath(name), (_error, frame) => callback(frame));
  }

  static _addOrDelLabel(follower: Follower, add: boolean): void {
    addOrRemove(this.labelArr, follower, add);
  }
  static _addOrDelRichText(follower: Follower, add: boolean): void {
    addOrRemove(this.richArr, follower, add);
  }
  static _addOrDelSprite(follower: Follower, add: boolean): void {
    addOrRemove(this.spriteArr, follower, add);
  }
  static _addOrDelSpine(follower: Follower, add: boolean): void {
    addOrRemove(this.spineArr, follower, add);
  }

  /** For callers outside of this repository. Does nothing, because a language is always set. */
  static checkInit(): void {}

  static setGameData(texts: Texts): void {
    this.gameDatas = new Map(Object.entries(texts));
  }

  private static show(code: LanguageCode, texts: Texts): void {
    LS.set(G.defaule_language, code);
    this.language = code;
    this.labelData = new Map(Object.entries(texts));
    for (const followers of [this.labelArr, this.richArr, this.spriteArr, this.spineArr]) {
      for (const follower of [...followers]) follower._resetValue(code);
    }
    // Windows that build their texts in code observe this notification.
    LNotificationCenter.postNotification(G.NotifyKey.ON_COIN_BUFF);
  }
}

function addOrRemove(followers: Follower[], follower: Follower, add: boolean): void {
  if (add) followers.push(follower);
  else if (followers.includes(follower)) followers.splice(followers.indexOf(follower), 1);
}
