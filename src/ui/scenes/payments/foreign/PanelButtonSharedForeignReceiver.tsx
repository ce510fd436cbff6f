import { useForm, useFormState } from 'react-final-form';
import { StyleSheet, View } from 'react-native';
import { MutedSceneProcedures } from '~/core/navigation/sceneConfigs/MutedSceneProcedures';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { PanelButtonContainer } from '~/ui/scenes/payments/internal/PanelButtonContainer';
import type { ForeignSubFormResult } from './ForeignSubFormPayload';
import type { ForeignTransferFormValues } from './ForeignTransferFormValues';
import type { AnsweredForeignValidation } from './ForeignValidation';
import { useForeignTransferMandatoryFields } from './useForeignMandatoryFields';

type Props = {
  validation: AnsweredForeignValidation;
  bankName: string;
  onChange: (result: ForeignSubFormResult) => void;
};

const subscription = { values: true };

/** Shows the receiver's account, and opens the screen on which it is typed. */
export const PanelButtonSharedForeignReceiver = ({
  validation: { validateForeignTransferResponse, automaticallyChangedDate },
  bankName,
  onChange,
}: Props) => {
  const form = useForm<ForeignTransferFormValues>('PanelButtonSharedForeignReceiver');
  const { values } = useFormState<ForeignTransferFormValues>({ subscription });
  const { navigateRequest } = useAppNavigation();
  const { label } = useForeignTransferMandatoryFields()('recipient.accountNumber');
  const { bg, fg } = colorScheme.commonColors.payment;
  const { recipient_accountNumber: accountNumber } = values;

  const typeReceiver = () =>
    navigateRequest(
      MutedSceneProcedures.panelButtonSharedForeignReceiverInputScene({
        formValues: form.getState().values,
        validateForeignTransferResponse,
        automaticallyChangedDate,
        onSubmit: onChange,
      }),
    );

  return (
    <PanelButtonContainer
      onPress={typeReceiver}
      backgroundColor={bg.variation3}
      selected={Boolean(accountNumber)}
      minHeight={100}
    >
      <View style={styles.texts}>
        <TextPlain text={label} fontSize={13} color={fg.color} />
        <View style={[styles.line, { borderColor: fg.shade3 }]}>
          <TextPlain
            text={accountNumber}
            fontSize={14}
            fontWeight="black"
            color={fg.color}
            numberOfLines={1}
            adjustsFontSizeToFit
          />
        </View>
        {bankName ? <TextPlain text={bankName} fontSize={13} color={fg.color} /> : null}
      </View>
    </PanelButtonContainer>
  );
};

const styles = StyleSheet.create({
  texts: { flex: 1, paddingHorizontal: 14, paddingVertical: 10 },
  line: { minHeight: 26, marginBottom: 6, justifyContent: 'flex-end', borderBottomWidth: 1 },
});
