import { StyleSheet, View } from 'react-native';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { sceneConnect } from '~/core/navigation/sceneConnect';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';

const ActionCenter = () => {
  const { labels } = useLabelProvider<'outboxPaymentHeaderTitle'>(SceneType.OUTBOX_PAYMENT);
  const white = colorScheme.staticColors.white.color;
  return (
    <SceneBackground navTabBottom>
      <View style={[styles.backdrop, { backgroundColor: white }]} />
      <View
        style={[
          styles.band,
          { backgroundColor: white, borderColor: colorScheme.mutedColors.mute2.bg.color },
        ]}
      >
        <TextPlain
          text={labels.outboxPaymentHeaderTitle}
          fontSize={20}
          fontWeight="black"
          color={colorScheme.actionColors.action.bg.color}
        />
      </View>
    </SceneBackground>
  );
};

/** A frame for what an extension shows in the action centre. */
export const ActionCenterScene = sceneConnect(ActionCenter, {
  sceneType: SceneType.ACTION_CENTER,
});

const styles = StyleSheet.create({
  backdrop: { position: 'absolute', top: -100, left: 0, right: 0, height: 100 },
  band: { height: 60, alignItems: 'center', justifyContent: 'center', borderBottomWidth: 1 },
});
