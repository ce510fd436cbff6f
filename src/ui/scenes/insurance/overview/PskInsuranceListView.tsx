import { ScrollView, StyleSheet, View } from 'react-native';
import { CurrencyCode } from '~/api/types/CurrencyCode';
import type { InsurancePrice, InsuranceSummary } from '~/api/types/insurances';
import { convertToSectionList } from '~/base/helpers/lists';
import { useIntl } from '~/content/formatting/useIntl';
import { getLabelMapping, type LabelMapping } from '~/content/labels/getLabelMapping';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { SceneFooter } from '~/ui/components/scene/SceneFooter';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { Txt } from '~/ui/components/text/Txt';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { getInsuranceTypeIcon } from '../insuranceIcons';
import { PskExternalLinks } from '../PskExternalLinks';
import { PskLogoContainer } from '../PskLogoContainer';
import { PskInsuranceListItem } from './PskInsuranceListItem';

type Labels = {
  accessibilityLabelPSKLogo: string;
  totalPrice: string;
  insuranceCategory?: readonly LabelMapping[];
  insuranceFrequency?: readonly LabelMapping[];
};

type Props = { insurances: readonly InsuranceSummary[]; totalPrice?: InsurancePrice };

const ListFooter = ({ label, value }: { label: string; value: string }) => (
  <View style={styles.footer}>
    <TextPlain text={label} fontSize={13} fontWeight="bold" />
    <TextPlain text={value} fontSize={13} fontWeight="bold" />
  </View>
);

/** The customer's policies by what they insure, and what they cost together. */
export const PskInsuranceListView = ({ insurances, totalPrice }: Props) => {
  const { labels } = useLabelProvider<Labels>();
  const { formatCurrency } = useIntl();
  const { navigateRequest } = useAppNavigation();
  // The prices of single policies have "kr" in place of a currency's code.
  const formatPrice = ({ value }: InsurancePrice) =>
    formatCurrency(value, totalPrice?.currencyCode ?? CurrencyCode.DKK, {
      showCurrencyDisplay: true,
    });
  const sections = convertToSectionList(
    ({ category }) => getLabelMapping(labels.insuranceCategory, category),
    insurances,
  );
  const openDetails = (insuranceSummary: InsuranceSummary) =>
    navigateRequest(SceneProcedures.pskInsuranceDetailsScene({ insuranceSummary }));
  return (
    <View style={styles.fill}>
      <ScrollView
        // The logo is the first child; after it, headings and policies take turns.
        stickyHeaderIndices={sections.map((_, index) => 1 + 2 * index)}
        stickyHeaderHiddenOnScroll
        contentContainerStyle={styles.content}
      >
        <PskLogoContainer accessibilityLabel={labels.accessibilityLabelPSKLogo} />
        {sections.flatMap(({ title, data }) => [
          <View
            key={`${title} heading`}
            style={[styles.heading, { backgroundColor: colorScheme.mutedColors.mute1.bg.color }]}
          >
            <Txt.H4 text={title} accessibilityRole="header" />
          </View>,
          <View key={title} style={styles.section}>
            {data.map((insurance) => (
              <PskInsuranceListItem
                key={insurance.insuranceId}
                title={insurance.title}
                description={insurance.description}
                price={insurance.price && formatPrice(insurance.price)}
                frequency={getLabelMapping(labels.insuranceFrequency, insurance.frequency)}
                icon={getInsuranceTypeIcon(insurance.type).small}
                item={insurance}
                onPress={openDetails}
              />
            ))}
          </View>,
        ])}
        {totalPrice && <ListFooter label={labels.totalPrice} value={formatPrice(totalPrice)} />}
      </ScrollView>
      <SceneFooter withTabbarNavigationLayout>
        <PskExternalLinks />
      </SceneFooter>
    </View>
  );
};

const styles = StyleSheet.create({
  fill: { flex: 1 },
  heading: { paddingVertical: 10, paddingHorizontal: 16 },
  section: { marginBottom: 20 },
  // The end of the list scrolls clear of the buttons over it.
  content: { paddingBottom: 95 },
  footer: { flexDirection: 'row', justifyContent: 'space-between', paddingHorizontal: 16 },
});
