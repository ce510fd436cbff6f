import { StyleSheet, TextInput, View } from 'react-native';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { IconN80Button } from '~/ui/components/buttons/IconN80Button';
import { withoutOutline } from '~/ui/components/form/text-input/browserInputStyle';
import { StdFontFamily } from '~/ui/components/text/fonts';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import type { SearchProps } from './useSearchProps';

export type SearchInputProps = Pick<
  SearchProps,
  | 'active'
  | 'activeSearchAnimatedValue'
  | 'inputRef'
  | 'searchQuery'
  | 'onSearchInputChange'
  | 'onInputFocus'
  | 'onInputBlur'
  | 'onClearText'
> & { searchInputPlaceholder?: string };

type Props = Omit<SearchInputProps, 'activeSearchAnimatedValue'> & {
  editable?: boolean;
  /** The keyboard of a browser can't reach it. */
  isHidden?: boolean;
};

/** The text of a search, with the button that empties it. The text belongs to the input itself. */
export const SearchTextInput = ({
  active,
  inputRef,
  searchQuery,
  searchInputPlaceholder,
  onSearchInputChange,
  onInputFocus,
  onInputBlur,
  onClearText,
  editable = true,
  isHidden = false,
}: Props) => {
  const { generalLabels } = useLabelProvider();
  const { dark } = colorScheme.foregroundColors;
  return (
    <View style={styles.row}>
      <TextInput
        allowFontScaling={false}
        ref={inputRef}
        accessibilityLabel={searchInputPlaceholder}
        placeholder={searchInputPlaceholder}
        placeholderTextColor={dark.shade5}
        underlineColorAndroid="transparent"
        returnKeyType="search"
        editable={editable}
        tabIndex={isHidden ? -1 : undefined}
        onChangeText={onSearchInputChange}
        onFocus={onInputFocus}
        onBlur={onInputBlur}
        style={[styles.input, { color: dark.color }]}
      />
      {active && searchQuery !== '' && (
        <IconN80Button
          name="close"
          accessibilityLabel={generalLabels.accessibilityKeyboardDeleteButton}
          onPress={onClearText}
          style={styles.clear}
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row' },
  input: {
    ...withoutOutline,
    flex: 1,
    // An input of a browser is never narrower than its own idea of a text.
    minWidth: 0,
    paddingLeft: 16,
    paddingVertical: 0,
    fontFamily: StdFontFamily.REGULAR,
    fontSize: 16,
  },
  clear: { height: '100%' },
});
