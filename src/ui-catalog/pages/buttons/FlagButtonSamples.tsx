import { ScrollView, StyleSheet } from 'react-native';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { ButtonPlain } from '~/ui/components/buttons/ButtonPlain';
import { flagPictures } from '~/ui/components/icons/flagPictures';

const codes = Object.keys(flagPictures)
  .filter((code) => code !== 'fallback')
  .map((code) => code.toUpperCase())
  .sort();

type Labels = { countries?: readonly { readonly value: string; readonly label: string }[] };

/** Countries that the bank's content doesn't name show their flag alone. */
export const FlagButtonSamples = () => {
  const { labels } = useLabelProvider<Labels>(SceneType.FOREIGN_TRANSFER);
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false}>
      {codes.map((code) => {
        const name = labels.countries?.find(({ value }) => value === code)?.label;
        return (
          <ButtonPlain
            key={code}
            title={name}
            accessibilityLabel={name ?? code}
            type="light"
            size="small"
            flagCountry={code}
            style={styles.button}
          />
        );
      })}
    </ScrollView>
  );
};

const styles = StyleSheet.create({ button: { margin: 10 } });
