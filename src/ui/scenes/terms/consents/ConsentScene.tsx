import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { TermStatus } from '~/api/types/terms';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { ButtonPlain } from '~/ui/components/buttons/ButtonPlain';
import { HubSpokeContainer } from '~/ui/components/headers/HubSpokeContainer';
import { HtmlText } from '~/ui/components/html/HtmlText';
import { ListRowSwitch } from '~/ui/components/list-rows/ListRowSwitch';
import { LoadView } from '~/ui/components/loading/LoadView';
import { Ruler } from '~/ui/components/scene/Ruler';
import { TextBrand } from '~/ui/components/text/TextBrand';
import { TextPlain } from '~/ui/components/text/TextPlain';
import type { ConsentScenePayload } from '../shared/ConsentScenePayload';
import { ConsentSceneReceipt } from './ConsentSceneReceipt';
import { useSaveConsent } from './useSaveConsent';

type LabelKey = 'cancelButton' | 'saveButton' | 'consentApproved';

const Consent = ({ route }: SceneProps<ConsentScenePayload>) => {
  const payload = route.params.payload;
  const { term, canToggleTerm = false } = payload;
  const { initialConsentState = term.status === TermStatus.ACCEPTED } = payload;
  const { labels } = useLabelProvider<LabelKey>();
  const { navigateGoBack } = useAppNavigation();
  const [isAccepted, setIsAccepted] = useState(initialConsentState);
  const { save, isSaving, showReceipt } = useSaveConsent(payload);

  return (
    <HubSpokeContainer disableNavigation={isSaving}>
      <LoadView loading={isSaving}>
        {showReceipt ? (
          <ConsentSceneReceipt
            receiptTitle={labels.consentApproved}
            receiptMessage={payload.receiptMessage}
            receiptActionTitle={payload.receiptActionTitle}
            receiptAction={payload.receiptAction}
            navigateGoBack={navigateGoBack}
          />
        ) : (
          <>
            <View style={styles.header}>
              <TextBrand fontSizeName="rabbit" text={term.termHeader} />
              <TextPlain text={term.termCategory} fontSize={13} style={styles.category} />
            </View>
            <ScrollView style={styles.fill} contentContainerStyle={styles.body}>
              <HtmlText html={term.termBody ?? ''} tagStyles={{}} />
            </ScrollView>
            {(!term.isMandatory || canToggleTerm) && (
              <View>
                <Ruler />
                <ListRowSwitch
                  title={term.termAcceptButtonText}
                  value={isAccepted}
                  onValueChange={setIsAccepted}
                  border={false}
                />
                <View style={styles.buttons}>
                  <ButtonPlain
                    type="light"
                    title={labels.cancelButton}
                    onPress={navigateGoBack}
                    style={styles.fill}
                  />
                  <ButtonPlain
                    type="action"
                    title={labels.saveButton}
                    disabled={isAccepted === initialConsentState}
                    onPress={() => save(isAccepted)}
                    style={styles.fill}
                  />
                </View>
              </View>
            )}
          </>
        )}
      </LoadView>
    </HubSpokeContainer>
  );
};

/** One consent, to read, give or take back. */
export const ConsentScene = sceneConnect(Consent, { sceneType: SceneType.GIVE_CONSENT });

const styles = StyleSheet.create({
  fill: { flex: 1 },
  header: { paddingHorizontal: 30, paddingTop: 24, paddingBottom: 16, gap: 6 },
  category: { textAlign: 'center', letterSpacing: 0.8 },
  body: { paddingHorizontal: 30, paddingBottom: 30 },
  buttons: { flexDirection: 'row', gap: 12, paddingHorizontal: 20, paddingVertical: 16 },
});
