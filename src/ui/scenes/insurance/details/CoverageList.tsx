import { StyleSheet, View } from 'react-native';
import type { InsuranceCoverage, InsuranceDetails } from '~/api/types/insurances';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { ListRowStackNavigator } from '~/ui/components/list-rows/ListRowStackNavigator';
import { TextBrand } from '~/ui/components/text/TextBrand';
import { colorScheme } from '~/ui/components/theme/colorScheme';

type Props = { details: Pick<InsuranceDetails, 'coverages' | 'nonCoverages'> };

/** What a policy covers, then what it doesn't. */
export const CoverageList = ({ details: { coverages, nonCoverages } }: Props) => {
  const { labels } = useLabelProvider<'coverageSection'>();
  const { navigateRequest } = useAppNavigation();
  const rows = [
    ...(coverages ?? []).map((coverage) => ({ coverage, hasCoverage: true })),
    ...(nonCoverages ?? []).map((coverage) => ({ coverage, hasCoverage: false })),
  ];
  const open = (insuranceCoverage: InsuranceCoverage, hasCoverage: boolean) =>
    navigateRequest(
      SceneProcedures.pskInsuranceCoverageDetailsScene({
        insuranceCoverage,
        hasCoverage,
        title: insuranceCoverage.title,
      }),
    );
  if (rows.length === 0) {
    return null;
  }
  const { green, red } = colorScheme.spotColors;
  return (
    <View>
      <TextBrand text={labels.coverageSection} fontSizeName="rabbit" style={styles.heading} />
      {rows.map(({ coverage, hasCoverage }, index) => (
        <ListRowStackNavigator
          // biome-ignore lint/suspicious/noArrayIndexKey: two coverages may have the same title
          key={index}
          title={coverage.title}
          titleIcon={hasCoverage ? 'checkmark' : 'close'}
          titleIconColor={(hasCoverage ? green : red).color}
          stretchBorder
          onPress={() => open(coverage, hasCoverage)}
        />
      ))}
    </View>
  );
};

const styles = StyleSheet.create({ heading: { paddingTop: 30, paddingBottom: 10 } });
