/*
 * Holds the texts of a few fixed articles and renders any one of them as an HTML page. The article
 * list also supplies the navigation at the foot of each page, so adding an entry there links it
 * from all the others.
 */
import { page } from './page.ts';

interface Article {
  /** Follows the locale in the URL. */
  path: string;
  /**
   * Appears in the heading and the navigation as it stands, but `page` escapes it for the document
   * title. Characters such as & or < would therefore need different spellings in the two places;
   * keep to plain text.
   */
  title: string;
  /**
   * Maps each heading to its paragraph, in display order. Both are inserted as markup without
   * escaping. A heading made up only of digits would move to the front, as JavaScript orders such
   * keys first.
   */
  sections: Record<string, string>;
}

/**
 * Exported separately as well as being the first entry in the list below.
 */
export const PRODUCT: Article = {
  path: 'rovanta/products/rovanta',
  title: 'Rovanta',
  sections: {
    'Your fleet, live':
      'See where vehicles and assets are, where they have been and when they will arrive.',
    'Orders and messages':
      'Send orders to drivers, follow their progress and stay in touch on the road.',
    'Notifications that matter': 'Hear about alarms, tyre issues and driving times as they happen.',
  },
};

/**
 * The order here is the order of the navigation links. Paths are appended unchanged, so `contact/`
 * leads to `/en_gb/contact/`, and a trailing slash is part of the address.
 */
export const ARTICLES: readonly Article[] = [
  PRODUCT,
  {
    path: 'contact/',
    title: 'Help',
    sections: {
      'Signing in': 'The demo accounts and their passwords are listed in the project’s README.',
      'Starting over':
        'Restart the demo service to restore the initial fleet, orders and messages.',
      Contact:
        'The demo has no support desk. In a production build, this link opens customer support.',
    },
  },
  {
    path: 'rovanta/legal/terms/',
    title: 'Terms and conditions',
    sections: {
      'A demonstration':
        'This service is for development and testing. Using it creates no contract.',
      'Invented data':
        'The company, its people and its vehicles are fictional, as are the roads and buildings on the map. Do not use it to navigate.',
    },
  },
  {
    path: 'rovanta/legal/privacy/',
    title: 'Privacy policy',
    sections: {
      'What is stored':
        'The demo service keeps what you enter, and a log of recent requests, in memory until it stops.',
      'Who receives it':
        'Nobody. The service runs on your own computer and contacts no other host.',
    },
  },
  {
    path: 'rovanta/legal/copyright-notices/',
    title: 'Copyright notices',
    sections: {
      'Coasts and borders': 'Natural Earth, in the public domain.',
      'Place names': 'GeoNames (geonames.org), licensed under Creative Commons Attribution 4.0.',
      'Map labels': 'Noto Sans, licensed under the SIL Open Font License 1.1.',
    },
  },
];

/**
 * `page` inserts this after its shared rules, so it wins where selectors are equally specific.
 */
const STYLE = `
  header { background: #22303c; color: #fff }
  header div, main, nav { max-width: 640px; margin: auto; padding: 16px 24px }
  h2 { margin-bottom: 0; font-size: 18px }
  p { margin-top: 4px }
  nav { display: flex; flex-wrap: wrap; gap: 8px 20px; border-top: 1px solid #dde1e5; font-size: 14px }
  a { color: #2b6cb0 }`;

/**
 * The navigation includes the article being shown.
 */
export const articlePage = ({ title, sections }: Article): string =>
  page(
    title,
    STYLE,
    `<header><div><b>Rovanta</b> demo</div></header>
     <main><h1>${title}</h1>
       ${Object.entries(sections)
         .map(([heading, text]) => `<h2>${heading}</h2><p>${text}</p>`)
         .join('')}
     </main>
     <nav>${ARTICLES.map((it) => `<a href="/en_gb/${it.path}">${it.title}</a>`).join('')}</nav>`,
  );
