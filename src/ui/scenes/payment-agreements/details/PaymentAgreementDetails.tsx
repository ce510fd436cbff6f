import { ScrollView } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { ErrorConfig } from '~/core/errors/ErrorHandlerActions';
import { NAVIGATE_TO_POST_COMPANY_SELECTOR } from '~/core/errors/errorConfigs';
import { DescriptionRows } from '~/ui/components/description/DescriptionRows';
import type { DescriptionListItem } from '~/ui/components/description/detailsBuilder';
import { DetailsBody } from '~/ui/components/details/DetailsBody';
import { DetailsHeader } from '~/ui/components/details/DetailsHeader';
import { DetailsSceneContainer } from '~/ui/components/details/DetailsSceneContainer';
import { DetailsSection } from '~/ui/components/details/DetailsSection';
import type { IconN80Name } from '~/ui/components/icons/IconMapN80';
import { LoadView } from '~/ui/components/loading/LoadView';
import { FailedListPlaceholder } from '~/ui/components/placeholders/FailedListPlaceholder';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';

type Props = {
  isLoading: boolean;
  /** Why there are no details. */
  error?: unknown;
  errorConfig?: ErrorConfig;
  badgeIcon?: IconN80Name;
  /** Under the badge, above the amount. */
  description?: string;
  formattedAmount?: string;
  details: readonly DescriptionListItem[];
};

/** Everything about one agreement that pays by itself. */
export const PaymentAgreementDetails = ({
  isLoading,
  error,
  errorConfig = NAVIGATE_TO_POST_COMPANY_SELECTOR,
  badgeIcon,
  description,
  formattedAmount,
  details,
}: Props) => (
  <SceneBackground navHeaderTop edges={['top']}>
    <DetailsSceneContainer>
      <LoadView loading={isLoading}>
        <ScrollView contentContainerStyle={{ paddingBottom: useSafeAreaInsets().bottom }}>
          <DetailsHeader badgeIcon80={badgeIcon} supertitel={description} title={formattedAmount} />
          <DetailsBody>
            <DetailsSection>
              {error ? (
                <FailedListPlaceholder error={error} errorConfig={errorConfig} />
              ) : (
                <DescriptionRows details={details} />
              )}
            </DetailsSection>
          </DetailsBody>
        </ScrollView>
      </LoadView>
    </DetailsSceneContainer>
  </SceneBackground>
);
