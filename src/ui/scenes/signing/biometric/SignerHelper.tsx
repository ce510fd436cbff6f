import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { useApis } from '~/api/provider/VyxApiProvider';
import { createLogger } from '~/base/createLogger';
import { demoModeSelector } from '~/core/demoMode/demoModeReducer';
import { WebView } from '~/ui/components/web-view/WebView';
import { injectedJavaScriptTemplate } from './signerPages';

const logger = createLogger('SignerHelper');

/** The busy app is blocked meanwhile, and nothing else would ever free it. */
const LONGEST_WAIT = 60_000;

type Props = {
  samlAssertion: string;
  signText: string;
  onSignatureReceived: (signature: string) => void;
  onError: (reason: unknown) => void;
};

type SignerMessage =
  | { type: 'success'; signature: string }
  | { type: 'log'; message: string }
  | { type: 'error'; code: string; message: string };

const parseMessage = (text: string): SignerMessage | undefined => {
  try {
    return JSON.parse(text) as SignerMessage;
  } catch {
    return undefined;
  }
};

/** Lets the access provider's page compute the signature, unseen. */
export const SignerHelper = ({ samlAssertion, signText, onSignatureReceived, onError }: Props) => {
  const { authApi } = useApis();
  const isBackEndMocked = useSelector(demoModeSelector.isBackEndMocked);
  const [isDone, setIsDone] = useState(false);
  const isAnswered = useRef(false);

  const finish = (report: () => void) => {
    if (!isAnswered.current) {
      isAnswered.current = true;
      setIsDone(true);
      report();
    }
  };
  const fail = (reason: unknown) => {
    logger.warn(reason);
    finish(() => onError(reason));
  };

  const signAtOnce = useEffectEvent(() => finish(() => onSignatureReceived('1')));
  const giveUp = useEffectEvent(() => fail('The signer page does not answer'));
  useEffect(() => {
    if (isBackEndMocked) {
      signAtOnce();
      return undefined;
    }
    const timer = setTimeout(() => giveUp(), LONGEST_WAIT);
    return () => clearTimeout(timer);
  }, [isBackEndMocked]);

  const readMessage = (text: string) => {
    const message = parseMessage(text);
    if (!message) {
      fail('Unable to handle WebView message');
    } else if (message.type === 'success') {
      finish(() => onSignatureReceived(message.signature));
    } else if (message.type === 'log') {
      logger.log(message.message);
    } else if (message.type === 'error') {
      fail(`Error type ${message.code} from SignerHelper with message: ${message.message}`);
    }
  };

  return isDone || isBackEndMocked ? null : (
    <WebView
      source={{ uri: `${authApi.baseUrl}/SignerHelper.html` }}
      injectedJavaScript={injectedJavaScriptTemplate(samlAssertion, signText)}
      onMessage={readMessage}
      onError={fail}
      style={styles.unseen}
    />
  );
};

const styles = StyleSheet.create({
  unseen: { position: 'absolute', width: 1, height: 1, opacity: 0 },
});
