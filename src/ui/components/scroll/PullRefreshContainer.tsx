import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { PullRefresh, type PullRefreshProps } from './PullRefresh';

type Props = PullRefreshProps & { style?: StyleProp<ViewStyle>; children?: ReactNode };

/** Around a list that is refreshed by pulling it down. */
export const PullRefreshContainer = ({ style, children, ...pullRefreshProps }: Props) => (
  <View style={style}>
    {children}
    <PullRefresh {...pullRefreshProps} />
  </View>
);
