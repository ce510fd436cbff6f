import { useRef } from 'react';
import {
  useAcquireBankIdAccess,
  useGrantBankIdAccess,
} from '~/api/queries/bankId/useGrantBankIdAccess';
import { BankIdSELanguageCode, BankIdTypeApp } from '~/api/types/bankId';
import type { Signable } from '~/api/types/signing';
import { assertIsDefined } from '~/base/errors/errors';
import { safelyOpenUrlInAppBrowser } from '~/base/helpers/safelyOpenUrlInAppBrowser';
import { StorageKey } from '~/base/storage/StorageKey';
import { getSecurely } from '~/base/storage/secureDeviceStorage';
import { NAVIGATE_TO_POST_COMPANY_SELECTOR } from '~/core/errors/errorConfigs';
import { useDispatchError } from '~/core/errors/useDispatchError';
import { useGlobalActivity } from '~/core/globalActivity/useGlobalActivity';
import { useIsSceneOpen } from '~/core/navigation/useIsSceneOpen';
import { useSaving } from '~/ui/scenes/signing/shared/useSaving';
import { openBankIdApp } from './openBankIdApp';

const BANK_ID_ACTIVITY_ID = 'BANK_ID_ACTIVITY_ID';

const getOrderPayload = async (uri: string | undefined, bankIdType: BankIdTypeApp) => {
  assertIsDefined(uri, 'Expect signable response to contain a uri');
  if (bankIdType !== BankIdTypeApp.RENEW) {
    return { uri };
  }
  const mobileHardwareId = await getSecurely<string>(StorageKey.MACHINE_ID);
  assertIsDefined(mobileHardwareId, 'Expected machineId to be defined');
  return { uri, mobileHardwareId };
};

/** Orders a BankID, has that signed, and hands over to the app that receives it. */
export const useOrderBankId = () => {
  const { mutateAsync: grantAccess } = useGrantBankIdAccess();
  const { mutateAsync: acquireAccess } = useAcquireBankIdAccess();
  const { startGlobalActivity, stopGlobalActivity } = useGlobalActivity();
  const dispatchError = useDispatchError();
  const isOpen = useIsSceneOpen();
  const grantedUri = useRef<string>(undefined);

  const acquire = async (bankIdType: BankIdTypeApp) => {
    await startGlobalActivity(BANK_ID_ACTIVITY_ID);
    try {
      return await acquireAccess(await getOrderPayload(grantedUri.current, bankIdType));
    } catch (error) {
      if (isOpen()) {
        dispatchError(error);
      }
      return undefined;
    } finally {
      await stopGlobalActivity(BANK_ID_ACTIVITY_ID);
    }
  };

  const handOver = async (bankIdType: BankIdTypeApp, close: () => void) => {
    const access = await acquire(bankIdType);
    // By now the customer may have logged out: nobody else may get the BankID.
    if (!access || !isOpen()) {
      return;
    }
    close();
    try {
      await (bankIdType === BankIdTypeApp.RENEW
        ? openBankIdApp(access)
        : safelyOpenUrlInAppBrowser(access.url));
    } catch (error) {
      dispatchError(error);
    }
  };

  const { isSaving, save } = useSaving<BankIdTypeApp>({
    // An order that isn't signed, or whose BankID isn't fetched, comes to nothing.
    kind: 'setting',
    errorConfig: NAVIGATE_TO_POST_COMPANY_SELECTOR,
    send: async (bankIdType) => {
      const grant: Signable & { uri?: string } = await grantAccess({
        bankIdType,
        languageCode: BankIdSELanguageCode.SWE,
      });
      grantedUri.current = grant.uri;
      return grant;
    },
    onSaved: ({ form: bankIdType, close }) => void handOver(bankIdType, close),
  });
  return { isOrdering: isSaving, orderBankId: save };
};
