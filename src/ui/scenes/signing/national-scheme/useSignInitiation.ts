import { useEffect, useEffectEvent } from 'react';
import { useSelector } from 'react-redux';
import { useInitSign } from '~/api/queries/signing/useInitSign';
import type { InitSignPayload, InitSignResponse, SignableBundle } from '~/api/types/signing';
import { AssertionError } from '~/base/errors/errors';
import { localeSelector } from '~/content/locale/localeReducer';

type Options = Pick<InitSignPayload, 'urlScheme' | 'signingRedirectUrl'> & {
  bundle: SignableBundle;
  onAnswer?: (answer: InitSignResponse) => void;
  onError: (error: unknown) => void;
};

/**
 * Asks for the page on which the customer signs, and anew when the bundle or the language changes.
 * An answer that comes after the screen was left is not reported.
 */
export const useSignInitiation = ({
  bundle: { requestId, requestIdType },
  urlScheme,
  signingRedirectUrl,
  onAnswer,
  onError,
}: Options) => {
  const { mutate: initSign, data } = useInitSign();
  const language = useSelector(localeSelector.language);
  const reportError = useEffectEvent(onError);
  const reportAnswer = useEffectEvent((answer: InitSignResponse) => {
    if (answer.signingUrl) {
      onAnswer?.(answer);
    } else {
      reportError(new AssertionError('Expected signing URL to be defined'));
    }
  });

  useEffect(() => {
    initSign(
      {
        language,
        mobile: true,
        requestId,
        requestIdType,
        urlScheme,
        signingRedirectUrl,
        state: '',
      },
      { onSuccess: (answer) => reportAnswer(answer), onError: (error) => reportError(error) },
    );
  }, [initSign, language, requestId, requestIdType, urlScheme, signingRedirectUrl]);

  return data;
};
