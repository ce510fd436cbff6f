import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { useFormValues } from '~/ui/components/form/adapter/useFormValues';
import { styling } from '~/ui/components/layout/styling';
import { Txt } from '~/ui/components/text/Txt';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { usePaymentLabels } from '../internal/usePaymentLabels';
import { SavedReceiversView } from './SavedReceiversView';

type Props = Omit<ComponentProps<typeof SavedReceiversView>, 'receiverId'>;

/** Whom the customer has saved for one kind of payment, under a heading. */
export const SavedReceiversWithHeading = (props: Props) => {
  const { giroSavedReceivers } = usePaymentLabels();
  const { getValue } = useFormValues();
  return (
    <>
      <Txt.H2
        text={giroSavedReceivers}
        color={colorScheme.commonColors.payment.fg.color}
        style={styles.heading}
      />
      <SavedReceiversView {...props} receiverId={getValue('receiverId') as number | undefined} />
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
