import {
  type TinkCredential,
  TinkCredentialStatus,
  TinkCredentialType,
  type TinkProviderField,
} from '~/api/types/tink';
import { assertExists } from '~/base/assertExists';
import { getDemoFileAddress } from '~/platform/demoFiles/getDemoFileAddress';
import { getDemoCountry } from '../demoCountry';
import { keep } from '../keep';
import { hasForm, providers } from './providers';
import { statusTexts } from './statusTexts';

const DAY = 24 * 60 * 60 * 1000;
/** Whoever types this at another bank has mistyped. */
const REFUSED_CODE = '0000';

const {
  CREATED,
  UPDATING,
  UPDATED,
  AUTHENTICATION_ERROR,
  TEMPORARY_ERROR,
  AWAITING_SUPPLEMENTAL_INFORMATION,
  AWAITING_THIRD_PARTY_APP_AUTHENTICATION,
} = TinkCredentialStatus;

type Connection = {
  credential: TinkCredential;
  /** What the other bank reports next, each time that it is asked. */
  upcoming: readonly TinkCredentialStatus[];
};

const createConnected = (id: string, providerName: string, daysLeft: number): Connection => ({
  credential: {
    id,
    providerName,
    type: TinkCredentialType.PASSWORD,
    status: UPDATED,
    updated: Date.now() - DAY / 12,
    sessionExpiryDate: Date.now() + daysLeft * DAY,
  },
  upcoming: [],
});

/** The customer has two banks besides this one, and one of them soon lets nobody in any more. */
const getConnections = keep(() => {
  const [first, second] = providers.filter(({ market }) => market === getDemoCountry());
  return new Map([
    ['other-bank-1', createConnected('other-bank-1', assertExists(first).name, 80)],
    ['other-bank-2', createConnected('other-bank-2', assertExists(second).name, 6)],
  ]);
});

export const listConnections = (): TinkCredential[] =>
  [...getConnections().values()].map(({ credential }) => credential);

export const disconnect = (id: string) => getConnections().delete(id);

const getScript = (providerName: string, answers: readonly string[]) => {
  if (answers.includes(REFUSED_CODE)) {
    return [AUTHENTICATION_ERROR];
  }
  if (hasForm(providerName, 'ownMobileCode')) {
    return [TEMPORARY_ERROR];
  }
  if (hasForm(providerName, 'mobileCode')) {
    return [AWAITING_SUPPLEMENTAL_INFORMATION, UPDATING, UPDATED];
  }
  return hasForm(providerName, 'chooseMethod')
    ? [AWAITING_THIRD_PARTY_APP_AUTHENTICATION, AWAITING_THIRD_PARTY_APP_AUTHENTICATION, UPDATED]
    : [UPDATING, UPDATED];
};

/** The customer logs in at another bank, for the first time or again. */
export const logInAtOtherBank = (
  id: string,
  providerName: string,
  fields: Readonly<Record<string, string>>,
): TinkCredential => {
  const previous = getConnections().get(id)?.credential;
  const credential = {
    ...previous,
    id,
    providerName,
    type: TinkCredentialType.PASSWORD,
    status: CREATED,
    statusUpdated: Date.now(),
  };
  const upcoming = getScript(providerName, Object.values(fields));
  getConnections().set(id, { credential, upcoming });
  return credential;
};

export const readAnew = (id: string) => {
  const connection = getConnections().get(id);
  if (connection) {
    connection.upcoming = [UPDATING, UPDATED];
  }
};

/** The code that the other bank has asked for. */
export const answerOtherBank = (id: string, answers: readonly string[]) => {
  const connection = getConnections().get(id);
  if (connection && answers.includes(REFUSED_CODE)) {
    connection.upcoming = [AUTHENTICATION_ERROR];
  } else if (connection) {
    connection.upcoming = connection.upcoming.filter(
      (status) => status !== AWAITING_SUPPLEMENTAL_INFORMATION,
    );
  }
};

const codeField = (description: string): TinkProviderField => ({
  name: 'code',
  description,
  sensitive: false,
  masked: false,
  numeric: true,
  maxLength: 6,
});

const describeStatus = (status: TinkCredentialStatus): Partial<TinkCredential> => {
  const texts = statusTexts[getDemoCountry()];
  switch (status) {
    case AWAITING_SUPPLEMENTAL_INFORMATION:
      return { supplementalInformation: JSON.stringify([codeField(texts.code)]) };
    case AWAITING_THIRD_PARTY_APP_AUTHENTICATION: {
      const desktop = { url: getDemoFileAddress('other-bank.html') };
      return { supplementalInformation: JSON.stringify({ desktop }) };
    }
    case UPDATING:
      return { statusPayload: texts.progress };
    case AUTHENTICATION_ERROR:
      return { statusPayload: texts.refused };
    case TEMPORARY_ERROR:
      return { statusPayload: texts.unreachable };
    case UPDATED:
      return { updated: Date.now(), sessionExpiryDate: Date.now() + 90 * DAY };
    default:
      return {};
  }
};

/** Goes on with each question, but waits while the customer is asked for a code. */
export const followConnection = (id: string): TinkCredential | undefined => {
  const connection = getConnections().get(id);
  const [status] = connection?.upcoming ?? [];
  if (!connection || !status || status === connection.credential.status) {
    if (connection && status !== AWAITING_SUPPLEMENTAL_INFORMATION) {
      connection.upcoming = connection.upcoming.slice(1);
    }
    return connection?.credential;
  }
  const { statusPayload: _, supplementalInformation: __, ...credential } = connection.credential;
  connection.credential = {
    ...credential,
    ...describeStatus(status),
    status,
    statusUpdated: Date.now(),
  };
  if (status !== AWAITING_SUPPLEMENTAL_INFORMATION) {
    connection.upcoming = connection.upcoming.slice(1);
  }
  return connection.credential;
};
