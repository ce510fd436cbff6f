import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffectEvent } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useHasRole } from '~/api/queries/users/useHasRole';
import { Role } from '~/api/types/users';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { SitecoreFeatureFlagName } from '~/core/featureFlags/SitecoreFeatureFlagName';
import { useSitecoreFeatureFlag } from '~/core/featureFlags/useSitecoreFeatureFlag';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { LoadView } from '~/ui/components/loading/LoadView';
import { FailedListPlaceholder } from '~/ui/components/placeholders/FailedListPlaceholder';
import { BrfLogo, DlrKreditLogo, ZodarivorevLogo } from '../LenderLogos';
import { LoanProvider } from '../LoanProvider';
import { LoanSurveillanceWidgetHeader } from '../loan-surveillance/LoanSurveillanceWidgetHeader';
import { LenderSection } from '../mortgage-list/LenderSection';
import { MortgageLoansListEmpty } from '../mortgage-list/MortgageLoansListEmpty';
import { usePrepareLoans } from '../mortgage-list/usePrepareLoans';
import { RavOvurFooter } from '../rav-ovur/RavOvurFooter';
import { useFetchLoans } from '../useFetchLoans';

type LabelKey =
  | 'mortgageLoansListHeaderLabel'
  | 'mortgageLoansListNoLoansMessage'
  | 'contactAdvisorButtonLabel'
  | 'principalAmountLabel'
  | 'outstandingAmountLabel'
  | 'dlrKreditLabel'
  | 'sbabLabel'
  | 'brfLabel'
  | 'mortgageLoansTabLabel';

/** The mortgage page of the financial overview: the customer's loans at all lenders. */
export const MortgageLoansList = () => {
  const { labels } = useLabelProvider<LabelKey>(SceneType.FINANCIAL_OVERVIEW);
  const { isLoading, error, mortgageLoans, dlrLoans, brfLoans, sbabLoans, ...fetching } =
    useFetchLoans();
  // The page stays open behind the other tabs; nothing else would ask a silent lender again.
  const readFailedAgain = useEffectEvent(fetching.readFailedAgain);
  useFocusEffect(useCallback(() => readFailedAgain(), []));
  const groups = usePrepareLoans(
    mortgageLoans,
    dlrLoans,
    brfLoans,
    sbabLoans,
    labels.principalAmountLabel,
    labels.outstandingAmountLabel,
  );
  const hasDlr = useSitecoreFeatureFlag(SitecoreFeatureFlagName.DLR_LOANS);
  const hasCalculator = useSitecoreFeatureFlag(SitecoreFeatureFlagName.TK_LOAN_CALCULATION);
  const hasRavOvur = useSitecoreFeatureFlag(SitecoreFeatureFlagName.VAR_AVER);
  const { hasRole } = useHasRole(Role.ZODARIVOREV_LOANS_ACCESS);
  const showsRavOvur = hasRavOvur && hasRole && mortgageLoans.length > 0;
  const { navigateOverlayRequest } = useAppNavigation();

  const sections = [
    {
      loanProvider: LoanProvider.DLR,
      title: labels.dlrKreditLabel,
      logo: <DlrKreditLogo />,
      data: hasDlr ? groups.loanGroupListDlr : [],
    },
    {
      loanProvider: LoanProvider.SBAB,
      title: labels.sbabLabel,
      data: groups.loanGroupListSbab,
    },
    {
      loanProvider: LoanProvider.BRF,
      title: labels.brfLabel,
      logo: <BrfLogo />,
      data: groups.loanGroupListBrf,
    },
    {
      loanProvider: LoanProvider.ZODARIVOREV,
      title: labels.mortgageLoansTabLabel,
      logo: <ZodarivorevLogo />,
      data: groups.loanGroupListZodarivorev,
    },
  ].filter(({ data }) => data.length > 0);

  const calculate = (mortgageLoanIdList: readonly string[]) =>
    navigateOverlayRequest(
      SceneProcedures.tkPrepareCalculationMainEntryScene({ mortgageLoanIdList }),
    );
  return (
    <LoadView loading={isLoading}>
      <ScrollView contentContainerStyle={styles.list}>
        {hasCalculator && mortgageLoans.some(({ loanSurveillance }) => loanSurveillance) && (
          <View style={styles.header}>
            <LoanSurveillanceWidgetHeader />
          </View>
        )}
        {sections.map((section) => (
          <LenderSection
            key={section.loanProvider}
            {...section}
            onCalculateLoanButtonPress={calculate}
          />
        ))}
        {sections.length === 0 && error && <FailedListPlaceholder error={error} />}
        {sections.length === 0 && !error && (
          <MortgageLoansListEmpty
            mortgageLoansListHeaderLabel={labels.mortgageLoansListHeaderLabel}
            mortgageLoansListNoLoansMessage={labels.mortgageLoansListNoLoansMessage}
            contactAdvisorButtonLabel={labels.contactAdvisorButtonLabel}
            onPressHandler={() =>
              navigateOverlayRequest(SceneProcedures.communicationCreateThreadFormScene({}))
            }
          />
        )}
        {showsRavOvur ? <RavOvurFooter /> : <View style={styles.end} />}
      </ScrollView>
    </LoadView>
  );
};

const styles = StyleSheet.create({
  list: { paddingTop: 20 },
  header: { marginBottom: 19 },
  // The last loan scrolls clear of the button for payments.
  end: { height: 70 },
});
