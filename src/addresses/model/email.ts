const isWord = (text: string): boolean => /^\w+$/.test(text);

/** Splits instead of matching one pattern, which would backtrack badly on a long run of letters. */
export function isValidEmail(text: string): boolean {
  const [local = '', domain = '', ...rest] = text.split('@');
  const ending = domain.slice(domain.lastIndexOf('.') + 1);
  return (
    rest.length === 0 &&
    local.split(/[+.-]/).every(isWord) &&
    domain.split(/[.-]/).every(isWord) &&
    ending !== domain &&
    ending.length >= 2 &&
    isWord(ending)
  );
}
