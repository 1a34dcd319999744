import { getInitials, getInitialsColor } from './initials';

test.each([
  { name: 'Anna Maria Berg', initials: 'AB', color: 'Red' },
  { name: 'émile', initials: 'é', color: 'Blue' },
  { name: '🚗 quentin  ubald ', initials: 'qu', color: 'Red' },
  { name: 'u\u0308zgür', initials: 'ü', color: 'Aquamarine' },
  { name: 'ßen', initials: 'ß', color: 'Blue' },
  { name: '🚗', initials: '', color: 'Blue' },
])('$name is $initials in $color', ({ name, initials, color }) => {
  expect(getInitials(name)).toBe(initials);
  expect(getInitialsColor(initials)).toBe(color);
});
