/*
 * Checks a vehicle's details: switching outputs and the motion alert, and showing tyre data.
 * `openDetails` brings either test to a vehicle, also from the details of another one. Faults
 * added to the service make chosen requests fail, and the tests then compare what the page shows
 * with what it showed or stored before.
 */
import type { Page } from '@playwright/test';
import type { DemoService } from './support/demoService.ts';
import { expect, openModule, signIn, test } from './support/fixtures.ts';

async function openDetails(page: Page, service: DemoService, objectId: string) {
  const { name, number } = await service.getRecord('objects', objectId);
  const back = page.getByTestId('image-header-back-icon').filter({ visible: true });
  // `isVisible` answers at once without waiting. On a details screen the back icon leads to the
  // list, and from anywhere else the module is opened.
  await ((await back.isVisible()) ? back.click() : openModule(page, 'objects'));
  await page.getByTestId('searchBar-input').fill(`${number} ${name}`);
  const rows = page.getByTestId('objects-list-item');
  // Waits until the search has narrowed the list to this one vehicle, since the click needs a
  // single match.
  await expect(rows).toHaveText([new RegExp(String(name))]);
  await rows.click();
}

test('switches outputs and the motion alert, and takes back a command that fails', async ({
  openApp,
  service,
}) => {
  const page = await openApp();
  await signIn(page);
  await openDetails(page, service, '1001');
  const getOutput = async (id: string) => (await service.getRecord('objectOutputs', id)).state;

  await expect(page.getByRole('switch', { name: 'Wegfahrsperre' })).toBeDisabled();
  const beacon = page.getByRole('switch', { name: 'Rundumleuchte' });
  await beacon.click();
  // The switch may change before the service has answered, so the stored state is polled as well.
  await expect.poll(() => getOutput('1001-0')).toBe('ON');

  const fault = { path: '/api/objects/*', method: 'POST', kind: 'status', status: 403 };
  await service.addFault(fault);
  const heater = page.getByRole('switch', { name: 'Standheizung' });
  await heater.click();
  await expect(page.getByText('Something went wrong')).toBeVisible();
  // Only the refused switch goes back. The beacon, switched successfully before, has to stay on.
  await expect(heater).not.toBeChecked();
  await expect(beacon).toBeChecked();

  await openDetails(page, service, '1007');
  const motionAlert = page.getByRole('switch', { name: 'Motion alert' });
  await motionAlert.click();
  await expect(page.getByTestId('object-status-card')).toContainText('Motion alertOn');
  // Added again, because the click before had to succeed and the next one has to fail.
  await service.addFault(fault);
  await motionAlert.click();
  await expect(motionAlert).toBeChecked();
  // The refused click tried to turn the alert off, so both the switch and the stored record must
  // still say on.
  expect((await service.getRecord('motionDetection', '1007')).enabled).toBe(true);
});

test('shows the tyres of a truck and its trailer, and keeps a selected tyre to its vehicle', async ({
  openApp,
  service,
}) => {
  const page = await openApp();
  await page.setViewportSize({ width: 320, height: 640 });
  await signIn(page);
  await openDetails(page, service, '1016');

  // The fault must be in place before the tab is opened, so that the first load fails and the
  // retry can be tried.
  await service.addFault({ path: '/api/chassis/1016', kind: 'status', status: 403 });
  await page.getByTestId('styled-icon-tab-tpms').click();
  await expect(page.getByTestId('load-failure')).toBeVisible();
  await page.getByTestId('button-try-again').click();

  const cards = page.getByTestId('tpms-card');
  const overlay = page.getByTestId('tpms-overlay');
  await expect(cards).toHaveCount(2);
  // The first card is the truck's and the last the trailer's. An outer tyre must fit on a screen
  // 320 pixels wide, and the ratio of 0.99 forgives fractions of a pixel.
  const outerTire = cards.first().getByTestId('tire-R1').first();
  await outerTire.scrollIntoViewIfNeeded();
  await expect(outerTire).toBeInViewport({ ratio: 0.99 });
  const missing = cards.last().getByRole('button', { name: 'sensor missing' });
  // Puts the tyre at the lower edge of the scroll area. Selecting it must still leave it in view
  // once the overlay has opened.
  await missing.evaluate((button) => button.scrollIntoView({ block: 'end' }));
  await missing.click();
  await expect(overlay).toContainText('No sensor data');
  await expect(missing).toBeInViewport({ ratio: 0.99 });
  await cards.first().getByRole('button', { name: 'Axle 3, L2' }).click();
  // The text identifies the tyre: vehicle 1016, axle 3, position L2.
  await expect(overlay).toContainText('S1016-3L2');
  await expect(overlay).toContainText('Temperature—');

  await openDetails(page, service, '1027');
  // Waiting for a tyre of the second vehicle makes sure that its data is shown before the overlay
  // is found to be absent.
  await expect(page.getByRole('button', { name: 'pressure too high' })).toBeEnabled();
  await expect(overlay).toHaveCount(0);
  await openDetails(page, service, '1016');
  // The overlay is there again without a new selection, so each vehicle's choice outlasts a visit
  // to the other.
  await overlay.getByTestId('close-button').click();
  await expect(overlay).toHaveCount(0);
});
