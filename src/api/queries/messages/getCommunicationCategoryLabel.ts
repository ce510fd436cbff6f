import { Locale } from '~/api/types/Locale';
import type { CommunicationCategory } from '~/api/types/messages';
import { assertUnreachable } from '~/base/errors/errors';

/** Nothing where the category has no name in the customer's language. */
export const getCommunicationCategoryLabel = (category: CommunicationCategory, locale: Locale) => {
  switch (locale) {
    case Locale.DA_DK:
    case Locale.KL_GL:
      return category.categoryNameDADK;
    case Locale.EN_US:
      return category.categoryNameENGB;
    case Locale.FO_FO:
      return category.categoryNameFOFO;
    case Locale.NB_NO:
      return category.categoryNameNBNO;
    case Locale.NN_NO:
      return category.categoryNameNNNO;
    case Locale.SV_SE:
      return category.categoryNameSVSE;
    default:
      return assertUnreachable(locale, `Unexpected value: ${locale}`);
  }
};
