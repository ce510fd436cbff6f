import { useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { getBankDay } from '~/api/queries/payments/bankClock';
import type { MessageThread } from '~/api/types/messages';
import { getDateInstance } from '~/base/helpers/dates';
import { SceneType } from '~/content/dataContext/SceneType';
import { useIntl } from '~/content/formatting/useIntl';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { NAVIGATE_TO_POST_COMPANY_SELECTOR } from '~/core/errors/errorConfigs';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { getInitialsForName } from '~/ui/components/badges/getInitialsForName';
import { LargeScrollHeader } from '~/ui/components/headers/LargeScrollHeader';
import { useLargeScrollHeaderHelper } from '~/ui/components/headers/useLargeScrollHeaderHelper';
import { LoadView } from '~/ui/components/loading/LoadView';
import { FailedSceneView } from '~/ui/components/placeholders/FailedSceneView';
import { List } from '~/ui/components/scroll/List';
import { PullRefreshSceneOverlay } from '~/ui/components/scroll/PullRefreshSceneOverlay';
import { usePullToRefreshProps } from '~/ui/components/scroll/usePullToRefreshProps';
import { QUICK_ACCESS_SPACE } from '~/ui/components/tab-bar/tabBarMeasures';
import { TextBrand } from '~/ui/components/text/TextBrand';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { CommunicationThreadItem } from './CommunicationThreadItem';
import { getThreadIcons } from './getThreadIcons';
import { HeaderRight } from './HeaderRight';
import { useCommunicationEntry } from './useCommunicationEntry';
import { useOpenThread } from './useOpenThread';

type LabelKey = 'sceneTitle' | 'newMessageLabel' | 'noMessagesTitle' | 'noMessagesBody';

type RowProps = { thread: MessageThread; onPress: () => void };

const ThreadRow = ({ thread, onPress }: RowProps) => {
  const { formatLongDate } = useIntl();
  const { lastMessageDateTime } = thread;
  return (
    <CommunicationThreadItem
      title={thread.subject}
      subtitle={thread.lastMessageBody ?? ''}
      initials={getInitialsForName(thread.lastMessageAuthor)}
      date={lastMessageDateTime && formatLongDate(getBankDay(getDateInstance(lastMessageDateTime)))}
      icons={getThreadIcons(thread)}
      unreadMessages={thread.hasUnreadMessages}
      onPress={onPress}
    />
  );
};

const NoMessages = () => {
  const { labels } = useLabelProvider<LabelKey>();
  return (
    <View style={styles.placeholder}>
      <TextBrand fontSizeName="rabbit" text={labels.noMessagesTitle} style={styles.centered} />
      <TextPlain text={labels.noMessagesBody} style={styles.centered} />
    </View>
  );
};

const CommunicationEntry = ({ navigation }: SceneProps) => {
  const { labels } = useLabelProvider<LabelKey>();
  const { navigateOverlayRequest } = useAppNavigation();
  const entry = useCommunicationEntry();
  const { threads, error, isLoading, isRefreshing, refresh } = entry;
  const openThread = useOpenThread(entry);
  const { scrollY, onScroll, contentContainerPaddingTop } = useLargeScrollHeaderHelper();
  const refreshProps = usePullToRefreshProps(refresh, isRefreshing);

  useLayoutEffect(() => {
    navigation.setOptions({
      headerRight: () => (
        <HeaderRight
          title={labels.newMessageLabel}
          show={!isRefreshing}
          onPress={() =>
            navigateOverlayRequest(SceneProcedures.communicationCreateThreadFormScene({}))
          }
        />
      ),
    });
  }, [navigation, labels.newMessageLabel, isRefreshing, navigateOverlayRequest]);

  return (
    <View style={styles.fill} testID={SceneType.COMMUNICATION_ENTRY}>
      <LargeScrollHeader
        title={labels.sceneTitle}
        icon="envelopeLetter"
        scrollY={scrollY}
        colorPairBrandVariation={colorScheme.commonColors.actionCenter}
      >
        <LoadView loading={isLoading}>
          {threads.length > 0 ? (
            <List
              {...refreshProps}
              data={threads}
              keyExtractor={({ threadKey }, index) => `${threadKey} ${index}`}
              onScroll={onScroll}
              contentContainerStyle={{
                paddingTop: contentContainerPaddingTop + 10,
                paddingBottom: QUICK_ACCESS_SPACE,
              }}
              renderItem={({ item }) => (
                <ThreadRow thread={item} onPress={() => openThread(item)} />
              )}
            />
          ) : (
            <View style={[styles.fill, { paddingTop: contentContainerPaddingTop }]}>
              {error ? (
                <FailedSceneView error={error} errorConfig={NAVIGATE_TO_POST_COMPANY_SELECTOR} />
              ) : (
                <NoMessages />
              )}
            </View>
          )}
        </LoadView>
      </LargeScrollHeader>
      <PullRefreshSceneOverlay
        refreshing={isRefreshing}
        scrollValue={scrollY}
        spinnerThemeType={colorScheme.commonColors.actionCenter.fg.theme}
      />
    </View>
  );
};

/** The customer's conversations with the bank. */
export const CommunicationEntryScene = sceneConnect(CommunicationEntry, {
  sceneType: SceneType.COMMUNICATION_ENTRY,
});

const styles = StyleSheet.create({
  fill: { flex: 1 },
  placeholder: { flex: 1, justifyContent: 'center', marginHorizontal: '18%', gap: 10 },
  centered: { textAlign: 'center' },
});
