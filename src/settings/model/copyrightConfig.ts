import licences from './licences.json';

export interface PackageLicence {
  /** The name and the version tell packages of the same name apart. */
  readonly id: string;
  /** The licence's short name. */
  readonly licenceName: string;
  readonly license: string;
  readonly packageName: string;
  readonly version: string;
}

/** The open-source packages in the app. The texts have most of their paragraphs in common. */
export const copyrightConfig: readonly PackageLicence[] = licences.packages.map(
  ({ license, name, paragraphs, version }) => ({
    id: `${name} ${version}`,
    licenceName: license,
    license: paragraphs.map((index) => licences.paragraphs[index]).join('\n\n'),
    packageName: name,
    version,
  }),
);
