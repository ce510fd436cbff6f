/*
 * Fetches a loan's details by the key in the route payload and shows them under a header with the
 * account name and number. The response is turned into rows by `prepareAccountLoanDetails`, with
 * labels and formatting taken from hooks. `LoadView` gets the fetching state and wraps both
 * outcomes: the details if there is data, or the failure view if there is an error and no data.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { useGetLoanAccountDetails } from '~/api/queries/loans/useGetLoanAccountDetails';
import { assertExists } from '~/base/assertExists';
import { SceneType } from '~/content/dataContext/SceneType';
import { useIntl } from '~/content/formatting/useIntl';
import { useSafelyFormatting } from '~/content/formatting/useSafelyFormatting';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { CopyValueHandler } from '~/ui/components/clipboard/CopyValueHandler';
import { DescriptionRows } from '~/ui/components/description/DescriptionRows';
import { DetailsHeaderContainer } from '~/ui/components/details/DetailsHeader';
import { DetailsSection } from '~/ui/components/details/DetailsSection';
import { LoadView } from '~/ui/components/loading/LoadView';
import { FailedSceneView } from '~/ui/components/placeholders/FailedSceneView';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';
import { TextBrand } from '~/ui/components/text/TextBrand';
import { TextNumber } from '~/ui/components/text/TextNumber';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import type { AccountLoanDetailsPayload } from '../LoanAccountPayloads';
import {
  type AccountLoanDetailsLabels,
  prepareAccountLoanDetails,
} from './prepareAccountLoanDetails';

const AccountLoanDetails = ({ route }: SceneProps<AccountLoanDetailsPayload>) => {
  // Both the name in the header and the key of the query come from the payload, so a missing one
  // has to fail here, before the request.
  const { accountName, accountCombinedKey } = assertExists(route.params.payload);
  const { labels } = useLabelProvider<AccountLoanDetailsLabels>();
  const intl = useIntl();
  const { safelyFormatAccountAndClearingNumber } = useSafelyFormatting();
  // `isFetching` is also true while data already at hand is fetched again, unlike the `isLoading`
  // used by the payment plan scene.
  const { data, isFetching, error } = useGetLoanAccountDetails({ accountCombinedKey });
  // The empty object lets the destructuring succeed before the data arrives or when it has no bank
  // account number; both parts are then undefined.
  const { accountNumber, clearingNumber } = data?.bankAccountNumber ?? {};
  // One text serves both the display and the clipboard. The dash replaces null or undefined, but
  // not an empty string.
  const formattedNumber =
    safelyFormatAccountAndClearingNumber(accountNumber, clearingNumber) ?? '-';
  // Without data the list is empty; it isn't drawn then, as the rows stand inside the `data`
  // branch below.
  const details = data ? prepareAccountLoanDetails(data, labels, intl) : [];
  const { mute1, mute2 } = colorScheme.mutedColors;
  return (
    <SceneBackground navHeaderTop color={mute2.bg.color}>
      <LoadView loading={isFetching}>
        {data && (
          <ScrollView>
            <DetailsHeaderContainer backgroundColor={mute1.bg.color}>
              <View style={styles.header}>
                <TextBrand
                  text={accountName}
                  fontSizeName="lion"
                  numberOfLines={1}
                  adjustsFontSizeToFit
                />
                <CopyValueHandler
                  copyValue={formattedNumber}
                  copyDescriptionLabel={labels.accountAndClearingNumberLabel}
                >
                  <TextNumber text={formattedNumber} fontSize={13} />
                </CopyValueHandler>
              </View>
            </DetailsHeaderContainer>
            <DetailsSection title={labels.detailsSectionTitle}>
              <DescriptionRows details={details} />
            </DetailsSection>
          </ScrollView>
        )}
        {!data && error && <FailedSceneView error={error} />}
      </LoadView>
    </SceneBackground>
  );
};

/** The terms of a loan at the bank. */
export const AccountLoanDetailsScene = sceneConnect(AccountLoanDetails, {
  sceneType: SceneType.ACCOUNT_LOAN_DETAILS,
});

const styles = StyleSheet.create({
  header: { alignItems: 'center', paddingVertical: 30, paddingHorizontal: 30 },
});
