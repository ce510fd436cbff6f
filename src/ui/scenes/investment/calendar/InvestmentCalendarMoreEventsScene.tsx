import { useEffect, useState } from 'react';
import { SectionList, StyleSheet, View } from 'react-native';
import { SceneType } from '~/content/dataContext/SceneType';
import { useIntl } from '~/content/formatting/useIntl';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { NAVIGATE_TO_POST_COMPANY_SELECTOR } from '~/core/errors/errorConfigs';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { LoaderSpinner } from '~/ui/components/loading/LoaderSpinner';
import { LoadView } from '~/ui/components/loading/LoadView';
import { FailedListPlaceholder } from '~/ui/components/placeholders/FailedListPlaceholder';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { SpinnerAnimations } from '~/ui/components/theme/spinnerColorings';
import { useLastAnswer } from '~/ui/scenes/investment/internal/useLastAnswer';
import type { CalendarPayload } from '~/ui/scenes/investment/shared/investmentPayloads';
import { CalendarListRow } from './CalendarListRow';
import { sortCalendarEvents } from './sortCalendarEvents';
import { useGetInvestmentCalendarEvents } from './useGetInvestmentCalendarEvents';

/** How much further the list looks each time its end comes near, in days. */
const STEP = 30;
/** Nobody plans further ahead, and an empty calendar would be asked for without end. */
const FURTHEST_DAY = 730;
const ROWS = 20;

const lookFurther = (days: number) => (days < FURTHEST_DAY ? days + STEP : days);

const CalendarSectionHeader = ({ date }: { date: string }) => (
  <View style={[styles.day, { backgroundColor: colorScheme.staticColors.white.color }]}>
    <TextPlain text={date} fontSize={13} fontWeight="bold" accessibilityRole="header" />
  </View>
);

const MoreEvents = ({ route }: SceneProps<CalendarPayload>) => {
  const { securityCombinedKey, calendarDaysAhead = STEP } = route.params.payload ?? {};
  const { labels } = useLabelProvider<'noCalendarEventsTitleLabel'>(SceneType.INVESTMENT_OVERVIEW);
  const { formatLongDate } = useIntl();
  const [numberOfDaysAhead, setNumberOfDaysAhead] = useState(calendarDaysAhead);
  const query = useGetInvestmentCalendarEvents({ securityCombinedKey, numberOfDaysAhead });
  const { data, error, isLoading, isFetching } = query;
  const events = useLastAnswer(query)?.events ?? [];

  const [eventsAtEnd, setEventsAtEnd] = useState<number>();
  // The list reports its end once for each length: over days without events it has to be led.
  useEffect(() => {
    if (data && !isFetching && events.length === eventsAtEnd) {
      setNumberOfDaysAhead(lookFurther);
    }
  }, [data, isFetching, events.length, eventsAtEnd]);

  const emptyList = error ? (
    <FailedListPlaceholder error={error} errorConfig={NAVIGATE_TO_POST_COMPANY_SELECTOR} />
  ) : (
    <TextPlain text={labels.noCalendarEventsTitleLabel} style={styles.empty} />
  );
  return (
    <SceneBackground navHeaderTop navTabBottom>
      <LoadView loading={isLoading}>
        <SectionList
          sections={sortCalendarEvents(events)}
          keyExtractor={({ eventCombinedKey }) => eventCombinedKey}
          initialNumToRender={ROWS}
          maxToRenderPerBatch={ROWS}
          onEndReachedThreshold={0.1}
          onEndReached={() => {
            // What can't be read is at its end at once: an outage would be asked about again and again.
            if (events.length > 0 || !error) {
              setEventsAtEnd(events.length);
              setNumberOfDaysAhead(lookFurther);
            }
          }}
          ListEmptyComponent={isFetching ? undefined : emptyList}
          renderSectionHeader={({ section: { date } }) => (
            <CalendarSectionHeader date={formatLongDate(date)} />
          )}
          renderItem={({ item: { companyName, ...event } }) => (
            <View style={styles.row}>
              <CalendarListRow {...event} securityName={companyName} />
            </View>
          )}
          ListFooterComponent={
            <View style={styles.footer}>
              <LoaderSpinner
                loading={isFetching}
                spinnerType={SpinnerAnimations.SECONDARY_SPINNER}
                size="small"
                colorTheme="dark"
              />
            </View>
          }
        />
      </LoadView>
    </SceneBackground>
  );
};

/** What happens to companies, day by day. */
export const InvestmentCalendarMoreEventsScene = sceneConnect(MoreEvents, {
  sceneType: SceneType.INVESTMENT_CALENDAR_MORE_EVENTS,
});

const styles = StyleSheet.create({
  day: { height: 40, alignItems: 'center', justifyContent: 'center' },
  empty: { margin: 30, textAlign: 'center' },
  row: { paddingHorizontal: 20 },
  footer: { height: 160, paddingTop: 20, alignItems: 'center' },
});
