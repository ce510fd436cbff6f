import { ScrollView, StyleSheet, View } from 'react-native';
import { ButtonShy } from '~/ui/components/buttons/ButtonShy';
import { NAVIGATION_HEIGHT } from '~/ui/components/headers/navigationSizes';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { Toggle } from '~/ui-catalog/kit/stateHolders';
import { UICatalogSection } from '~/ui-catalog/kit/UICatalogSection';
import { BounderyLayout } from './utils/BounderyLayout';

const Comp = ({ text, color }: { text: string; color: string }) => (
  <View style={[styles.comp, { backgroundColor: color }]}>
    <TextPlain text={text} />
  </View>
);

const bounderies = { width: 380, height: 160 };

const Sample = ({ isLong }: { isLong: boolean }) => {
  const text = isLong ? 'Long text overflow' : 'Short';
  return (
    <BounderyLayout
      components={{
        Comp1: <Comp text={text} color="rgba(0, 255, 0, 0.4)" />,
        Comp2: <Comp text={text} color="rgba(255, 255, 0, 0.4)" />,
        Comp3: <Comp text={text} color="rgba(0, 255, 255, 0.4)" />,
      }}
      bounderies={bounderies}
      renderOverflowWidth={({ Comp1, Comp2, Comp3 }) => (
        <>
          <View style={styles.row}>
            {Comp1}
            {Comp2}
          </View>
          <View style={styles.row}>{Comp3}</View>
        </>
      )}
      renderInsideWidth={({ Comp1, Comp2, Comp3 }) => (
        <View style={[styles.row, styles.centered]}>
          {Comp1}
          {Comp2}
          {Comp3}
        </View>
      )}
      renderLayout={({ overflowWidth, overflowHeight, components: { Comp1, Comp2, Comp3 } }) => (
        <View style={styles.box}>
          <TextPlain text={`overflowWidth: ${overflowWidth}`} />
          <TextPlain text={`overflowHeight: ${overflowHeight}`} />
          {overflowWidth && overflowHeight ? (
            <>
              <View style={[styles.card, { top: 40, left: 0 }]}>{Comp1}</View>
              <View style={[styles.card, { top: 50, left: 10 }]}>{Comp2}</View>
              <View style={[styles.card, { top: 60, left: 20 }]}>{Comp3}</View>
            </>
          ) : (
            <View style={[styles.row, styles.centered]}>
              {Comp1}
              {Comp2}
              {Comp3}
            </View>
          )}
        </View>
      )}
    />
  );
};

export const UICatalogUtils = () => (
  <ScrollView style={styles.page} contentContainerStyle={styles.content}>
    <UICatalogSection text="BoundContainer">
      <Toggle>
        {(isLong, toggle) => (
          <>
            <Sample isLong={isLong} />
            <ButtonShy title="toggle" onPress={toggle} />
          </>
        )}
      </Toggle>
    </UICatalogSection>
  </ScrollView>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'lightgrey' },
  content: { paddingTop: NAVIGATION_HEIGHT },
  comp: { alignSelf: 'flex-start', padding: 20 },
  row: { flexDirection: 'row' },
  centered: { justifyContent: 'center' },
  box: { ...bounderies, backgroundColor: 'rgba(255, 200, 0, 0.2)' },
  card: { position: 'absolute' },
});
