/** Decodes a JWT's claims without verifying the signature, which is left to the server. */
export function decodeClaims(token: string): Readonly<Record<string, unknown>> {
  const payload = token.split('.')[1]?.replace(/-/g, '+').replace(/_/g, '/');
  if (!payload) throw new Error('Not a JSON web token');
  const bytes = Array.from(atob(payload), (char) =>
    char.charCodeAt(0).toString(16).padStart(2, '0'),
  );
  return JSON.parse(decodeURIComponent(bytes.map((byte) => `%${byte}`).join('')));
}
