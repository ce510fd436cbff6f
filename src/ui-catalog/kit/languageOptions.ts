/*
 * Pairs the Danish names of three languages with their locales.
 */
import { Locale } from '~/api/types/Locale';

export const languageOptions = [
  { label: 'Dansk', value: Locale.DA_DK },
  { label: 'Engelsk', value: Locale.EN_US },
  { label: 'Norsk', value: Locale.NN_NO },
];
