import { StyleSheet, View } from 'react-native';
import { CurrencyCode } from '~/api/types/CurrencyCode';
import { getDecimalDescription } from '~/api/types/getDecimalDescription';
import { accountStub } from '~/mocks/stubs/accounts/accountStub';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { AccountListItem } from '~/ui/views/accounts/AccountListItem';
import { AccountOptionTarn } from '~/ui/views/accounts/AccountOption';
import { CatalogPage } from '~/ui-catalog/kit/CatalogPage';
import { doNothing } from '~/ui-catalog/kit/sampleTexts';
import { UICatalogSection } from '~/ui-catalog/kit/UICatalogSection';

const plainAccount = accountStub();
/** Its two balances differ. */
const richAccount = accountStub({
  sortingKey: 1,
  favoriteMark: true,
  accountBalance: {
    balance: getDecimalDescription(45_600_000, 2),
    balanceDisposable: getDecimalDescription(1_231_233, 2),
    currencyCode: CurrencyCode.DKK,
  },
});

const optionSamples = [
  {},
  {},
  { note: 'Note' },
  { note: 'Note', selected: true },
  { warning: 'Ikke nok dækning' },
  { warning: 'Ikke nok dækning', selected: true },
];

const renderNoteRight = () => (
  <TextPlain text="Note" fontSize={13} color={colorScheme.spotColors.red.color} lineItem />
);

export const UICatalogAccountItems = () => {
  const { payment } = colorScheme.commonColors;
  const itemProps = { fgColor: colorScheme.foregroundColors.dark, onPress: doNothing };
  const checkmarkProps = { ...itemProps, checkmarkSupport: true };
  return (
    <CatalogPage>
      <UICatalogSection text="AccountOptions">
        <View style={[styles.panel, { backgroundColor: payment.bg.variation1 }]}>
          {optionSamples.map((sample, index) => (
            <AccountOptionTarn
              // biome-ignore lint/suspicious/noArrayIndexKey: the samples never change
              key={index}
              selected={false}
              {...sample}
              account={richAccount}
              colorPairBrandVariation={payment}
              bgVariationKey="color"
              primaryBalanceWithCurrencyCode={false}
              onPress={doNothing}
            />
          ))}
        </View>
      </UICatalogSection>
      <UICatalogSection text="AccountItems">
        <AccountListItem
          {...itemProps}
          account={richAccount}
          primaryBalanceWithCurrencyCode={false}
        />
        <AccountListItem {...itemProps} account={plainAccount} primaryBalanceWithCurrencyCode />
        <AccountListItem
          {...itemProps}
          account={richAccount}
          primaryBalanceWithCurrencyCode={false}
          renderNoteRight={renderNoteRight}
        />
        <AccountListItem
          {...itemProps}
          account={plainAccount}
          primaryBalanceWithCurrencyCode
          renderNoteRight={renderNoteRight}
          lastChild
        />
      </UICatalogSection>
      <UICatalogSection text="AccountItems with checkmarks">
        <AccountListItem
          {...checkmarkProps}
          account={plainAccount}
          primaryBalanceWithCurrencyCode={false}
          selected
        />
        <AccountListItem
          {...checkmarkProps}
          account={richAccount}
          primaryBalanceWithCurrencyCode={false}
          renderNoteRight={renderNoteRight}
        />
        <AccountListItem
          {...checkmarkProps}
          account={plainAccount}
          primaryBalanceWithCurrencyCode
        />
      </UICatalogSection>
    </CatalogPage>
  );
};

const styles = StyleSheet.create({ panel: { padding: 10 } });
