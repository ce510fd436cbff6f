import { StyleSheet, View } from 'react-native';
import type { TinkAccountHolder } from '~/api/types/accountHolders';
import { SceneType } from '~/content/dataContext/SceneType';
import { useIntl } from '~/content/formatting/useIntl';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { TextBrand } from '~/ui/components/text/TextBrand';
import { TextPlain } from '~/ui/components/text/TextPlain';

/** What lists keep free for this header. */
export const TINK_ACCOUNT_LIST_GROUP_HEADER_HEIGHT = 160;

type Props = { accountHolder: TinkAccountHolder; color: string };

/** Names another bank, over the customer's accounts there. */
export const PSD2AccountListGroupHeader = ({
  accountHolder: { name, credential },
  color,
}: Props) => {
  const { labels } = useLabelProvider<'updatedAtText'>(SceneType.PSD2_SIGNUP_ADDITIONAL_BANKS);
  const { formatRelativeTime } = useIntl();
  return (
    <View style={styles.header}>
      <TextBrand text={name} fontSizeName="rabbit" color={color} />
      {credential.updated !== undefined && (
        <TextPlain
          text={`${labels.updatedAtText} ${formatRelativeTime(credential.updated)}`}
          fontSize={13}
          color={color}
          style={styles.updated}
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  header: { height: 120, justifyContent: 'center', alignItems: 'center' },
  updated: { textAlign: 'center' },
});
