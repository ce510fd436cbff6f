import { useFocusEffect } from '@react-navigation/native';
import { StatusBar } from 'react-native';

/** Whether the bar's content is light, for a dark screen, or dark. */
export const setThemedStatusBarStyle = (style: string, animated = true) => {
  StatusBar.setBarStyle(style === 'light' ? 'light-content' : 'dark-content', animated);
};

/** Also for a screen that loads after it got the focus, or changes its colours while it has it. */
export const useFocusAwareStatusBar = (style: string, animated = true) => {
  useFocusEffect(() => setThemedStatusBarStyle(style, animated));
};
