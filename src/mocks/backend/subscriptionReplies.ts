import type { MessageSubscriptionEvent } from '~/api/types/messageSubscriptions';
import { StorageKey } from '~/base/storage/StorageKey';
import { getSecurely } from '~/base/storage/secureDeviceStorage';
import {
  addSubscription,
  endSubscription,
  getContactChannels,
} from '~/mocks/customer/subscriptions';
import { signingBundleOperationStub } from '~/mocks/stubs/signing/signingBundleOperationStub';
import type { MakeReply } from './MockRoute';
import { replyFromRequest } from './mockReplies';
import { readFromUrl } from './readFromUrl';
import { changeWhenSigned } from './signedChanges';

/** The demo's bank knows the device that it is shown on. */
export const listContactChannels = async (): Promise<[number, object]> => {
  const deviceId = await getSecurely<string>(StorageKey.MACHINE_ID);
  return [200, getContactChannels(deviceId ?? undefined)];
};

export const addSubscriptions: MakeReply = () =>
  replyFromRequest((events: readonly MessageSubscriptionEvent[]) =>
    events.map((event) =>
      changeWhenSigned(signingBundleOperationStub(), () => addSubscription(event)),
    ),
  );

export const revokeSubscription: MakeReply = () =>
  replyFromRequest((_, request) => {
    const id = readFromUrl(request, 'REVOKE_MESSAGE_SUBSCRIPTION', '[SUBSCRIPTION_ID]');
    return changeWhenSigned(signingBundleOperationStub(), () => endSubscription(id));
  });
