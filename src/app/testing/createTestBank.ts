import { AxiosError, type AxiosResponse, type InternalAxiosRequestConfig } from 'axios';
import { AppErrorCode } from '~/api/auth/AppErrorCode';
import { AgreementTypes, type SelfServiceAgreement } from '~/api/types/agreements';
import { Role } from '~/api/types/users';
import type { DataContext } from '~/content/dataContext/DataContext';
import { ErrorCodeType, type ErrorLabel } from '~/content/dataContext/ErrorLabel';
import type { GeneralLabels } from '~/content/dataContext/GeneralLabels';
import { SceneType } from '~/content/dataContext/SceneType';
import {
  createTestDataContext,
  createTestScene,
} from '~/content/dataContext/testing/createTestDataContext';

export const testTerms = { version: '1' };

const testAgreement = {
  agreementCombinedKey: 'agreement',
  primaryOwnerName: 'Anna',
  sortingKey: 1,
  ownedByPersonLoggedIn: true,
  selfServiceLayoutType: AgreementTypes.PRIVATE,
} as SelfServiceAgreement;

const fallbackLabel: ErrorLabel = {
  type: ErrorCodeType.AppErrorCode,
  code: AppErrorCode.BiometricFallbackLogin,
  title: 'Log in again',
  message: '',
};

export const createLoginDataContext = (sections?: Partial<DataContext>) =>
  createTestDataContext({
    scenes: [
      createTestScene(SceneType.TERMS, testTerms),
      createTestScene(SceneType.ONBAORDING, { slides: [{ id: 'a' }, { id: 'b' }] }),
      createTestScene(SceneType.SIGNING),
      createTestScene(SceneType.ACTIVATE_BIOMETRIC),
      createTestScene(SceneType.USER_SETTINGS),
    ],
    labels: { general: {} as GeneralLabels, errors: [fallbackLabel] },
    ...sections,
  });

/** Everything that the app can reach over the network, answered by the part of the address. */
export const createTestBank = () => {
  const answers: Record<string, unknown> = {
    '/killswitch/': {},
    '/app/static/v7': createLoginDataContext(),
    '/api/users/current': { anonymisedId: 'anonymous', customerUniqueKey: 'customer' },
    '/api/roles-v3': { userRoles: [Role.COREBANK_CUSTOMER], agreementRoles: [] },
    '/api/notify-login': {},
    '/api/accounts/list': { accountList: [] },
    '/api/currency/list': { currencies: [] },
    '/api/service-agreements/self': { selfServiceList: [testAgreement] },
    '/api/foreign-transfer/transfer-days': [],
    '/api/transfer/transfer-days': { listBankDaysResponse: { bankDaysList: [] } },
  };
  const requests: string[] = [];
  const failing = new Set<string>();
  const held = new Map<string, (() => void)[]>();

  const transport = async (config: InternalAxiosRequestConfig): Promise<AxiosResponse> => {
    const url = `${config.baseURL ?? ''}${config.url}`;
    const part = Object.keys(answers).find((key) => url.includes(key)) ?? url;
    requests.push(part);
    const waiting = held.get(part);
    if (waiting) {
      await new Promise<void>((release) => waiting.push(release));
    }
    const respond = (status: number, data: unknown) =>
      ({ status, data, config, headers: {}, statusText: '' }) as AxiosResponse;
    if (failing.has(part) || !(part in answers)) {
      // A status that the app does not try again.
      throw new AxiosError('Refused', '', config, undefined, respond(400, {}));
    }
    return respond(200, JSON.parse(JSON.stringify(answers[part])));
  };

  return {
    transport,
    answers,
    requests,
    countRequests: (part: string) => requests.filter((request) => request === part).length,
    fail: (part: string) => failing.add(part),
    recover: () => failing.clear(),
    hold: (part: string) => held.set(part, []),
    release: (part: string) => {
      const waiting = held.get(part) ?? [];
      held.delete(part);
      for (const release of waiting) {
        release();
      }
    },
  };
};
