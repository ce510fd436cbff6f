import { useEffect, useEffectEvent, useState } from 'react';
import { useSelector } from 'react-redux';
import { demoModeSelector } from '~/core/demoMode/demoModeReducer';
import { NAVIGATE_BACK_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import { useDispatchError } from '~/core/errors/useDispatchError';
import { isSafeExternalUrl } from '~/platform/linking/isSafeExternalUrl';
import {
  AboveKeyboard,
  PlainWebContent,
  PostFormWebContent,
  SimulatedWebContent,
} from './plainWebViews';
import {
  DynamicYieldWebContent,
  ExternalSessionWebContent,
  SharedSessionWebContent,
} from './sessionWebViews';
import { type WebviewContentConfig, WebviewContentType } from './WebviewContentConfig';

type Props = {
  config: WebviewContentConfig;
  /** Of the scene around it, which shows the spinner. */
  setLoading: (isLoading: boolean) => void;
  /** How far below the top of the screen the page begins. */
  keyboardVerticalOffset?: number;
};

const useAddress = ({ uri }: WebviewContentConfig, setLoading: Props['setLoading']) => {
  const [address, setAddress] = useState<string>();
  const isBackEndMocked = useSelector(demoModeSelector.isBackEndMocked);
  const dispatchError = useDispatchError();

  const requestAddress = useEffectEvent(async () => {
    const answer = typeof uri === 'string' ? uri : await uri();
    // The demo's addresses lead nowhere, and are never opened.
    if (answer && !isBackEndMocked && !isSafeExternalUrl(answer)) {
      throw new Error('Refused to open an unsafe address');
    }
    return answer;
  });
  const reportLoading = useEffectEvent(setLoading);

  useEffect(() => {
    let isShown = true;
    const finish = (report: () => void) => {
      if (isShown) {
        report();
        reportLoading(false);
      }
    };
    reportLoading(true);
    requestAddress().then(
      (answer) => finish(() => setAddress(answer)),
      (error: unknown) => finish(() => dispatchError(error, NAVIGATE_BACK_ERROR_CONFIG)),
    );
    return () => {
      isShown = false;
    };
  }, [dispatchError]);
  return address;
};

/** A web page inside the app, loaded in the way its caller names. */
export const WebContentWrapper = ({ config, setLoading, keyboardVerticalOffset }: Props) => {
  const { type, payload, returnUrl, onNavigationStateChange, onShouldStartLoadWithRequest } =
    config;
  const address = useAddress(config, setLoading);
  const isBackEndMocked = useSelector(demoModeSelector.isBackEndMocked);
  if (!address) {
    return null;
  }
  const page = { address, setLoading };
  if (isBackEndMocked) {
    return <SimulatedWebContent {...page} config={config} />;
  }
  switch (type) {
    case WebviewContentType.SHARED_SESSION:
      return <SharedSessionWebContent {...page} />;
    case WebviewContentType.EXTERNAL_SESSION:
      return (
        <ExternalSessionWebContent
          {...page}
          {...{ returnUrl, onNavigationStateChange, onShouldStartLoadWithRequest }}
        />
      );
    case WebviewContentType.DYNAMIC_YIELD_CONTENT:
      return <DynamicYieldWebContent {...page} />;
    case WebviewContentType.WEB_CONTENT:
      return (
        <AboveKeyboard keyboardVerticalOffset={keyboardVerticalOffset}>
          <PlainWebContent {...page} />
        </AboveKeyboard>
      );
    case WebviewContentType.POST_FORM:
      return (
        <AboveKeyboard keyboardVerticalOffset={keyboardVerticalOffset}>
          <PostFormWebContent {...page} payload={payload} />
        </AboveKeyboard>
      );
    default:
      return null;
  }
};
