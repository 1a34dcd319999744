import { createRequire } from 'node:module';
import { join } from 'node:path';
import { renderAsync } from '@resvg/resvg-js';

/** Resolves installed packages from any working directory inside the project. */
export const installed = createRequire(join(process.cwd(), 'service'));

/** Renders SVG content, given without the root element, to a PNG. */
export async function render(width: number, height: number, drawing: string): Promise<Buffer> {
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}">${drawing}</svg>`;
  const font = installed.resolve('@expo-google-fonts/noto-sans/500Medium/NotoSans_500Medium.ttf');
  const image = await renderAsync(svg, {
    font: { loadSystemFonts: false, fontFiles: [font], defaultFontFamily: 'Noto Sans' },
  });
  return image.asPng();
}
