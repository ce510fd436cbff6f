import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { amount } from '~/mocks/stubs/kit/amounts';
import { DescriptionItem } from '~/ui/components/description/DescriptionItem';
import { DescriptionSubListItem } from '~/ui/components/description/DescriptionSubListItem';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { TextPercentageDeltaPlain } from '~/ui/scenes/investment/shared/TextPercentageDeltaPlain';
import { longParagraph } from '~/ui-catalog/kit/sampleTexts';
import { UICatalogSection } from '~/ui-catalog/kit/UICatalogSection';

const Panel = ({ title, children }: { title: string; children: ReactNode }) => (
  <UICatalogSection text={title}>
    <View style={[styles.panel, { backgroundColor: colorScheme.foregroundColors.light.color }]}>
      {children}
    </View>
  </UICatalogSection>
);

const createSubList = (header: string, units: readonly (string | undefined)[]) => ({
  header,
  items: units.map((unit, index) => ({
    term: `Sublist term ${index + 1}`,
    detail: `Sublist detail ${index + 1}`,
    unit,
  })),
});

const renderPercentage = () => (
  <TextPercentageDeltaPlain
    decimalDescription={amount(10.5)}
    fontSize={13}
    fontWeight="bold"
    color={colorScheme.mutedColors.mute2.fg.color}
    showUnit={false}
  />
);

export const UICatalogListItems = () => (
  <SceneBackground navHeaderTop>
    <ScrollView>
      <Panel title="ListRowDescription">
        <DescriptionItem termText="Terms" detailText="Details" />
        <DescriptionItem termText="Terms" detailText={longParagraph} />
        <DescriptionItem termText="Without border" detailText="false" withBorder={false} />
      </Panel>
      <Panel title="ListRowDescription (units)">
        <DescriptionItem termText="Price" detailText="123.2" unit="DKK" />
        <DescriptionItem
          termText="Long term text and more"
          detailText="Details with unit"
          unit="DKK"
        />
        <DescriptionItem
          termText="Use detailComponent"
          unit="%"
          valueComponent={renderPercentage}
          withBorder={false}
        />
      </Panel>
      <Panel title="ListRowDescription (lineheight small)">
        <DescriptionItem
          termText="Terms"
          detailText="Details"
          unit="ML"
          withBorder={false}
          lineheight="tiny"
        />
        <DescriptionItem
          termText="Long term text and more"
          detailText="Only detail text should truncate lorem"
          unit="DKK"
          withBorder={false}
          lineheight="tiny"
        />
        <DescriptionItem
          termText="Use detailComponent"
          unit="%"
          valueComponent={renderPercentage}
          withBorder={false}
          lineheight="tiny"
        />
      </Panel>
      <Panel title="ListRowDescription (multiline detail text)">
        <DescriptionItem termText="Address" detailText={['line 1', 'line 2', longParagraph]} />
        <DescriptionItem termText="Address" detailText={['line 1', '', 'line 3']} />
      </Panel>
      <Panel title="Detail list with DescriptionItem and DescriptionSubList">
        <DescriptionItem termText="Term 1" detailText="Details 1" withBorder />
        <DescriptionSubListItem
          list={createSubList('Sublist header', [undefined, undefined, undefined])}
        />
        <DescriptionSubListItem
          list={createSubList('Sublist header - Terms with unit', ['DKK', '%', undefined])}
        />
        <DescriptionItem termText="Term 2" detailText="Details 2" withBorder={false} unit="%" />
      </Panel>
    </ScrollView>
  </SceneBackground>
);

const styles = StyleSheet.create({
  panel: { paddingHorizontal: 20 },
});
