import { useSelector } from '~/base/appStoreHooks';
import { dataContextSelector } from '~/content/dataContext/dataContextSelector';
import { type I18n, i18n } from './i18n';

export const useIntl = (): I18n => {
  const { countryCode, languageTag } = useSelector(dataContextSelector.locale);
  return i18n(countryCode, languageTag);
};
