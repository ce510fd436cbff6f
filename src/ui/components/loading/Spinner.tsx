import { ActivityIndicator } from 'react-native';

export type SpinnerColorTheme = 'light' | 'dark';

export const Spinner = ({ colorTheme = 'dark' }: { colorTheme?: SpinnerColorTheme }) => (
  <ActivityIndicator size="large" color={colorTheme === 'dark' ? '#1f2a44' : '#ffffff'} />
);
