import { SceneType } from '~/content/dataContext/SceneType';
import type { SceneRoutes } from '~/core/navigation/SceneRoute';

export const inputsRoutes: SceneRoutes = {
  [SceneType.CALENDAR]: {
    shownAs: 'sheet',
    load: () => import('./date-picker/DatePickerScene').then((m) => m.DatePickerScene),
  },
  [SceneType.FORM_TEXT_INPUT]: {
    shownAs: 'sheet',
    load: () => import('./form-text-input/FormTextInputScene').then((m) => m.FormTextInputScene),
  },
  [SceneType.SELECT]: {
    shownAs: 'sheet',
    load: () => import('./select/SelectScene').then((m) => m.SelectScene),
  },
  [SceneType.NUMERIC_KEYBOARD]: {
    shownAs: 'sheet',
    load: () =>
      import('./numeric-keyboard/NumericKeyboardScene').then((m) => m.NumericKeyboardScene),
  },
  [SceneType.INPUT_ACCOUNT_SELECT]: {
    shownAs: 'sheet',
    load: () =>
      import('./account-select/InputAccountSelectScene').then((m) => m.InputAccountSelectScene),
  },
  [SceneType.INPUT_SELECT_ALLOWED_ACCOUNT]: {
    shownAs: 'sheet',
    load: () =>
      import('./account-select/InputSelectAllowedAccountScene').then(
        (m) => m.InputSelectAllowedAccountScene,
      ),
  },
};
