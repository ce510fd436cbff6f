import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useIntl } from '~/content/formatting/useIntl';
import { getLabelMapping, type LabelMapping } from '~/content/labels/getLabelMapping';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { MutedSceneProcedures } from '~/core/navigation/sceneConfigs/MutedSceneProcedures';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { ACTIVE_OPACITY } from '~/ui/components/buttons/touchOpacities';
import { Dialog } from '~/ui/components/dialog/Dialog';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { WebviewContentType } from '~/ui/views/web-content/WebviewContentConfig';
import type { CompanyMeeting } from './srd2Meetings';

const OPEN_BUTTON_ID = 'FOREIGN_SECURITY_ALERT_OPEN_BUTTON_ID';

type Labels = Record<
  | 'foreignSecurityAlertTitle'
  | 'foreignSecurityAlertMessage'
  | 'foreignSecurityAlertCancelButton'
  | 'foreignSecurityAlertAcceptButton',
  string
> & { meetingTypes?: readonly LabelMapping[]; votingStatusTypes?: readonly LabelMapping[] };

/** Votes of foreign companies are cast in a system that charges for them. */
const confirmFee = async (labels: Labels) => {
  const { payload } = await Dialog.showModal({
    title: labels.foreignSecurityAlertTitle,
    message: labels.foreignSecurityAlertMessage,
    buttons: [
      {
        id: 'FOREIGN_SECURITY_ALERT_CANCEL_BUTTON_ID',
        type: 'normal',
        title: labels.foreignSecurityAlertCancelButton,
      },
      { id: OPEN_BUTTON_ID, type: 'action', title: labels.foreignSecurityAlertAcceptButton },
    ],
  });
  return payload?.buttonId === OPEN_BUTTON_ID;
};

/** A general meeting, which leads to the page for votes. */
export const MeetingRow = ({ meeting, isLast }: { meeting: CompanyMeeting; isLast: boolean }) => {
  const { labels } = useLabelProvider<Labels>();
  const { formatShortDate } = useIntl();
  const { navigateRequest } = useAppNavigation();
  const { type, name, votingStatus, date, urlLink, isForeign } = meeting;
  const openVotingPage = async (uri: string) => {
    if (!isForeign || (await confirmFee(labels))) {
      navigateRequest(
        MutedSceneProcedures.webviewContentHubSpokeScene({
          config: { type: WebviewContentType.WEB_CONTENT, uri },
          headerTitle: name,
        }),
      );
    }
  };
  return (
    <TouchableOpacity
      accessibilityRole={urlLink ? 'button' : undefined}
      activeOpacity={ACTIVE_OPACITY}
      disabled={!urlLink}
      onPress={() => urlLink && openVotingPage(urlLink)}
      style={[
        styles.row,
        isLast ? styles.last : styles.border,
        { borderColor: colorScheme.foregroundColors.dark.shade1 },
      ]}
    >
      <View style={styles.texts}>
        <TextPlain text={getLabelMapping(labels.meetingTypes, type)} fontSize={13} lineItem />
        <TextPlain text={name} fontSize={14} fontWeight="bold" numberOfLines={1} />
        {votingStatus && (
          <TextPlain text={getLabelMapping(labels.votingStatusTypes, votingStatus)} fontSize={13} />
        )}
      </View>
      {date && <TextPlain text={formatShortDate(date)} fontSize={13} />}
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: 15, marginHorizontal: 20 },
  border: { borderBottomWidth: 1 },
  last: { marginBottom: 20 },
  texts: { flex: 1, marginRight: 15 },
});
