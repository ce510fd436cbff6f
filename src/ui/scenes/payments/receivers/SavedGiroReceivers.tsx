import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { ReceiverType } from '~/api/types/receivers';
import { useFormValues } from '~/ui/components/form/adapter/useFormValues';
import { styling } from '~/ui/components/layout/styling';
import { Txt } from '~/ui/components/text/Txt';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { usePaymentLabels } from '../shared/usePaymentLabels';
import { SavedReceiversView } from './SavedReceiversView';

type Props = Omit<ComponentProps<typeof SavedReceiversView>, 'receiverType' | 'receiverId'>;

/** Whom the customer has paid slips of, under a heading. */
export const SavedGiroReceivers = (props: Props) => {
  const { giroSavedReceivers } = usePaymentLabels();
  const { getValue } = useFormValues();
  return (
    <>
      <Txt.H2
        text={giroSavedReceivers}
        color={colorScheme.commonColors.payment.fg.color}
        style={styles.heading}
      />
      <SavedReceiversView
        {...props}
        receiverType={ReceiverType.GIRO_PAYMENT}
        receiverId={getValue('receiverId') as number | undefined}
      />
    </>
  );
};

const styles = StyleSheet.create({
  heading: {
    marginTop: 20,
    marginBottom: 10,
    paddingHorizontal: styling.listItem.paddingHorizontal,
  },
});
