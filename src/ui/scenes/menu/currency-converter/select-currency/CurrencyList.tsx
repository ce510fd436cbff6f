import { StyleSheet } from 'react-native';
import { List } from '~/ui/components/scroll/List';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { CurrencyListViewItem } from './CurrencyListViewItem';
import type { CurrencyListItem } from './currencyListItems';

type Props = {
  currencyListItems: readonly CurrencyListItem[];
  latestCurrencyListItems?: readonly CurrencyListItem[];
  showLatests: boolean;
  selectedCurrency: string;
  labels: Record<'latestUsedCurrenciesHeadline' | 'allCurrenciesHeadline', string>;
  onSelect: (currencyCode: string) => void;
};

type Row = { key: string; headline: string } | { key: string; item: CurrencyListItem };

const createRows = (group: string, items: readonly CurrencyListItem[]): Row[] =>
  items.map((item) => ({ key: `${group}-${item.currencyCode}`, item }));

/** The currencies used last stand in both sections. */
export const CurrencyList = ({
  currencyListItems,
  latestCurrencyListItems = [],
  showLatests,
  selectedCurrency,
  labels,
  onSelect,
}: Props) => {
  const latestRows: Row[] = [
    { key: 'latest', headline: labels.latestUsedCurrenciesHeadline },
    ...createRows('latest', latestCurrencyListItems),
    { key: 'all', headline: labels.allCurrenciesHeadline },
  ];
  return (
    <List
      data={[...(showLatests ? latestRows : []), ...createRows('all', currencyListItems)]}
      keyExtractor={({ key }) => key}
      getItemType={(row) => ('headline' in row ? 'headline' : 'currency')}
      extraData={selectedCurrency}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.list}
      renderItem={({ item: row }) =>
        'headline' in row ? (
          <TextPlain
            accessibilityRole="header"
            text={row.headline}
            fontSize={13}
            fontWeight="black"
            style={styles.headline}
          />
        ) : (
          <CurrencyListViewItem
            currencyListItem={row.item}
            selected={row.item.currencyCode === selectedCurrency}
            onSelect={onSelect}
          />
        )
      }
    />
  );
};

const styles = StyleSheet.create({
  list: { paddingTop: 10, paddingBottom: 40 },
  headline: { marginHorizontal: 30, marginVertical: 12 },
});
