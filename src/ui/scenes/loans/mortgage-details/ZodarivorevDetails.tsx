import { ScrollView, StyleSheet, View } from 'react-native';
import { useMortgageLoanDetails } from '~/api/queries/loans/useMortgageLoanDetails';
import type { LoanSurveillance } from '~/api/types/mortgageLoans';
import { useIntl } from '~/content/formatting/useIntl';
import { compileYearsAndMonthsMessage } from '~/content/labels/labelTemplates';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { NAVIGATE_TO_POST_COMPANY_SELECTOR } from '~/core/errors/errorConfigs';
import { SitecoreFeatureFlagName } from '~/core/featureFlags/SitecoreFeatureFlagName';
import { useSitecoreFeatureFlag } from '~/core/featureFlags/useSitecoreFeatureFlag';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { ButtonPlain } from '~/ui/components/buttons/ButtonPlain';
import { DetailsBody } from '~/ui/components/details/DetailsBody';
import { DetailsHeader } from '~/ui/components/details/DetailsHeader';
import { DetailsSceneContainer } from '~/ui/components/details/DetailsSceneContainer';
import { DetailsSection } from '~/ui/components/details/DetailsSection';
import { LoadView } from '~/ui/components/loading/LoadView';
import { FailedListPlaceholder } from '~/ui/components/placeholders/FailedListPlaceholder';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { HouseLogo, ZodarivorevLogo } from '../LenderLogos';
import { LoanSurveillanceWidget } from '../loan-surveillance/LoanSurveillanceWidget';
import { getVerdict } from '../loan-surveillance/surveillanceVerdicts';
import type { MortgageDetailsLabels } from './MortgageDetailsLabels';
import { MortgageDetailsList } from './MortgageDetailsList';
import {
  getNextMortgageInstalmentsDetailsInformation,
  getTkLoanDetailsInformation,
} from './tkLoanDetails';

type Props = {
  mortgageLoanId: string;
  address: string;
  /** Of all loans on the property: the calculator takes them together. */
  allMortgageLoanIdList: readonly string[];
  loanSurveillance?: LoanSurveillance;
};

/** A loan of the lender that also calculates new ones. */
export const ZodarivorevDetails = ({
  mortgageLoanId,
  address,
  allMortgageLoanIdList,
  loanSurveillance,
}: Props) => {
  const { labels } = useLabelProvider<MortgageDetailsLabels>();
  const i18n = useIntl();
  const { data, isLoading, error } = useMortgageLoanDetails({ loanId: mortgageLoanId });
  const hasCalculator = useSitecoreFeatureFlag(SitecoreFeatureFlagName.TK_LOAN_CALCULATION);
  // The widget has a button of its own. It is missing below a heading without an address, for a verdict
  // that is new to the app, and where the lender proposes no other loan.
  const hasWidget =
    address !== '' &&
    loanSurveillance?.newLoan !== undefined &&
    getVerdict(loanSurveillance.categoryEvaluation) !== undefined &&
    (data !== undefined || isLoading);
  const { navigateOverlayRequest } = useAppNavigation();
  const { mute1, mute2 } = colorScheme.mutedColors;

  const openCalculator = () =>
    navigateOverlayRequest(
      SceneProcedures.tkPrepareCalculationMainEntryScene({
        mortgageLoanIdList: allMortgageLoanIdList,
      }),
    );
  return (
    <DetailsSceneContainer colorPairBrandVariation={mute1}>
      <LoadView loading={isLoading}>
        <ScrollView contentContainerStyle={styles.content}>
          <DetailsHeader
            badgeIconCustomComponent={<HouseLogo />}
            title={address}
            titleProps={{ numberOfLines: 6 }}
          >
            <View style={styles.logo}>
              <ZodarivorevLogo />
            </View>
            {data && hasWidget && (
              <LoanSurveillanceWidget
                productName={data.productName}
                loanSurveillance={loanSurveillance}
                onButtonPress={openCalculator}
              />
            )}
          </DetailsHeader>
          <DetailsBody colorPairBrandVariation={mute1}>
            {data ? (
              <>
                <DetailsSection
                  title={labels.loanDetailsHeaderLabel}
                  style={{ backgroundColor: mute2.bg.color }}
                >
                  <MortgageDetailsList
                    descriptionList={getTkLoanDetailsInformation({
                      mortgageDetails: data,
                      i18n,
                      labels,
                      compileYearsAndMonthsMessage,
                    })}
                  />
                </DetailsSection>
                <DetailsSection title={labels.nextInstalmentHeaderLabel}>
                  <MortgageDetailsList
                    descriptionList={getNextMortgageInstalmentsDetailsInformation({
                      mortgageinstalmentDetails: data.instalmentSchedule,
                      i18n,
                      labels,
                    })}
                  />
                </DetailsSection>
              </>
            ) : (
              <DetailsSection>
                <FailedListPlaceholder
                  error={error}
                  errorConfig={NAVIGATE_TO_POST_COMPANY_SELECTOR}
                />
              </DetailsSection>
            )}
          </DetailsBody>
        </ScrollView>
      </LoadView>
      {hasCalculator && !hasWidget && (
        <ButtonPlain
          title={labels.calculateLoanButton}
          elevated
          onPress={openCalculator}
          style={styles.calculate}
        />
      )}
    </DetailsSceneContainer>
  );
};

const styles = StyleSheet.create({
  content: { paddingBottom: 120 },
  logo: { alignItems: 'center', marginBottom: 20 },
  calculate: { position: 'absolute', bottom: 20, alignSelf: 'center' },
});
