/*
 * Produces a page that draws a street scene on a canvas in the browser. The server computes the
 * faces once for the position and writes them into the script as JSON, together with the starting
 * camera; from then on, dragging changes only the camera and redraws. Faces are painted in the
 * order `streetScene` returns them, without sorting by depth, so later ones cover earlier ones.
 */
import { escapeMarkup } from '../core/escapeMarkup.ts';
import { streetScene } from '../maps/streetScene.ts';
import type { Position } from '../world/geometry.ts';
import { page } from './page.ts';

/** In degrees. */
interface Camera {
  /**
   * At 0 the view faces towards negative y, at 90 towards positive x. It needs no limit, as only
   * its sine and cosine are used; dragging to the right lowers it.
   */
  heading: number;
  /**
   * Positive values look up by moving the horizon down the canvas; at 0 it lies at 60 % of the
   * height. The viewer limits it to -35 to 35.
   */
  pitch: number;
  /**
   * Measured across the longer side of the canvas and limited to 20 to 100. At 90, a canvas 1600
   * pixels wide gets a focal length of 800 pixels.
   */
  fov: number;
}

/** Projects `faces` onto the canvas, and turns `camera` as the user drags. */
const VIEWER = `
const canvas = document.querySelector('canvas');
const context = canvas.getContext('2d');
const [RADIANS, EYE, NEAR] = [Math.PI / 180, 2.4, 0.2];
const clamp = (value, low, high) => Math.max(low, Math.min(high, value));

function draw() {
  const width = (canvas.width = innerWidth * devicePixelRatio);
  const height = (canvas.height = innerHeight * devicePixelRatio);
  const focal = Math.max(width, height) / 2 / Math.tan((clamp(camera.fov, 20, 100) * RADIANS) / 2);
  const horizon = height * 0.6 + focal * Math.tan(clamp(camera.pitch, -35, 35) * RADIANS);
  const [sin, cos] = [Math.sin(camera.heading * RADIANS), Math.cos(camera.heading * RADIANS)];

  const sky = context.createLinearGradient(0, horizon - focal, 0, horizon);
  sky.addColorStop(0, '#6fa8dc');
  sky.addColorStop(1, '#e3eef5');
  context.fillStyle = sky;
  context.fillRect(0, 0, width, height);
  context.fillStyle = '#93b572';
  context.fillRect(0, horizon, width, Math.max(0, height - horizon));

  const lineTo = ([right, up, depth]) =>
    context.lineTo(width / 2 + (focal * right) / depth, horizon - (focal * up) / depth);
  for (const [color, ...corners] of faces) {
    const points = corners.map(([x, y, z]) => [x * cos + y * sin, z - EYE, x * sin - y * cos]);
    context.beginPath();
    points.forEach((a, index) => {
      const b = points[(index + 1) % points.length];
      if (a[2] >= NEAR) lineTo(a);
      // Cut off whatever is behind the camera.
      const share = (NEAR - a[2]) / (b[2] - a[2]);
      if (a[2] >= NEAR !== b[2] >= NEAR) lineTo(a.map((value, axis) => value + (b[axis] - value) * share));
    });
    context.fillStyle = color;
    context.fill();
  }
}

let last;
let frame;
canvas.onpointerdown = (event) => {
  last = event;
  canvas.setPointerCapture(event.pointerId);
};
canvas.onlostpointercapture = () => (last = undefined);
canvas.onpointermove = (event) => {
  if (last?.pointerId !== event.pointerId) return;
  const degreesPerPixel = 100 / Math.max(innerWidth, innerHeight);
  camera.heading -= (event.clientX - last.clientX) * degreesPerPixel;
  camera.pitch = clamp(camera.pitch + (event.clientY - last.clientY) * degreesPerPixel, -35, 35);
  last = event;
  cancelAnimationFrame(frame);
  frame = requestAnimationFrame(draw);
};
onresize = draw;
draw();`;

/**
 * Shortens the JSON: 3.14159 becomes 3.14, while colours and arrays pass through unchanged.
 */
const toCentimetres = (_key: string, value: unknown) =>
  typeof value === 'number' ? Math.round(value * 100) / 100 : value;

/**
 * The order in the body matters: the viewer looks up the canvas and draws as soon as it runs, so
 * the canvas, `camera` and `faces` must come before it.
 */
export const streetViewPage = (position: Position, address: string, camera: Camera): string =>
  page(
    address,
    `canvas { position: fixed; width: 100%; height: 100%; cursor: grab; touch-action: none }
     .card { top: auto; bottom: 12px; font-size: 14px; pointer-events: none }`,
    `<canvas role="img" aria-label="Street scene"></canvas>
     <div class="card">${escapeMarkup(address)}<small>Drag to look around</small></div>
     <script>
       const camera = ${JSON.stringify(camera)};
       const faces = ${JSON.stringify(streetScene(position), toCentimetres)};
       ${VIEWER}
     </script>`,
  );
