/*
 * Crosses stems with patterns into one long list of street names per group of countries, once at
 * load, and picks from the matching list by index. Countries without a list get English names.
 */
import { cycle } from '../core/random.ts';

const PEOPLE =
  `Mozart Kepler Newton Darwin Curie Goethe Verdi Chopin Edison Pasteur Volta Dante Rubens
  Haydn Nobel Brahms Pascal Faraday Vivaldi Hansen Bach Tesla Monet Ibsen Grieg Franklin Euler`.split(
    /\s+/,
  );
const GERMAN =
  `Ahorn Amsel Berg Buchen Burg Eichen Erlen Feld Finken Garten Hafer Heide Holsten Kirch
  Kloster Lerchen Markt Moor Park Post Rosen Sand Schiller Tannen Ulmen Wald Weiden Wiesen`.split(
    /\s+/,
  );
const ENGLISH = `Ash Bridge Castle Cedar Chapel Church Elm Garden Hill King Maple Market Meadow Mill
  Oak Orchard Park Queen Spring Station Union Willow`.split(/\s+/);

/**
 * The pattern is the outer loop, so all 27 names in "*vej" come before the first in "*gade".
 * Reordering stems or patterns therefore renames streets.
 */
const names = (stems: readonly string[], ...patterns: string[]): string[] =>
  patterns.flatMap((pattern) => stems.map((stem) => pattern.replace('*', stem)));

const BY_COUNTRY: readonly (readonly [countries: string, names: readonly string[]])[] = [
  [
    'DE AT CH',
    [
      ...names(GERMAN, '*straße', '*weg', '*kamp', '*stieg', '*ring'),
      ...names(PEOPLE, '*straße', '*allee'),
    ],
  ],
  ['DK NO', names(PEOPLE, '*vej', '*gade', '* Allé')],
  ['NL BE', names(PEOPLE, '*straat', '*laan', '*weg')],
  ['FR LU', names(PEOPLE, 'Rue *', 'Avenue *', 'Allée *')],
  ['ES MX AR CO CL PE', names(PEOPLE, 'Calle *', 'Avenida *', 'Paseo *')],
  ['IT', names(PEOPLE, 'Via *', 'Viale *', 'Corso *')],
];
const ELSEWHERE = names([...ENGLISH, ...PEOPLE], '* Street', '* Road', '* Lane', '* Avenue');

/**
 * The country is matched as a substring of the row's codes, so the spaces between them keep
 * neighbouring codes from forming a false match.
 */
export const streetName = (country: string, index: number): string =>
  cycle(BY_COUNTRY.find(([countries]) => countries.includes(country))?.[1] ?? ELSEWHERE, index);
