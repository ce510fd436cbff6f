import { StyleSheet, View } from 'react-native';
import { BankIdNorwayStatus, type ListBankIdNorwayResponse } from '~/api/types/bankId';
import { formatPeriod } from '~/content/formatting/formatPeriod';
import { getLabelMapping } from '~/content/labels/getLabelMapping';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { ButtonPlain } from '~/ui/components/buttons/ButtonPlain';
import { DescriptionRows } from '~/ui/components/description/DescriptionRows';
import { DetailsSection } from '~/ui/components/details/DetailsSection';
import type { BankIdLabels } from '../bankIdLabels';
import { useBlockBankId } from './useBlockBankId';

export const BankIdNorwayDetailsView = ({ details }: { details: ListBankIdNorwayResponse }) => {
  const { labels } = useLabelProvider<BankIdLabels>();
  const { askAndBlock, isPending } = useBlockBankId();
  const rows = [
    { term: labels.detailsName, detail: details.name },
    { term: labels.detailsBirthDate, detail: details.birthDate },
    { term: labels.detailsStatus, detail: getLabelMapping(labels.bankIdNoStatus, details.status) },
    { term: labels.detailsIssuerBank, detail: details.issuerBank },
    { term: labels.detailsDigipassNumber, detail: details.digipassNumber },
    {
      term: labels.detailsValidPeriod,
      detail: formatPeriod(details.validFrom, details.validTo),
    },
  ];
  return (
    <>
      <DetailsSection>
        <DescriptionRows details={rows} />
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
