import { ScrollView } from 'react-native';
import { VyxApiError } from '~/api/errors/VyxApiError';
import { useListBankIdNo } from '~/api/queries/bankId/useListBankIdNo';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { useErrorHandler } from '~/core/errors/useErrorHandler';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { DetailsSceneContainer } from '~/ui/components/details/DetailsSceneContainer';
import { LoadView } from '~/ui/components/loading/LoadView';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { WebviewContentType } from '~/ui/views/web-content/WebviewContentConfig';
import type { BankIdLabels } from '../bankIdLabels';
import { BankIdInformation } from './BankIdInformation';
import { BankIdNorwayDetailsView } from './BankIdNorwayDetailsView';
import { BankIdNorwayOrderView } from './BankIdNorwayOrderView';

/** That the customer has no BankID at this bank, or none any more, is an answer, not a failure. */
const useNoAliveBankIdErrorHandling = (error: Error | null) => {
  const isMissing = error instanceof VyxApiError && error.statusCode === 404;
  useErrorHandler(isMissing ? undefined : error);
  return { isMissing };
};

export const BankIdNorway = () => {
  const { labels } = useLabelProvider<BankIdLabels>();
  const { navigateOverlayRequest } = useAppNavigation();
  const { data, isFetching, error } = useListBankIdNo();
  const { isMissing } = useNoAliveBankIdErrorHandling(error);

  const readMore = () =>
    navigateOverlayRequest(
      SceneProcedures.webviewContentOverlayScene({
        config: { uri: labels.readMoreUrl, type: WebviewContentType.WEB_CONTENT },
      }),
    );

  return (
    <DetailsSceneContainer colorPairBrandVariation={colorScheme.mutedColors.mute1}>
      <LoadView loading={isFetching}>
        <ScrollView>
          <BankIdInformation
            text={labels.informationText}
            showButton={Boolean(labels.readMoreUrl)}
            buttonTitle={labels.informationReadMoreButton}
            onPress={readMore}
          />
          {data && !isMissing ? (
            <BankIdNorwayDetailsView details={data} />
          ) : (
            <BankIdNorwayOrderView />
          )}
        </ScrollView>
      </LoadView>
    </DetailsSceneContainer>
  );
};
