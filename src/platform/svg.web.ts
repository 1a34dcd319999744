import { unstable_createElement as createElement } from 'react-native-web';

/** Accepts React Native's `style` and `testID`. */
export const Svg = (props: object) => createElement('svg', props);

// React DOM renders these by itself, and the library would add 15 KB to the download.
export const Circle = 'circle';
export const G = 'g';
export const Path = 'path';
export const Rect = 'rect';
export const Text = 'text';
