import { SceneType } from '~/content/dataContext/SceneType';
import type { SceneRoutes } from '~/core/navigation/SceneRoute';

export const insuranceRoutes: SceneRoutes = {
  [SceneType.PSK_INSURANCE]: {
    shownAs: 'page',
    load: () => import('./overview/PskInsuranceScene').then((m) => m.PskInsuranceScene),
  },
  [SceneType.PSK_INSURANCE_DETAILS]: {
    shownAs: 'page',
    load: () =>
      import('./details/PskInsuranceDetailsScene').then((m) => m.PskInsuranceDetailsScene),
  },
  [SceneType.PSK_INSURANCE_COVERAGE_DETAILS]: {
    shownAs: 'page',
    load: () =>
      import('./coverage/PskInsuranceCoverageDetailsScene').then(
        (m) => m.PskInsuranceCoverageDetailsScene,
      ),
  },
};
