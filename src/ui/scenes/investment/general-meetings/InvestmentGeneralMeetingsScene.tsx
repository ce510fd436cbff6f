import { useLayoutEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { useListInvestmentSrd2Meetings } from '~/api/queries/investment/useListInvestmentSrd2Meetings';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { companySelectorSelector } from '~/core/accountHolders/companySelectorReducer';
import { NAVIGATE_TO_POST_COMPANY_SELECTOR } from '~/core/errors/errorConfigs';
import { useErrorHandler } from '~/core/errors/useErrorHandler';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { Dialog } from '~/ui/components/dialog/Dialog';
import { HeaderIconButton } from '~/ui/components/headers/HeaderIconButton';
import { LoadView } from '~/ui/components/loading/LoadView';
import { FailedListPlaceholder } from '~/ui/components/placeholders/FailedListPlaceholder';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';
import { TextBrand } from '~/ui/components/text/TextBrand';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { useCustodyAccountsWithAgreements } from '~/ui/scenes/investment/shared/useCustodyAccountsWithAgreements';
import { MeetingRow } from './MeetingRow';
import {
  getSRD2CustodiesWithMeetings,
  getSRD2CustodiesWithMeetingsGroupedByAccountHolder,
  type MeetingGroup,
} from './srd2Meetings';

const useMeetingGroups = () => {
  const agreements = useSelector(companySelectorSelector.selectedSelfServiceAgreements);
  const accountHolders = useSelector(companySelectorSelector.selectedTarnAccountHolders);
  const custodies = useCustodyAccountsWithAgreements();
  const meetings = useListInvestmentSrd2Meetings(
    { agreements },
    { select: getSRD2CustodiesWithMeetings },
  );
  // They only tell whose the meetings are.
  useErrorHandler(custodies.error);
  return {
    isLoading: custodies.isLoading || meetings.isLoading,
    error: meetings.data ? undefined : meetings.error,
    groups: getSRD2CustodiesWithMeetingsGroupedByAccountHolder(
      accountHolders,
      custodies.data ?? [],
      meetings.data ?? [],
    ),
  };
};

const MeetingsOfHolder = ({ accountHolderName, custodiesWithMeetings }: MeetingGroup) => (
  <View>
    {accountHolderName && (
      <TextBrand text={accountHolderName} fontSizeName="cat" style={styles.holder} />
    )}
    {custodiesWithMeetings.map(({ custodyAccountCombinedKey, accountName, meetings }) => (
      <View key={custodyAccountCombinedKey}>
        <TextPlain text={accountName} fontSize={13} uppercase style={styles.custody} />
        {meetings.map((meeting, index) => (
          <MeetingRow
            key={`${meeting.securityCombinedKey} ${meeting.type} ${meeting.date}`}
            meeting={meeting}
            isLast={index === meetings.length - 1}
          />
        ))}
      </View>
    ))}
  </View>
);

const GeneralMeetings = ({ navigation }: SceneProps) => {
  const { labels } = useLabelProvider<'infoText' | 'noGeneralMeetingsLabel'>();
  const { infoText } = labels;
  const { groups, isLoading, error } = useMeetingGroups();
  useLayoutEffect(() => {
    if (infoText) {
      navigation.setOptions({
        headerRight: () => (
          <HeaderIconButton
            icon="infoCircle"
            accessibilityLabel={infoText}
            onPress={() => Dialog.showAlert({ icon: 'infoCircle', message: infoText })}
          />
        ),
      });
    }
  }, [navigation, infoText]);
  return (
    <SceneBackground navHeaderTop navTabBottom>
      <LoadView loading={isLoading}>
        <ScrollView contentContainerStyle={styles.list}>
          {groups.length === 0 && error && (
            <FailedListPlaceholder error={error} errorConfig={NAVIGATE_TO_POST_COMPANY_SELECTOR} />
          )}
          {groups.length === 0 && !error && (
            <TextPlain text={labels.noGeneralMeetingsLabel} style={styles.empty} />
          )}
          {groups.map((group) => (
            <MeetingsOfHolder key={group.accountHolderName ?? ''} {...group} />
          ))}
        </ScrollView>
      </LoadView>
    </SceneBackground>
  );
};

/** The meetings to which the customer's companies invite. */
export const InvestmentGeneralMeetingsScene = sceneConnect(GeneralMeetings, {
  sceneType: SceneType.INVESTMENT_GENERAL_MEETINGS,
});

const styles = StyleSheet.create({
  list: { paddingVertical: 20, paddingBottom: 80 },
  holder: { marginBottom: 15 },
  custody: { marginHorizontal: 20 },
  empty: { margin: 30, textAlign: 'center' },
});
