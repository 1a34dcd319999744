/*
 * Renders the component over several shapes of user data and compares the texts in order:
 * initials, name, account.
 */
import { render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { legacy_createStore } from 'redux';
import { InitialsConnected } from './InitialsConnected';

// In the third row the number 5 is skipped as a name, and the object in `sub` yields no account.
test.each([
  [['AB', 'Anna Berg', 'demo - anna'], { preferred_username: 'Anna Berg', sub: 'anna@demo' }],
  [['a', 'a@firm.com', 'acct - a@firm.com'], { preferred_username: '', sub: 'a@firm.com@acct' }],
  [['A', 'Anna'], { preferred_username: 5, preferredUsername: 'Anna', sub: {} }],
  [[], {}],
])('shows %j for the signed-in user', async (expected, me) => {
  await render(
    <Provider store={legacy_createStore(() => ({ me: { data: me } }))}>
      <InitialsConnected />
    </Provider>,
  );
  // Hidden elements are included so that the initials count even when hidden from accessibility.
  const texts = screen.queryAllByText(/./, { includeHiddenElements: true });
  expect(texts.map(({ props }) => props.children)).toEqual(expected);
});
