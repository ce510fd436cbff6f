export const MASK = '***';

const secretNames =
  /authorization|authcode|cookie|token|secret|passw|passcode|pincode|verifier|assertion|(api|subscription|gateway|private|session|signing|encryption|access)key/;

const secretWords = new Set(['pin', 'pins', 'ssn', 'otp', 'cvc', 'cvv']);

/** Whether a field, header or parameter of this name holds what nobody else may learn. */
export const isSecretName = (name: string): boolean => {
  const words = name
    .replace(/([a-z\d])([A-Z])/g, '$1 $2')
    .toLowerCase()
    .split(/[^a-z\d]+/);
  return secretNames.test(words.join('')) || words.some((word) => secretWords.has(word));
};

const maskNamed = (match: string, before: string, name: string, sign: string) =>
  isSecretName(name) ? `${before}${name}${sign}${MASK}` : match;

const maskToken = (word: string) => {
  const start = word.search(/\beyJ/);
  return start >= 0 && word.includes('.', start) ? word.slice(0, start) + MASK : word;
};

/**
 * For texts that somebody else wrote, such as the message of an error: masks tokens by their look,
 * the values of an address's query, and what stands behind the name of a secret. No pattern may begin
 * anew within what it has just read: an answer of some 100 kB would freeze the app.
 */
export const maskSecretsInText = (text: string): string =>
  text
    .replace(/\b(bearer)\s+[\w.~+/=-]+/gi, `$1 ${MASK}`)
    .replace(/[\w.-]+/g, maskToken)
    .replace(/([?&][^\s=?&#"']+=)[^\s&#"']*/g, `$1${MASK}`)
    .replace(/(^|[^\w-])([\w-]+)(=)[^\s&,;"']+/g, maskNamed)
    .replace(/(^|[^\w-])([\w-]+)("\s*:\s*)("(?:[^"\\]|\\.)*"|[\d.]+)/g, maskNamed);
