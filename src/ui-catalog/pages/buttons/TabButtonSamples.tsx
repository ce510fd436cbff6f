import type { ComponentProps } from 'react';
import { TabButton } from '~/ui/components/buttons/TabButton';
import { SampleRow } from '~/ui-catalog/kit/SampleRows';
import { Value } from '~/ui-catalog/kit/stateHolders';

type Colors = Pick<
  ComponentProps<typeof TabButton>,
  'activeBackgroundColor' | 'activeColor' | 'inactiveColor'
>;

const tabs = [
  [1, 'TabButton A'],
  [2, 'TabButton B'],
  [3, 'TabButton C'],
] as const;

export const TabButtonSamples = (colors: Colors) => (
  <Value<number> initialValue={1}>
    {(activeTab, setActiveTab) => (
      <SampleRow>
        {tabs.map(([tab, title]) => (
          <TabButton
            {...colors}
            key={tab}
            title={title}
            active={tab === activeTab}
            onPress={() => setActiveTab(tab)}
          />
        ))}
      </SampleRow>
    )}
  </Value>
);
