import { Children, cloneElement, isValidElement, type ReactNode } from 'react';
import { View, type ViewProps } from 'react-native';

export type Grouped = {
  first: boolean;
  last: boolean;
  /** Not the first. */
  tail: boolean;
  /** Not the last. */
  init: boolean;
  index: number;
};

/** Tells each child where it stands in the group, by its property `grouped`. */
export const GroupView = ({ children, ...viewProps }: ViewProps & { children?: ReactNode }) => {
  const items = Children.toArray(children);
  const lastIndex = items.length - 1;
  return (
    <View {...viewProps}>
      {items.map((child, index) => {
        const first = index === 0;
        const last = index === lastIndex;
        const grouped: Grouped = { first, last, tail: !first, init: !last, index };
        return isValidElement<{ grouped?: Grouped }>(child)
          ? cloneElement(child, { grouped })
          : child;
      })}
    </View>
  );
};
