/** What a channel's page tells the game, and what it offers to it. */
export interface Visit {
  readonly code: number;
  readonly user: string;
  /** The name under which the game logs the player in. */
  readonly account: string;
  /** The query of the page's link. */
  readonly query: Record<string, string>;
  /** Values that the page sets in `window` for the game. */
  readonly page: object;
  /** The name of the object that the page offers in `window`. It is empty if the page offers functions instead. */
  readonly host: string;
  readonly isClass: boolean;
  /** The signed answers to logins. */
  readonly login: object;
  readonly namedLogin: object;
}

/** Called with everything that the game calls. */
export type Hears = (what: string, args: unknown[]) => void;

type Offer = Record<string, unknown>;
type Call = (...args: never[]) => unknown;

/**
 * Imitates the page of a channel around the game: offers what the game expects there, and reports whatever the game calls. It is sent to
 * browsers as it is, so it can't import anything.
 */
export function playHost(page: Offer, visit: Visit, hears: Hears): void {
  const { code, user, host, isClass, login, namedLogin } = visit;
  const nick = 'Coral';
  Object.assign(page, visit.page);

  const heard = (name: string, answer?: unknown): Call =>
    function (this: unknown, ...args) {
      hears(name, args);
      return typeof answer === 'function' ? answer.apply(this, args) : undefined;
    };
  const device = { BRAND: 'Sandbox', MODEL: 'Page', MANUFACTURER: 'Local' };
  let verified = () => {};

  // Functions that do more than report the call, by the name of the object that has them
  const answers: Record<string, Offer> = {
    AppActivity: {
      onClickLoginByCc: () => setTimeout(() => (page.MySdk as { SDK: { onLoginResp: Call } }).SDK.onLoginResp(user as never)),
      onGetSysLanguage: () => JSON.stringify({ lan: 'en', country: 'US' }),
      onGetDeviceInfo: () => JSON.stringify(device),
    },
    ORANGESDK: {
      userLogin(this: { loginCallback: Call }) {
        this.loginCallback({ info: { id: user, openId: user, username: nick } } as never);
      },
    },
    QuickSDK: { login: (done: Call) => done({ status: true, data: { uid: user, username: nick } } as never) },
    XVU_SDK: {
      cardAge: 0,
      setFcmCallback(done: () => void) {
        verified = done;
      },
      showFcm: () => verified(),
    },
    heima_sdk: { onShareOK: (done: Call) => done() },
    jfsdk: {
      init: ({ onSuccess }: { onSuccess: Call }) => onSuccess(),
      login: ({ onLoginSuccess }: { onLoginSuccess: Call }) => onLoginSuccess({ userId: user } as never),
    },
    jsSDK: {
      login(this: { loginCallback: Call }) {
        this.loginCallback(user as never);
      },
    },
    manbah5sdk: { init: () => ({ mbUserId: user }) },
    qg: {
      login: ({ success }: { success: Call }) => success({ data: { appAccountId: user, session: '1' } } as never),
      gameLoginWithReal: ({ success }: { success: Call }) => success({ playerId: user, displayName: nick } as never),
    },
    qttGame: { ready: (done: Call) => done() },
    sdw: {
      chooseSDWIdentify: (done: Call) => done({ result: 1, age: 30 } as never),
      onSetShareOperate: ({ success }: { success: Call }) => success(),
    },
    xdsdk: { login: ({ onLoginSuccess }: { onLoginSuccess: Call }) => onLoginSuccess(login as never) },
  };

  // For pages that offer functions instead of an object
  const leave = async () => {
    (page.outData as Call)({} as never);
    return {};
  };
  const functions: Record<number, Offer> = {
    10025: { JDCYLogin: (done: Call) => done({ ticket: user } as never), JDCYPay: null },
    10061: { login: async () => ({ code: 200, data: namedLogin }), logout: leave, upRole: null, sendNew: null },
    10074: { game8u_reportrole: null, game8u_pay: null },
  };

  const listening = () => {
    const own = { ...answers[host] };
    return new Proxy(own, {
      get(_own, name: string) {
        const value = own[name];
        if (typeof name !== 'string' || name === 'then' || name === 'toJSON') return undefined;
        return value === undefined || typeof value === 'function' ? heard(name, value) : value;
      },
    });
  };
  if (host) {
    page[host] = isClass ? new Proxy(class {}, { construct: listening }) : listening();
  }
  for (const [name, answer] of Object.entries(functions[code] ?? {})) page[name] = heard(name, answer);
  page.CONST360 = { EVENT: { BUY: { START: 'buy' } } };
}

/** Finds the number of an order anywhere in a message. Undefined if there is none. */
export function orderIn(told: unknown): string | undefined {
  return /\d+-\d+-[\da-f]{8}(-[\da-f]{4}){3}-[\da-f]{12}/.exec(JSON.stringify(told) ?? '')?.[0];
}
