import { prefabsOf } from '../prefab';
import * as basics from './basics';
import * as buttons from './buttons';
import * as controls from './controls';
import * as display from './display';
import { Barter } from './forms/barter';
import { Boxes } from './forms/boxes';
import { Draws } from './forms/draws';
import { Code } from './forms/fields';
import { Ladder } from './forms/ladder';
import { Lines } from './forms/lines';
import { Marquee } from './forms/marquee';
import { Packs } from './forms/packs';
import { Buy, Pay, PriceWords } from './forms/payment';
import { Prizes } from './forms/prizes';
import { Ranks } from './forms/ranks';
import { Claims, Rows } from './forms/rows';
import { Slots } from './forms/slots';
import { Lights, Reel } from './forms/spins';
import { Items } from './forms/strip';
import { Pages } from './forms/tabs';
import { TopPanel } from './forms/topPanel';
import { Frame } from './frames';
import * as items from './items';
import * as numbers from './numbers';
import * as pages from './pages';
import { Wheel } from './wheel';
import { Page, Title, Window } from './window';

/**
 * Writes a prefab: `prefab(Script, ({ Window, Button }) => <Window …>…</Window>)`. The root node gets the script as a component; `null`
 * stands for none. `bind` names a member of the script, and `click` and similar props name one of its methods. The compiler checks both.
 */
export const prefab = prefabsOf({
  ...basics,
  ...buttons,
  ...controls,
  ...display,
  ...items,
  ...numbers,
  ...pages,
  Barter,
  Boxes,
  Buy,
  Claims,
  Code,
  Draws,
  Frame,
  Items,
  Ladder,
  Lights,
  Lines,
  Marquee,
  Packs,
  Page,
  Pages,
  Pay,
  PriceWords,
  Prizes,
  Ranks,
  Reel,
  Rows,
  Slots,
  Title,
  TopPanel,
  Wheel,
  Window,
});
