export const colorScheme = {
  staticColors: { white: { color: '#FFFFFF' } },
  mutedColors: { mute1: { bg: { color: '#F4F4F4' } } },
};
