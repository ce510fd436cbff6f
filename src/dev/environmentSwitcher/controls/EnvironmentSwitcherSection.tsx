import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Switch } from '~/ui/components/buttons/Switch';
import { ACTIVE_OPACITY } from '~/ui/components/buttons/touchOpacities';
import { styling } from '~/ui/components/layout/styling';
import { Ruler } from '~/ui/components/scene/Ruler';
import type { FontWeight } from '~/ui/components/text/fonts';
import { TextPlain } from '~/ui/components/text/TextPlain';

type SectionProps = {
  title: string;
  disabled?: boolean;
  fontWeight?: FontWeight;
  children?: ReactNode;
};

export const EnvironmentSwitcherSection = ({
  title,
  disabled = false,
  fontWeight = 'bold',
  children,
}: SectionProps) => (
  <>
    <View style={styles.row}>
      <View style={disabled && styles.dimmed}>
        <TextPlain text={title} fontSize={14} fontWeight={fontWeight} />
      </View>
      {children}
    </View>
    <Ruler />
  </>
);

type SectionSwitchProps = Omit<SectionProps, 'children'> & {
  value: boolean;
  onChange: (value: boolean) => void;
  testID?: string;
};

export const SectionSwitch = ({ value, onChange, testID, ...section }: SectionSwitchProps) => (
  <EnvironmentSwitcherSection {...section}>
    <Switch
      value={value}
      disabled={section.disabled}
      onPress={onChange}
      accessibilityLabel={section.title}
      testID={testID}
    />
  </EnvironmentSwitcherSection>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 60,
    paddingHorizontal: styling.listItem.paddingHorizontal,
  },
  dimmed: { opacity: ACTIVE_OPACITY },
});
