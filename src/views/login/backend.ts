import { AppConfig } from '#cfg/AppConfig';
import { addresses } from '#cfg/addresses';
import { Cfg_Ver } from '#cfg/Cfg_Ver';
import { ConfigerInfo } from '#cfg/ConfigerInfo';
import { fetchRecord } from '#cfg/LoadRes';
import { Mgr } from '#common/Mgr';
import { Alert } from '#common/windows/Alert';
import { readRecord } from '#GameUtils/json';

// Requests to the web backend that are sent before the login.

type Fields = Record<string, unknown>;

/** The newest version for each channel, and the address of each version's package. Both have an entry "default". */
interface Versions {
  versions: Partial<Record<string, string>>;
  packageUrl: Partial<Record<string, string>>;
}

/** Returns null if the versions can't be loaded. */
export async function getVersions(): Promise<Versions | null> {
  const list = await ask(Cfg_Ver.UpdateUrl());
  return list && { versions: texts(list.versions), packageUrl: texts(list.packageUrl) };
}

/** Loads the channel's switches, only once while the game runs. Returns true if they are new. */
export async function fetchNoticeSwitches(): Promise<boolean> {
  if (ConfigerInfo.kaiguanInfo) return false;
  ConfigerInfo.kaiguanInfo = await askConfig(Cfg_Ver.URL_NOTICE_CFG());
  return ConfigerInfo.kaiguanInfo !== null;
}

/** Whether players of this channel may log in. If not, they are told why. If the backend doesn't answer, returns false silently. */
export async function isLoginOpen(): Promise<boolean> {
  const { APP_PLAT, APP_CHANEL, SERVER_HOST } = AppConfig.release;
  if (APP_PLAT === 0 || !addresses.production.includes(SERVER_HOST)) return true;
  Mgr.waiting();
  const notice = await askConfig(Cfg_Ver.URL_CHK());
  if (!notice) return false;
  const { LoginGameNotice, LoginGameNoticeSpreader, LoginGameNoticeDesc, LoginGameNoticeTitle } = notice;
  const isExempt = Array.isArray(LoginGameNoticeSpreader) && LoginGameNoticeSpreader.includes(APP_CHANEL);
  if (LoginGameNotice !== 1 || isExempt) return true;
  Alert.Win3Alert({ txt: String(LoginGameNoticeDesc), title: String(LoginGameNoticeTitle ?? ''), color: 0xffffff, desc1: 'common_6' });
  return false;
}

/** The field `config` of the answer, which is itself an encoded record. If the backend has nothing to say, the field may be empty. */
async function askConfig(address: string): Promise<Fields | null> {
  const answer = await ask(address);
  return answer && readRecord(String(answer.config ?? ''), "the channel's switches");
}

function ask(address: string): Promise<Fields | null> {
  return new Promise((done) => fetchRecord(address, done));
}

function texts(record: unknown): Record<string, string> {
  return Object.fromEntries(Object.entries(record ?? {}).map(([key, value]) => [key, String(value)]));
}
