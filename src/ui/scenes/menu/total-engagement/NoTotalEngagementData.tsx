import { StyleSheet, View } from 'react-native';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { DataLoaderType } from './DataLoaderType';

const labelKeys = {
  [DataLoaderType.CARD]: 'noCardDataFoundText',
  [DataLoaderType.INSURANCE_POLICIE]: 'noInsurancePolicieDataFoundText',
  [DataLoaderType.LIFE_INSURANCE]: 'noLifeInsuranceDataFoundText',
  [DataLoaderType.LOAN]: 'noLoanDataFoundText',
  [DataLoaderType.MORTGAGE]: 'noMortgageDataFoundText',
  [DataLoaderType.SECURITY]: 'noSecurityDataFoundText',
} as const;

export const NoTotalEngagementData = ({ dataType }: { dataType: DataLoaderType }) => {
  const { labels } = useLabelProvider<(typeof labelKeys)[DataLoaderType]>();
  return (
    <View style={styles.area}>
      <TextPlain text={labels[labelKeys[dataType]]} defaultTextAlign="center" />
    </View>
  );
};

const styles = StyleSheet.create({
  area: { height: 300, justifyContent: 'center', paddingHorizontal: 30, opacity: 0.6 },
});
