/** Encodes a form body. Spaces become %20, never "+". */
export const convertToFormUrlEncoded = (fields: Readonly<Record<string, string>> = {}): string =>
  Object.entries(fields)
    .map(([name, value]) => `${encodeURIComponent(name)}=${encodeURIComponent(value)}`)
    .join('&');

export function convertToFormData(fields: Readonly<Record<string, string>>): FormData {
  const form = new FormData();
  for (const [name, value] of Object.entries(fields)) form.append(name, value);
  return form;
}
