import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { DriversIcon } from '@/ui/icons/DriversIcon';
import { getTabIcon } from './getTabIcon';
import { StyledIconTab } from './StyledIconTab';
import { StyledTabs } from './StyledTabs';
import { StyledTextTab } from './StyledTextTab';

jest.useFakeTimers();

const DriversTabIcon = getTabIcon(DriversIcon);

function Parent() {
  const [page, setPage] = useState('first');
  return (
    <StyledTabs onChange={setPage} selectedTabId={page}>
      <StyledTextTab tabId="first" text="First" />
      {false}
      <StyledTextTab tabId="empty" text="" />
      <StyledIconTab tabId="no-icon" text="No icon" />
      <StyledTextTab tabId="second" text="Second" />
    </StyledTabs>
  );
}

test('selects a tab on the frame after the press', async () => {
  await render(<Parent />);
  const [first, second, ...others] = screen.getAllByRole('tab');
  expect(others).toEqual([]);
  await fireEvent.press(screen.getByText('Second'));
  expect(first).toBeSelected();
  await act(async () => jest.advanceTimersByTime(20));
  expect(second).toBeSelected();
  expect(first).not.toBeSelected();
});

test('an icon-only tab has an accessible name', async () => {
  await render(
    <StyledTabs>
      <StyledIconTab accessibilityLabel="Driver" icon={<DriversTabIcon />} tabId="driver" />
    </StyledTabs>,
  );
  expect(screen.getByRole('tab', { name: 'Driver' })).toBeOnTheScreen();
});
