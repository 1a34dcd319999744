/*
 * Walks from an order to the map of its vehicle and judges the map by what is in view: the
 * vehicle's marker, the destination's marker and the card. The service moves the vehicle while the
 * map is open; buttons, wheel and window size then change the view. The last steps go back to the
 * order list and check that typing still reaches the search field.
 */
import { expect, openModule, pickBySearch, signIn, test } from './support/fixtures.ts';

test("an order leads to its vehicle's position map, which can be fitted again and enlarged", async ({
  openApp,
  service,
}) => {
  const page = await openApp();
  await service.setTraffic({ moving: false });
  const { number, objectId } = await service.getRecord('orders', 'o3');
  // Vehicle and destination start 0.01 degrees of latitude apart, roughly 1.1 km, so both fit in
  // one view.
  await service.changeRecord('objects', String(objectId), {
    destination: 'Husum',
    destinationPosition: { latitude: 54.48, longitude: 9.05 },
    eta: new Date().toISOString(),
    name: '<b>Quartz</b>',
    position: { latitude: 54.47, longitude: 9.05 },
  });
  await signIn(page);
  await openModule(page, 'orders');
  await pickBySearch(page, 'order-list-item', String(number));
  await page.getByTestId('show-map-vehicle-position').click();

  const map = page.getByTestId('object-position-map');
  const marker = map.locator(`#object-marker-${objectId}-selected`);
  // The tags must be readable as text: had the name been inserted as HTML, they would be missing
  // from the marker's text.
  await expect(marker).toContainText('<b>Quartz</b>');
  await expect(marker).toBeInViewport();

  // The vehicle jumps to the other side of the globe. The map must not follow by itself, so the
  // destination stays in view until the button fits both again.
  await service.changeRecord('objects', String(objectId), {
    position: { latitude: -17, longitude: 179.9 },
  });
  await expect(marker).not.toBeInViewport();
  await expect(map.getByTestId('object-marker-destination')).toBeInViewport();
  const getShown = (testId: string) => page.getByTestId(testId).filter({ visible: true });
  await getShown('detail-map-control-button-zoom-to-fit').click();
  await expect(marker).toBeInViewport();

  // The wheel zooms the map, unless the page does not fit the screen: then it scrolls the page.
  await map.hover({ position: { x: 20, y: 20 } });
  // A negative delta zooms in. With the pointer near a corner, the marker is pushed out of view.
  await page.mouse.wheel(0, -2000);
  await expect(marker).not.toBeInViewport();
  // Leaflet ignores a new view while it animates a zoom.
  await expect(map.locator('.leaflet-zoom-anim')).toHaveCount(0);
  await getShown('detail-map-control-button-zoom-to-fit').click();
  await expect(marker).toBeInViewport();
  const card = page.getByTestId('object-position-card');
  // At a height of 400 the card is cut off. The ratio of 1 demands the whole card, so the second
  // check passes only once the wheel has scrolled the page.
  await page.setViewportSize({ width: 390, height: 400 });
  await expect(card).not.toBeInViewport({ ratio: 1 });
  await map.hover();
  await page.mouse.wheel(0, 400);
  await expect(card).toBeInViewport({ ratio: 1 });

  await getShown('detail-map-control-button-toggle-details').click();
  await expect(card).toBeHidden();
  await expect(marker).toBeInViewport();

  // Not every browser reports the blur of an element that it removes.
  await page.evaluate(() => addEventListener('blur', (event) => event.stopPropagation(), true));
  await map.click({ position: { x: 20, y: 20 } });
  await page.goBack();
  await page.goBack();
  await getShown('searchBar-input').fill('');
  // Types into whatever has the focus. Leaflet listens for keys on the document from the map's
  // focus to its blur and takes both 6 and - as zooming out, so a listener left behind would
  // swallow them.
  await page.keyboard.type('6-8');
  await expect(getShown('searchBar-input')).toHaveValue('6-8');
});
