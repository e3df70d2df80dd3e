import type { PagePath } from '#cache/names';
import { Pages as PagesScript, type PageTab } from '#common/forms/Pages';
import { ToggleGroup } from '#engine/controls/ToggleGroup';
import { wearing } from '../../prefab';
import { part } from '../../Spec';
import { type Base, type Handler, handlers, type TextName, tag } from '../../tag';
import { formsOf, parts } from './form';

const { form } = formsOf(parts);

/** How far red dots reach above the upper edge of a side tab. */
const rim = 12;

export interface PagesProps extends Base {
  /** The tabs with their pages. Code can set others. */
  tabs?: readonly (PageTab & { text: TextName; page?: PagePath })[];
  /** Whether the tabs are at the left side. There they can scroll, so there may be any number of them. */
  side?: boolean;
  tabWidth?: number;
  /** The height of side tabs. */
  tabHeight?: number;
  /** Space above and below the side tabs that is kept free for something else. */
  tabHead?: number;
  tabFoot?: number;
  /** The window's method that is called when a tab was chosen. It gets the tab's record. */
  change?: Handler;
  /** If false, the pages bring their own panels. */
  panel?: boolean;
  /** Whether players can change the page while a page's animated story is still running. */
  free?: boolean;
}

/** If the window is shown in another theme than its own, so are its pages. */
const alike = (tab: PageTab): PageTab => (wearing.theme && tab.page ? { ...tab, page: `${tab.page}@${wearing.theme}` } : tab);

/** Tabs at the edge of a panel, and a page for each. The size and the place are those of the panel. */
export const Pages = tag(PagesScript, (props: PagesProps) => {
  const {
    tabs,
    side,
    change,
    tabWidth = side ? 190 : 158,
    tabHeight = 68,
    tabHead = 0,
    tabFoot = 0,
    panel = true,
    free = false,
    width = 752,
    height = 482,
    ...base
  } = props;
  // Whatever is below the tabs begins where they end.
  const foot = tabFoot || -rim;
  return form(
    { ...base, width, height },
    PagesScript,
    { tabs: tabs?.map(alike), change: handlers(change), isFree: free },
    ({ Node, Frame, Row, Tab, Scroll, SideTab, RedPoint, Picture, Text }) => (
      <Node>
        {side ? (
          <Scroll
            bind="column"
            fit
            padding={rim}
            x={-(width + tabWidth) / 2 - 8}
            y={(foot - tabHead + rim) / 2}
            width={tabWidth}
            height={height - foot - tabHead + rim}
            parts={[part(ToggleGroup)]}
          >
            <SideTab bindNode="tab" text="" x={tabWidth / 2} width={tabWidth} height={tabHeight} active={false}>
              <RedPoint ids={[]} x={tabWidth / 2 - 14} y={tabHeight / 2 - 12} />
              {/* High enough that it doesn't cover a text as wide as the tab. */}
              <Picture
                name="clock"
                src="res/ui/page/clock"
                scale={0.72}
                x={15 - tabWidth / 2}
                y={tabHeight / 2 - 9}
                depth={2}
                active={false}
              />
              <Text
                name="new"
                text="game_928"
                size={22}
                outline={0x7a0a10}
                fade={0xffd23e}
                angle={8}
                width={76}
                height={30}
                x={28 - tabWidth / 2}
                y={tabHeight / 2 - 7}
                depth={2}
                active={false}
              />
              <Picture name="item" src="res/img/item/item_0" scale={0.46} x={30 - tabWidth / 2} depth={2} active={false} />
              <Picture name="lock" src="res/ui/page/lock" scale={0.66} x={tabWidth / 2 - 18} depth={2} active={false} />
            </SideTab>
          </Scroll>
        ) : (
          <Row anchor={[0, 0.5]} x={12 - width / 2} y={height / 2 + 25} height={54} gap={8} parts={[part(ToggleGroup)]}>
            <Tab bindNode="tab" text="" width={tabWidth} height={54} active={false}>
              <Picture name="lock" src="res/ui/page/lock" scale={0.54} x={tabWidth / 2 - 8} y={16} depth={2} active={false} />
            </Tab>
          </Row>
        )}
        {panel && <Frame look="panel" width={width} height={height} />}
        <Node bindNode="place" />
      </Node>
    ),
  );
});
