import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { isAndroid } from '~/base/config/deviceInfo';
import type { SelectOption } from '~/content/dataContext/MandatoryFieldConfig';
import { displayWidth } from '~/ui/components/layout/displaySize';
import type { ColorPair } from '~/ui/components/theme/colorPairs';
import { useWheelScroll } from './useWheelScroll';
import { WheelCursor, WheelCursorContainer } from './WheelCursor';
import { WheelFooterItemContainer } from './WheelFooter';
import { WheelOption } from './WheelOption';
import { WheelSeperator } from './WheelSeperator';
import { getWheelShape, type WheelShape } from './wheelGeometry';

type Props<Option extends SelectOption> = {
  /** From left to right, at least one. */
  options: readonly Option[];
  value?: Option['value'];
  onChange?: (value: Option['value']) => void;
  cursorWidth: number;
  itemWidth: number;
  width?: number;
  shape?: WheelShape;
  height: number;
  optionsOffsetY: number;
  footerOffsetY?: number;
  colorPair: ColorPair;
  /** Shown under the wheel while the option is in the middle. */
  renderFooterItem?: (option: Option, index: number) => ReactNode;
  /** For those who don't see what is under the wheel. */
  getSpokenLabel?: (option: Option) => string;
};

const itemHeight = 50;

/** A wheel seen from the front, turned or pressed to bring an option to its middle. */
export const WheelSelectInput = <Option extends SelectOption>({
  options,
  value,
  onChange,
  cursorWidth,
  itemWidth,
  width = displayWidth,
  shape = getWheelShape(width, itemWidth),
  height,
  optionsOffsetY,
  footerOffsetY = 0,
  colorPair,
  renderFooterItem,
  getSpokenLabel,
}: Props<Option>) => {
  const report = (index: number) => {
    const option = options[index];
    if (option) {
      onChange?.(option.value);
    }
  };
  const valueIndex = options.findIndex((option) => option.value === value);
  const { scrollValue, chooseIndex, scrollProps } = useWheelScroll({
    itemWidth,
    count: options.length,
    valueIndex,
    onRest: report,
  });
  const pressOption = (index: number) => {
    chooseIndex(index);
    // There the end of a scroll that the app began isn't told.
    if (isAndroid()) {
      report(index);
    }
  };

  const paddingHorizontal = (width - itemWidth) / 2;
  const place = { itemWidth, itemHeight, shape, scrollValue };
  const { fg } = colorPair;
  return (
    <View style={{ width }}>
      <Animated.ScrollView
        {...scrollProps}
        horizontal
        snapToInterval={itemWidth}
        decelerationRate="fast"
        scrollEventThrottle={16}
        showsHorizontalScrollIndicator={false}
        style={{ height }}
        contentContainerStyle={[styles.content, { paddingHorizontal, marginTop: optionsOffsetY }]}
      >
        <View style={[styles.seperators, { paddingHorizontal }]}>
          {Array.from({ length: options.length + 2 * shape.seperatorIndexOffset }, (_, index) => (
            <WheelSeperator
              // biome-ignore lint/suspicious/noArrayIndexKey: a mark is its position
              key={index}
              {...place}
              index={index}
              color={fg.shade8}
            />
          ))}
        </View>
        {options.map((option, index) => (
          <WheelOption
            key={String(option.value)}
            {...place}
            label={option.label}
            accessibilityLabel={getSpokenLabel?.(option)}
            index={index}
            color={fg.color}
            isSelected={index === valueIndex}
            onPress={pressOption}
          />
        ))}
        <WheelCursorContainer
          {...{ width, cursorWidth, itemHeight, scrollValue, paddingHorizontal, colorPair }}
        >
          {options.map(({ label, value: optionValue }, index) => (
            <WheelCursor
              key={String(optionValue)}
              {...place}
              label={label}
              index={index}
              color={fg.color}
            />
          ))}
        </WheelCursorContainer>
      </Animated.ScrollView>
      {renderFooterItem &&
        options.map((option, index) => (
          <WheelFooterItemContainer
            key={String(option.value)}
            {...{ index, itemWidth, scrollValue, footerOffsetY }}
          >
            {renderFooterItem(option, index)}
          </WheelFooterItemContainer>
        ))}
    </View>
  );
};

const styles = StyleSheet.create({
  // In a browser what stands on the far side of the wheel would make the content wider.
  content: { overflow: 'hidden' },
  seperators: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    flexDirection: 'row',
    pointerEvents: 'none',
  },
});
