import { StyleSheet, View } from 'react-native';
import { type TinkCredential, TinkCredentialStatus } from '~/api/types/tink';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { ButtonPlain } from '~/ui/components/buttons/ButtonPlain';
import { PendingSuccessSpinner } from '~/ui/components/loading/PendingSuccessSpinner';
import { PendingSuccessSpinnerStatus } from '~/ui/components/loading/pendingSuccessMotion';
import { TextPlain } from '~/ui/components/text/TextPlain';

type Props = {
  credential: TinkCredential;
  /** Below what the other bank reports. */
  text?: string;
};

/** Accounts at another bank are being read. The customer may leave meanwhile. */
export const ConnectionProgress = ({ credential: { status, statusPayload }, text }: Props) => {
  const { labels } = useLabelProvider<'statusUpdatingDismissButtonTitle'>(
    SceneType.PSD2_CREDENTIAL_STATUS,
  );
  const { navigateCloseOverlay } = useAppNavigation();
  const { PENDING, SUCCESS } = PendingSuccessSpinnerStatus;
  return (
    <>
      <View style={styles.spinner}>
        <PendingSuccessSpinner
          status={status === TinkCredentialStatus.UPDATING ? PENDING : SUCCESS}
        />
      </View>
      {Boolean(statusPayload) && (
        <TextPlain
          text={statusPayload ?? ''}
          fontSize={13}
          fontWeight="bold"
          style={styles.centered}
        />
      )}
      {text !== undefined && <TextPlain text={text} fontSize={13} style={styles.centered} />}
      <ButtonPlain
        type="action"
        title={labels.statusUpdatingDismissButtonTitle}
        onPress={navigateCloseOverlay}
      />
    </>
  );
};

const styles = StyleSheet.create({
  spinner: { transform: [{ scale: 1.5 }], marginVertical: 24 },
  centered: { textAlign: 'center' },
});
