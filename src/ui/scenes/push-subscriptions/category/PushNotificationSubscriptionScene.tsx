import { ScrollView, StyleSheet, View } from 'react-native';
import { useMessageSubscriptionsEventInfo } from '~/api/queries/messageSubscriptions/useMessageSubscriptionsEventInfo';
import type { MessageSubscriptionEventInfo } from '~/api/types/messageSubscriptions';
import { assertExists } from '~/base/assertExists';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { NAVIGATE_TO_POST_COMPANY_SELECTOR } from '~/core/errors/errorConfigs';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { ButtonPlain } from '~/ui/components/buttons/ButtonPlain';
import { HubSpokeContainer } from '~/ui/components/headers/HubSpokeContainer';
import { HtmlText } from '~/ui/components/html/HtmlText';
import { ListRowSwitch } from '~/ui/components/list-rows/ListRowSwitch';
import { LoadView } from '~/ui/components/loading/LoadView';
import { FailedSceneView } from '~/ui/components/placeholders/FailedSceneView';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import type { PushNotificationCategory } from '../shared/pushNotificationCategories';
import type { PushNotificationSubscriptionEntry } from '../subscriptionRecords';
import { SelectAccountCard } from './SelectAccountCard';
import { SubscriptionListItem } from './SubscriptionListItem';
import { canSave, getChange } from './subscriptionEdits';
import { useGetConfigurationForCategory } from './useGetConfigurationForCategory';
import { useLeaveCheck } from './useLeaveCheck';
import { useSaveNotificationSubscription } from './useSaveNotificationSubscription';
import { useSubscriptionEditing } from './useSubscriptionEditing';

export type PushNotificationSubscriptionScenePayload = {
  category: PushNotificationCategory;
  sceneTitle: string;
  /** What this phone hears of the category now. */
  previouslyAddedSubscriptions: readonly PushNotificationSubscriptionEntry[];
};

type LabelKey =
  'enabledNotificationToggleText' | 'cancelButtonText' | 'saveButtonText' | 'chooseAccountText';

type ContentProps = Omit<PushNotificationSubscriptionScenePayload, 'sceneTitle'> & {
  editing: ReturnType<typeof useSubscriptionEditing>;
  saving: ReturnType<typeof useSaveNotificationSubscription>;
  eventInfo: readonly MessageSubscriptionEventInfo[];
};

const Content = ({
  category,
  previouslyAddedSubscriptions,
  editing,
  saving,
  eventInfo,
}: ContentProps) => {
  const { labels } = useLabelProvider<LabelKey>();
  const { navigateGoBack } = useAppNavigation();
  const { edits, shownConfigs, setIsOn, chooseAccount, openContextMenu } = editing;
  const { pushNotificationInfoText, shouldSelectAccount } = useGetConfigurationForCategory(
    category,
    eventInfo,
  );
  const hadSubscriptions = previouslyAddedSubscriptions.length > 0;
  return (
    <>
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.info}>
          <HtmlText html={pushNotificationInfoText} />
        </View>
        {shouldSelectAccount && (
          <>
            <SelectAccountCard
              onPress={chooseAccount}
              accessibilityLabel={labels.chooseAccountText}
            >
              <TextPlain
                text={labels.chooseAccountText}
                fontSize={13}
                accessibilityRole={undefined}
              />
            </SelectAccountCard>
            {shownConfigs.map((config) => (
              <SubscriptionListItem
                key={config.accountCombinedKey}
                config={config}
                onContextMenuPress={openContextMenu}
              />
            ))}
          </>
        )}
      </ScrollView>
      <View style={[styles.footer, { borderColor: colorScheme.foregroundColors.dark.shade1 }]}>
        <ListRowSwitch
          title={labels.enabledNotificationToggleText}
          border={false}
          value={edits.isOn}
          onValueChange={setIsOn}
        />
        <View style={styles.buttons}>
          <ButtonPlain
            size="large"
            type="light"
            title={labels.cancelButtonText}
            onPress={navigateGoBack}
            style={styles.button}
          />
          <ButtonPlain
            size="large"
            type="action"
            title={labels.saveButtonText}
            disabled={!saving.isReady || !canSave(edits, hadSubscriptions, shouldSelectAccount)}
            onPress={() =>
              saving.onUpdateNotificationSubscription({
                category,
                ...getChange(edits, previouslyAddedSubscriptions),
              })
            }
            style={styles.button}
          />
        </View>
      </View>
    </>
  );
};

const PushNotificationSubscription = ({
  route,
}: SceneProps<PushNotificationSubscriptionScenePayload>) => {
  const { category, sceneTitle, previouslyAddedSubscriptions } = assertExists(route.params.payload);
  const { data: eventInfo, isLoading, error } = useMessageSubscriptionsEventInfo();
  const saving = useSaveNotificationSubscription();
  const editing = useSubscriptionEditing(category, previouslyAddedSubscriptions);
  const leave = useLeaveCheck(editing.edits.added.length > 0);
  return (
    <HubSpokeContainer headerTitle={sceneTitle} onGoBack={leave}>
      <LoadView
        loading={isLoading || saving.isUpdateNotificationSubscriptionLoading}
        keepChildStaged
      >
        {!eventInfo && error && (
          <FailedSceneView error={error} errorConfig={NAVIGATE_TO_POST_COMPANY_SELECTOR} />
        )}
        {eventInfo && (
          <Content
            category={category}
            previouslyAddedSubscriptions={previouslyAddedSubscriptions}
            editing={editing}
            saving={saving}
            eventInfo={eventInfo}
          />
        )}
      </LoadView>
    </HubSpokeContainer>
  );
};

/** Whether this phone hears of one kind of event, and for which accounts. */
export const PushNotificationSubscriptionScene = sceneConnect(PushNotificationSubscription, {
  sceneType: SceneType.PUSH_NOTIFICATION_SUBSCRIPTION,
});

const styles = StyleSheet.create({
  content: { paddingVertical: 20 },
  info: { paddingHorizontal: 20, paddingBottom: 10 },
  footer: { paddingBottom: 10, borderTopWidth: 1 },
  buttons: { flexDirection: 'row', gap: 10, paddingHorizontal: 10 },
  button: { flex: 1 },
});
