import { ScrollView } from 'react-native';
import { DevelopmentUI } from '~/base/config/DevelopmentUI';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { NAVIGATE_TO_POST_COMPANY_SELECTOR } from '~/core/errors/errorConfigs';
import { obtainFunctionalTestElements } from '~/core/functionalTestIds';
import { MutedSceneProcedures } from '~/core/navigation/sceneConfigs/MutedSceneProcedures';
import { sceneConnect } from '~/core/navigation/sceneConnect';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { BoxInput } from '~/ui/components/form/box-inputs/BoxInput';
import { LoadView } from '~/ui/components/loading/LoadView';
import { FailedListPlaceholder } from '~/ui/components/placeholders/FailedListPlaceholder';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';
import { PushNotificationCategory } from '../shared/pushNotificationCategories';
import { useGetPushNotificationConfigurations } from '../useGetPushNotificationConfigurations';
import { DeviceRows } from './DeviceRows';
import { usePushNotificationSubscriptionStatus } from './usePushNotificationSubscriptionStatus';

type LabelKey =
  | 'notificationsFromBankText'
  | 'notificationAboutPaymentsText'
  | 'notificationAboutBalanceText'
  | 'notificationDisabledText'
  | 'notificationEnabledText';

const testIds = obtainFunctionalTestElements(SceneType.PUSH_NOTIFICATIONS_LIST);

const categories = [
  {
    category: PushNotificationCategory.BANK_MESSAGE,
    title: 'notificationsFromBankText',
    testID: testIds.messageFromBankNotificationCategoryButton,
  },
  {
    category: PushNotificationCategory.PAYMENT,
    title: 'notificationAboutPaymentsText',
    testID: testIds.paymentNotificationCategoryButton,
  },
  {
    category: PushNotificationCategory.BALANCE,
    title: 'notificationAboutBalanceText',
    testID: testIds.balanceNotificationCategoryButton,
  },
] as const;

const PushNotificationsList = () => {
  const { labels } = useLabelProvider<LabelKey>();
  const { navigateRequest } = useAppNavigation();
  const configurations = useGetPushNotificationConfigurations();
  const { loading, error, getSubscriptions } = usePushNotificationSubscriptionStatus();

  const renderRow = ({ category, title, testID }: (typeof categories)[number]) => {
    const subscriptions = getSubscriptions(category);
    return (
      <BoxInput
        key={category}
        testID={testID}
        title={labels[title]}
        // The labels are named after what a press leads to.
        value={
          subscriptions.length > 0
            ? labels.notificationDisabledText
            : labels.notificationEnabledText
        }
        onPress={() =>
          navigateRequest(
            MutedSceneProcedures.pushNotificationSubscriptionScene({
              category,
              sceneTitle: labels[title],
              previouslyAddedSubscriptions: subscriptions,
            }),
          )
        }
      />
    );
  };

  return (
    <SceneBackground navHeaderTop navTabBottom>
      <LoadView loading={loading}>
        <ScrollView contentContainerStyle={{ paddingTop: 20 }}>
          {error ? (
            <FailedListPlaceholder error={error} errorConfig={NAVIGATE_TO_POST_COMPANY_SELECTOR} />
          ) : (
            categories
              .filter(({ category }) => configurations[category].eventTypes.length > 0)
              .map(renderRow)
          )}
          <DevelopmentUI>
            <DeviceRows />
          </DevelopmentUI>
        </ScrollView>
      </LoadView>
    </SceneBackground>
  );
};

/** What the bank tells this phone. */
export const PushNotificationsListScene = sceneConnect(PushNotificationsList, {
  sceneType: SceneType.PUSH_NOTIFICATIONS_LIST,
});
