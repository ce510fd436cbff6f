import { useSelector } from 'react-redux';
import type { AmountWithCurrency } from '~/api/types/money';
import { dataContextSelector } from '~/content/dataContext/dataContextSelector';
import { SceneType } from '~/content/dataContext/SceneType';
import type { I18n } from '~/content/formatting/i18n';
import { useIntl } from '~/content/formatting/useIntl';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import type { AccountTransactionType } from './AccountTransactionType';
import {
  getTransactionItemAccessibilityLabel,
  type SpokenItemLabels,
} from './getTransactionItemAccessibilityLabel';

export type ActivityLabels = SpokenItemLabels &
  Readonly<
    Record<
      | 'reservationsSectionTitle'
      | 'loanNextPaymentLabel'
      | 'futurePaymentsSectionHeader'
      | 'futurePaymentTypeReservationLabel',
      string
    >
  >;

/** All that an activity is written with. */
export const createActivityFormats = (
  i18n: I18n,
  labels: ActivityLabels,
  logoTemplate: string,
) => ({
  i18n,
  labels,
  logoTemplate,
  money: (value: AmountWithCurrency | undefined) =>
    i18n.formatCurrency(value?.amount?.decimalValue, value?.currencyCode),
  /** The texts that all rows have. */
  texts: (
    text: string,
    date: string,
    value: AmountWithCurrency | undefined,
    transactionType?: AccountTransactionType,
  ) => {
    const dateFormatted = i18n.formatShortDate(date);
    return {
      textFormatted: text,
      dateFormatted,
      amountFormatted: i18n.formatCurrency(value?.amount?.decimalValue, value?.currencyCode),
      accessibilityLabelFormatted: getTransactionItemAccessibilityLabel({
        text,
        money: value,
        shortDate: dateFormatted,
        transactionType,
        labels,
        i18n,
      }),
    };
  },
});

export type ActivityFormats = ReturnType<typeof createActivityFormats>;

export const useActivityFormats = (): ActivityFormats => {
  const i18n = useIntl();
  const { labels } = useLabelProvider<ActivityLabels>(SceneType.ACCOUNT);
  const logoTemplate = useSelector(dataContextSelector.merchantLogoUrlTemplate);
  return createActivityFormats(i18n, labels, logoTemplate);
};
