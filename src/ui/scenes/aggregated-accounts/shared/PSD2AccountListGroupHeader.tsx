import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { tinkCreateCredentialsSelector } from '~/api/entities/tinkCreateCredentialsReducer';
import type { TinkAccountHolder } from '~/api/types/accountHolders';
import {
  type TinkCredential,
  TinkCredentialStatus,
  TinkCredentialType,
  TinkProviderAccessType,
} from '~/api/types/tink';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { Spinner } from '~/ui/components/loading/Spinner';
import { SpinnerAnimations } from '~/ui/components/theme/spinnerColorings';
import { PSD2ActionButton } from '../list-headers/PSD2ActionButton';
import { ReauthenticateHeader } from '../list-headers/ReauthenticateHeader';
import { TextHeader } from '../list-headers/TextHeader';
import { credentialShouldBeRenewed } from './credentialShouldBeRenewed';
import { useTinkFlow } from './useTinkFlow';

/** What lists keep free for this header. */
export const TINK_ACCOUNT_LIST_GROUP_HEADER_HEIGHT = 160;

const { UPDATED, AUTHENTICATION_ERROR, TEMPORARY_ERROR, PERMANENT_ERROR } = TinkCredentialStatus;
const endedStatuses: readonly TinkCredentialStatus[] = [
  UPDATED,
  AUTHENTICATION_ERROR,
  TEMPORARY_ERROR,
  PERMANENT_ERROR,
];

/** Without a status, nobody follows it any more. Only a login with Mobile BankID goes on after an error. */
const isUnderWay = ({ status, type }: TinkCredential) =>
  status !== undefined &&
  (type === TinkCredentialType.MOBILE_BANKID
    ? status !== UPDATED
    : !endedStatuses.includes(status));

type Props = { accountHolder: TinkAccountHolder; color: string };

/** Names another bank over the customer's accounts there, and reads them anew. */
export const PSD2AccountListGroupHeader = ({ accountHolder, color }: Props) => {
  const { labels } = useLabelProvider<'refreshLabel'>(SceneType.PSD2_SIGNUP_ADDITIONAL_BANKS);
  const current = useSelector(tinkCreateCredentialsSelector.current);
  const { startRefreshFlow } = useTinkFlow();
  const { name, credential, associatedProvider } = accountHolder;

  if (credentialShouldBeRenewed(credential)) {
    return <ReauthenticateHeader accountHolder={accountHolder} color={color} />;
  }
  const isRefreshing = Boolean(current && current.id === credential.id && isUnderWay(current));
  // A bank may have left the list of those that can be connected.
  const isRefreshable =
    associatedProvider && associatedProvider.accessType !== TinkProviderAccessType.OPEN_BANKING;
  return (
    <View style={styles.header}>
      <TextHeader
        accountHolderName={name}
        lastUpdated={credential.updated}
        color={color}
        loading={!isRefreshing}
      />
      {isRefreshing && <Spinner type={SpinnerAnimations.SECONDARY_SPINNER} size="small" />}
      {!isRefreshing && isRefreshable && (
        <PSD2ActionButton
          title={labels.refreshLabel}
          status={credential.status}
          color={color}
          onPress={() => startRefreshFlow(accountHolder)}
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  header: { height: 120, justifyContent: 'center', alignItems: 'center' },
});
