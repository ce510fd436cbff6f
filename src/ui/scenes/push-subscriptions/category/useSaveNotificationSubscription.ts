import { useRef } from 'react';
import { useSelector } from 'react-redux';
import { VyxApiError } from '~/api/errors/VyxApiError';
import { needsApproval } from '~/api/guards/signableGuards';
import { getVyxApi } from '~/api/provider/getVyxApi';
import {
  useAddMessageSubscriptionsEvent,
  usePushNotificationsEnrollment,
  useRevokeMessageSubscription,
} from '~/api/queries/messageSubscriptions/messageSubscriptionChanges';
import {
  messageSubscriptionsContactChannelsQueryOptions,
  useMessageSubscriptionsContactChannels,
} from '~/api/queries/messageSubscriptions/useMessageSubscriptionsContactChannels';
import {
  MessageService,
  type MessageSubscriptionContactChannel,
} from '~/api/types/messageSubscriptions';
import { assertExists } from '~/base/assertExists';
import { appStatusSelector } from '~/core/appStatus/appStatusReducer';
import { NAVIGATE_BACK_ERROR_MESSAGE, NO_ACTION_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import { useErrorHandler } from '~/core/errors/useErrorHandler';
import { deviceInformation } from '~/platform/deviceInformation/deviceInformation';
import { pushMessages } from '~/platform/pushMessages/pushMessages';
import { useSaving } from '~/ui/scenes/signing/shared/useSaving';
import type { PushNotificationCategory } from '../shared/pushNotificationCategories';
import { createSubscriptionEvents } from '../subscriptionEvents';
import type { PushNotificationSubscriptionConfig } from '../subscriptionRecords';
import { useGetPushNotificationConfigurations } from '../useGetPushNotificationConfigurations';
import { useAskForPermission } from './useAskForPermission';
import { useValidFeeAccount } from './useValidFeeAccount';

export type SubscriptionChange = {
  readonly category: PushNotificationCategory;
  /** Ids of subscriptions that end. */
  readonly revoked: readonly string[];
  readonly added: readonly PushNotificationSubscriptionConfig[];
};

/** Messages from the bank are asked for without an account. */
const isAdding = ({ added, revoked }: SubscriptionChange) =>
  added.length > 0 || revoked.length === 0;

const findChannel = (
  channels: readonly MessageSubscriptionContactChannel[] | undefined,
  deviceId: string,
) => channels?.find((channel) => channel.deviceId === deviceId)?.id;

/** Makes this phone a place where the bank can reach the customer, and gives its id there. */
const useEnrolPhone = (deviceId: string) => {
  const { mutateAsync: enrol } = usePushNotificationsEnrollment();
  const askForPermission = useAskForPermission();
  return async () => {
    if (!(await askForPermission())) {
      return undefined;
    }
    await enrol({
      deviceId,
      deviceToken: await pushMessages.getDeviceToken(),
      label: deviceInformation.deviceName,
      messageService: MessageService.FCM,
    });
    await pushMessages.registerDevice();
    const { api, queryClient } = getVyxApi();
    const channels = await queryClient.fetchQuery(
      messageSubscriptionsContactChannelsQueryOptions(api),
    );
    return findChannel(channels, deviceId);
  };
};

/** Changes what the bank tells this phone. An edited threshold is a new subscription for an old one. */
export const useSaveNotificationSubscription = () => {
  const deviceId = assertExists(
    useSelector(appStatusSelector.deviceId),
    'Expected device id to be defined',
  );
  const configurations = useGetPushNotificationConfigurations();
  const feeAccount = useValidFeeAccount();
  const { data: channels, error } = useMessageSubscriptionsContactChannels();
  useErrorHandler(error);
  const enrolPhone = useEnrolPhone(deviceId);
  const { mutateAsync: addEvents } = useAddMessageSubscriptionsEvent();
  const { mutateAsync: revoke } = useRevokeMessageSubscription();
  const channelId = useRef<string>(undefined);

  const add = async ({ category, added }: SubscriptionChange) => {
    const operations = await addEvents(
      createSubscriptionEvents({
        category: configurations[category],
        contactChannelIdentifier: assertExists(channelId.current),
        feeAccount,
        configs: added,
      }),
    );
    return operations.filter(needsApproval);
  };

  const end = async (subscriptionId: string) => {
    try {
      // Where nothing is to be signed, the bank may say nothing.
      return [await revoke(subscriptionId)].filter(Boolean);
    } catch (error) {
      if (error instanceof VyxApiError && error.statusCode === 404) {
        // It has ended in an earlier attempt, in which the bank refused another one.
        return [];
      }
      throw error;
    }
  };

  const { save, isSaving } = useSaving({
    kind: 'approval',
    errorConfig: NO_ACTION_ERROR_CONFIG,
    check: async (change: SubscriptionChange) => {
      if (!isAdding(change)) {
        return;
      }
      channelId.current = findChannel(channels, deviceId) ?? (await enrolPhone());
      if (!channelId.current) {
        // The customer knows why.
        throw new Error(NAVIGATE_BACK_ERROR_MESSAGE);
      }
    },
    send: async (change) => {
      const operations = isAdding(change) ? await add(change) : [];
      return [...operations, ...(await Promise.all(change.revoked.map(end))).flat()];
    },
  });

  return {
    onUpdateNotificationSubscription: save,
    isUpdateNotificationSubscriptionLoading: isSaving,
    /** Until then nobody knows whether the bank can reach this phone. */
    isReady: channels !== undefined,
  };
};
