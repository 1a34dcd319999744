/**
 * The browser renders these as plain SVG elements, so use standard attributes only: `transform` as a
 * string, not the library's `rotation` or `origin`. Only `Svg` takes a `style` and a `testID`.
 */
export { Circle, G, Path, type PathProps, Rect, Svg, Text } from 'react-native-svg';
