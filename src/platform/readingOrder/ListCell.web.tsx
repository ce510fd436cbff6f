import { type ComponentRef, type Ref, useImperativeHandle, useLayoutEffect, useRef } from 'react';
import { View, type ViewProps } from 'react-native';
import type { ListCellComponent } from './types';

type Cell = ComponentRef<typeof View>;
type Props = ViewProps & { index: number; ref?: Ref<Cell> };

/**
 * A row that is used again stays where it was in the page, and browsers would read rows out, and lead
 * the keyboard through them, in that order.
 */
const OrderedCell = ({ index, ref, onLayout, ...viewProps }: Props) => {
  const cell = useRef<Cell>(null);
  // Browsers tell the size of a row a moment later: by then it may be used for another item.
  const reportLayout = useRef(onLayout);
  useImperativeHandle(ref, () => cell.current as Cell);
  useLayoutEffect(() => {
    const element = cell.current as unknown as HTMLElement;
    element.style.setProperty('reading-order', String(index));
    element.parentElement?.style.setProperty('reading-flow', 'source-order');
  }, [index]);
  useLayoutEffect(() => {
    reportLayout.current = onLayout;
  }, [onLayout]);
  return <View {...viewProps} ref={cell} onLayout={(event) => reportLayout.current?.(event)} />;
};

export const ListCell: ListCellComponent = OrderedCell;
