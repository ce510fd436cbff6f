import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Country } from '~/api/types/Country';
import { SceneType } from '~/content/dataContext/SceneType';
import { useIntl } from '~/content/formatting/useIntl';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { MutedSceneProcedures } from '~/core/navigation/sceneConfigs/MutedSceneProcedures';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { BankCountry } from '~/ui/components/badges/BankCountry';
import { useSinglePress } from '~/ui/components/buttons/useSinglePress';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import {
  getTypedAccountNumber,
  isRecurringTransferAccountDescriptor,
  type RecipientPayload,
  type RecurringTransferAccountDescriptor,
} from '../shared/RecurringTransferRecipient';
import { FieldDescriptionInline } from './FieldDescriptionInline';

type Labels = 'enterAccountNumberText' | 'clearingNumberLabel' | 'accountNumberLabel';

const AccountNumbers = (recipient: RecurringTransferAccountDescriptor) => {
  const { labels } = useLabelProvider<Labels>(SceneType.SELECT_RECIPIENT);
  const { country, formatAccountNumber, formatClearingNumber } = useIntl();
  return (
    <View style={styles.numbers}>
      <BankCountry exclude={Country.NO}>
        <FieldDescriptionInline
          labelText={labels.clearingNumberLabel}
          inputDetailText={formatClearingNumber(recipient.accountClearingNumber ?? '')}
        />
      </BankCountry>
      <FieldDescriptionInline
        labelText={labels.accountNumberLabel}
        inputDetailText={formatAccountNumber(getTypedAccountNumber(recipient, country))}
        style={styles.accountNumber}
      />
    </View>
  );
};

/** Leads to where any other account is typed. */
export const ExternalRecipientButton = ({ recipient, onSelectRecipient }: RecipientPayload) => {
  const { labels } = useLabelProvider<Labels>(SceneType.SELECT_RECIPIENT);
  const { navigateRequest } = useAppNavigation();
  const typeAccount = useSinglePress(() =>
    navigateRequest(
      MutedSceneProcedures.recurringTransferAccountNumberScene(labels.enterAccountNumberText, {
        recipient,
        onSelectRecipient,
      }),
    ),
  );
  return (
    <TouchableOpacity
      accessibilityRole="button"
      onPress={typeAccount}
      style={[
        styles.button,
        {
          backgroundColor: colorScheme.staticColors.white.color,
          borderColor: colorScheme.foregroundColors.dark.shade2,
        },
      ]}
    >
      {recipient && isRecurringTransferAccountDescriptor(recipient) ? (
        <AccountNumbers {...recipient} />
      ) : (
        <TextPlain text={labels.enterAccountNumberText} fontSize={13} />
      )}
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({
  button: {
    height: 85,
    justifyContent: 'center',
    paddingHorizontal: 20,
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
  numbers: { flexDirection: 'row', alignItems: 'baseline', gap: 20 },
  accountNumber: { flexShrink: 1 },
});
