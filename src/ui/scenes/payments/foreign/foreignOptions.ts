import type {
  ForeignTransferOption,
  ValidateForeignTransferResponse,
} from '~/api/types/foreignTransfers';
import type { SelectOption } from '~/content/dataContext/MandatoryFieldConfig';
import { getLabelMapping, type LabelMapping } from '~/content/labels/getLabelMapping';

/** What the bank offers, with the texts that its content has for it. */
export const apiLabelMapping = <Value extends string>(
  options: readonly ForeignTransferOption<Value>[],
  labels: readonly LabelMapping[],
  getNote?: (option: ForeignTransferOption<Value>) => string | undefined,
): SelectOption<Value>[] =>
  options.map((option) => ({
    value: option.value,
    label: getLabelMapping(labels, option.value),
    ...(getNote && { note: getNote(option) }),
  }));

/** What a payment to come has can't be changed, and is shown also if the bank no longer offers it. */
export const withPresentOption = <Value extends string>(
  options: readonly ForeignTransferOption<Value>[],
  present: Value | undefined,
): readonly ForeignTransferOption<Value>[] =>
  present === undefined || options.some(({ value }) => value === present)
    ? options
    : [...options, { value: present }];

export const findLabel = (options: readonly SelectOption[], chosen: string | undefined) =>
  options.find(({ value }) => value === chosen)?.label;

/** The countries to which the bank sends money. */
export const getAvailableCountries = (
  { options: { blacklistedCountries } }: ValidateForeignTransferResponse,
  countries: readonly SelectOption<string>[],
) =>
  countries.filter(({ value }) => blacklistedCountries.every((country) => country.value !== value));
