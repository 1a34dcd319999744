import { countFittingButtons } from './countFittingButtons';

test.each([
  { widths: [], expected: 0 },
  { widths: [900], expected: 1 },
  { widths: [100, 120, 90], expected: 3 },
  { widths: [150, 150, 150], expected: 1 },
  { widths: [120, 120, 120], expected: 2 },
  { widths: [300, 30], expected: 1 },
  // A wide last button must not push the overflow button off screen.
  { widths: [50, 50, 300], expected: 0 },
])('a 360 px bar fits the last $expected of $widths', ({ widths, expected }) => {
  expect(countFittingButtons(widths, 360)).toBe(expected);
});
