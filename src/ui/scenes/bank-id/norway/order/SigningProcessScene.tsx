import { useQueryClient } from '@tanstack/react-query';
import { useEffect, useState } from 'react';
import { listBankIdNorwayQueryCategory } from '~/api/queries/bankId/useListBankIdNo';
import {
  shouldStopPolling,
  useOrderStatusBankIdNorway,
} from '~/api/queries/bankId/useOrderStatusBankIdNorway';
import { SigningStatus } from '~/api/types/enums';
import { assertExists } from '~/base/assertExists';
import { urlSchemeUrl } from '~/base/config/urlSchemeUrl';
import { SceneType } from '~/content/dataContext/SceneType';
import { NO_ACTION_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import { useDispatchError } from '~/core/errors/useDispatchError';
import { useErrorHandler } from '~/core/errors/useErrorHandler';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { authBrowser } from '~/platform/authBrowser/authBrowser';
import { LoadView } from '~/ui/components/loading/LoadView';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';
import { getInAppAndroidBrowserPackage } from '~/ui/scenes/auth/shared/getInAppAndroidBrowserPackage';
import type { SigningProcessPayload } from './SigningProcessPayload';
import { SigningState } from './SigningState';

/** Opens the page on which the documents are signed; the order's status tells what came of it. */
const useSigningPage = () => {
  const dispatchError = useDispatchError();
  const [isOpen, setIsOpen] = useState(false);
  const open = async (signingUrl?: string) => {
    setIsOpen(true);
    try {
      await authBrowser.openAuth(
        assertExists(signingUrl, 'Expected signingUrl to be defined'),
        urlSchemeUrl(),
        await getInAppAndroidBrowserPackage(),
      );
    } catch (error) {
      dispatchError(error, NO_ACTION_ERROR_CONFIG);
    } finally {
      setIsOpen(false);
    }
  };
  return { isOpen, open };
};

const SigningProcess = ({ route }: SceneProps<SigningProcessPayload>) => {
  const { processId, agreements, labels } = route.params.payload;
  const { data, error } = useOrderStatusBankIdNorway({ processId, agreements });
  useErrorHandler(data ? undefined : error, NO_ACTION_ERROR_CONFIG);
  const { navigateCloseOverlay } = useAppNavigation();
  const { isOpen, open } = useSigningPage();
  const queryClient = useQueryClient();
  const isOver = shouldStopPolling(data?.status);
  useEffect(() => {
    if (isOver) {
      void queryClient.invalidateQueries({ queryKey: [listBankIdNorwayQueryCategory] });
    }
  }, [queryClient, isOver]);

  const renderState = () => {
    switch (data?.status) {
      case SigningStatus.READY_FOR_SIGNING:
        return (
          <SigningState
            icon="documentsPen"
            title={labels.signDocumentTitle}
            body={labels.signDocumentBody}
            buttonText={labels.signDocumentButtonText}
            onButtonPress={() => open(data.signingUrl)}
          />
        );
      case SigningStatus.SIGNING_COMPLETED:
        return (
          <SigningState
            icon="eFaktura"
            title={labels.documentSignedReceiptTitle}
            body={labels.documentSignedReceiptBody}
            buttonText={labels.documentSignedReceiptButtonText}
            onButtonPress={navigateCloseOverlay}
          />
        );
      case SigningStatus.SIGNING_ERROR:
        return (
          <SigningState
            icon="warning"
            title={labels.signingErrorTitle}
            body={labels.signingErrorBody}
            buttonText={labels.signingErrorButtonText}
            onButtonPress={navigateCloseOverlay}
          />
        );
      case SigningStatus.SIGNING_CANCELLED:
        return (
          <SigningState
            icon="warning"
            title={labels.signingCancelledTitle}
            body={labels.signingCancelledBody}
            buttonText={labels.signingCancelledButtonText}
            onButtonPress={navigateCloseOverlay}
          />
        );
      default:
        return null;
    }
  };
  const isWaiting = !data || data.status === SigningStatus.WAITING_FOR_SIGNING_READY;
  return (
    <SceneBackground navHeaderTop>
      <LoadView loading={isWaiting || (isOpen && !isOver)}>{renderState()}</LoadView>
    </SceneBackground>
  );
};

/** The customer signs the documents of an order. */
export const SigningProcessScene = sceneConnect(SigningProcess, {
  sceneType: SceneType.SIGNING_PROCESS,
});
