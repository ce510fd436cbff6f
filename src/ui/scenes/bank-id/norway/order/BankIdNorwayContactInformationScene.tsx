import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { useApi } from '~/api/provider/useApi';
import { useUserInformation } from '~/api/queries/users/useUserInformation';
import { urlSchemeUrl } from '~/base/config/urlSchemeUrl';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { companySelectorSelector } from '~/core/accountHolders/companySelectorReducer';
import { NAVIGATE_TO_POST_COMPANY_SELECTOR } from '~/core/errors/errorConfigs';
import { useErrorHandler } from '~/core/errors/useErrorHandler';
import { MutedSceneProcedures } from '~/core/navigation/sceneConfigs/MutedSceneProcedures';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { sceneConnect } from '~/core/navigation/sceneConnect';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { ButtonPlain } from '~/ui/components/buttons/ButtonPlain';
import { LoadView } from '~/ui/components/loading/LoadView';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';
import { TextBrand } from '~/ui/components/text/TextBrand';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { UnconfirmedSigningError } from '~/ui/scenes/signing/shared/signingErrors';
import { useSaving } from '~/ui/scenes/signing/shared/useSaving';

type Label =
  | 'sceneTitle'
  | `information${'Title' | 'Body'}`
  | 'phoneLabel'
  | 'emailLabel'
  | 'editButtonText'
  | 'orderBankIdButtonText'
  | `receipt${'Title' | 'Message' | 'CloseButtonText'}`
  | `${'signDocument' | 'signingError' | 'signingCancelled'}${'Title' | 'Body' | 'ButtonText'}`;

/** Orders the BankID, and goes on to its documents, also when the customer comes back from them. */
const useOrder = () => {
  const { labels } = useLabelProvider<Label>();
  const api = useApi();
  const agreements = useSelector(companySelectorSelector.selectedSelfServiceAgreements);
  const { navigateRequest } = useAppNavigation();
  const orderedProcess = useRef('');
  const order = async () => {
    const { processId } = await api.orderBankIdNorway({ agreements, returnUrl: urlSchemeUrl() });
    if (!processId) {
      // The bank has taken the order, and nobody can follow it.
      throw new UnconfirmedSigningError('Expected a process');
    }
    return processId;
  };
  return useSaving<void>({
    errorConfig: NAVIGATE_TO_POST_COMPANY_SELECTOR,
    send: async () => {
      orderedProcess.current ||= await order();
      return undefined;
    },
    // The documents lie over this screen.
    onSaved: () =>
      navigateRequest(
        SceneProcedures.signingProcessScene({
          processId: orderedProcess.current,
          agreements,
          sceneTitle: labels.sceneTitle,
          labels: {
            ...labels,
            documentSignedReceiptTitle: labels.receiptTitle,
            documentSignedReceiptBody: labels.receiptMessage,
            documentSignedReceiptButtonText: labels.receiptCloseButtonText,
          },
        }),
      ),
  });
};

const Contact = ({ label, value }: { label: string; value: string }) => (
  <View style={styles.contact}>
    <TextPlain text={`${label}:`} />
    <TextPlain text={value} fontWeight="bold" />
  </View>
);

const ContactInformation = () => {
  const { labels } = useLabelProvider<Label>();
  const { data, isLoading, error } = useUserInformation();
  useErrorHandler(error);
  const { navigateRequest } = useAppNavigation();
  const { isSaving, save } = useOrder();
  const { email, mobileNumber } = data ?? {};
  const { countryPrefix, number } = mobileNumber ?? {};
  return (
    <SceneBackground navHeaderTop>
      <LoadView loading={isLoading || isSaving}>
        <View style={styles.content}>
          <TextBrand text={labels.informationTitle} fontSizeName="cat" style={styles.text} />
          <TextPlain text={labels.informationBody} style={styles.text} />
          <Contact
            label={labels.phoneLabel}
            value={countryPrefix && number ? `+${countryPrefix} ${number}` : ''}
          />
          <Contact label={labels.emailLabel} value={email ?? ''} />
        </View>
        <View style={styles.buttons}>
          <ButtonPlain
            type="light"
            title={labels.editButtonText}
            style={styles.button}
            onPress={() => navigateRequest(MutedSceneProcedures.editUserInformationScene())}
          />
          <ButtonPlain
            type="action"
            title={labels.orderBankIdButtonText}
            disabled={!email || !number}
            style={styles.button}
            onPress={() => save()}
          />
        </View>
      </LoadView>
    </SceneBackground>
  );
};

/** Where the bank sends what belongs to a new BankID. */
export const BankIdNorwayContactInformationScene = sceneConnect(ContactInformation, {
  sceneType: SceneType.BANK_ID_NORWAY_CONTACT_INFORMATION,
});

const styles = StyleSheet.create({
  content: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 20, gap: 10 },
  text: { textAlign: 'center', marginBottom: 10 },
  contact: { flexDirection: 'row', gap: 6 },
  buttons: { flexDirection: 'row', gap: 10, padding: 20 },
  button: { flex: 1 },
});
