import { useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { SceneType } from '~/content/dataContext/SceneType';
import { useIntl } from '~/content/formatting/useIntl';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { companySelectorSelector } from '~/core/accountHolders/companySelectorReducer';
import { NAVIGATE_TO_POST_COMPANY_SELECTOR } from '~/core/errors/errorConfigs';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { HeaderTitle } from '~/ui/components/headers/HeaderTitle';
import { LoadView } from '~/ui/components/loading/LoadView';
import { FailedListPlaceholder } from '~/ui/components/placeholders/FailedListPlaceholder';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';
import { List } from '~/ui/components/scroll/List';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { menuListStyle } from '../menuListStyle';
import { DataLoaderType, type TotalEngagementDataPayload } from './DataLoaderType';
import type { DataSet } from './engagementRows';
import { getDataLoaderHook } from './getDataLoaderHook';
import { NoTotalEngagementData } from './NoTotalEngagementData';
import { TotalEngagementDataItem } from './TotalEngagementDataItem';
import { calculateTotalPremium } from './totalPremium';

const insuranceTypes: readonly DataLoaderType[] = [
  DataLoaderType.INSURANCE_POLICIE,
  DataLoaderType.LIFE_INSURANCE,
];

const TotalPremium = ({ records }: { records: readonly object[] }) => {
  const { labels } = useLabelProvider<'totalAnnualPremiumText'>();
  return (
    <View style={[styles.total, { borderColor: colorScheme.foregroundColors.dark.shade1 }]}>
      <TextPlain text={labels.totalAnnualPremiumText} fontSize={13} style={styles.totalLabel} />
      <TextPlain
        text={calculateTotalPremium(records, useIntl())}
        fontSize={13}
        fontWeight="black"
      />
    </View>
  );
};

const TotalEngagementDataView = ({ route, navigation }: SceneProps<TotalEngagementDataPayload>) => {
  const { dataLoaderType, sceneTitle } = route.params.payload;
  useLayoutEffect(() => {
    navigation.setOptions({ headerTitle: () => <HeaderTitle title={sceneTitle} /> });
  }, [navigation, sceneTitle]);

  const agreements = useSelector(companySelectorSelector.selectedSelfServiceAgreements);
  const useDataLoader = getDataLoaderHook(dataLoaderType);
  const { data: records = [], isLoading, error } = useDataLoader({ agreements });

  return (
    <SceneBackground navHeaderTop navTabBottom testID={SceneType.TOTAL_ENGAGEMENT_DATA}>
      <LoadView loading={isLoading}>
        {insuranceTypes.includes(dataLoaderType) && records.length > 0 && (
          <TotalPremium records={records} />
        )}
        <List
          data={records}
          keyExtractor={(_, index) => String(index)}
          ListEmptyComponent={
            error ? (
              <FailedListPlaceholder
                error={error}
                errorConfig={NAVIGATE_TO_POST_COMPANY_SELECTOR}
              />
            ) : (
              <NoTotalEngagementData dataType={dataLoaderType} />
            )
          }
          contentContainerStyle={menuListStyle}
          renderItem={({ item }) => (
            <TotalEngagementDataItem dataSet={{ type: dataLoaderType, data: item } as DataSet} />
          )}
        />
      </LoadView>
    </SceneBackground>
  );
};

/** The customer's engagements of one kind. */
export const TotalEngagementData = sceneConnect(TotalEngagementDataView, {
  sceneType: SceneType.TOTAL_ENGAGEMENT_DATA,
});

const styles = StyleSheet.create({
  total: {
    flexDirection: 'row',
    paddingHorizontal: 30,
    paddingVertical: 16,
    borderBottomWidth: 1,
  },
  totalLabel: { flex: 1, marginRight: 10 },
});
