import { SceneType } from '~/content/dataContext/SceneType';
import type { SceneRoutes } from '~/core/navigation/SceneRoute';
import { signingProcessScreenOptions } from './norway/order/signingProcessScreenOptions';

export const bankIdRoutes: SceneRoutes = {
  [SceneType.BANK_ID]: {
    shownAs: 'page',
    load: () => import('./BankIdScene').then((m) => m.BankIdScene),
  },
  [SceneType.BANK_ID_NORWAY_CONTACT_INFORMATION]: {
    shownAs: 'overlay',
    load: () =>
      import('./norway/order/BankIdNorwayContactInformationScene').then(
        (m) => m.BankIdNorwayContactInformationScene,
      ),
  },
  [SceneType.SIGNING_PROCESS]: {
    shownAs: 'overlay',
    load: () => import('./norway/order/SigningProcessScene').then((m) => m.SigningProcessScene),
    options: signingProcessScreenOptions,
  },
};
