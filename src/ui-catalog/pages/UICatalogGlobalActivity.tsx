import { StyleSheet } from 'react-native';
import { sleep } from '~/base/helpers/sleep';
import { useGlobalActivity } from '~/core/globalActivity/useGlobalActivity';
import { Button } from '~/ui/components/buttons/Button';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { UICatalogSection } from '~/ui-catalog/kit/UICatalogSection';

export const UICatalogGlobalActivity = () => {
  const { startGlobalActivity, stopGlobalActivity } = useGlobalActivity();
  const backgroundColor = colorScheme.mutedColors.mute1.bg.color;

  const showActivity = async (id: string, appearance?: { backgroundColor: string }) => {
    await startGlobalActivity(id, { delayAfterTransition: 1000, ...appearance });
    await sleep(2000);
    await stopGlobalActivity(id);
  };

  return (
    <SceneBackground color={backgroundColor} style={styles.scene}>
      <UICatalogSection text="Global activity" style={styles.buttons}>
        <Button
          type="normal"
          title="start / wait 2000ms / stop"
          onPress={() => showActivity('A')}
        />
        <Button
          type="normal"
          title="Blend with scene background"
          onPress={() => showActivity('B', { backgroundColor })}
        />
      </UICatalogSection>
    </SceneBackground>
  );
};

const styles = StyleSheet.create({
  scene: { paddingTop: 100 },
  buttons: { padding: 20, gap: 10 },
});
