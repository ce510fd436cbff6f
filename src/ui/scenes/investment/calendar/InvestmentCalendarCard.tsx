import { StyleSheet, View } from 'react-native';
import type { InvestmentCalendarEvent } from '~/api/types/securities';
import { SceneType } from '~/content/dataContext/SceneType';
import { useIntl } from '~/content/formatting/useIntl';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { ButtonShy } from '~/ui/components/buttons/ButtonShy';
import { FailedListPlaceholder } from '~/ui/components/placeholders/FailedListPlaceholder';
import { Card } from '~/ui/components/scene/Card';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { CalendarListRow } from './CalendarListRow';

const SHOWN_EVENTS = 5;

type Labels =
  | 'calendarCardTitle'
  | 'noCalendarEventsTitleLabel'
  | 'noCalendarEventsMessageLabel'
  | 'moreCalendarEventsButtonLabel';

type Props = {
  events: readonly InvestmentCalendarEvent[];
  /** Why there are no events. */
  error?: Error | null;
  securityCombinedKey?: string;
};

/** What happens to companies next. */
export const InvestmentCalendarCard = ({ events, error, securityCombinedKey }: Props) => {
  const { labels } = useLabelProvider<Labels>(SceneType.INVESTMENT_OVERVIEW);
  const { formatLongDate } = useIntl();
  const { navigateRequest } = useAppNavigation();
  const [firstEvent] = events;
  return (
    <Card title={labels.calendarCardTitle}>
      {firstEvent && (
        <TextPlain
          text={formatLongDate(firstEvent.beginDateTime)}
          fontSize={13}
          fontWeight="bold"
          style={styles.centered}
        />
      )}
      {events.slice(0, SHOWN_EVENTS).map(({ eventCombinedKey, companyName, ...event }) => (
        <CalendarListRow key={eventCombinedKey} {...event} securityName={companyName} />
      ))}
      {!firstEvent && error && <FailedListPlaceholder error={error} />}
      {!firstEvent && !error && (
        <>
          <TextPlain
            text={labels.noCalendarEventsTitleLabel}
            fontWeight="bold"
            lineItem
            style={styles.centered}
          />
          <TextPlain
            text={labels.noCalendarEventsMessageLabel}
            fontSize={13}
            style={styles.centered}
          />
        </>
      )}
      <View style={styles.more}>
        <ButtonShy
          type="action"
          uppercase
          title={labels.moreCalendarEventsButtonLabel}
          onPress={() =>
            navigateRequest(
              SceneProcedures.investmentCalendarMoreEventsScene({ securityCombinedKey }),
            )
          }
        />
      </View>
    </Card>
  );
};

const styles = StyleSheet.create({
  centered: { textAlign: 'center' },
  more: { marginTop: 15, alignItems: 'center' },
});
