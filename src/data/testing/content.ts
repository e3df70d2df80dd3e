import { assets } from '#engine/assets/Assets';
import { i18nMgr, type LanguageCode } from '#i18n/i18nMgr';
import { folders, readTables, readTexts } from '#rules/testing/content';
import { ConfigTables } from '../ConfigTables';

/** Loads the game's own tables, and lets the loader find the texts, without a build. */
export async function loadTables(): Promise<void> {
  useTablesAndTexts();
  await Promise.all(folders.map((folder) => new Promise<void>((loaded) => ConfigTables.load(folder, loaded))));
}

/** Loads the texts of a language and shows it. */
export async function speak(language: LanguageCode): Promise<void> {
  await assets.request('texts', language);
  i18nMgr.setLanguage(language);
}

/** Lets the loader find the game's tables and texts. */
export function useTablesAndTexts(): void {
  const tables = Object.fromEntries(folders.map((folder) => [folder, folder]));
  const texts = { zh_CN: '0', zh_TW: '1', en: '2', id: '3' };
  const json = async (file: string) => (file in tables ? readTables(file as 'config') : readTexts(Number(file) as 0));
  const none = () => Promise.reject(new Error('tests have no pictures and prefabs, unless they add their own'));
  assets.setup({ atlases: {}, skeletons: {}, fonts: {}, tables, texts, sounds: '' }, { json, picture: none, prefab: none });
}
