export interface PhoneNumberOptions {
  readonly showCountryPrefix?: boolean;
}

export interface PhoneNumberInput {
  readonly number: string;
  readonly countryCode?: string;
  /** The calling code without "+". */
  readonly countryPrefix?: string;
}

const inPairs = (digits: string): string =>
  `${digits.slice(0, 2)} ${digits.slice(2, 4)} ${digits.slice(4, 6)} ${digits.slice(6)}`;

const inThreePairs = (digits: string): string =>
  `${digits.slice(0, 2)} ${digits.slice(2, 4)} ${digits.slice(4)}`;

const inSwedishGroups = (digits: string): string =>
  `${digits.slice(0, 3)} ${digits.slice(3, 4)} ${digits.slice(4, 7)}  ${digits.slice(7, 9)}  ${digits.slice(9)}`;

const layouts = [
  { country: 'DK', prefix: '45', group: inPairs },
  { country: 'SE', prefix: '46', group: inSwedishGroups },
  { country: 'NO', prefix: '47', group: inPairs },
  { country: 'FO', prefix: '298', group: inThreePairs },
  { country: 'GL', prefix: '299', group: inThreePairs },
];

export const formatPhoneNumber = ({
  number,
  countryCode,
  countryPrefix,
  options,
}: PhoneNumberInput & { readonly options?: PhoneNumberOptions }): string => {
  const key = countryCode || countryPrefix;
  const layout = layouts.find(({ country, prefix }) => key === country || key === prefix);
  if (!layout) {
    return number;
  }
  const grouped = layout.group(number.replace(/\s/g, ''));
  return options?.showCountryPrefix ? `+${layout.prefix} ${grouped}` : grouped;
};

export const formatPhoneNumberFactory =
  () =>
  (input: PhoneNumberInput, options?: PhoneNumberOptions): string =>
    formatPhoneNumber({ ...input, options });
