import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ContentButton, ContentType } from '~/ui/components/buttons/ContentButton';
import { SampleRows } from '~/ui-catalog/kit/SampleRows';
import { doNothing } from '~/ui-catalog/kit/sampleTexts';
import { UICatalogHeader } from '~/ui-catalog/kit/UICatalogHeader';

/** Leaves the button less room than its text needs. */
const NarrowRow = ({ children }: { children: ReactNode }) => (
  <View style={styles.narrow}>
    <View style={styles.box} />
    {children}
    <View style={styles.box} />
  </View>
);

export const ContentButtonSamples = () => (
  <>
    <UICatalogHeader text="placeholder" />
    <SampleRows>
      <ContentButton
        placeholder="Vælg modtager"
        contentType={ContentType.NUMBER}
        onPress={doNothing}
      />
    </SampleRows>
    <UICatalogHeader text="Text" />
    <SampleRows>
      <ContentButton
        placeholder="Placeholder"
        content="Quis aute laborum consectetur"
        contentType={ContentType.NUMBER}
        onPress={doNothing}
      />
    </SampleRows>
    <UICatalogHeader text="Overflow text - trunctated" />
    <NarrowRow>
      <ContentButton
        placeholder="Placeholder"
        content="Pariatur magna commodo pariatur mollit"
        contentType={ContentType.TEXT}
        onPress={doNothing}
        style={styles.shrinking}
      />
    </NarrowRow>
    <UICatalogHeader text="Overflow numbers - no truncation" />
    <NarrowRow>
      <ContentButton
        placeholder="Placeholder"
        content="12345678901234567890"
        contentType={ContentType.NUMBER}
        onPress={doNothing}
        style={styles.fixed}
      />
    </NarrowRow>
  </>
);

const styles = StyleSheet.create({
  narrow: { flexDirection: 'row', marginHorizontal: 50, marginVertical: 10 },
  box: { width: 50, backgroundColor: 'rgba(0, 0, 0, 0.1)' },
  shrinking: { flexShrink: 2 },
  fixed: { flexShrink: 0 },
});
