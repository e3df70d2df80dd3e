/*
 * Builds a window with a list of account rows; a tap on a row goes through the list to onChoose of
 * WinAccount.
 */
import { SavedAccounts } from '#data/SavedAccounts';
import { prefab } from '#prefab/kit/index';
import { AccountRow } from '#views/account/AccountRow';
import { WinAccount } from '#views/account/WinAccount';

/**
 * The tap area encloses the whole row, so a tap beside the name counts too. The name starts empty
 * and is set for each account.
 */
const row = prefab(AccountRow, ({ TapArea, Frame, Picture, Text }) => (
  <TapArea width={560} height={72} click={['act', 'tap']}>
    <Frame look="row" width={552} height={68} />
    <Picture src="res/ui/form/account" x={-240} />
    <Text bind="userName" string="" size={26} align="left" width={400} height={40} x={-206} />
    <Text string="›" size={44} width={40} height={52} x={246} y={4} />
  </TapArea>
));

/** The choice among the accounts that have logged in on this device before. */
export default prefab(WinAccount, ({ Window, Frame, Rows }) => (
  <Window theme="everyday" title="选择账号" width={660} height={560}>
    <Frame look="panel" width={596} height={416} y={-26} />
    <Rows bind="accounts" row={row} tap="onChoose" width={576} height={400} gap={4} y={-26} />
  </Window>
));

export const sample = () => {
  // The names differ in kind and length: eleven digits, a short word and a longer one with an
  // underscore.
  for (const name of ['13800001234', 'pearl', 'captain_coral']) SavedAccounts.saveRegisterAccount(name);
};
