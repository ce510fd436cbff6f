import { type ComponentRef, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { SceneType } from '~/content/dataContext/SceneType';
import { obtainFunctionalTestElements } from '~/core/functionalTestIds';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { useSetScreenReaderFocusOnMount } from '~/ui/components/accessibility/screenReaderFocus';
import { Button } from '~/ui/components/buttons/Button';
import { HtmlText } from '~/ui/components/html/HtmlText';
import { FooterButtonContainer } from '~/ui/components/layout/FooterButtonContainer';
import { ScrollViewOverflow } from '~/ui/components/layout/ScrollViewOverflow';
import { LoadView } from '~/ui/components/loading/LoadView';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';
import { TextPlain } from '~/ui/components/text/TextPlain';
import type { BankTermsPayload } from '../shared/BankTermsPayload';
import { useAcceptTerms } from './useAcceptTerms';

const { acceptTerms } = obtainFunctionalTestElements(SceneType.BANK_TERMS);

const BankTerms = ({ route }: SceneProps<BankTermsPayload>) => {
  const payload = route.params.payload;
  const term = payload.terms[payload.termsIndex];
  const { accept, isSaving } = useAcceptTerms(payload);
  const header = useRef<ComponentRef<typeof View>>(null);
  useSetScreenReaderFocusOnMount(header);
  return (
    <SceneBackground navHeaderTop headerBorder={false} testID={SceneType.BANK_TERMS}>
      <LoadView loading={isSaving} keepChildStaged>
        <ScrollViewOverflow
          style={styles.fill}
          scrollViewProps={{ contentContainerStyle: styles.content }}
        >
          <View ref={header} accessible accessibilityRole="header" style={styles.header}>
            <TextPlain text={term?.termHeader} fontSize={20} fontWeight="black" />
          </View>
          <HtmlText html={term?.termBody ?? ''} />
        </ScrollViewOverflow>
      </LoadView>
      <FooterButtonContainer>
        <Button
          title={term?.termAcceptButtonText}
          disabled={isSaving}
          testID={acceptTerms}
          onPress={() => accept()}
        />
      </FooterButtonContainer>
    </SceneBackground>
  );
};

/** What the customer has to accept before the login goes on. */
export const BankTermsScene = sceneConnect(BankTerms, { sceneType: SceneType.BANK_TERMS });

const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { paddingHorizontal: 30, paddingTop: 10, paddingBottom: 40 },
  header: { marginBottom: 22 },
});
