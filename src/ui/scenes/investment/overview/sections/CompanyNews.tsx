import { useIsFocused } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { InvestmentCalendarCard } from '~/ui/scenes/investment/calendar/InvestmentCalendarCard';
import { useGetInvestmentCalendarEvents } from '~/ui/scenes/investment/calendar/useGetInvestmentCalendarEvents';
import { BoxListRowNavigation } from './BoxListRowNavigation';

/** What companies tell, and what they plan. */
export const CompanyNews = () => {
  const { labels } = useLabelProvider<'newsCardTitle'>();
  const { navigateRequest } = useAppNavigation();
  const { data, error } = useGetInvestmentCalendarEvents({ enableQuery: useIsFocused() });
  return (
    <>
      <BoxListRowNavigation
        title={labels.newsCardTitle}
        titleIcon="document"
        onPress={() => navigateRequest(SceneProcedures.moreNewsScene())}
      />
      {(data || error) && (
        <View style={styles.card}>
          <InvestmentCalendarCard events={data?.events ?? []} error={error} />
        </View>
      )}
    </>
  );
};

const styles = StyleSheet.create({ card: { marginVertical: 10 } });
