import licences from './licences.json';

export interface PackageLicence {
  /** Name and version, since a package may be installed in several versions. */
  readonly id: string;
  /** The licence's short name. */
  readonly licenceName: string;
  readonly license: string;
  readonly packageName: string;
  readonly version: string;
}

/** The app's open-source packages. Licence texts are stored as shared paragraphs to save space. */
export const copyrightConfig: readonly PackageLicence[] = licences.packages.map(
  ({ license, name, paragraphs, version }) => ({
    id: `${name} ${version}`,
    licenceName: license,
    license: paragraphs.map((index) => licences.paragraphs[index]).join('\n\n'),
    packageName: name,
    version,
  }),
);
