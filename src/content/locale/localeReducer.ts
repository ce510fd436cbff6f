import { getLanguageCode, type Locale } from '~/api/types/Locale';
import type { RootState } from '~/app/store/rootReducer';
import { assertExists } from '~/base/assertExists';
import { createAction } from '~/base/createAction';

const SET_LOCALE = 'localeReducer/SET_LOCALE';

export const LocaleReducerActions = {
  SET_LOCALE,
  setLocale: (locale: Locale) => createAction(SET_LOCALE, { locale }),
} as const;

export type LocaleState = Locale | null;

export const localeReducer = (
  state: LocaleState = null,
  action: ReturnType<typeof LocaleReducerActions.setLocale>,
): LocaleState => (action.type === SET_LOCALE ? action.locale : state);

const locale = (state: RootState): Locale =>
  assertExists(state.ui.domain.locale, 'No locale specified');

export const localeSelector = {
  locale,
  language: (state: RootState) => getLanguageCode(locale(state)),
};
