/*
 * Declines to rate the app, writes feedback instead and has the first attempt fail. The text must
 * be there when the form is opened again, and the menu entry must vanish once the feedback is
 * sent.
 */
import { expect, signIn, test } from './support/fixtures.ts';

test('an unhappy user sends feedback, which survives a failed attempt', async ({
  openApp,
  service,
}) => {
  const page = await openApp();
  await signIn(page);
  // Makes the device claim that it can ask for a review, before the menu with the entry is opened.
  await page.evaluate(() =>
    Object.assign(globalThis.device?.reviewPrompt ?? {}, { isAvailable: true }),
  );
  await page.getByTestId('tab-bar-button-more').click();
  const entry = page.getByTestId('more-navigation-list-item-rate-us');
  const field = page.getByTestId('rate-us-feedback').getByRole('textbox');
  const submit = page.getByTestId('rate-us-feedback-submit-button');
  const openForm = async () => {
    await entry.click();
    await page.getByTestId('rate-us-no-button').click();
  };

  await service.addFault({ kind: 'status', method: 'POST', path: '/feedback', status: 503 });
  await openForm();
  await expect(submit).toBeDisabled();
  await field.fill('More maps, please');
  await submit.click();
  await expect(page.getByText(/went wrong/)).toBeVisible();

  await openForm();
  await expect(field).toHaveValue('More maps, please');
  await submit.click();
  await expect(entry).toBeHidden();
});
