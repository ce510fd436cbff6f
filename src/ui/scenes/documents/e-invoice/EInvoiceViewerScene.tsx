import { useState } from 'react';
import { useEInvoice } from '~/api/queries/eInvoices/useEInvoice';
import type { EInvoiceViewRequest } from '~/api/types/eInvoices';
import { createAction } from '~/base/createAction';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import type { ErrorConfig } from '~/core/errors/ErrorHandlerActions';
import { useErrorHandler } from '~/core/errors/useErrorHandler';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { HubSpokeContainer } from '~/ui/components/headers/HubSpokeContainer';
import { LoadView } from '~/ui/components/loading/LoadView';
import { FailedListPlaceholder } from '~/ui/components/placeholders/FailedListPlaceholder';
import { WebDocumentViewer } from '../viewer/WebDocumentViewer';
import { parseViewEInvoiceResponse } from './parseViewEInvoiceResponse';

export type EInvoiceViewerPayload = { readonly request: EInvoiceViewRequest };

type LabelKey = 'errorModalTitleText' | 'errorModalMessageText' | 'errorModalAcceptButtonLabel';

const EInvoiceViewer = ({ route }: SceneProps<EInvoiceViewerPayload>) => {
  const { labels } = useLabelProvider<LabelKey>();
  const { data, error } = useEInvoice(route.params.payload?.request);
  const [errorConfig] = useState<ErrorConfig>(() => ({
    modalTitle: labels.errorModalTitleText,
    modalMessage: labels.errorModalMessageText,
    actionButtons: [
      [
        { id: 'accept', title: labels.errorModalAcceptButtonLabel, type: 'action' },
        createAction('noop'),
      ],
    ],
  }));
  useErrorHandler(error, errorConfig);
  return (
    <HubSpokeContainer>
      <LoadView loading={!data && !error}>
        {data && <WebDocumentViewer page={parseViewEInvoiceResponse(data)} />}
        {!data && error && <FailedListPlaceholder error={error} />}
      </LoadView>
    </HubSpokeContainer>
  );
};

/** An e-invoice as its sender shows it. */
export const EInvoiceViewerScene = sceneConnect(EInvoiceViewer, {
  sceneType: SceneType.EINVOICE_VIEWER,
});
