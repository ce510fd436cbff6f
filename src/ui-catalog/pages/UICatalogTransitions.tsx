import { StyleSheet, View } from 'react-native';
import { ButtonShy } from '~/ui/components/buttons/ButtonShy';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { TransitionFade } from '~/ui/components/transitions/TransitionFade';
import { Toggle } from '~/ui-catalog/kit/stateHolders';
import { UICatalogSection } from '~/ui-catalog/kit/UICatalogSection';

const FadeSample = ({ text, softMount }: { text: string; softMount?: boolean }) => (
  <Toggle initialValue>
    {(isShown, toggle) => (
      <>
        <TransitionFade show={isShown} softMount={softMount}>
          <View style={styles.box}>
            <TextPlain text={text} />
          </View>
        </TransitionFade>
        <ButtonShy title="show/hide" onPress={toggle} />
      </>
    )}
  </Toggle>
);

export const UICatalogTransitions = () => (
  <SceneBackground navHeaderTop>
    <UICatalogSection text="TransitionFade">
      <FadeSample text="test" />
      <FadeSample text="Soft mount" softMount />
    </UICatalogSection>
  </SceneBackground>
);

const styles = StyleSheet.create({
  box: {
    height: 100,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 255, 255, 0.5)',
  },
});
