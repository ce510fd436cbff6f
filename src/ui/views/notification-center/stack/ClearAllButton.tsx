import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { ButtonShy } from '~/ui/components/buttons/ButtonShy';
import { colorScheme } from '~/ui/components/theme/colorScheme';

export const ClearAllButton = ({ onPress }: { onPress: () => void }) => {
  const { labels } = useLabelProvider<'notificationClearAllButton'>(SceneType.HOME);
  return (
    <ButtonShy
      title={labels.notificationClearAllButton}
      color={colorScheme.foregroundColors.light.color}
      onPress={onPress}
    />
  );
};
