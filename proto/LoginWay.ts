/** How a player logs in. */
export enum LoginWay {
  visitor = 0,
  account = 1,
  signUp = 2,
  phoneAndCode = 5,
  phoneAndPassword = 6,
}
