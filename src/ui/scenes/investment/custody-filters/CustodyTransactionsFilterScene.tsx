import { ScrollView } from 'react-native';
import { SceneType } from '~/content/dataContext/SceneType';
import { useIntl } from '~/content/formatting/useIntl';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { MutedSceneProcedures } from '~/core/navigation/sceneConfigs/MutedSceneProcedures';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { useSceneAnswer } from '~/core/navigation/useSceneAnswer';
import { HubSpokeContainer } from '~/ui/components/headers/HubSpokeContainer';
import { ListRowCheckbox } from '~/ui/components/list-rows/ListRowCheckbox';
import {
  formatTransactionLongDateRange,
  getTransactionFilterOptionsLabel,
  type TransactionFilter,
  type TransactionFilterLabels,
  type TransactionsFilterPayload,
  TransactionTimeSpan,
} from '~/ui/scenes/trading/shared/transactionFilter';

const fixedTimeSpans = Object.values(TransactionTimeSpan).filter(
  (timeSpan) => timeSpan !== TransactionTimeSpan.CUSTOM,
);

const TransactionsFilter = ({ route }: SceneProps<TransactionsFilterPayload>) => {
  const { transactionFilter, onComplete } = route.params.payload;
  const { labels } = useLabelProvider<TransactionFilterLabels>();
  const intl = useIntl();
  const { navigateRequest } = useAppNavigation();
  const answer = useSceneAnswer();
  const customDateRange = transactionFilter?.customDateRange;
  const complete = (filter: TransactionFilter) => answer(() => onComplete(filter));
  const chooseDates = () =>
    navigateRequest(
      MutedSceneProcedures.custodyTransactionsDateRangeScene({
        transactionDateRange: customDateRange,
        // The screen with the dates closes itself after this one.
        onComplete: (dateRange) =>
          complete({ timespan: TransactionTimeSpan.CUSTOM, customDateRange: dateRange }),
      }),
    );
  return (
    <HubSpokeContainer>
      <ScrollView>
        {fixedTimeSpans.map((timespan) => (
          <ListRowCheckbox
            key={timespan}
            title={getTransactionFilterOptionsLabel(timespan, labels)}
            active={timespan === transactionFilter?.timespan}
            stretchBorder
            onPress={() => complete({ timespan, customDateRange })}
          />
        ))}
        <ListRowCheckbox
          title={labels.filterOptionCustom}
          titleIcon="calendarStroke"
          value={customDateRange ? formatTransactionLongDateRange(customDateRange, intl) : ''}
          active={transactionFilter?.timespan === TransactionTimeSpan.CUSTOM}
          stretchBorder
          onPress={chooseDates}
        />
      </ScrollView>
    </HubSpokeContainer>
  );
};

/** Narrows the transactions of a custody account to a period. */
export const CustodyTransactionsFilterScene = sceneConnect(TransactionsFilter, {
  sceneType: SceneType.CUSTODY_TRANSACTIONS_FILTER,
});
