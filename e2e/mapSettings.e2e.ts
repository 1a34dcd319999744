import { expect, openModule, signIn, test } from './support/fixtures.ts';

test('switching clustering off needs a confirmation, and the choices are saved', async ({
  openApp,
}) => {
  const page = await openApp();
  await signIn(page);
  const openMapSettings = async () => {
    await openModule(page, 'settings');
    await page.getByRole('button', { name: 'Map', exact: true }).last().click();
  };
  const clustering = page.getByTestId('switch-toggle-map-options-clustering');
  const red = page.getByRole('radio', { name: 'Red', exact: true });

  await openMapSettings();
  await expect(page.getByRole('radio', { name: /Google|Apple/ })).toHaveCount(0);
  await clustering.click();
  await page.getByTestId('button-cancel').click();
  await expect(clustering).toBeChecked();
  await clustering.click();
  await page.getByTestId('button-deactivate').click();
  await expect(clustering).not.toBeChecked();
  await red.click();

  await page.goto(new URL('/objects', page.url()).href);
  await openMapSettings();
  await expect(red).toBeChecked();
  await expect(clustering).not.toBeChecked();
  await clustering.click();
  await expect(clustering).toBeChecked();
});
