import type { StackNavigationOptions } from '@react-navigation/stack';
import { HeaderCloserN5 } from '~/ui/components/headers/HeaderCloserN5';
import { colorScheme } from '~/ui/components/theme/colorScheme';

/** On low screens the fields of an order scroll beneath the cross. */
export const tradeFormOptions = (): StackNavigationOptions => {
  const { bg, fg } = colorScheme.commonColors.investment;
  return { headerRight: () => <HeaderCloserN5 color={fg.color} groundColor={bg.color} /> };
};
