/*
 * Demonstrates two tab designs in one vertical scroll: CapsuleScrollTabs paired with
 * CapsuleScrollContent, and ScrollableTabs, which takes options and a renderPage callback. In a
 * capsule sample, useCapsuleScrollProps yields two prop sets, one for the bar and one for the
 * pages, and these link the two siblings. Page widths come from the window width, so they follow a
 * rotation.
 */
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';
import { CapsuleScrollContent } from '~/ui/components/tabs/CapsuleScrollContent';
import { CapsuleScrollTabs } from '~/ui/components/tabs/CapsuleScrollTabs';
import { ScrollableTabs } from '~/ui/components/tabs/ScrollableTabs';
import { TabScrollScreen } from '~/ui/components/tabs/TabScrollScreen';
import { useCapsuleScrollProps } from '~/ui/components/tabs/useCapsuleScrollProps';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { testColors } from '~/ui-catalog/kit/testColors';
import { UICatalogSection } from '~/ui-catalog/kit/UICatalogSection';

const smallTabs = ['Tab A', 'Tab B (larger)', 'Tab C'];
/**
 * Reuses the three small labels and adds four; the seven must stay distinct because CapsuleSample
 * keys its pages by label.
 */
const largeTabs = [...smallTabs, 'Tab D', 'Tab E', 'Tab F', 'Tab G (end position)'];
/**
 * The const assertion keeps the ids and icon names as literal types instead of widening them to
 * string.
 */
const optionsWithIcons = [
  { id: 'payments', title: 'Betalinger', icon: 'arrowTowards' },
  { id: 'documents', title: 'Dokumenter', icon: 'document' },
  { id: 'messages', title: 'Beskeder', icon: 'mail' },
] as const;
const options = ['A', 'B', 'C', 'D'].map((title) => ({ id: title, title }));

/**
 * Draws a bar and one page per label. Page colours take every second entry of testColors, so label
 * 0 uses entry 0 and label 6 uses entry 12; past the end of that list a page gets no colour.
 */
const CapsuleSample = ({
  tabs,
  initialIndex,
  isSpread = false,
}: {
  tabs: readonly string[];
  initialIndex?: number;
  isSpread?: boolean;
}) => {
  const { width } = useWindowDimensions();
  // The bar and its pages must be fed from the same call, which is why each sample makes its own.
  // An omitted initialIndex is passed on as undefined.
  const [tabProps, contentProps] = useCapsuleScrollProps(initialIndex);
  const { bg, fg } = colorScheme.actionColors.action;
  return (
    <>
      <CapsuleScrollTabs
        {...tabProps}
        tabs={tabs}
        contentWidth={width}
        color={colorScheme.foregroundColors.dark.color}
        activeColor={fg.color}
        tabBackgroundColor={bg.color}
        contentContainerStyle={isSpread && styles.spread}
      />
      <CapsuleScrollContent {...contentProps} width={width}>
        {tabs.map((text, index) => (
          <TabScrollScreen key={text}>
            <View style={[styles.page, { backgroundColor: testColors[2 * index]?.color }]}>
              <TextPlain text={text} fontSize={20} />
            </View>
          </TabScrollScreen>
        ))}
      </CapsuleScrollContent>
    </>
  );
};

export const UICatalogScrollableTabs = () => {
  const { width } = useWindowDimensions();
  return (
    <SceneBackground navHeaderTop>
      <ScrollView>
        <UICatalogSection text="CapsuleScrollTabs (small)">
          <CapsuleSample tabs={smallTabs} initialIndex={1} isSpread />
        </UICatalogSection>
        <UICatalogSection text="CapsuleScrollTabs (large overflow)">
          <CapsuleSample tabs={largeTabs} />
        </UICatalogSection>
        <UICatalogSection text="ScrollableTabs">
          <View style={styles.tabs}>
            <ScrollableTabs
              options={optionsWithIcons}
              width={width}
              pageContainerStyle={styles.tabPage}
              renderPage={({ title }) => <TextPlain text={title} fontSize={13} />}
            />
          </View>
          <View style={styles.tabs}>
            <ScrollableTabs
              options={options}
              width={width}
              pageContainerStyle={styles.tabPage}
              enabledScroll
              renderPage={({ title }) => (
                <>
                  <TextPlain text={title} fontSize={13} />
                  <TextPlain text="(enabledScroll)" fontSize={13} />
                </>
              )}
            />
          </View>
        </UICatalogSection>
      </ScrollView>
    </SceneBackground>
  );
};

/**
 * In spread, flexGrow lets a short bar's content fill the scroll view, which gives space-between
 * free room to share out. The tabs style sets a fixed height because the surrounding vertical
 * ScrollView gives its content no bounded height to fill.
 */
const styles = StyleSheet.create({
  spread: { flexGrow: 1, justifyContent: 'space-between' },
  page: { height: 100, alignItems: 'center', justifyContent: 'center' },
  tabs: { height: 200 },
  tabPage: { padding: 20 },
});
