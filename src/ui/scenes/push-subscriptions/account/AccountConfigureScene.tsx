import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { TarnAccount } from '~/api/types/accounts';
import { assertExists } from '~/base/assertExists';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { useSceneAnswer } from '~/core/navigation/useSceneAnswer';
import { SceneSubmitButton } from '~/ui/components/buttons/SceneSubmitButton';
import { Form } from '~/ui/components/form/adapter/Form';
import { FieldAmountInputListRow } from '~/ui/components/form/fields/FieldAmountInputListRow';
import { HubSpokeContainer } from '~/ui/components/headers/HubSpokeContainer';
import { PushNotificationCategory } from '../shared/pushNotificationCategories';
import type { PushNotificationSubscriptionConfig } from '../subscriptionRecords';
import { useGetPushNotificationConfigurations } from '../useGetPushNotificationConfigurations';
import { getInitialThresholds, type Thresholds, thresholdFields } from './thresholdFields';

export type AccountConfigureScenePayload = {
  title: string;
  category: PushNotificationCategory;
  setSubscriptionsConfig: (config: PushNotificationSubscriptionConfig) => void;
  /** One that is to be watched from now on, … */
  account?: TarnAccount;
  /** … or one that is watched already. */
  existingSubscription?: PushNotificationSubscriptionConfig;
};

const describeAccount = ({ account, existingSubscription }: AccountConfigureScenePayload) =>
  account
    ? {
        accountCombinedKey: account.accountCombinedKey,
        accountName: account.accountName,
        currencyCode: account.nativeBalance?.currencyCode,
      }
    : assertExists(existingSubscription);

const AccountConfigure = ({ route }: SceneProps<AccountConfigureScenePayload>) => {
  const payload = assertExists(route.params.payload);
  const { title, category, setSubscriptionsConfig, account, existingSubscription } = payload;
  const { accountCombinedKey, accountName, currencyCode } = describeAccount(payload);
  const { labels } = useLabelProvider(SceneType.PUSH_NOTIFICATION_SUBSCRIPTION);
  const { navigateGoBack } = useAppNavigation();
  const answer = useSceneAnswer();
  const configurations = useGetPushNotificationConfigurations();
  const [initialValues] = useState(
    () => existingSubscription ?? getInitialThresholds(configurations[category]),
  );

  const choose = (thresholds: Thresholds) =>
    answer(() => {
      setSubscriptionsConfig({
        ...thresholds,
        category,
        accountCombinedKey,
        accountName,
        currencyCode,
      });
      if (account) {
        // The list of accounts lies between this screen and the one that gets the answer.
        navigateGoBack();
      }
    });

  return (
    <HubSpokeContainer headerTitle={title}>
      <Form<Thresholds> initialValues={initialValues} onSubmit={choose}>
        {({ handleSubmit }) => (
          <>
            <ScrollView contentContainerStyle={styles.fields}>
              {thresholdFields[category].map(({ id, label }) => (
                <FieldAmountInputListRow
                  key={id}
                  id={id}
                  mandatoryFieldConfig={{ label: labels[label] ?? '', validationRules: [] }}
                  currencyCode={currencyCode}
                  maximumFractionDigits={2}
                  {...(category === PushNotificationCategory.PAYMENT
                    ? { minValue: 1 }
                    : { signToggleKeyEnabled: true })}
                />
              ))}
            </ScrollView>
            <View style={styles.footer}>
              <SceneSubmitButton
                title={labels.choosePushNotificationConfiguration}
                onPress={() => handleSubmit()}
              />
            </View>
          </>
        )}
      </Form>
    </HubSpokeContainer>
  );
};

/** From which amounts on the customer hears of an account. */
export const PushNotificationSubscriptionAccountConfigureScene = sceneConnect(AccountConfigure, {
  sceneType: SceneType.PUSH_NOTIFICATION_SUBSCRIPTION_ACCOUNT_CONFIGURE,
});

const styles = StyleSheet.create({ fields: { paddingTop: 20 }, footer: { paddingVertical: 10 } });
