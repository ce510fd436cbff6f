import { StyleSheet, View } from 'react-native';
import { useIntl } from '~/content/formatting/useIntl';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { NAVIGATE_TO_POST_COMPANY_SELECTOR } from '~/core/errors/errorConfigs';
import { BrfLogo, HouseLogo } from '../LenderLogos';
import {
  getBRFLoanDetailsInformation,
  getNextBRFLoanInstallmentInformation,
} from './brfLoanDetails';
import type { MortgageDetailsLabels } from './MortgageDetailsLabels';
import { ProviderLoanDetails } from './ProviderLoanDetails';
import { useFetchBrfDetails } from './useFetchBrfDetails';

export const BrfDetails = ({ brfLoanId }: { brfLoanId: string }) => {
  const { labels } = useLabelProvider<MortgageDetailsLabels>();
  const i18n = useIntl();
  const { isLoading, loanDetails, detailsError, installments, installmentsError } =
    useFetchBrfDetails(brfLoanId);
  const currency = loanDetails?.outstandingDebt?.currencyCode;
  return (
    <ProviderLoanDetails
      isLoading={isLoading}
      error={detailsError}
      errorConfig={NAVIGATE_TO_POST_COMPANY_SELECTOR}
      badge={
        <View style={styles.badge}>
          <HouseLogo />
          <BrfLogo />
        </View>
      }
      sections={[
        {
          title: labels.loanDetailsHeaderLabel,
          details: getBRFLoanDetailsInformation({ BRFLoanDetails: loanDetails, i18n, labels }),
        },
        {
          title: labels.nextInstalmentHeaderLabel,
          error: installmentsError,
          details: currency
            ? getNextBRFLoanInstallmentInformation({
                BRFLoanInstallments: installments?.zudezLoanPaymentPlanItems,
                currency,
                i18n,
                labels,
              })
            : [],
        },
      ]}
    />
  );
};

const styles = StyleSheet.create({ badge: { alignItems: 'center', gap: 16 } });
