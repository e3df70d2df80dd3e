import { prefab } from '../../../src/prefab/kit';
import type { ScriptedPrefab } from '../../../src/prefab/prefab';
import { Shown } from './Shown';

export const dark = 0x4c0812;
const tabs = ['invite_gifts', 'invite_friends', 'invite_growth'] as const;

/** The window of the red packets, and one of its three pages. Their origin is the middle of the panel, which is 912×490. */
export const inviteWindow = (page: ScriptedPrefab) =>
  prefab(Shown, ({ Window, Pages, Use }) => (
    <Window theme="festival" title="invite_title" help="CfgConfig1058" width={980}>
      <Pages tabs={tabs.map((text) => ({ text }))} tabWidth={200} width={912} height={490} y={-38} />
      <Use prefab={page} y={-38} />
    </Window>
  ));
