import type { Locale } from '~/api/types/Locale';
import { createAction } from '~/base/createAction';

const SELECT_LOCALE = 'localeSaga/SELECT_LOCALE';

export const LocaleSagaActions = {
  SELECT_LOCALE,
  selectLocale: (locale: Locale) => createAction(SELECT_LOCALE, { locale }),
} as const;
