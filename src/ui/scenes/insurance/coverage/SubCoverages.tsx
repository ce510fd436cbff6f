import { StyleSheet, View } from 'react-native';
import type { InsuranceSubCoverage } from '~/api/types/insurances';
import { useIntl } from '~/content/formatting/useIntl';
import { DescriptionRows } from '~/ui/components/description/DescriptionRows';
import { Icon80 } from '~/ui/components/icons/Icon80';
import { OverscrollGround } from '~/ui/components/scroll/OverscrollGround';
import { TextBody } from '~/ui/components/text/TextBody';
import { Txt } from '~/ui/components/text/Txt';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { getDescriptionList } from '../insuranceRows';

const SubCoverage = ({ subCoverage }: { subCoverage: InsuranceSubCoverage }) => {
  const details = getDescriptionList(subCoverage, useIntl());
  return (
    <View style={styles.row}>
      <Icon80 name="checkmark" color={colorScheme.spotColors.green.color} />
      <View style={styles.text}>
        <Txt.H4 text={subCoverage.title} accessibilityRole="header" />
        <TextBody text={subCoverage.subtitle} fontSize={13} />
        <DescriptionRows details={details} />
      </View>
    </View>
  );
};

/** The cases that a coverage is made of. */
export const SubCoverages = ({
  subCoverages,
}: {
  subCoverages: readonly InsuranceSubCoverage[];
}) => {
  const backgroundColor = colorScheme.mutedColors.mute2.bg.color;
  return (
    <View style={[styles.section, { backgroundColor }]}>
      {subCoverages.map((subCoverage, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: two cases may have the same title
        <SubCoverage key={index} subCoverage={subCoverage} />
      ))}
      <OverscrollGround colors={[backgroundColor]} />
    </View>
  );
};

const styles = StyleSheet.create({
  section: { flexGrow: 1, gap: 20, paddingVertical: 30, paddingHorizontal: 20 },
  row: { flexDirection: 'row', gap: 10 },
  text: { flex: 1, gap: 4 },
});
