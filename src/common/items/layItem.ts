/*
 * Fills a container with one cell per item, reusing the cells of earlier calls and copying the
 * template only when there are too few.
 */
import type { Component } from '#engine/Component';
import type { Node } from '#engine/Node';
import { ResManager } from '../res/ResManager';

/** Shows each item in a copy of the container's first child, which itself stays hidden. */
export function layItem(container: Node, items: readonly object[], clickable = false): void {
  // `cells` holds only the copies that existed before this call; those added below don't join it.
  const [template, ...cells] = container.children;
  if (!template) return;
  template.active = false;
  items.forEach((item, i) => {
    let cell = cells[i];
    if (!cell) {
      cell = ResManager.instance().instantiateNode(template);
      container.addChild(cell);
    }
    cell.active = true;
    (cell.getComponent('CommProp') as ItemView | null)?.setData(item, clickable);
  });
  // With three old cells and one item, the last two are hidden, ready for a longer list.
  for (const cell of cells.slice(items.length)) cell.active = false;
}

type ItemView = Component & { setData(item: object, clickable: boolean): void };
