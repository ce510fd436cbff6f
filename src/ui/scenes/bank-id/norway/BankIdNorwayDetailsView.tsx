import { StyleSheet, View } from 'react-native';
import { BankIdNorwayStatus, type ListBankIdNorwayResponse } from '~/api/types/bankId';
import { getLabelMapping } from '~/content/labels/getLabelMapping';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { ButtonPlain } from '~/ui/components/buttons/ButtonPlain';
import { DescriptionItem } from '~/ui/components/description/DescriptionItem';
import { DetailsSection } from '~/ui/components/details/DetailsSection';
import type { BankIdLabels } from '../bankIdLabels';
import { useBlockBankId } from './useBlockBankId';

export const BankIdNorwayDetailsView = ({ details }: { details: ListBankIdNorwayResponse }) => {
  const { labels } = useLabelProvider<BankIdLabels>();
  const { askAndBlock, isPending } = useBlockBankId();
  const rows = [
    [labels.detailsName, details.name],
    [labels.detailsBirthDate, details.birthDate],
    [labels.detailsStatus, getLabelMapping(labels.bankIdNoStatus, details.status)],
    [labels.detailsIssuerBank, details.issuerBank],
    [labels.detailsDigipassNumber, details.digipassNumber],
    [labels.detailsValidPeriod, `${details.validFrom} - ${details.validTo} `],
  ] as const;
  return (
    <>
      <DetailsSection>
        {rows.map(([term, detail], index) => (
          <DescriptionItem
            key={term}
            termText={term}
            detailText={detail}
            withBorder={index < rows.length - 1}
          />
        ))}
      </DetailsSection>
      <View style={styles.button}>
        <ButtonPlain
          type="light"
          icon="stop"
          title={labels.dialogBlockBankIdButton}
          elevatedSubtle
          disabled={details.status !== BankIdNorwayStatus.ACTIVATED || isPending}
          onPress={() => askAndBlock(details.bankId)}
        />
      </View>
    </>
  );
};

const styles = StyleSheet.create({ button: { alignItems: 'center', marginBottom: 30 } });
