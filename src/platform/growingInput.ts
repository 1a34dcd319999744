/** A multiline input starts one line high and grows with its text. Phones do that by default. */
export const growingInput: { readonly props: object; readonly style: object } = {
  props: {},
  style: {},
};
