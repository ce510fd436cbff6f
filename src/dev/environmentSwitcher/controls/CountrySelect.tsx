import { StyleSheet, View } from 'react-native';
import { Country } from '~/api/types/Country';
import { TabButton } from '~/ui/components/buttons/TabButton';
import { getInitialCustomer, getInitialInstanceName } from '../environmentLookups';
import { useEnvironmentForm } from '../useEnvironmentForm';

const countries = [Country.DK, Country.SE, Country.NO, Country.FO];

export const CountrySelect = () => {
  const { values, change } = useEnvironmentForm();
  const choose = (country: Country) =>
    change({
      country,
      sitecoreInstanceName: getInitialInstanceName(values.sitecoreEnvironmentName, country),
      ...(values.vyxApiEnabled &&
        values.vyxApiFakeLoginEnabled && { vyxApiCustomerSub: getInitialCustomer(country) }),
    });
  return (
    <View style={styles.tabs}>
      {countries.map((country) => (
        <TabButton
          key={country}
          title={country}
          active={country === values.country}
          onPress={() => choose(country)}
        />
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  tabs: { flexDirection: 'row', justifyContent: 'center', marginVertical: 10 },
});
