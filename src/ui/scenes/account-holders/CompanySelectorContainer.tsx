import { FlatList, StyleSheet } from 'react-native';
import type { CompanySelectorEntry } from '~/core/accountHolders/companySelectorEntries';
import { COMPANY_SELECTOR_ITEM_HEIGHT, CompanySelectorItem } from './CompanySelectorItem';

type Props = {
  entries: readonly CompanySelectorEntry[];
  selectedEntry?: CompanySelectorEntry;
  onEntryPress: (entry: CompanySelectorEntry) => unknown;
};

const getItemLayout = (_entries: unknown, index: number) => ({
  length: COMPANY_SELECTOR_ITEM_HEIGHT,
  offset: COMPANY_SELECTOR_ITEM_HEIGHT * index,
  index,
});

export const CompanySelectorContainer = ({ entries, selectedEntry, onEntryPress }: Props) => (
  <FlatList
    data={entries}
    extraData={selectedEntry}
    keyExtractor={({ accountHolders }) => accountHolders[0]?.id ?? ''}
    getItemLayout={getItemLayout}
    renderItem={({ item, index }) => (
      <CompanySelectorItem
        entry={item}
        active={item === selectedEntry}
        onPress={onEntryPress}
        testID={`companySelectorItem${index}`}
      />
    )}
    style={styles.list}
  />
);

const styles = StyleSheet.create({ list: { flex: 1 } });
