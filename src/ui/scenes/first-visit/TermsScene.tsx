import { type ComponentRef, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useDispatch } from 'react-redux';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { obtainFunctionalTestElements } from '~/core/functionalTestIds';
import { useArrival } from '~/platform/inert/useInert';
import { useSetScreenReaderFocusOnMount } from '~/ui/components/accessibility/screenReaderFocus';
import { Button } from '~/ui/components/buttons/Button';
import { HtmlText } from '~/ui/components/html/HtmlText';
import { FooterButtonContainer } from '~/ui/components/layout/FooterButtonContainer';
import { ScrollViewOverflow } from '~/ui/components/layout/ScrollViewOverflow';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { FirstVisitSagaActions } from '~/ui/scenes/first-visit/shared/FirstVisitSagaActions';

const { acceptTerms } = obtainFunctionalTestElements(SceneType.TERMS);

/** The bank's terms for the app, before the first login. */
export const TermsScene = () => {
  const dispatch = useDispatch();
  const { labels } = useLabelProvider<'header' | 'body' | 'acceptButtonText' | 'version'>(
    SceneType.TERMS,
  );
  const header = useRef<ComponentRef<typeof View>>(null);
  useSetScreenReaderFocusOnMount(header);

  return (
    <SafeAreaView
      ref={useArrival(false)}
      style={[styles.scene, { backgroundColor: colorScheme.mutedColors.mute1.bg.color }]}
      testID={SceneType.TERMS}
    >
      <ScrollViewOverflow
        style={styles.fill}
        scrollViewProps={{ contentContainerStyle: styles.content }}
      >
        <View ref={header} accessible accessibilityRole="header" style={styles.header}>
          <TextPlain text={labels.header} fontSize={20} fontWeight="black" />
        </View>
        <HtmlText html={labels.body} />
      </ScrollViewOverflow>
      <FooterButtonContainer>
        <Button
          title={labels.acceptButtonText}
          testID={acceptTerms}
          onPress={() => dispatch(FirstVisitSagaActions.acceptTerms(labels.version))}
        />
      </FooterButtonContainer>
    </SafeAreaView>
  );
};

const styles = StyleSheet.create({
  scene: { flex: 1 },
  fill: { flex: 1 },
  content: { paddingHorizontal: 30, paddingTop: 30, paddingBottom: 40 },
  header: { marginBottom: 22 },
});
