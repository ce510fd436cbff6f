import { StyleSheet, View } from 'react-native';
import type { TarnAccount } from '~/api/types/accounts';
import { SceneType } from '~/content/dataContext/SceneType';
import { useIntl } from '~/content/formatting/useIntl';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { IconN80Button } from '~/ui/components/buttons/IconN80Button';
import { ListBoxBackground } from '~/ui/components/list-boxes/ListBoxBackground';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { COVERAGE_ROW_HEIGHT } from './AddCoverageAccount';

type Props = { account: TarnAccount; onDeletePress: () => void };

/** An account that money comes from. */
export const CoverageAccountItem = ({ account, onDeletePress }: Props) => {
  const { formatAccountAndClearingNumber } = useIntl();
  const { labels } = useLabelProvider<'contextMenuItemDelete'>(SceneType.OVERDRAFT_AGREEMENT_LIST);
  const { accountName, accountNumber, accountClearingNumber } = account;
  return (
    <ListBoxBackground height={COVERAGE_ROW_HEIGHT}>
      <View style={styles.content}>
        <IconN80Button
          name="circleMinus"
          color={colorScheme.spotColors.red.color}
          accessibilityLabel={[labels.contextMenuItemDelete, accountName]
            .filter(Boolean)
            .join(', ')}
          onPress={onDeletePress}
        />
        <TextPlain
          text={accountName}
          fontSize={13}
          fontWeight="black"
          numberOfLines={1}
          style={styles.name}
        />
        <TextPlain
          text={formatAccountAndClearingNumber(accountNumber, accountClearingNumber)}
          fontSize={13}
        />
      </View>
    </ListBoxBackground>
  );
};

const styles = StyleSheet.create({
  content: { flex: 1, flexDirection: 'row', alignItems: 'center', paddingRight: 20 },
  name: { flex: 1, marginRight: 10 },
});
