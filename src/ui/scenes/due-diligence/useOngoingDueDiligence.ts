import { useEffect, useRef, useState } from 'react';
import { useDispatch } from 'react-redux';
import {
  invalidateOngoingDueDiligenceStatus,
  useOngoingDueDiligenceStatus,
  useSkipOngoingDueDiligence,
} from '~/api/queries/dueDiligence/useOngoingDueDiligenceStatus';
import type { OngoingDueDiligenceType } from '~/api/types/enums';
import { createLogger } from '~/base/createLogger';
import { NO_ACTION_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import { useErrorHandler } from '~/core/errors/useErrorHandler';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { linking } from '~/platform/linking/linking';
import {
  type WebviewContentPayload,
  WebviewContentType,
} from '~/ui/views/web-content/WebviewContentConfig';
import { FORM_END_URL, getFormUrl, isFormEnd, isFormPage } from './dueDiligenceForm';
import { type DueDiligenceLabels, getCurrentStatus } from './dueDiligenceText';
import { OngoingDueDiligenceFlowActions } from './shared/OngoingDueDiligenceFlowActions';

const logger = createLogger('OngoingDueDiligenceScene');

const errorConfig = {
  ...NO_ACTION_ERROR_CONFIG,
  onDismiss: invalidateOngoingDueDiligenceStatus,
};

const useCompletion = (isDone: boolean) => {
  const dispatch = useDispatch();
  useEffect(() => {
    if (isDone) {
      dispatch(OngoingDueDiligenceFlowActions.complete({ proceed: true }));
    }
  }, [dispatch, isDone]);
};

/** The phone refuses scripts and files, whatever the page asks for. */
const mayLoad = ({ url }: { url: string }) => {
  if (isFormPage(url)) {
    return true;
  }
  linking.openUrl(url).catch(() => logger.warn('A link of the form leads nowhere'));
  return false;
};

/** The bank's form, over the scene until the customer has sent it. */
const useForm = (labels: DueDiligenceLabels) => {
  const { navigateOverlayRequest, navigateGoBack } = useAppNavigation();
  const isOpen = useRef(false);

  const watchEnd = ({ url }: { url: string }) => {
    // Web views report the same page more than once.
    if (isOpen.current && isFormEnd(url)) {
      isOpen.current = false;
      navigateGoBack();
      void invalidateOngoingDueDiligenceStatus();
    }
  };

  return (flowType?: string) => {
    isOpen.current = true;
    const payload: WebviewContentPayload = {
      headerTitle: labels.headerTitle,
      config: {
        type: WebviewContentType.EXTERNAL_SESSION,
        uri: getFormUrl(labels.ongoingDueDiligenceUrl, flowType),
        returnUrl: FORM_END_URL,
        onShouldStartLoadWithRequest: mayLoad,
        onNavigationStateChange: watchEnd,
      },
    };
    navigateOverlayRequest(SceneProcedures.webviewContentOverlayScene(payload));
  };
};

export const useOngoingDueDiligence = (labels: DueDiligenceLabels) => {
  const { data, isFetching, error } = useOngoingDueDiligenceStatus();
  const { mutate: skipQuestionnaire } = useSkipOngoingDueDiligence();
  const [skippedTypes, setSkippedTypes] = useState<readonly OngoingDueDiligenceType[]>([]);
  const openForm = useForm(labels);
  useErrorHandler(error, errorConfig);

  const status = getCurrentStatus(data?.statuses ?? [], skippedTypes);
  const flow = labels.flows?.find(({ type }) => type === status?.type);
  useCompletion(data?.pending === false || (!status && skippedTypes.length > 0));

  return {
    status,
    flow,
    isFetching,
    start: () => openForm(flow?.type),
    skip: () => {
      if (status) {
        skipQuestionnaire({ type: status.type });
        setSkippedTypes([...skippedTypes, status.type]);
      }
    },
  };
};
