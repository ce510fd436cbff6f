import { colorScheme } from '~/ui/components/theme/colorScheme';

/** How texts with markup look, by tag. */
export const htmlBodyStyling = {
  p: {
    get color() {
      return colorScheme.foregroundColors.dark.color;
    },
    fontSize: 13,
    marginTop: 2,
    marginBottom: 6,
    lineHeight: 19,
  },
  ul: { marginTop: 12, marginBottom: 10 },
  li: { fontSize: 13 },
} as const;
