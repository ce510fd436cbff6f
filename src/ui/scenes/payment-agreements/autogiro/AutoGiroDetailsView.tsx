import { StyleSheet, View } from 'react-native';
import type { AutoGiroCreditorDetails } from '~/api/types/paymentAgreements';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { BoxSingle } from '~/ui/components/form/box-inputs/Box';
import { ReceiptDetails } from '~/ui/components/receipt/ReceiptDetails';
import { colorScheme } from '~/ui/components/theme/colorScheme';

type Label = `autogiroReceiver${'Name' | 'OrgNumber' | 'BgNumber' | 'PayeeNumber'}`;

type Props = { details: AutoGiroCreditorDetails; payeeNumber?: string };

/** Shows the customer whom the typed number belongs to. */
export const AutoGiroDetailsView = ({ details, payeeNumber }: Props) => {
  const { labels } = useLabelProvider<Label>();
  return (
    <BoxSingle backgroundColor={colorScheme.mutedColors.mute2.bg.color}>
      <View style={styles.rows}>
        <ReceiptDetails
          details={[
            { term: labels.autogiroReceiverName, detail: details.name },
            { term: labels.autogiroReceiverOrgNumber, detail: details.creditorCorporateIdNumber },
            { term: labels.autogiroReceiverBgNumber, detail: details.bgNumber },
            ...(payeeNumber
              ? [{ term: labels.autogiroReceiverPayeeNumber, detail: payeeNumber }]
              : []),
          ]}
        />
      </View>
    </BoxSingle>
  );
};

const styles = StyleSheet.create({ rows: { paddingHorizontal: 20, paddingVertical: 4 } });
