import { createLogger } from '~/base/createLogger';
import { NAVIGATE_BACK_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import { useDispatchError } from '~/core/errors/useDispatchError';
import { isHttpsUrl } from '~/platform/linking/isSafeExternalUrl';
import { WebView } from '~/ui/components/web-view/WebView';
import {
  useGetDynamicYieldTrackingHeaders,
  useRenewedAccessToken,
  useSharedSessionStateHeaders,
  type WebHeaders,
} from './sessionHeaders';
import type { WebviewContentConfig } from './WebviewContentConfig';

const logger = createLogger('WebContentView');

type Props = { address: string; setLoading: (isLoading: boolean) => void };

/** Headers hold the customer's session, so they travel on encrypted lines only. */
const toSource = (uri: string, headers?: WebHeaders) =>
  headers && isHttpsUrl(uri) ? { uri, headers } : { uri };

const useHttpErrorHandler = () => {
  const dispatchError = useDispatchError();
  return ({ statusCode, description }: { statusCode: number; description: string }) => {
    logger.error(`WebView received error status code: ${statusCode}`);
    dispatchError(
      new Error(`${description} - status code: ${statusCode}`),
      NAVIGATE_BACK_ERROR_CONFIG,
    );
  };
};

export const SharedSessionWebContent = ({ address, setLoading }: Props) => {
  const headers = useSharedSessionStateHeaders();
  const reportHttpError = useHttpErrorHandler();
  return headers ? (
    <WebView
      source={toSource(address, headers)}
      onLoadEnd={({ loading }) => setLoading(loading)}
      onHttpError={reportHttpError}
    />
  ) : null;
};

type ExternalProps = Props &
  Pick<
    WebviewContentConfig,
    'returnUrl' | 'onNavigationStateChange' | 'onShouldStartLoadWithRequest'
  >;

export const ExternalSessionWebContent = ({
  address,
  setLoading,
  returnUrl,
  ...watchers
}: ExternalProps) => {
  const accessToken = useRenewedAccessToken();
  const reportHttpError = useHttpErrorHandler();
  return accessToken ? (
    <WebView
      {...watchers}
      endAddress={returnUrl}
      source={toSource(address, { ExternalAccessToken: accessToken })}
      onLoadEnd={({ loading }) => setLoading(loading)}
      onHttpError={reportHttpError}
    />
  ) : null;
};

export const DynamicYieldWebContent = ({ address, setLoading }: Props) => (
  <WebView
    source={toSource(address, useGetDynamicYieldTrackingHeaders())}
    onLoadEnd={({ loading }) => setLoading(loading)}
  />
);
