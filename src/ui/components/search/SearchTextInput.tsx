import { Platform, StyleSheet, TextInput, View } from 'react-native';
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
  /** Is there also while the search is closed. */
  isAlwaysShown?: boolean;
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
  isAlwaysShown = false,
}: Props) => {
  const { generalLabels } = useLabelProvider();
  const { dark } = colorScheme.foregroundColors;
  // Who comes by with Tab wants to pass: the search opens when they type. A press opens it at once.
  const isPassable = Platform.OS === 'web' && isAlwaysShown && !active;
  const openByPress = { onClick: isPassable ? onInputFocus : undefined };
  const changeText = (text: string) => {
    if (isPassable) {
      onInputFocus();
    }
    onSearchInputChange(text);
  };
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
        {...openByPress}
        onChangeText={changeText}
        onFocus={isPassable ? undefined : onInputFocus}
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
