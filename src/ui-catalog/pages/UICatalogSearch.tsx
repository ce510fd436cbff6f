/*
 * Wires the header, background and overlay of the search components to one useSearchProps result,
 * spread into all three so that they work from the same props. Two buttons in the background flip
 * the options of that hook: a press re-renders the page, calls the hook with the new options and
 * hands its result to the three parts again.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ButtonShy } from '~/ui/components/buttons/ButtonShy';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';
import { SearchBackgroundView } from '~/ui/components/search/SearchBackgroundView';
import { SearchHeader } from '~/ui/components/search/SearchHeader';
import { SearchOverlayView } from '~/ui/components/search/SearchOverlayView';
import { useSearchProps } from '~/ui/components/search/useSearchProps';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';

const SearchContent = () => (
  <View style={[styles.content, { backgroundColor: colorScheme.staticColors.white.color }]}>
    <TextPlain text="SearchOverlayView" fontWeight="black" />
  </View>
);

export const UICatalogSearch = () => {
  // The two options start as false and true, and the button titles print their current values,
  // such as "toggleSearchEnabled: true".
  const [inputPositionBelowHeader, setInputPositionBelowHeader] = useState(false);
  const [toggleSearchEnabled, setToggleSearchEnabled] = useState(true);
  // One call feeds all three parts; calling the hook separately for each would give them results
  // that need not agree.
  const searchProps = useSearchProps({ inputPositionBelowHeader, toggleSearchEnabled });
  return (
    <SceneBackground edges={['bottom']}>
      <SearchHeader
        {...searchProps}
        title="Scene title"
        searchInputPlaceholder="Søg i..."
        rootScene={false}
      />
      <SearchBackgroundView {...searchProps} style={styles.fill}>
        <View style={[styles.content, { backgroundColor: colorScheme.staticColors.black.shade5 }]}>
          <TextPlain text="SearchBackgroundView" fontWeight="black" />
          <ButtonShy
            type="action"
            title={`inputPositionBelowHeader: ${inputPositionBelowHeader}`}
            onPress={() => setInputPositionBelowHeader(!inputPositionBelowHeader)}
          />
          <ButtonShy
            type="action"
            title={`toggleSearchEnabled: ${toggleSearchEnabled}`}
            onPress={() => setToggleSearchEnabled(!toggleSearchEnabled)}
          />
        </View>
      </SearchBackgroundView>
      <SearchOverlayView {...searchProps}>
        <SearchContent />
      </SearchOverlayView>
    </SceneBackground>
  );
};

/**
 * The background and the overlay both use content, whose flex of 1 fills the parent and whose
 * alignment centres the children.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
