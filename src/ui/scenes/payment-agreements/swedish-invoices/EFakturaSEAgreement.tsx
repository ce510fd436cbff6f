import { StyleSheet, View } from 'react-native';
import { useListEInvoiceSeAgreementCreditors } from '~/api/queries/eInvoices/useListEInvoiceSeAgreementCreditors';
import type { EInvoiceSeAgreement } from '~/api/types/eInvoices';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { NAVIGATE_BACK_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import { MutedSceneProcedures } from '~/core/navigation/sceneConfigs/MutedSceneProcedures';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { Button } from '~/ui/components/buttons/Button';
import { IconN80Button } from '~/ui/components/buttons/IconN80Button';
import { LoadView } from '~/ui/components/loading/LoadView';
import { FailedListPlaceholder } from '~/ui/components/placeholders/FailedListPlaceholder';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { InvitationCard } from '../internal/InvitationCard';
import { EFakturaSECreditorList } from './EFakturaSECreditorList';

type Label =
  | `signupCard${'Title' | 'Body' | 'ButtonLabel'}`
  | `addCreditorCard${'Title' | 'Body' | 'ButtonLabel'}`
  | 'eFakturaSEActivated'
  | 'actionDialogTitle';

type Props = {
  agreement: EInvoiceSeAgreement;
  holderName?: string;
  /** The header's button belongs to another agreement, perhaps. */
  hasAddButton: boolean;
  onEndPress: (agreementCombinedKey: string) => unknown;
};

const ActivatedAgreement = ({ agreement, holderName, hasAddButton, onEndPress }: Props) => {
  const { agreementCombinedKey, eGiroAddress } = agreement;
  const { labels } = useLabelProvider<Label>();
  const { navigateRequest } = useAppNavigation();
  const { data, isLoading, error } = useListEInvoiceSeAgreementCreditors(agreementCombinedKey);
  const addCreditor = () =>
    navigateRequest(MutedSceneProcedures.eFakturaSeAddCreditorScene({ agreementCombinedKey }));
  return (
    <>
      <View style={styles.header}>
        <View style={styles.texts}>
          <TextPlain text={labels.eFakturaSEActivated} fontSize={13} fontWeight="bold" />
          {eGiroAddress ? <TextPlain text={eGiroAddress} fontSize={13} /> : null}
        </View>
        <IconN80Button
          name="threeDotsVertical"
          accessibilityLabel={[labels.actionDialogTitle, holderName].filter(Boolean).join(', ')}
          onPress={() => onEndPress(agreementCombinedKey)}
        />
      </View>
      <LoadView loading={isLoading}>
        {data?.length === 0 ? (
          <InvitationCard
            title={labels.addCreditorCardTitle}
            text={labels.addCreditorCardBody}
            buttonLabel={labels.addCreditorCardButtonLabel}
            icon="plus"
            onPress={addCreditor}
          />
        ) : (
          <>
            {!data && error && (
              <FailedListPlaceholder error={error} errorConfig={NAVIGATE_BACK_ERROR_CONFIG} />
            )}
            {data && (
              <EFakturaSECreditorList
                agreementCombinedKey={agreementCombinedKey}
                connections={data}
              />
            )}
            {hasAddButton && (
              <Button
                type="submit"
                size="small"
                icon="plus"
                title={labels.addCreditorCardButtonLabel}
                style={styles.add}
                onPress={addCreditor}
              />
            )}
          </>
        )}
      </LoadView>
    </>
  );
};

/** The e-invoices of one account holder, or the way to get them. */
export const EFakturaSEAgreement = (props: Props) => {
  const { agreement, holderName } = props;
  const { labels } = useLabelProvider<Label>();
  const { navigateOverlayRequest } = useAppNavigation();
  const { agreementCombinedKey, hasEfakturaAgreement } = agreement;
  return (
    <View style={styles.agreement}>
      {holderName && (
        <TextPlain
          text={holderName}
          fontWeight="bold"
          accessibilityRole="header"
          style={styles.holder}
        />
      )}
      {hasEfakturaAgreement ? (
        <ActivatedAgreement {...props} />
      ) : (
        <InvitationCard
          title={labels.signupCardTitle}
          text={labels.signupCardBody}
          buttonLabel={labels.signupCardButtonLabel}
          onPress={() =>
            navigateOverlayRequest(SceneProcedures.eFakturaSESignupScene({ agreementCombinedKey }))
          }
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  agreement: { paddingVertical: 20 },
  holder: { marginBottom: 10, paddingHorizontal: 20 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    marginVertical: 10,
    paddingLeft: 20,
    paddingRight: 10,
  },
  texts: { flex: 1 },
  add: { marginTop: 20, alignSelf: 'center' },
});
