import { useQueryClient } from '@tanstack/react-query';
import { useEffect, useState } from 'react';
import { listBankIdNorwayQueryCategory } from '~/api/queries/bankId/useListBankIdNo';
import {
  shouldStopPolling,
  useOrderStatusBankIdNorway,
} from '~/api/queries/bankId/useOrderStatusBankIdNorway';
import { SigningStatus } from '~/api/types/enums';
import { assertExists } from '~/base/assertExists';
import { SceneType } from '~/content/dataContext/SceneType';
import { NO_ACTION_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import { useDispatchError } from '~/core/errors/useDispatchError';
import { useErrorHandler } from '~/core/errors/useErrorHandler';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import type { IconN480Name } from '~/ui/components/icons/IconMapN480';
import { LoadView } from '~/ui/components/loading/LoadView';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';
import { signInBrowser } from '~/ui/scenes/signing/shared/signInBrowser';
import { SigningError } from '~/ui/scenes/signing/shared/signingErrors';
import type { SigningProcessPayload, SigningStateName } from './SigningProcessPayload';
import { SigningState } from './SigningState';

type State = { readonly name: SigningStateName; readonly icon: IconN480Name };

const states: Partial<Record<SigningStatus, State>> = {
  [SigningStatus.READY_FOR_SIGNING]: { name: 'signDocument', icon: 'documentsPen' },
  [SigningStatus.SIGNING_COMPLETED]: { name: 'documentSignedReceipt', icon: 'eFaktura' },
  [SigningStatus.SIGNING_ERROR]: { name: 'signingError', icon: 'warning' },
  [SigningStatus.SIGNING_CANCELLED]: { name: 'signingCancelled', icon: 'warning' },
};

/** Opens the page on which the documents are signed; the order's status tells what came of it. */
const useSigningPage = () => {
  const dispatchError = useDispatchError();
  const [isOpen, setIsOpen] = useState(false);
  const [wasOpened, setWasOpened] = useState(false);
  const [returnedAt, setReturnedAt] = useState(0);
  const open = async (signingUrl?: string) => {
    setIsOpen(true);
    setWasOpened(true);
    try {
      if (await signInBrowser(assertExists(signingUrl, 'Expected signingUrl to be defined'))) {
        setReturnedAt(Date.now());
      }
    } catch (error) {
      if (error instanceof SigningError) {
        // The page tells of a failure, and so will the status.
        setReturnedAt(Date.now());
      } else {
        dispatchError(error, NO_ACTION_ERROR_CONFIG);
      }
    } finally {
      setIsOpen(false);
    }
  };
  return { isOpen, wasOpened, returnedAt, open };
};

const SigningProcess = ({ route }: SceneProps<SigningProcessPayload>) => {
  const { processId, agreements, labels } = route.params.payload;
  const { data, dataUpdatedAt, error, errorUpdateCount } = useOrderStatusBankIdNorway({
    processId,
    agreements,
  });
  // The status is asked for again and again; one dialog is enough.
  useErrorHandler(!data && errorUpdateCount === 1 ? error : undefined, NO_ACTION_ERROR_CONFIG);
  const { navigateCloseOverlay } = useAppNavigation();
  const { isOpen, wasOpened, returnedAt, open } = useSigningPage();
  const queryClient = useQueryClient();
  // Between two answers, the bank may have got the signature and be done with the order.
  const isOrdered = wasOpened && data?.status === SigningStatus.ORDER_COMPLETED;
  const status = isOrdered ? SigningStatus.SIGNING_COMPLETED : data?.status;
  const isOver = shouldStopPolling(status);
  // Also for who leaves before the bank is done: nobody should order a second BankID.
  useEffect(
    () => () => {
      void queryClient.invalidateQueries({ queryKey: [listBankIdNorwayQueryCategory] });
    },
    [queryClient],
  );

  const state = status && states[status];
  // An answer from before still asks for the signature.
  const isSigning = isOpen || returnedAt > dataUpdatedAt;
  return (
    <SceneBackground navHeaderTop>
      <LoadView loading={!state || (isSigning && !isOver)}>
        {state && (
          <SigningState
            icon={state.icon}
            title={labels[`${state.name}Title`]}
            body={labels[`${state.name}Body`]}
            buttonText={labels[`${state.name}ButtonText`]}
            onButtonPress={isOver ? navigateCloseOverlay : () => open(data?.signingUrl)}
          />
        )}
      </LoadView>
    </SceneBackground>
  );
};

/** The customer signs the documents of an order. */
export const SigningProcessScene = sceneConnect(SigningProcess, {
  sceneType: SceneType.SIGNING_PROCESS,
});
