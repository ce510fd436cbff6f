import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { AccountHolderType } from '~/api/types/enums';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import type { CompanySelectorEntry } from '~/core/accountHolders/companySelectorEntries';
import { toAriaState } from '~/ui/components/accessibility/toAriaState';
import { useSinglePress } from '~/ui/components/buttons/useSinglePress';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { AccountHolderBadge } from './shared/AccountHolderBadge';

export const COMPANY_SELECTOR_ITEM_HEIGHT = 92;

type Props = {
  entry: CompanySelectorEntry;
  active: boolean;
  onPress: (entry: CompanySelectorEntry) => unknown;
  testID: string;
};

export const CompanySelectorItem = ({ entry, active, onPress, testID }: Props) => {
  const { labels } = useLabelProvider<'businessLabel' | 'privateLabel'>(SceneType.MENU);
  const choose = useSinglePress(() => onPress(entry));
  return (
    <TouchableOpacity
      accessibilityRole="button"
      {...toAriaState({ selected: active })}
      activeOpacity={1}
      onPress={choose}
      style={styles.row}
      testID={testID}
    >
      <AccountHolderBadge holder={entry} active={active} />
      <View style={styles.texts}>
        <TextPlain text={entry.name} fontWeight="bold" numberOfLines={2} />
        <TextPlain
          text={
            entry.type === AccountHolderType.BUSINESS ? labels.businessLabel : labels.privateLabel
          }
          fontSize={12}
          uppercase
          color={colorScheme.foregroundColors.dark.shade8}
        />
      </View>
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({
  row: {
    height: COMPANY_SELECTOR_ITEM_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 20,
  },
  texts: { flex: 1, marginLeft: 16, gap: 3 },
});
