/**
 * Replaces the list library's measuring in the browser; see `metro.config.js`. The library measures
 * from the top edge even if a list is inverted, and then renders and reports the wrong rows.
 */
import { measureFirstChildLayout as measure } from '@shopify/flash-list/dist/recyclerview/utils/measureLayout.web';

export {
  areDimensionsNotEqual,
  measureItemLayout,
  measureParentSize,
} from '@shopify/flash-list/dist/recyclerview/utils/measureLayout.web';

export function measureFirstChildLayout(child: Element, list: Element) {
  const layout = measure(child, list);
  const isInverted = new DOMMatrix(getComputedStyle(list).transform).d < 0;
  if (!isInverted) return layout;
  const [inner, outer] = [child.getBoundingClientRect(), list.getBoundingClientRect()];
  const scrolled = layout.y - (inner.top - outer.top);
  return { ...layout, y: outer.bottom - inner.bottom + scrolled };
}
