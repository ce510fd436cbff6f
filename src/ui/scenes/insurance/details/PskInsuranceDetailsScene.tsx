import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useInsuranceDetails } from '~/api/queries/insurances/useInsuranceDetails';
import type { InsuranceSummary } from '~/api/types/insurances';
import { assertExists } from '~/base/assertExists';
import { useSafelyOpenUrlInAppBrowser } from '~/base/helpers/useSafelyOpenUrlInAppBrowser';
import { SceneType } from '~/content/dataContext/SceneType';
import { useIntl } from '~/content/formatting/useIntl';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { ButtonShy } from '~/ui/components/buttons/ButtonShy';
import { DescriptionRows } from '~/ui/components/description/DescriptionRows';
import { LargeScrollHeader } from '~/ui/components/headers/LargeScrollHeader';
import { useLargeScrollHeaderHelper } from '~/ui/components/headers/useLargeScrollHeaderHelper';
import { styling } from '~/ui/components/layout/styling';
import { LoadView } from '~/ui/components/loading/LoadView';
import { FailedListPlaceholder } from '~/ui/components/placeholders/FailedListPlaceholder';
import { SceneFooter } from '~/ui/components/scene/SceneFooter';
import { OverscrollGround } from '~/ui/components/scroll/OverscrollGround';
import { TextBrand } from '~/ui/components/text/TextBrand';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { getInsuranceTypeIcon } from '../insuranceIcons';
import { createInsuranceSummaryDetails } from '../insuranceRows';
import { PskExternalLinks } from '../PskExternalLinks';
import { CoverageList } from './CoverageList';

type LabelKey =
  | 'insuranceNumber'
  | 'coverage'
  | 'date'
  | 'price'
  | 'policeSection'
  | 'insuranceExternalLinkTitle'
  | 'insuranceExternalLinkUrl';

export type PskInsuranceDetailsScenePayload = { readonly insuranceSummary: InsuranceSummary };

const PskInsuranceDetails = ({ route }: SceneProps<PskInsuranceDetailsScenePayload>) => {
  const { insuranceSummary } = assertExists(route.params.payload);
  const { insuranceId, title, type } = insuranceSummary;
  const { data, isFetching, error } = useInsuranceDetails({ insuranceId });
  const { labels } = useLabelProvider<LabelKey>();
  const intl = useIntl();
  const { openUrl } = useSafelyOpenUrlInAppBrowser();
  const { scrollY, onScroll, contentContainerPaddingTop } = useLargeScrollHeaderHelper();
  const summary = data ? createInsuranceSummaryDetails(data, labels, intl) : [];
  const backgroundColor = colorScheme.mutedColors.mute1.bg.color;
  return (
    <LargeScrollHeader
      title={title}
      icon={getInsuranceTypeIcon(type).large}
      scrollY={scrollY}
      colorPairBrandVariation="white"
      scrollViewContainerBackgroundColor={colorScheme.mutedColors.mute2.bg.color}
    >
      <LoadView loading={isFetching}>
        <Animated.ScrollView
          onScroll={onScroll}
          scrollEventThrottle={16}
          contentContainerStyle={[styles.page, { paddingTop: contentContainerPaddingTop + 20 }]}
        >
          <View style={styles.summary}>
            <DescriptionRows details={summary} />
            {!data && error && <FailedListPlaceholder error={error} />}
          </View>
          <View style={[styles.coverages, { backgroundColor }]}>
            {data && <CoverageList details={data} />}
            <View style={styles.policy}>
              <TextBrand text={labels.policeSection} fontSizeName="rabbit" />
              <ButtonShy
                type="action"
                title={labels.insuranceExternalLinkTitle}
                iconRight="arrowBox"
                onPress={() => openUrl(labels.insuranceExternalLinkUrl)}
              />
            </View>
            <OverscrollGround colors={[backgroundColor]} />
          </View>
        </Animated.ScrollView>
        <SceneFooter withTabbarNavigationLayout>
          <PskExternalLinks />
        </SceneFooter>
      </LoadView>
    </LargeScrollHeader>
  );
};

/** One policy: what it insures, and against what. */
export const PskInsuranceDetailsScene = sceneConnect(PskInsuranceDetails, {
  sceneType: SceneType.PSK_INSURANCE_DETAILS,
});

const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  coverages: { flexGrow: 1 },
  summary: { ...styling.listItem, paddingBottom: 20 },
  // The end of the page scrolls clear of the buttons over it.
  policy: { alignItems: 'center', gap: 10, paddingTop: 30, paddingBottom: 130 },
});
