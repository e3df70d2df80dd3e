import type { orderIn as OrderIn } from './host';

/**
 * The script of the page around the game. It opens the game as one of the channels would, lists what the channel hears, and opens the
 * payment page for its orders. It is sent to browsers as it is, so it can't import anything.
 */
export function showChannels(orderIn: typeof OrderIn): void {
  const find = <Kind extends HTMLElement>(id: string) => document.getElementById(id) as Kind;
  const [choice, wrong, goods] = [find<HTMLSelectElement>('choice'), find<HTMLInputElement>('wrong'), find<HTMLSelectElement>('goods')];
  const [game, payment, heard] = [find<HTMLIFrameElement>('game'), find<HTMLIFrameElement>('payment'), find('heard')];

  const note = (what: string, told: unknown) => {
    const line = document.createElement('li');
    const title = document.createElement('b');
    title.textContent = what;
    line.append(title, typeof told === 'string' ? told : JSON.stringify(told));
    heard.prepend(line);
    const order = orderIn(told);
    const [page] = /https?:\/\/[^"]+\/pay\?[^"]+/.exec(JSON.stringify(told)) ?? [];
    if (order || page) payment.src = order ? `/pay?order=${order}` : `${page}`;
    payment.hidden = !payment.src;
  };

  const open = async () => {
    heard.replaceChildren();
    payment.removeAttribute('src');
    payment.hidden = true;
    // Each channel remembers its players. Those from before there were passes are known by their names only.
    const query = new URLSearchParams({ code: choice.value });
    for (const what of ['player', 'pass']) {
      const known = localStorage.getItem(`channel ${what} ${choice.value}`);
      if (known) query.set(what, known);
    }
    if (wrong.checked) query.set('wrong', '1');
    const { address, pass } = await (await fetch(`/channels/link?${query}`)).json();
    localStorage.setItem(`channel pass ${choice.value}`, pass);
    game.src = address;
    history.replaceState(null, '', `?${choice.value}`);
  };

  addEventListener('message', ({ data, source, origin }) => {
    if (origin !== location.origin || source !== game.contentWindow) return;
    if (data?.heard) note(data.heard, data.args);
    else note('message', data);
  });
  find('open').onclick = open;
  choice.onchange = open;
  wrong.onchange = open;
  find('order').onclick = () => {
    type Pays = (goods: number) => void;
    const { MySdk } = game.contentWindow as unknown as { MySdk?: { paySpotItem: Pays; SDK: { pay: Pays } } };
    // Apps take orders in the way that is common to all channels.
    if (Number(choice.value) > 800_000) MySdk?.paySpotItem(Number(goods.value));
    else MySdk?.SDK.pay(Number(goods.value));
  };
  const asked = location.search.slice(1);
  if ([...choice.options].some(({ value }) => value === asked)) choice.value = asked;
  void open();
}

/** Runs in the game's own page, before the game is loaded. */
export function prepareGame(code: number): void {
  // Each channel has a storage of its own, as if its page were on another host.
  const store = localStorage;
  const own = (key: string) => `${code} ${key}`;
  const value = {
    getItem: (key: string) => store.getItem(own(key)),
    setItem: (key: string, text: string) => store.setItem(own(key), text),
    removeItem: (key: string) => store.removeItem(own(key)),
  };
  Object.defineProperty(window, 'localStorage', { value });
  Object.defineProperty(document, 'cookie', { value: '', writable: true });
  // In an app, links of its own would be handled by the app, and the page would stay. Browsers that don't know `navigation` show the
  // payment page instead.
  type Leaving = Event & { destination: { url: string } };
  const { navigation } = window as unknown as { navigation?: EventTarget };
  navigation?.addEventListener('navigate', (event) => {
    const { url } = (event as Leaving).destination;
    if (!url.includes('/channels/app/')) return;
    event.preventDefault();
    parent.postMessage({ heard: 'app', args: url }, location.origin);
  });
}

/** Lists calls from the game to servers, too. Runs in the page that is about to load the game: WebKit drops observers from before. */
export function listCalls(): void {
  const ownCalls = /^\/(home|index\.php|channels|api\/game_task)\//;
  new PerformanceObserver((list) => {
    for (const { name } of list.getEntries()) {
      const { pathname, search } = new URL(name);
      if (ownCalls.test(pathname)) parent.postMessage({ heard: pathname, args: decodeURIComponent(search.slice(1)) }, location.origin);
    }
  }).observe({ type: 'resource' });
}
