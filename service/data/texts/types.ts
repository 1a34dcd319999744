/** What the app shows, by key, in both languages of the demo service. */
export type Texts = Readonly<Record<string, readonly [english: string, german: string]>>;
