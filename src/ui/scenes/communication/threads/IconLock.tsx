import { StyleSheet, View } from 'react-native';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { Icon80 } from '~/ui/components/icons/Icon80';
import { colorScheme } from '~/ui/components/theme/colorScheme';

type FormLabels = { mandatoryFormFields?: { privateMessage?: { label: string } } };

/** Marks a private thread. */
export const IconLock = () => {
  // Who wrote it has chosen it by this name.
  const { labels } = useLabelProvider<FormLabels>(SceneType.COMMUNICATION_CREATE_THREAD_FORM);
  return (
    <View
      accessible
      accessibilityRole="image"
      accessibilityLabel={labels.mandatoryFormFields?.privateMessage?.label}
      style={[styles.badge, { backgroundColor: colorScheme.staticColors.black.color }]}
    >
      <Icon80 name="lockClosed" color={colorScheme.staticColors.white.color} />
    </View>
  );
};

const styles = StyleSheet.create({
  badge: {
    width: 24,
    height: 24,
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
