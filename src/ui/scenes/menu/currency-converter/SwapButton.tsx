import { StyleSheet, TouchableOpacity } from 'react-native';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { BADGE_SIZE_SMALL } from '~/ui/components/badges/badgeSizes';
import { ACTIVE_OPACITY_SUBTLE } from '~/ui/components/buttons/touchOpacities';
import { Icon80 } from '~/ui/components/icons/Icon80';
import { createDropShadow } from '~/ui/components/layout/createDropShadow';
import { colorScheme } from '~/ui/components/theme/colorScheme';

type Props = { onPress: () => void; testID?: string };

/** Lies on the line between the halves. */
export const SwapButton = ({ onPress, testID }: Props) => {
  const { labels, generalLabels } = useLabelProvider<'accessibilitySwapCurrienciesButtonLabel'>(
    SceneType.CURRENCY_CONVERTER,
  );
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={labels.accessibilitySwapCurrienciesButtonLabel}
      accessibilityHint={generalLabels.accessibilityDoubleTapToSwitch}
      activeOpacity={ACTIVE_OPACITY_SUBTLE}
      onPress={onPress}
      testID={testID}
      style={styles.button}
    >
      <Icon80 name="arrowAwayVertical" />
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    top: `${400 / 9}%`,
    marginTop: -BADGE_SIZE_SMALL / 2,
    alignSelf: 'center',
    width: BADGE_SIZE_SMALL,
    height: BADGE_SIZE_SMALL,
    borderRadius: BADGE_SIZE_SMALL / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colorScheme.staticColors.white.color,
    ...createDropShadow(
      { shadowOffset: { width: 0, height: 2 }, shadowRadius: 4, shadowOpacity: 0.2 },
      { elevation: 2 },
    ),
  },
});
