import { ScrollView, StyleSheet, View } from 'react-native';
import type { InsuranceCoverage } from '~/api/types/insurances';
import { assertExists } from '~/base/assertExists';
import { useSafelyOpenUrlInAppBrowser } from '~/base/helpers/useSafelyOpenUrlInAppBrowser';
import { SceneType } from '~/content/dataContext/SceneType';
import { useIntl } from '~/content/formatting/useIntl';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { styling } from '~/ui/components/layout/styling';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';
import { TextBody } from '~/ui/components/text/TextBody';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { CTACard } from '../CTACard';
import { getDescriptionList } from '../insuranceRows';
import { SubCoverages } from './SubCoverages';

type LabelKey =
  | 'promotionCardTitle'
  | 'promotionCardBody'
  | 'promotionCardButtonTitle'
  | 'promotionCardButtonUrl';

export type PskInsuranceCoverageDetailsScenePayload = {
  readonly insuranceCoverage: InsuranceCoverage;
  /** Whether the policy includes it. */
  readonly hasCoverage: boolean;
  readonly title: string;
};

const PskInsuranceCoverageDetails = ({
  route,
}: SceneProps<PskInsuranceCoverageDetailsScenePayload>) => {
  const { insuranceCoverage, hasCoverage } = assertExists(route.params.payload);
  const { labels } = useLabelProvider<LabelKey>();
  const { openUrl } = useSafelyOpenUrlInAppBrowser();
  const details = getDescriptionList(insuranceCoverage, useIntl());
  const border = { borderColor: colorScheme.foregroundColors.dark.shade1 };
  return (
    <SceneBackground navHeaderTop navTabBottom>
      <ScrollView contentContainerStyle={styles.page}>
        <View style={styles.coverage}>
          {details.map(({ term, detail }, index) => (
            <View
              // biome-ignore lint/suspicious/noArrayIndexKey: two rows may have the same term
              key={index}
              style={[styles.pair, index < details.length - 1 && [styles.border, border]]}
            >
              <TextPlain text={term} fontSize={14} fontWeight="bold" style={styles.term} />
              <TextPlain text={detail} fontSize={14} fontWeight="bold" />
            </View>
          ))}
          <TextBody text={insuranceCoverage.subtitle} fontSize={13} />
        </View>
        {!hasCoverage && labels.promotionCardButtonUrl ? (
          <CTACard
            title={labels.promotionCardTitle}
            body={labels.promotionCardBody}
            buttonTitle={labels.promotionCardButtonTitle}
            onPress={() => openUrl(labels.promotionCardButtonUrl)}
          />
        ) : null}
        {hasCoverage && insuranceCoverage.subCoverages?.length ? (
          <SubCoverages subCoverages={insuranceCoverage.subCoverages} />
        ) : null}
      </ScrollView>
    </SceneBackground>
  );
};

/** What a policy pays for in one kind of case. */
export const PskInsuranceCoverageDetailsScene = sceneConnect(PskInsuranceCoverageDetails, {
  sceneType: SceneType.PSK_INSURANCE_COVERAGE_DETAILS,
});

const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  coverage: { ...styling.listItem, paddingVertical: 20 },
  pair: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: 10,
    paddingVertical: 14,
  },
  border: { borderBottomWidth: 1 },
  term: { flexShrink: 1 },
});
