import { useDispatch, useStore } from 'react-redux';
import { TinkCredentialsSagaActions } from '~/api/requests/aggregatedAccounts/TinkCredentialsSagaActions';
import { type TinkCredentialsPayload, type TinkProvider, TinkSignupMode } from '~/api/types/tink';
import type { RootState } from '~/app/store/rootReducer';
import { assertExists } from '~/base/assertExists';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { Psd2SagaActions } from '../shared/Psd2SagaActions';
import { tinkSignupSelector } from '../shared/tinkSignupReducer';

/** What the customer typed into the other bank's login form, by the names of its fields. */
export type LoginValues = Readonly<Record<string, string>>;

export const buildCredentialsPayload = (
  fields: LoginValues,
  { name, market }: Pick<TinkProvider, 'name' | 'market'>,
  consentText: string,
  validMonths: number,
  appUri: string,
  callbackUri: string,
): TinkCredentialsPayload => ({
  fields,
  providerName: name,
  country: market,
  consentText,
  validMonths,
  appUri,
  callbackUri,
});

/** Sends a filled-in login form: for a new connection, or for the one that is being renewed. */
export const useCreateOrReauthenticateCredential = () => {
  const dispatch = useDispatch();
  const store = useStore<RootState>();
  const { labels: consent } = useLabelProvider<'consentText'>(SceneType.PSD2_SIGNUP_CONSENT);
  const { labels: bankList } = useLabelProvider<{
    callbackUri: string;
    consentValidMonths: number;
  }>(SceneType.PSD2_SIGNUP_BANK_LIST);

  return (provider: TinkProvider) => (values: LoginValues) => {
    const payload = buildCredentialsPayload(
      values,
      provider,
      consent.consentText,
      bankList.consentValidMonths,
      '',
      bankList.callbackUri,
    );
    // What the bank said of an earlier login gives way at once: nobody sends this one twice.
    dispatch(TinkCredentialsSagaActions.resetTinkCredentialStatus());
    const state = store.getState();
    if (tinkSignupSelector.mode(state) === TinkSignupMode.CREATE) {
      dispatch(Psd2SagaActions.safelyCreateTinkCredential(payload));
      return;
    }
    const id = assertExists(
      tinkSignupSelector.credential(state)?.id,
      'Expected credential and id to be defined',
    );
    dispatch(Psd2SagaActions.safelyReauthenticateTinkCredential({ ...payload, id }));
  };
};
