/*
 * Builds an SVG picture whose paint, sun and number follow from the image id, and hands it to
 * render, so the same id gives the same drawing.
 */
import { render } from './render.ts';

const PAINTS = ['#d8a21b', '#2b6cb0', '#b83232', '#2f855a'];

/** Renders a placeholder photo of a lorry by the sea. */
export function drawVehicle(imageId: number): Promise<Buffer> {
  // The remainder keeps the index within PAINTS for ids from 0 up. Id 5 takes the second colour,
  // as 5 % 4 is 1, puts the sun at 40 + 5 * 35 = 215 and shows NK 105.
  const paint = PAINTS[imageId % PAINTS.length];
  const wheel = (x: number) =>
    `<circle cx="${x}" cy="172" r="17" fill="#222"/><circle cx="${x}" cy="172" r="7" fill="#aaa"/>`;
  return render(
    240,
    240,
    `<defs><linearGradient id="sky" x2="0" y2="1">
      <stop stop-color="#8ec5e8"/><stop offset="1" stop-color="#f6e7cf"/>
    </linearGradient></defs>
    <rect width="240" height="240" fill="url(#sky)"/>
    <circle cx="${40 + imageId * 35}" cy="45" r="14" fill="#fff3c4"/>
    <rect y="118" width="240" height="40" fill="#4f8fb0"/>
    <rect y="150" width="240" height="90" fill="#6b7280"/>
    <path d="M0 205h50M95 205h50M190 205h50" stroke="#f3f4f6" stroke-width="5"/>
    <rect x="22" y="82" width="132" height="82" rx="4" fill="${paint}"/>
    <path d="M160 104h34l20 28v32h-54z" fill="${paint}"/>
    <path d="M172 112h18l14 20h-32z" fill="#dbeafe"/>
    <text x="88" y="130" font-size="22" fill="#fff" text-anchor="middle">NK ${100 + imageId}</text>
    ${wheel(52)}${wheel(90)}${wheel(188)}`,
  );
}
