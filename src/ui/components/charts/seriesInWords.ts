import { Locale } from '~/api/types/Locale';

type Words = { readonly highest: string; readonly lowest: string };

const english: Words = { highest: 'Highest', lowest: 'Lowest' };

const words: Partial<Record<Locale, Words>> = {
  [Locale.DA_DK]: { highest: 'Højest', lowest: 'Lavest' },
  [Locale.FO_FO]: { highest: 'Hægst', lowest: 'Lægst' },
  [Locale.NB_NO]: { highest: 'Høyest', lowest: 'Lavest' },
  [Locale.NN_NO]: { highest: 'Høgast', lowest: 'Lågast' },
  [Locale.SV_SE]: { highest: 'Högst', lowest: 'Lägst' },
};

type Options = {
  values: readonly number[];
  /** A value with its place in the series, as in "1 May: 130 DKK". */
  describe: (index: number) => string;
  locale: Locale;
};

/** What a chart shows: where the line begins and ends, and how far it goes up and down. */
export const describeSeries = ({ values, describe, locale }: Options) => {
  if (values.length === 0) {
    return '';
  }
  const { highest, lowest } = words[locale] ?? english;
  const indexOf = (isBeyond: (value: number, best: number) => boolean) =>
    values.reduce((best, value, index) => (isBeyond(value, values[best] ?? 0) ? index : best), 0);
  return [
    `${describe(0)} – ${describe(values.length - 1)}`,
    `${highest} ${describe(indexOf((value, best) => value > best))}`,
    `${lowest} ${describe(indexOf((value, best) => value < best))}`,
  ].join('. ');
};
