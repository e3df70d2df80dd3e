/*
 * Takes one named account through sign-up, logout, login, a change of password and an application
 * for deletion that is withdrawn. It is a single long test because each step needs the account as
 * the steps before have left it. The codes come from the director, which is asked by phone number
 * and purpose, and are typed into the page like those of an SMS.
 */
import { afterAll, expect, test } from 'vitest';
import { CodePurpose } from '#proto/CodePurpose';
import { direct, Player } from './Player';

afterAll(() => Player.closeBrowser());

const phone = '13800001234';
const name = '王小明';
const identity = '11010519491231002X';

/** The code that the player would get by SMS. */
const codeFor = async (purpose: CodePurpose) => ((await direct('code', { phone, purpose })) as { code: string }).code;

/**
 * Wherever this is spread, the name is typed before the number: `types` goes through the entries
 * in order, taps what a field shows and then fills the input.
 */
const proof = { 'Enter your name': name, 'Enter your ID number': identity };

test('a player can sign up, log out, log in by name, change the password, and apply to delete the account but then keep it', async () => {
  const player = await Player.arrive();
  await player.taps('agreeTog');
  await player.taps('Account');
  await player.types({ 'Account name': 'coral', Password: 'first', 'Repeat password': 'first', 'Phone number (required)': phone });
  await player.types({ 'Enter the code': await codeFor(CodePurpose.signUp) });
  await player.taps('Sign up and play');
  await player.sees('Quick start');
  await player.closesOffers();

  await player.opensSettings();
  await player.taps('Quit');
  await player.taps('agreeTog');
  await player.taps('Account');
  await player.taps('Have an account? Log in');
  // Both forms show 'Account name' and 'Password', so typing before the sign-up form has gone
  // could fill the wrong one.
  await player.seesNoMore('Sign up and play');
  await player.types({ 'Account name': 'coral', Password: 'wrong' });
  await player.taps('Log in');
  await player.sees('Wrong password');
  // The filled field is found by its dots, no longer by its label: 'wrong' has five letters, so
  // five dots. `fill` replaces the old text.
  await player.types({ '•••••': 'first' });
  await player.taps('Log in');
  await player.sees('Quick start');
  await player.closesOffers();

  await player.taps('card');
  await player.taps('Change Password');
  await player.types({ 'Current password': 'first', 'New password': 'second', 'Repeat new password': 'second' });
  await player.taps('Confirm');
  await player.sees('Password changed');
  await player.taps('closeBtn');

  const applies = async () => {
    await player.opensSettings();
    await player.taps('Delete Account');
    // The code is awaited while this object is built, so it is there before the first field is
    // tapped.
    await player.types({ ...proof, 'Phone number': phone, 'Enter the code': await codeFor(CodePurpose.deletion) });
    await player.taps('agree');
    await player.taps('Confirm');
  };
  const logsInAgain = async () => {
    // The list of accounts stays open behind the question whether to keep an account that is being deleted.
    if (!(await player.texts()).includes('Choose an Account')) {
      await player.taps('coral');
      await player.sees('Choose an Account');
    }
    await player.taps('coral');
  };
  // Without a verified name, the same steps end in a demand to verify. They are repeated after
  // that and then succeed.
  await applies();
  await player.sees('Verify your real name first');
  await player.taps('oneBtn');
  await player.types(proof);
  await player.taps('Verify');
  await player.seesNoMore('Your reward for verifying');
  await player.sees('200K');
  await player.seesNoMore('200K');
  await applies();
  await player.sees('Your account will be deleted');
  await player.taps('oneBtn');

  await player.taps('agreeTog');
  await logsInAgain();
  await player.sees('Your account is being deleted');
  await player.taps('Keep account');
  await player.types({ ...proof, 'Phone number': phone, 'Enter the code': await codeFor(CodePurpose.deletion) });
  await player.taps('agree');
  await player.taps('Confirm');
  await player.sees('Your account is safe');
  await logsInAgain();
  await player.sees('Quick start');
  expect(player.errors).toEqual([]);
});
