/*
 * Shows a fixed heading and, once something was typed, a line that sets the typed text into a
 * label template.
 */
import { StyleSheet, View } from 'react-native';
import { compileSearchResult } from '~/content/labels/labelTemplates';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { TextBrand } from '~/ui/components/text/TextBrand';
import { TextPlain } from '~/ui/components/text/TextPlain';

/** Stands in for the results of a search that has none. The second line tells what was typed. */
export const SearchNoResultPlaceholder = ({ searchText }: { searchText: string }) => {
  const { generalLabels } = useLabelProvider();
  // With an empty text the second line is left out together with its margin, so the heading alone
  // is centred.
  return (
    <View style={styles.block}>
      <TextBrand fontSizeName="cat" text={generalLabels.noSearchResultsHeader} />
      {searchText !== '' && (
        <TextPlain
          text={compileSearchResult(generalLabels.noSearchResultsBody, { searchText })}
          style={styles.body}
        />
      )}
    </View>
  );
};

/**
 * The fixed height keeps the block from growing or shrinking when the second line comes or goes.
 */
const styles = StyleSheet.create({
  block: { height: 200, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 30 },
  body: { marginTop: 8, textAlign: 'center' },
});
