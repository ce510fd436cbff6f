import { ScrollView, StyleSheet } from 'react-native';
import { SecurityType } from '~/api/types/securities';
import { SceneType } from '~/content/dataContext/SceneType';
import { getLabelMapping, type LabelMapping } from '~/content/labels/getLabelMapping';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { toAriaState } from '~/ui/components/accessibility/toAriaState';
import { ButtonPlain } from '~/ui/components/buttons/ButtonPlain';
import { ALL_COUNTRIES } from './useInvestmentSearch';

type ChipProps = { title?: string; isChosen: boolean; flagCountry?: string; onPress: () => void };

const Chip = ({ isChosen, ...buttonProps }: ChipProps) => (
  <ButtonPlain
    {...buttonProps}
    size="small"
    type={isChosen ? 'action' : 'light'}
    {...toAriaState({ selected: isChosen })}
    style={styles.chip}
  />
);

const rowProps = {
  horizontal: true,
  showsHorizontalScrollIndicator: false,
  keyboardShouldPersistTaps: 'handled',
} as const;

type TypeProps = {
  searchSecurityType?: SecurityType;
  onSearchSecurityTypeChange: (securityType: SecurityType | undefined) => void;
};

const SecurityTypes = ({ searchSecurityType, onSearchSecurityTypeChange }: TypeProps) => {
  const { labels } = useLabelProvider<{
    securityGroupTypesAllLabel: string;
    securityGroupTypes?: readonly LabelMapping[];
  }>(SceneType.INVESTMENT_OVERVIEW);
  return (
    <ScrollView {...rowProps} style={styles.row} contentContainerStyle={styles.chips}>
      <Chip
        title={labels.securityGroupTypesAllLabel}
        isChosen={!searchSecurityType}
        onPress={() => onSearchSecurityTypeChange(undefined)}
      />
      {Object.values(SecurityType).map((type) => (
        <Chip
          key={type}
          title={getLabelMapping(labels.securityGroupTypes, type)}
          isChosen={type === searchSecurityType}
          onPress={() => onSearchSecurityTypeChange(type)}
        />
      ))}
    </ScrollView>
  );
};

type CountryProps = {
  searchCountries: readonly string[];
  searchCountriesOptions: readonly string[];
  onSearchCountriesChange: (countries: readonly string[]) => void;
};

const Countries = ({
  searchCountries,
  searchCountriesOptions,
  onSearchCountriesChange,
}: CountryProps) => {
  const { labels } = useLabelProvider<'searchCountriesAllLabel'>(SceneType.INVESTMENT_OVERVIEW);
  const names = useLabelProvider<{
    countries?: readonly { readonly value: string; readonly label: string }[];
  }>(SceneType.FOREIGN_TRANSFER).labels.countries;
  const [chosen] = searchCountries;
  return (
    <ScrollView {...rowProps} style={styles.row} contentContainerStyle={styles.chips}>
      <Chip
        title={labels.searchCountriesAllLabel}
        isChosen={chosen === ''}
        onPress={() => onSearchCountriesChange(ALL_COUNTRIES)}
      />
      {searchCountriesOptions.map((code) => (
        <Chip
          key={code}
          title={names?.find(({ value }) => value === code)?.label}
          flagCountry={code}
          isChosen={code === chosen}
          onPress={() => onSearchCountriesChange([code])}
        />
      ))}
    </ScrollView>
  );
};

type Props = TypeProps &
  Omit<CountryProps, 'searchCountriesOptions'> & {
    searchCountriesOptions?: readonly string[];
  };

/** Narrows the search by kind of security and by country. */
export const InvestmentSearchParameters = ({
  searchCountriesOptions,
  searchCountries,
  onSearchCountriesChange,
  ...typeProps
}: Props) => (
  <>
    <SecurityTypes {...typeProps} />
    {searchCountriesOptions && (
      <Countries {...{ searchCountriesOptions, searchCountries, onSearchCountriesChange }} />
    )}
  </>
);

const styles = StyleSheet.create({
  row: { flexGrow: 0 },
  chips: { paddingHorizontal: 15, paddingVertical: 5 },
  chip: { marginHorizontal: 5 },
});
