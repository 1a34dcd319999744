import { escapeMarkup } from '../core/escapeMarkup.ts';

/** An HTML document. The title is escaped; `style` and `body` are not. */
export const page = (title: string, style: string, body: string): string => `<!doctype html>
<html lang="en">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<link rel="icon" href="data:,">
<title>${escapeMarkup(title)}</title>
<style>
  body { margin: 0; font: 16px/1.5 system-ui, sans-serif; color: #262c33 }
  .card { position: fixed; top: 12px; left: 12px; max-width: min(360px, 100vw - 56px); padding: 10px 16px;
    border-radius: 10px; background: #fff; box-shadow: 0 1px 6px #0004; overflow-wrap: anywhere }
  .card small { display: block; color: #666e76 }
  ${style}
</style>
${body}
</html>`;
