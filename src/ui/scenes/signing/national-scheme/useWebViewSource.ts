import { useSelector } from 'react-redux';
import { DEFAULT_LOGIN_REDIRECT_URL } from '~/api/auth/AuthApi';
import type { InitSignResponse } from '~/api/types/signing';
import { demoModeSelector } from '~/core/demoMode/demoModeReducer';
import { createSimulatorPage } from '~/platform/webView/createSimulatorPage';
import type { WebViewSource } from '~/platform/webView/types';

export const useWebViewSource = (answer?: InitSignResponse): WebViewSource | undefined => {
  const isBackEndMocked = useSelector(demoModeSelector.isBackEndMocked);
  if (!answer) {
    return undefined;
  }
  if (isBackEndMocked) {
    const html = createSimulatorPage({
      title: 'Access Provider Simulator',
      text: 'Signing Simulator',
      moveTo: DEFAULT_LOGIN_REDIRECT_URL,
    });
    return { html };
  }
  return answer.signingUrl ? { uri: answer.signingUrl } : undefined;
};
