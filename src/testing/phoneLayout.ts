// Lays out what is rendered with Yoga, as phones do. Browsers treat some styles differently, such as
// `flexGrow` in nested rows.
import { StyleSheet, type TextStyle } from 'react-native';
import type { TestInstance } from 'test-renderer';
import {
  Align,
  Display,
  Edge,
  Errata,
  FlexDirection,
  Gutter,
  Justify,
  loadYoga,
  type Node,
  Overflow,
  PositionType,
  Wrap,
} from 'yoga-layout/load';

/** A phone as wide as FlashList's mock makes every list. */
export const WINDOW = { fontScale: 1, height: 900, scale: 3, width: 400 };

/** In pixels: nobody can read or press anything smaller. */
const MIN_SIZE = 8;
/** Long text may be cut off, but not before it says something. */
const MIN_TEXT_WIDTH = 80;

const KEYWORDS: Record<string, object> = {
  alignContent: Align,
  alignItems: Align,
  alignSelf: Align,
  display: Display,
  flexDirection: FlexDirection,
  flexWrap: Wrap,
  justifyContent: Justify,
  overflow: Overflow,
  position: PositionType,
};
const GUTTERS: Record<string, Gutter> = {
  columnGap: Gutter.Column,
  gap: Gutter.All,
  rowGap: Gutter.Row,
};
const EDGES = { ...Edge, '': Edge.All, Inset: Edge.All };
const SIZES = /^(aspectRatio|flex|flexBasis|flexGrow|flexShrink|(min|max)?(height|width))$/i;

/** Yoga writes `flex-start` as `FlexStart`. */
const toYogaName = (word: string): string =>
  word.replace('nowrap', 'no-wrap').replace(/(^|-)./g, (start) => start.slice(-1).toUpperCase());

/** Ignores colours, fonts and whatever else does not affect the layout. */
function setStyle(node: Node, name: string, value: unknown) {
  const set = (property: string, ...args: unknown[]) =>
    Reflect.get(node, `set${toYogaName(property)}`).apply(node, args);
  const [, box = 'position', side = name] =
    /^(margin|padding|border)(.*?)(?:Width)?$/.exec(name) ?? [];
  const edge = Reflect.get(EDGES, toYogaName(side));
  const keywords = KEYWORDS[name];
  if (keywords) {
    const setter = name === 'position' ? 'positionType' : name;
    set(setter, Reflect.get(keywords, toYogaName(String(value))));
  } else if (GUTTERS[name] !== undefined) set('gap', GUTTERS[name], value);
  else if (edge !== undefined) set(box, edge, value);
  else if (SIZES.test(name)) set(name, value);
}

/** Includes what React Native's own components add. */
function getStyle({ parent, props, type }: TestInstance): TextStyle {
  const scrollView = parent?.type === 'RCTScrollView' ? parent.props : undefined;
  return StyleSheet.flatten([
    type === 'Modal' && { ...WINDOW, position: 'absolute' },
    type === 'RCTScrollView' && { flexGrow: 1, flexShrink: 1, overflow: 'scroll' },
    (scrollView ?? props).horizontal && { flexDirection: 'row' },
    scrollView?.contentContainerStyle,
    props.style,
  ]);
}

/** Without the parts of drawings, which have no layout. */
const getViews = ({ children, type }: TestInstance) =>
  type.startsWith('RNSVG') ? [] : children.filter((child) => typeof child !== 'string');

const getText = (node: TestInstance | string): string =>
  typeof node === 'string' ? node : node.children.map(getText).join('');

/** An estimate, for letters of average width. */
function measureText(text: TestInstance) {
  const { fontSize = 14, lineHeight = fontSize * 1.3 } = getStyle(text);
  return { height: lineHeight, width: Math.ceil(getText(text).length * fontSize * 0.55) };
}

const loading = loadYoga();

/** Lists the text that nobody could read on a phone, and the buttons and fields nobody could press. */
export async function findLayoutFaults(root: TestInstance): Promise<string[]> {
  const yoga = await loading;
  const config = yoga.Config.create();
  // As React Native does.
  config.setErrata(Errata.All);
  const faults = new Set<string>();

  function build(view: TestInstance): Node {
    const node = yoga.Node.create(config);
    for (const [name, value] of Object.entries(getStyle(view))) {
      if (value !== undefined && value !== null) setStyle(node, name, value);
    }
    if (view.type === 'Text' || view.type === 'TextInput') {
      const { height, width } = measureText(view);
      node.setMeasureFunc((available) => ({
        height,
        width: Number.isNaN(available) ? width : Math.min(width, available),
      }));
    } else {
      for (const child of getViews(view)) node.insertChild(build(child), node.getChildCount());
    }
    return node;
  }

  function check(view: TestInstance, node: Node, parentX: number, isSideways: boolean) {
    const { display, opacity } = getStyle(view);
    if (display === 'none' || opacity === 0) return;
    const { height, left, width } = node.getComputedLayout();
    const x = parentX + left;
    const text = getText(view);
    const isText = view.type === 'Text';
    if (isText ? text.trim() : view.props.onClick || view.type === 'TextInput') {
      const name = `${view.props.testID ?? view.type} "${text}"`;
      // Half, because the measured width is an estimate.
      const minWidth = isText ? Math.min(measureText(view).width / 2, MIN_TEXT_WIDTH) : MIN_SIZE;
      if (width < minWidth || height < MIN_SIZE) {
        faults.add(`${name} is squeezed to ${width} x ${height} px`);
      } else if (!isSideways && (x < 0 || x + width > WINDOW.width)) {
        faults.add(`${name} extends beyond the edge of the screen`);
      }
    }
    if (isText) return;
    getViews(view).forEach((child, index) => {
      check(child, node.getChild(index), x, isSideways || view.props.horizontal);
    });
  }

  const node = build(root);
  node.calculateLayout(WINDOW.width, WINDOW.height);
  check(root, node, 0, false);
  node.freeRecursive();
  config.free();
  return [...faults];
}
