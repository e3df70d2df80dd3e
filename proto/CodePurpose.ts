/** What a code sent by SMS is for. */
export enum CodePurpose {
  signUp = 1,
  login = 3,
  resetPassword = 4,
  currentPhone = 5,
  newPhone = 6,
  deletion = 7,
}
