import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { assertExists } from '~/base/assertExists';
import { SceneType } from '~/content/dataContext/SceneType';
import type { I18n } from '~/content/formatting/i18n';
import { useIntl } from '~/content/formatting/useIntl';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { MutedSceneProcedures } from '~/core/navigation/sceneConfigs/MutedSceneProcedures';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { IconN80Button } from '~/ui/components/buttons/IconN80Button';
import { ACTIVE_OPACITY_SUBTLE } from '~/ui/components/buttons/touchOpacities';
import { styling } from '~/ui/components/layout/styling';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import {
  formatTransactionLongDateRange,
  getTransactionFilterOptionsLabel,
  type TransactionFilter,
  type TransactionFilterLabels,
  TransactionTimeSpan,
} from '~/ui/scenes/trading/shared/transactionFilter';

const getHeaderFilterLabel = (
  { timespan, customDateRange }: TransactionFilter,
  labels: TransactionFilterLabels,
  intl: I18n,
) =>
  timespan === TransactionTimeSpan.CUSTOM
    ? // One line for each date: both beside each other leave no room for the title.
      formatTransactionLongDateRange(assertExists(customDateRange), intl).replace(' - ', ' -\n')
    : getTransactionFilterOptionsLabel(timespan, labels);

type Props = {
  transactionFilter?: TransactionFilter;
  onChangeFilter: (transactionFilter?: TransactionFilter) => void;
};

/** Names the list, and the period that it is restricted to. */
export const TransactionsHeader = ({ transactionFilter, onChangeFilter }: Props) => {
  const { labels } = useLabelProvider<'transactionList' | 'filterChoosePeriodButton'>();
  const { labels: filterLabels } = useLabelProvider<TransactionFilterLabels>(
    SceneType.CUSTODY_TRANSACTIONS_FILTER,
  );
  const { generalLabels } = useLabelProvider();
  const intl = useIntl();
  const { navigateRequest } = useAppNavigation();
  const openFilter = () =>
    navigateRequest(
      MutedSceneProcedures.custodyTransactionsFilterScene({
        transactionFilter,
        onComplete: onChangeFilter,
      }),
    );
  const lineColor = colorScheme.foregroundColors.dark.shade2;
  return (
    <View style={[styles.header, { borderColor: lineColor }]}>
      <TextPlain
        text={labels.transactionList}
        fontWeight="bold"
        numberOfLines={1}
        style={styles.title}
      />
      <View style={styles.filter}>
        <TouchableOpacity
          accessibilityRole="button"
          activeOpacity={ACTIVE_OPACITY_SUBTLE}
          onPress={openFilter}
        >
          <TextPlain
            text={
              transactionFilter
                ? getHeaderFilterLabel(transactionFilter, filterLabels, intl)
                : labels.filterChoosePeriodButton
            }
            fontSize={13}
            fontWeight={transactionFilter ? 'bold' : 'normal'}
            defaultTextAlign="right"
            numberOfLines={2}
            accessibilityRole={undefined}
          />
        </TouchableOpacity>
        {transactionFilter ? (
          <>
            <View style={[styles.divider, { backgroundColor: lineColor }]} />
            <IconN80Button
              name="close"
              accessibilityLabel={generalLabels.accessibilityNavigationCloseButton}
              onPress={() => onChangeFilter(undefined)}
            />
          </>
        ) : (
          <IconN80Button
            name="filter"
            accessibilityLabel={labels.filterChoosePeriodButton}
            onPress={openFilter}
          />
        )}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 50,
    borderBottomWidth: 1,
    paddingHorizontal: styling.listItem.paddingHorizontal,
  },
  // The icon at the end has room around it for fingers.
  filter: { flexDirection: 'row', alignItems: 'center', marginRight: -14 },
  title: { flexShrink: 1, marginRight: 10 },
  divider: { width: 1, height: 14, marginLeft: 10 },
});
