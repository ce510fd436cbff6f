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
import { isNavigateBackError } from '~/core/errors/errorConfigs';
import { useDispatchError } from '~/core/errors/useDispatchError';
import { useGlobalActivity } from '~/core/globalActivity/useGlobalActivity';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { useSignable } from '~/ui/scenes/signing/shared/useSignable';
import { openBankIdApp } from './openBankIdApp';

const BANK_ID_ACTIVITY_ID = 'BANK_ID_ACTIVITY_ID';

const getOrderPayload = async (grant: Signable, bankIdType: BankIdTypeApp) => {
  const { uri } = grant as { uri?: string };
  assertIsDefined(uri, 'Expect signable response to contain a uri');
  if (bankIdType !== BankIdTypeApp.RENEW) {
    return { uri };
  }
  const mobileHardwareId = await getSecurely<string>(StorageKey.MACHINE_ID);
  assertIsDefined(mobileHardwareId, 'Expected machineId to be defined');
  return { uri, mobileHardwareId };
};

/** Orders a BankID and hands over to the app that receives it, whatever screen shows meanwhile. */
export const useOrderBankId = () => {
  const { mutateAsync: grantAccess } = useGrantBankIdAccess();
  const { mutateAsync: acquireAccess } = useAcquireBankIdAccess();
  const { startGlobalActivity, stopGlobalActivity } = useGlobalActivity();
  const { navigateGoBack } = useAppNavigation();
  const dispatchError = useDispatchError();
  const sign = useSignable();

  const acquire = async (grant: Signable, bankIdType: BankIdTypeApp) => {
    await startGlobalActivity(BANK_ID_ACTIVITY_ID);
    try {
      const access = await acquireAccess(await getOrderPayload(grant, bankIdType));
      navigateGoBack();
      return access;
    } finally {
      await stopGlobalActivity(BANK_ID_ACTIVITY_ID);
    }
  };

  const orderBankId = async (bankIdType: BankIdTypeApp) => {
    try {
      const languageCode = BankIdSELanguageCode.SWE;
      const grant = await grantAccess({ bankIdType, languageCode });
      await sign(grant);
      const access = await acquire(grant, bankIdType);
      await (bankIdType === BankIdTypeApp.RENEW
        ? openBankIdApp(access)
        : safelyOpenUrlInAppBrowser(access.url));
    } catch (error) {
      if (!isNavigateBackError(error)) {
        dispatchError(error);
      }
    }
  };

  return { orderBankId };
};
