import { StyleSheet, View } from 'react-native';
import type { AccountDetails } from '~/api/types/accounts';
import { Country } from '~/api/types/Country';
import { SceneType } from '~/content/dataContext/SceneType';
import { useIntl } from '~/content/formatting/useIntl';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { obtainFunctionalTestElements } from '~/core/functionalTestIds';
import { BankCountry } from '~/ui/components/badges/BankCountry';
import { IconN80Button } from '~/ui/components/buttons/IconN80Button';
import { CopyValueHandler } from '~/ui/components/clipboard/CopyValueHandler';
import { displayHeight } from '~/ui/components/layout/displaySize';
import { TextBrand } from '~/ui/components/text/TextBrand';
import { TextNumber } from '~/ui/components/text/TextNumber';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { useAccountDetailsActions } from './useAccountDetailsActions';
import {
  type AccountDetailsMenuLabels,
  useAccountDetailsContextMenu,
} from './useAccountDetailsContextMenu';

type Labels = AccountDetailsMenuLabels & {
  nemKontoHeadline: string;
  accountAndClearingNumberLabel: string;
};
type Props = { details: AccountDetails; enableChangeNemkonto: boolean };

const testIds = obtainFunctionalTestElements(SceneType.ACCOUNT_DETAILS);
const countriesWithNemKonto = [Country.DK, Country.FO];

/** Name and number of the account, and what can be changed about it. */
export const AccountDetailsHeader = ({ details, enableChangeNemkonto }: Props) => {
  const { labels } = useLabelProvider<Labels>();
  const { formatAccountAndClearingNumber } = useIntl();
  const { editName, changeNemKonto } = useAccountDetailsActions(details);
  const openContextMenu = useAccountDetailsContextMenu({
    labels,
    onChangeNemKontoHandler: changeNemKonto,
    onEditNameHandler: editName,
    enableChangeNemkonto,
  });
  const { accountName, accountNumber, accountClearingNumber, nemKontoMark } = details;
  const formattedNumber = formatAccountAndClearingNumber(accountNumber, accountClearingNumber);

  return (
    <View style={[styles.header, { backgroundColor: colorScheme.mutedColors.mute1.bg.color }]}>
      {nemKontoMark === true && <TextPlain text={labels.nemKontoHeadline} fontSize={13} />}
      <View style={styles.nameLine}>
        <View style={styles.name}>
          <TextBrand
            text={accountName}
            fontSizeName="lion"
            numberOfLines={1}
            adjustsFontSizeToFit
            testID={testIds.accountDetailsTitle}
          />
        </View>
        <BankCountry country={countriesWithNemKonto}>
          <IconN80Button
            name="threeDotsVertical"
            accessibilityLabel={labels.contextMenuTitle}
            testID={testIds.threeDotMenu}
            onPress={openContextMenu}
          />
        </BankCountry>
        <BankCountry exclude={countriesWithNemKonto}>
          <IconN80Button
            name="pen"
            accessibilityLabel={labels.contextMenuActionEditAccountName}
            onPress={editName}
          />
        </BankCountry>
      </View>
      <CopyValueHandler
        copyValue={formattedNumber}
        copyDescriptionLabel={labels.accountAndClearingNumberLabel}
      >
        <TextNumber text={formattedNumber} fontSize={13} testID={testIds.accountNumber} />
      </CopyValueHandler>
    </View>
  );
};

const styles = StyleSheet.create({
  // Reaches up over the whole screen, so that a pull shows no gap above it.
  header: {
    alignItems: 'center',
    marginTop: -displayHeight,
    paddingTop: displayHeight + 20,
    paddingBottom: 30,
  },
  nameLine: { flexDirection: 'row', alignItems: 'center', maxWidth: '100%' },
  // As wide as the button on the other side, so that the name stays in the middle.
  name: { flexShrink: 1, paddingLeft: 44 },
});
