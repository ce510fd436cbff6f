import { StyleSheet, View } from 'react-native';
import { Country } from '~/api/types/Country';
import {
  type InvestmentAgreementTransaction,
  InvestmentAgreementTransactionType,
} from '~/api/types/investmentAgreements';
import { formatMoney } from '~/content/formatting/formatMoney';
import { useIntl } from '~/content/formatting/useIntl';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { NAVIGATE_TO_POST_COMPANY_SELECTOR } from '~/core/errors/errorConfigs';
import { BadgeIcon } from '~/ui/components/badges/BadgeIcon';
import { styling } from '~/ui/components/layout/styling';
import { LoadView } from '~/ui/components/loading/LoadView';
import { EmptyListPlaceholderSubtle } from '~/ui/components/placeholders/EmptyListPlaceholderSubtle';
import { FailedListPlaceholder } from '~/ui/components/placeholders/FailedListPlaceholder';
import { Ruler } from '~/ui/components/scene/Ruler';
import { List } from '~/ui/components/scroll/List';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { formatQuantity } from '~/ui/scenes/investment/shared/formatQuantity';
import { INVESTMENT_SCROLL_TABS_RADIUS } from '~/ui/scenes/investment/shared/InvestmentScrollTabs';

type ItemProps = {
  investmentAgreementTransaction: InvestmentAgreementTransaction;
  labels: Readonly<Record<'transactionTypeBought' | 'transactionTypeSold', string>>;
};

const InvestmentAgreementTransactionItem = ({
  investmentAgreementTransaction,
  labels,
}: ItemProps) => {
  const { quantity, name, tradeDate, settlementDate, transactionType, total } =
    investmentAgreementTransaction;
  const intl = useIntl();
  const line = { fontSize: 13, numberOfLines: 1 } as const;
  return (
    <View>
      <View style={styles.row}>
        <BadgeIcon icon80Name="investment" size="small" />
        <View style={styles.middle}>
          {/* Not every transaction moves securities. */}
          {Boolean(quantity?.decimalValue) && (
            <TextPlain {...line} text={formatQuantity(quantity)} />
          )}
          <TextPlain {...line} text={name} />
          <TextPlain
            {...line}
            text={intl.formatLongDate(intl.country === Country.SE ? tradeDate : settlementDate)}
          />
        </View>
        <View style={styles.right}>
          <TextPlain
            {...line}
            text={
              transactionType === InvestmentAgreementTransactionType.BUY
                ? labels.transactionTypeBought
                : labels.transactionTypeSold
            }
          />
          {total && <TextPlain {...line} fontWeight="bold" text={formatMoney(intl, total)} />}
        </View>
      </View>
      <Ruler />
    </View>
  );
};

type Props = {
  investmentAgreementTransactions?: readonly InvestmentAgreementTransaction[];
  error: unknown;
  isLoading: boolean;
};

/** What the bank bought and sold for an agreement. */
export const InvestmentAgreementTransactions = ({
  investmentAgreementTransactions,
  error,
  isLoading,
}: Props) => {
  const { labels } = useLabelProvider<
    | 'transactionTypeBought'
    | 'transactionTypeSold'
    | 'transactionsEmptyListTitle'
    | 'transactionsEmptyListBody'
  >();
  return (
    <LoadView loading={isLoading}>
      <List
        data={investmentAgreementTransactions}
        keyExtractor={(_, index) => String(index)}
        contentContainerStyle={styles.content}
        renderItem={({ item }) => (
          <InvestmentAgreementTransactionItem
            investmentAgreementTransaction={item}
            labels={labels}
          />
        )}
        ListEmptyComponent={
          <View style={styles.empty}>
            {investmentAgreementTransactions ? (
              <EmptyListPlaceholderSubtle
                textTitle={labels.transactionsEmptyListTitle}
                textBody={labels.transactionsEmptyListBody}
              />
            ) : (
              <FailedListPlaceholder
                error={error}
                errorConfig={NAVIGATE_TO_POST_COMPANY_SELECTOR}
              />
            )}
          </View>
        }
      />
    </LoadView>
  );
};

const styles = StyleSheet.create({
  content: { paddingTop: INVESTMENT_SCROLL_TABS_RADIUS + 5, paddingBottom: 80 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 70,
    paddingVertical: 8,
    paddingHorizontal: styling.listItem.paddingHorizontal,
  },
  middle: { flex: 1, gap: 3, marginHorizontal: 10 },
  right: { alignItems: 'flex-end', gap: 3 },
  empty: { height: 200, justifyContent: 'center' },
});
