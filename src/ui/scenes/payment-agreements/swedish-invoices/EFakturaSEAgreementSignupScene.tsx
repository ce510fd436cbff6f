import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useApi } from '~/api/provider/useApi';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { ButtonPlain } from '~/ui/components/buttons/ButtonPlain';
import { HtmlText } from '~/ui/components/html/HtmlText';
import { ScrollViewOverflow } from '~/ui/components/layout/ScrollViewOverflow';
import { ListRowSwitch } from '~/ui/components/list-rows/ListRowSwitch';
import { LoadView } from '~/ui/components/loading/LoadView';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { useSaving } from '~/ui/scenes/signing/shared/useSaving';
import type { SwedishInvoicePayload } from './SwedishInvoicePayload';

type Label = 'headerLabel' | 'terms' | 'acceptTermsLabel' | 'submitButtonTitle';

const Signup = ({ route }: SceneProps<SwedishInvoicePayload>) => {
  const { agreementCombinedKey } = route.params.payload;
  const { labels } = useLabelProvider<Label>();
  const api = useApi();
  const [isAccepted, setIsAccepted] = useState(false);
  const { isSaving, save } = useSaving<string>({
    kind: 'setting',
    send: (agreement) => api.createEInvoiceSeAgreement({ agreement }),
  });
  return (
    <SceneBackground navHeaderTop>
      <LoadView loading={isSaving} keepChildStaged>
        <ScrollViewOverflow
          style={styles.fill}
          scrollViewProps={{ contentContainerStyle: styles.content }}
        >
          <TextPlain
            text={labels.headerLabel}
            fontSize={20}
            fontWeight="black"
            accessibilityRole="header"
            style={styles.header}
          />
          <HtmlText html={labels.terms} />
        </ScrollViewOverflow>
      </LoadView>
      <ListRowSwitch
        title={labels.acceptTermsLabel}
        value={isAccepted}
        onValueChange={setIsAccepted}
      />
      <ButtonPlain
        type="action"
        size="large"
        title={labels.submitButtonTitle}
        disabled={!isAccepted || isSaving}
        style={styles.submit}
        onPress={() => save(agreementCombinedKey)}
      />
    </SceneBackground>
  );
};

/** An account holder's bills come as e-invoices from now on. */
export const EFakturaSEAgreementSignupScene = sceneConnect(Signup, {
  sceneType: SceneType.EFAKTURA_SE_AGREEMENT_SIGNUP,
});

const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { padding: 20 },
  header: { textAlign: 'center', marginBottom: 20 },
  submit: { margin: 20 },
});
