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

const maskNamed = (match: string, name: string, sign: string) =>
  isSecretName(name) ? `${name}${sign}${MASK}` : match;

/**
 * For texts that somebody else wrote, such as the message of an error: masks tokens by their look,
 * the values of an address's query, and what stands behind the name of a secret.
 */
export const maskSecretsInText = (text: string): string =>
  text
    .replace(/\b(bearer)\s+[\w.~+/=-]+/gi, `$1 ${MASK}`)
    .replace(/\beyJ[\w-]+\.[\w.-]+/g, MASK)
    .replace(/([?&][^\s=&#"']+=)[^\s&#"']*/g, `$1${MASK}`)
    .replace(/\b([\w-]+)(=)[^\s&,;"']+/g, maskNamed)
    .replace(/\b([\w-]+)("\s*:\s*)("(?:[^"\\]|\\.)*"|[\d.]+)/g, maskNamed);
