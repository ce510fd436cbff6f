/** Parted by one kind of mark; another kind can only be the decimal sign. */
const WITH_THOUSANDS = /^([1-9]\d{0,2}([ .,'])\d{3}(?:\2\d{3})*)(?:(?!\2)[.,](\d+))?$/;
const WITHOUT_THOUSANDS = /^\d*(?:[.,]\d*)?$/;
/** Thousands in one language, and a digit too many in another. */
const WITH_ONE_MARK = /^[1-9]\d{0,2}([.,])\d{3}$/;

const readDecimals = (number: string) => Number(number.replace(',', '.'));

/**
 * An amount as customers of all languages type, dictate or paste it: "1.234,50", "1 234.5 kr.", "12:50".
 * A lone mark before three digits parts thousands, unless the language has it as its decimal sign. Nothing
 * where several amounts could be meant, as with "12 kr. 50" or where the mark is the keyboard's decimal
 * sign only, or where the text doesn't begin with a number.
 */
export const readTypedAmount = (
  text: string,
  decimalSeparator?: string,
  keyboardSeparator = decimalSeparator,
): number | undefined => {
  const evenText = text
    .trim()
    .replace(/\s/g, ' ')
    .replace(/’/g, "'")
    .replace(/:(?=\d\d(?!\d))/, ',');
  const number = /^.*\d/.exec(evenText)?.[0] ?? '';
  const loneMark = WITH_ONE_MARK.exec(number)?.[1];
  if (loneMark && loneMark === decimalSeparator) {
    return readDecimals(number);
  }
  if (loneMark && loneMark === keyboardSeparator) {
    return undefined;
  }
  const plainNumber = number.replace(
    WITH_THOUSANDS,
    (_, whole: string, _mark: string, decimals = '') => `${whole.replace(/\D/g, '')}.${decimals}`,
  );
  return plainNumber && WITHOUT_THOUSANDS.test(plainNumber) ? readDecimals(plainNumber) : undefined;
};
