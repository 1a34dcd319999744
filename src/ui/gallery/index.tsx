import { registerRootComponent } from 'expo';
import { ThemeContext } from '@/theme/ThemeContext';
import { getThemeObjectToUse } from '@/theme/themes';
import { Gallery } from './Gallery';

const options = new URLSearchParams(window.location.search);
const theme = getThemeObjectToUse(options.get('theme') ?? '', options.has('dark'));

/** An entry of its own and no part of the app: see `scripts/gallery.mjs`. */
registerRootComponent(() => (
  <ThemeContext value={theme}>
    <Gallery section={window.location.hash.slice(1)} />
  </ThemeContext>
));
