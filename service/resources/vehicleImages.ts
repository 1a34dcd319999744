/*
 * Lists three vehicle images as metadata; the picture itself is drawn on request from the numeric
 * image ID.
 */
import { iso } from '../core/clock.ts';
import { defineResource, found } from '../core/resource.ts';
import { drawVehicle } from '../maps/drawVehicle.ts';

const VIEW = ['viewObject'];

/** Uploaded vehicle photos. Requesting a single record returns the image data. */
export const vehicleImages = defineResource({
  name: 'vehicleImages',
  key: 'imageId',
  permissions: VIEW,
  // IDs stay numeric strings because the route below passes them through Number to the drawing
  // code.
  records: ({ now }) =>
    ['1', '2', '4'].map((imageId) => ({
      imageId,
      fileName: `fahrzeug-${imageId}.png`,
      mimeType: 'image/png',
      isUploaded: true,
      createTime: iso(now),
      modifyTime: iso(now),
    })),
  routes: {
    'GET /:id': { permissions: VIEW, handle: (call) => drawVehicle(Number(found(call).imageId)) },
  },
});
