import type { ImageStyle, StyleProp } from 'react-native';
import { Stencil } from '~/platform/stencil/Stencil';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import type { IconMap } from './createIconMap';

type IconProps<Name extends string, Size extends string> = {
  name: Name;
  size?: Size;
  color?: string;
  style?: StyleProp<ImageStyle>;
};

/** Makes the component that draws the icons of one set, in sizes given in points. */
export const withIconMap = <Name extends string, Size extends string>(
  iconMap: IconMap<Name>,
  sizes: Readonly<Record<Size, number>>,
  defaultSize: NoInfer<Size>,
) => {
  // biome-ignore lint/correctness/noComponentHookFactories: called once for a set, when its module loads
  const Icons = ({ name, size = defaultSize, color, style }: IconProps<Name, Size>) => (
    <Stencil
      source={iconMap[name]}
      style={[
        {
          width: sizes[size],
          height: sizes[size],
          tintColor: color || colorScheme.foregroundColors.dark.color,
        },
        style,
      ]}
    />
  );
  return Icons;
};
