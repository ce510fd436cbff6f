import { type ReactNode, useRef, useState } from 'react';
import { type LayoutChangeEvent, View } from 'react-native';
import { displayHeight, displayWidth } from '~/ui/components/layout/displaySize';

type Size = { width: number; height: number };
type Render<Input> = (input: Input) => ReactNode;

type Props<Components extends Readonly<Record<string, ReactNode>>> = {
  components: Components;
  bounderies: Partial<Size>;
  renderOverflowWidth?: Render<Components>;
  renderInsideWidth?: Render<Components>;
  renderOverflowHeight?: Render<Components>;
  renderInsideHeight?: Render<Components>;
  renderLayout?: Render<{
    overflowWidth: boolean;
    overflowHeight: boolean;
    components: Components;
  }>;
};

const addSizes = (sizes: readonly Size[]): Size => ({
  width: sizes.reduce((sum, { width }) => sum + width, 0),
  height: sizes.reduce((sum, { height }) => sum + height, 0),
});

/** Measures its components out of sight, then lets the caller arrange them by the room they need. */
export const BounderyLayout = <Components extends Readonly<Record<string, ReactNode>>>({
  components,
  bounderies,
  renderOverflowWidth,
  renderInsideWidth,
  renderOverflowHeight,
  renderInsideHeight,
  renderLayout,
}: Props<Components>) => {
  const names = Object.keys(components);
  const sizes = useRef<Record<string, Size>>({});
  const [full, setFull] = useState<Size>();

  const measure = (name: string, { nativeEvent: { layout } }: LayoutChangeEvent) => {
    sizes.current[name] = layout;
    const known = Object.values(sizes.current);
    if (known.length < names.length) {
      return;
    }
    const sum = addSizes(known);
    setFull((previous) =>
      previous?.width === sum.width && previous.height === sum.height ? previous : sum,
    );
  };

  const isOver = (side: keyof Size) =>
    full !== undefined && full[side] > (bounderies[side] ?? Number.POSITIVE_INFINITY);
  const overflowWidth = isOver('width');
  const overflowHeight = isOver('height');
  return (
    <>
      {full && (
        <>
          {(overflowWidth ? renderOverflowWidth : renderInsideWidth)?.(components)}
          {(overflowHeight ? renderOverflowHeight : renderInsideHeight)?.(components)}
          {renderLayout?.({ overflowWidth, overflowHeight, components })}
        </>
      )}
      <View
        pointerEvents="none"
        aria-hidden
        style={{
          ...bounderies,
          position: 'absolute',
          top: -displayHeight,
          left: -displayWidth,
          opacity: 0,
        }}
      >
        {names.map((name) => (
          <View
            key={name}
            onLayout={(event) => measure(name, event)}
            style={{ alignSelf: 'flex-start' }}
          >
            {components[name]}
          </View>
        ))}
      </View>
    </>
  );
};
